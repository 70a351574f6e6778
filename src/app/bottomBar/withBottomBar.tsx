import { memo, useEffect, useState, type ComponentType } from 'react';
import { Platform } from 'react-native';

import { NavigationItems } from '@/core/navigation/navigationItems';
import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { selectIsBusinessConsumer } from '@/core/session/currentAccountSelectors';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { BottomNavigationBar } from './BottomNavigationBar';

type BarProps = Pick<
  ScreenProps,
  | 'isTrayVisable'
  | 'setTrayVisable'
  | 'setTrayActiveItem'
  | 'setTrayConfig'
  | 'setTrayType'
  | 'setTrayHeight'
>;

const ignore = () => undefined;

/** Screens wait for the bar's own first mount, on iOS for the turn after it. */
const afterFirstMount = (callback: () => void) => {
  if (Platform.OS !== 'ios') {
    callback();
    return undefined;
  }
  const timer = setTimeout(callback);
  return () => clearTimeout(timer);
};

/** Puts the bottom bar under the screens, with the controls that they know from the tray. */
export function withBottomBar<Props extends object>(screen: ComponentType<Props>) {
  // A press on the bar must not draw the screens again.
  const Screen = memo(screen as ComponentType<object>);

  return function WithBottomBar(props: Omit<Props, keyof BarProps>) {
    const [isMounted, setIsMounted] = useState(false);
    const [isTrayVisable, setTrayVisable] = useState(false);
    const [selectedTab, setSelectedTab] = useState(NavigationItems.DASHBOARD);
    const isLoggedIn = useAppSelector(selectIsLoggedIn);
    const isBusiness = useAppSelector(selectIsBusinessConsumer);

    useEffect(() => afterFirstMount(() => setIsMounted(true)), []);
    if (!isMounted) return null;

    const bar: BarProps = {
      isTrayVisable,
      setTrayVisable,
      setTrayActiveItem: setSelectedTab,
      setTrayConfig: ignore,
      setTrayType: ignore,
      setTrayHeight: ignore,
    };
    return (
      <>
        <Screen {...props} {...bar} />
        {isTrayVisable && (
          <BottomNavigationBar
            isLoggedIn={isLoggedIn}
            isBusiness={isBusiness}
            selectedTab={selectedTab}
            setSelectedTab={setSelectedTab}
          />
        )}
      </>
    );
  };
}
