import { useEffect, useState, type JSX } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  StatusBar,
  StyleSheet,
  useColorScheme,
} from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { ModalView } from '../ModalView';
import { WebView } from '../webView';
import { WebCacheRemover } from '../WebCacheRemover';
import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';
import { RETURN_ADDRESS, setPageHost, type ShownPage } from './shownPage';

const PAGE_FAILED = 500;

function LoginPage({ address, end }: ShownPage) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      style={styles.page}
    >
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <WebView
            uri={address}
            // It is white before there is a page, also in the dark.
            style={{ opacity: isOpen ? 1 : 0 }}
            onOpen={() => setIsOpen(true)}
            onOpenFailure={() => end(new IdentityRefusal(PAGE_FAILED))}
            onShouldStartLoadWithRequest={({ url }) => {
              const isEnd = url.startsWith(`${RETURN_ADDRESS}?`);
              if (isEnd) end(url);
              return !isEnd;
            }}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </KeyboardAvoidingView>
  );
}

/** Shows the identity service's login page over the app. Mounted once, beside the app's screens. */
export function LoginPageHost(): JSX.Element | null {
  const [page, setPage] = useState<ShownPage>();
  // The page follows the system, not the app's own theme.
  const isDark = useColorScheme() === 'dark';

  useEffect(() => {
    setPageHost(setPage);
    return () => setPageHost();
  }, []);

  return (
    <>
      <WebCacheRemover />
      <ModalView
        visible={Boolean(page)}
        isUrgent
        animationType="slide"
        backdropColor={isDark ? 'black' : 'white'}
        onRequestClose={() => page?.end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED))}
      >
        <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
        {page && <LoginPage {...page} />}
      </ModalView>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
