import { useBlockQMAUsers } from './useBlockQMAUsers';

/** Turns away users of the operator's other app. */
export default function BlockQMAUsers() {
  useBlockQMAUsers();
  return null;
}
