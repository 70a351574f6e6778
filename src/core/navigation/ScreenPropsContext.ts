import { createContext, useContext } from 'react';

import type { NavigationItems } from './navigationItems';

export enum SplashModes {
  /** The splash's logo moves to where the screen below it shows its own. */
  TRANSITION = 'transition',
}

export interface SplashOptions {
  startAfter?: number;
}

/** How a screen reaches what surrounds it: the bottom bar or tray, and the splash. */
export interface ScreenProps {
  isTrayVisable: boolean;
  setTrayVisable: (visible: boolean) => void;
  setTrayConfig: (type: string, config: object) => void;
  setTrayType: (type: string) => void;
  setTrayHeight: (height: number) => void;
  setTrayActiveItem?: (item: NavigationItems) => void;
  startSplashEndingAnimation: (
    options: SplashOptions,
  ) => Promise<{ done: boolean; dismissSplash: () => void }>;
  dismissSplash: (options: SplashOptions) => void;
  endingDuration: number;
  setSplashMode: (mode: SplashModes) => void;
  setSplashLogoPosition: (position: { logoX: number; logoY: number }) => void;
}

export const ScreenPropsContext = createContext<{ screenProps: Partial<ScreenProps> }>({
  screenProps: {},
});

export const useScreenProps = () => useContext(ScreenPropsContext).screenProps;
