import { useEffect, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';

import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';
import { RETURN_ADDRESS, setPageHost, type ShownPage } from './loginPage';

const PAGE_FAILED = 500;

/** Shows the identity service's login page over the app. Mounted once, beside the app's screens. */
export function LoginPageHost() {
  const [page, setPage] = useState<ShownPage>();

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
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <WebView
            source={{ uri: address }}
            originWhitelist={['*']}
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
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
