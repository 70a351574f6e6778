/*
 * Starts the app-wide observers as hooks, and draws the status bar, the account observer and one
 * of two navigations inside the providers. Because of memo it redraws for a change of isQMA12 or
 * of its own hooks, not whenever its parent does.
 */
import { memo } from 'react';
import { StatusBar, View } from 'react-native';

import { ApplicationStyles } from '@/core/theme';
import { ReduxNavigation, ReduxNavigationQMA12 } from '../navigation/ReduxNavigation';
import { AccountObserverWrapper } from '../observers/AccountObserverWrapper';
import { useAskAgain } from '../observers/useAskAgain';
import { useCheckInternetConnection } from '../observers/useCheckInternetConnection';
import { useInitializeTealium } from '../observers/useInitializeTealium';
import { useLogoutWhenAppInactive } from '../observers/useLogoutWhenAppInactive';
import { useSetCrashlyticsId } from '../observers/useSetCrashlyticsId';
import { useUnleashObserver } from '../observers/useUnleashObserver';
import { TealiumDebugModalProvider } from '../tealiumDebug/tealiumDebugModalContext';
import { Compose } from './Compose';
import { useAppLanguage } from './useAppLanguage';

/**
 * Kept outside the component, so the list is the same on each render.
 */
const providers = [TealiumDebugModalProvider];

/** Everything that can be seen of the app, and what watches over it as a whole. */
export const MemoContainer = memo(function MemoContainer({ isQMA12 }: { isQMA12: boolean }) {
  // These hooks run in the component that renders the providers, so they cannot read a context
  // that those provide.
  useLogoutWhenAppInactive();
  useAskAgain();
  useCheckInternetConnection();
  useSetCrashlyticsId();
  useInitializeTealium();
  useUnleashObserver();
  useAppLanguage();

  // A change of the flag swaps one navigation component for the other, which is then mounted
  // afresh.
  return (
    <Compose components={providers}>
      <View style={ApplicationStyles.mainContainer}>
        <StatusBar />
        <AccountObserverWrapper />
        {isQMA12 ? <ReduxNavigationQMA12 /> : <ReduxNavigation />}
      </View>
    </Compose>
  );
});
