import { useState, type ComponentType, type JSX } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  StatusBar,
  StyleSheet,
  useColorScheme,
  View,
} from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { ModalView } from '../ModalView';
import { WebView } from '../webView';
import { WebCacheRemover } from '../WebCacheRemover';
import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';
import { RETURN_ADDRESS, useShownPage, type ShownPage } from './shownPage';

const PAGE_FAILED = 500;

export interface LoginPageHostProps {
  /** Lies over a page of which there is nothing yet, and offers the way out. */
  Cover: ComponentType<{ onClose: () => void }>;
}

const leave = ({ end }: ShownPage) => end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED));

function LoginPage({ Cover, ...page }: ShownPage & LoginPageHostProps) {
  const { address, end } = page;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      style={styles.page}
    >
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <View style={styles.page}>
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
            {!isOpen && <Cover onClose={() => leave(page)} />}
          </View>
        </SafeAreaView>
      </SafeAreaProvider>
    </KeyboardAvoidingView>
  );
}

/** Shows the identity service's login page over the app. Mounted once, beside the app's screens. */
export function LoginPageHost(props: LoginPageHostProps): JSX.Element | null {
  const page = useShownPage();
  // The page follows the system, not the app's own theme.
  const isDark = useColorScheme() === 'dark';

  return (
    <>
      <WebCacheRemover />
      <ModalView
        visible={Boolean(page)}
        isUrgent
        animationType="slide"
        backdropColor={isDark ? 'black' : 'white'}
        onRequestClose={() => page && leave(page)}
      >
        <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
        {page && <LoginPage {...page} {...props} />}
      </ModalView>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
