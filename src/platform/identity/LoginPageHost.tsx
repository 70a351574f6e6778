import { useEffect, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Platform,
  StatusBar,
  StyleSheet,
  useColorScheme,
} from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { WebView } from '../webView';
import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';
import { RETURN_ADDRESS, setPageHost, type ShownPage } from './shownPage';

const PAGE_FAILED = 500;

/** Shows the identity service's login page over the app. Mounted once, beside the app's screens. */
export function LoginPageHost() {
  const [page, setPage] = useState<ShownPage>();
  // The page follows the system, not the app's own theme.
  const isDark = useColorScheme() === 'dark';

  useEffect(() => {
    setPageHost(setPage);
    return () => setPageHost();
  }, []);

  if (!page) return null;
  const { address, end } = page;
  const fail = () => end(new IdentityRefusal(PAGE_FAILED));

  return (
    <Modal
      animationType="slide"
      onRequestClose={() => end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED))}
    >
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === 'android'}
        style={[styles.page, { backgroundColor: isDark ? 'black' : 'white' }]}
      >
        <SafeAreaProvider>
          <SafeAreaView style={styles.page}>
            <WebView
              uri={address}
              onShouldStartLoadWithRequest={({ url }) => {
                const isEnd = url.startsWith(`${RETURN_ADDRESS}?`);
                if (isEnd) end(url);
                return !isEnd;
              }}
              onError={fail}
              onHttpError={fail}
            />
          </SafeAreaView>
        </SafeAreaProvider>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
