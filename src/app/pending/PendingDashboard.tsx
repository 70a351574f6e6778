import { useCheckSystemOutage } from '@/features/dashboard/guards/useCheckSystemOutage';
import { PendingScreen } from './PendingScreen';

/** Stands for the home of a user who is logged in, with those of its duties that are ready. */
export default function PendingDashboard() {
  useCheckSystemOutage();
  return <PendingScreen />;
}
