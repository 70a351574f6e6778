import { useBlockQMAUsers } from '@/features/dashboard/guards/useBlockQMAUsers';

/** Turns away users of the operator's other app. */
export default function ForeignUserCheck() {
  useBlockQMAUsers();
  return null;
}
