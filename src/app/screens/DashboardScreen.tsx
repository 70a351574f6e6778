import { useState } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppDispatch } from '@/core/store/hooks';
import { useCheckSecondFactorNumber } from '@/features/dashboard/guards/useCheckSecondFactorNumber';
import { useCheckSystemOutage } from '@/features/dashboard/guards/useCheckSystemOutage';
import { useOpenBiometricsModal } from '@/features/dashboard/guards/useOpenBiometricsModal';
import QMA12DashboardScreen from '@/features/dashboard/QMA12DashboardScreen/QMA12DashboardScreen';
import { getOnLogout } from '@/features/login';
import { Logout } from '@/packages/framework/Logout/Logout';
import { loadLater } from '../loadLater';
import { DAVivadDashboardScreen, TrayController } from '../pending/dashboardVariants';

const TariffPurchaseForMigration2Screen = loadLater(
  () => import('@/features/purchase/wizards/migration/TariffPurchaseForMigration2Screen'),
);

/** On their own, so that the data they watch does not draw the home again. */
function Guards() {
  useCheckSystemOutage();
  useOpenBiometricsModal();
  useCheckSecondFactorNumber();
  return null;
}

/** The older layout: its tray is also the only thing here that asks whether to log out. */
function TrayLayout() {
  const dispatch = useAppDispatch();
  const { setTrayVisable } = useScreenProps();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <DAVivadDashboardScreen />
      <Logout
        isVisible={isAsking}
        toggleModal={() => setIsAsking(!isAsking)}
        closeModal={() => setIsAsking(false)}
        logout={() => void getOnLogout(setTrayVisable, dispatch, setIsAsking)()}
      />
      <TrayController setIsLogoutModalVisible={setIsAsking} />
    </>
  );
}

/** The home of a user who is logged in, in the variant that the flags choose. */
export default function DashboardScreen() {
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const isMigrating = useFeatureFlag(UnleashFF.EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP);
  const NewLayout = isMigrating ? TariffPurchaseForMigration2Screen : QMA12DashboardScreen;
  return (
    <>
      {isQMA12 ? <NewLayout /> : <TrayLayout />}
      <Guards />
    </>
  );
}
