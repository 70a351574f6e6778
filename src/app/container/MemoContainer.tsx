import { memo } from 'react';
import { StatusBar, View } from 'react-native';

import { ApplicationStyles, useTheme } from '@/core/theme';
import { ReduxNavigation, ReduxNavigationQMA12 } from '../navigation/ReduxNavigation';
import { AccountObserverWrapper } from '../observers/AccountObserverWrapper';
import { useAirshipObserver } from '../observers/useAirshipObserver';
import { useCheckInternetConnection } from '../observers/useCheckInternetConnection';
import { useInitializeTealium } from '../observers/useInitializeTealium';
import { useLogoutWhenAppInactive } from '../observers/useLogoutWhenAppInactive';
import { useSetCrashlyticsId } from '../observers/useSetCrashlyticsId';
import { useUnleashObserver } from '../observers/useUnleashObserver';
import { TealiumDebugModalProvider } from '../tealiumDebug/tealiumDebugModalContext';
import { Compose } from './Compose';
import { useAppLanguage } from './useAppLanguage';

const providers = [TealiumDebugModalProvider];

/** For screens that ask for no other. Left to itself, Android draws white signs on any ground. */
const ThemedStatusBar = () => (
  <StatusBar barStyle={useTheme().name === 'dark' ? 'light-content' : 'dark-content'} />
);

/** Everything that can be seen of the app, and what watches over it as a whole. */
export const MemoContainer = memo(function MemoContainer({ isQMA12 }: { isQMA12: boolean }) {
  useLogoutWhenAppInactive();
  useAirshipObserver();
  useCheckInternetConnection();
  useSetCrashlyticsId();
  useInitializeTealium();
  useUnleashObserver();
  useAppLanguage();

  return (
    <Compose components={providers}>
      <View style={ApplicationStyles.mainContainer}>
        <ThemedStatusBar />
        <AccountObserverWrapper />
        {isQMA12 ? <ReduxNavigationQMA12 /> : <ReduxNavigation />}
      </View>
    </Compose>
  );
});
