/**
 * What the shell calls and is still to come. Each entry keeps the name and the shape of the real
 * thing, and goes away with it; the list is empty when the app is complete.
 */
import type { ComponentType } from 'react';
import type { NavigationState } from '@react-navigation/native';

import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';
import type { RouteName } from '@/core/navigation/routeNames';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';

const Nothing = () => null;

export const ErrorBoundaryFallback = ({ onRetry }: { onRetry: () => void }) => (
  <KRText i18nKey="button_try_again" onPress={onRetry} />
);
export const DeepLinkHandler = Nothing;
export const TealiumObserver = Nothing;
export const startAnalytics = () => {};
export const navigationHandler = (
  _state: NavigationState | undefined,
  _setActiveItem?: ScreenProps['setTrayActiveItem'],
) => {};
export const withProtection = <Props extends object>(
  Screen: ComponentType<Props>,
  _name: RouteName,
) => Screen;
export const appInitialization = async ({ screenProps }: { screenProps: Partial<ScreenProps> }) => {
  await screenProps.startSplashEndingAnimation?.({});
  navigationAdapter.navigateWithResetAction('QMA12PreLoginScreen');
  screenProps.dismissSplash?.({});
};
