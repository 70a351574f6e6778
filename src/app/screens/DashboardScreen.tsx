import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useCheckSecondFactorNumber } from '@/features/dashboard/guards/useCheckSecondFactorNumber';
import { useCheckSystemOutage } from '@/features/dashboard/guards/useCheckSystemOutage';
import { useOpenBiometricsModal } from '@/features/dashboard/guards/useOpenBiometricsModal';
import QMA12DashboardScreen from '@/features/dashboard/QMA12DashboardScreen/QMA12DashboardScreen';
import { ErrorBoundary } from '../root/ErrorBoundary';
import { loadScreen } from '../routes/loadScreen';

const TrayLayout = loadScreen(() => import('./TrayLayout'));
const MigrationHome = loadScreen(
  () => import('@/features/purchase/wizards/migration/MigrationHome'),
);

/** On their own, so that the data they watch does not draw the home again. */
function Guards() {
  useCheckSystemOutage();
  useOpenBiometricsModal();
  useCheckSecondFactorNumber();
  return null;
}

/** The home of a user who is logged in, in the variant that the flags choose. */
export default function DashboardScreen() {
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const isMigrating = useFeatureFlag(UnleashFF.EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP);
  const home = <QMA12DashboardScreen />;
  const newLayout = isMigrating ? <MigrationHome home={home} /> : home;
  return (
    <>
      {isQMA12 ? newLayout : <TrayLayout />}
      <ErrorBoundary isUnseen>
        <Guards />
      </ErrorBoundary>
    </>
  );
}
