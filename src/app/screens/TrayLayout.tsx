import { useState } from 'react';
import { Animated } from 'react-native';

import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppDispatch } from '@/core/store/hooks';
import DAVivadDashboardScreen from '@/features/dashboard/DAVivadDashboardScreen/DAVivadDashboardScreen';
import { TrayController } from '@/features/dashboard/tray/TrayController';
import { getOnLogout } from '@/features/login';
import { MIN_HEADER_SIZE } from '@/packages/dashboard/everythingIsOk/status';
import { Logout } from '@/packages/framework/Logout/Logout';

const headerSize = new Animated.Value(MIN_HEADER_SIZE);

/** Outlives the screen: the tray slides in once in a run. */
const trayOffset = new Animated.Value(200);

/** The older home: its tray is also the only thing here that asks whether to log out. */
export default function TrayLayout() {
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
      <TrayController
        setIsLogoutModalVisible={setIsAsking}
        EIOAnimationValue={headerSize}
        trayAnimation={trayOffset}
      />
    </>
  );
}
