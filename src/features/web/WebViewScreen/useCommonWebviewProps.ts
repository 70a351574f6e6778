import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { loginHolder } from '@/core/session/loginEnd';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import type { PageState, WebViewHandle } from '@/platform/webView';
import { REDIRECT_URL } from '../getKRIDSelfcareUrl';
import type { WebViewScreenParams } from '../params';

/** The ways out of the screen: its close button, the back key, and the end of an identity page. */
export function useCommonWebviewProps(params: WebViewScreenParams) {
  const { consumer, onClose, onWebviewSuccess, showTrayOnClose = true } = params;
  const { setTrayVisable } = useScreenProps();
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const webViewRef = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);
  const hasReturned = useRef(false);
  const hasEnded = useRef(false);

  function restoreTray() {
    if (showTrayOnClose) setTrayVisable?.(true);
  }

  function handleClose() {
    if (onClose) return onClose();
    navigationAdapter.pop();
    restoreTray();
  }

  function onNavigationStateChange(state: PageState) {
    canGoBack.current = state.canGoBack;
    params.onNavigationStateChange?.(state);

    if (consumer !== ShareCodeConsumer.KRID_SELFCARE) return;
    // The website may lead its visitors on, even to another host.
    hasReturned.current ||= state.url.startsWith(REDIRECT_URL);
    const isEnd = hasReturned.current && state.navigationType !== 'other';
    // Phones report an address both when it begins to load and when it has loaded.
    if (!isEnd || hasEnded.current) return;
    hasEnded.current = true;
    if (onWebviewSuccess) onWebviewSuccess(state);
    else handleClose();
  }

  const onBackKey = useEffectEvent(() => {
    const page = canGoBack.current ? webViewRef.current : null;
    if (page) page.goBack();
    else restoreTray();
    return Boolean(page);
  });

  useEffect(() => {
    if (!isFocused || Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBackKey());
    return () => subscription.remove();
  }, [isFocused]);

  // A browser's back button takes the screen off the stack without asking it.
  const onPopped = useEffectEvent(restoreTray);
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    return navigation.addListener('beforeRemove', ({ data }) => {
      if (data.action.type === 'POP') onPopped();
    });
  }, [navigation]);

  const onLeft = useEffectEvent(() => {
    // Whoever waits for the end of an identity page then logs in anew by themselves.
    const isFollowed = hasEnded.current && onWebviewSuccess;
    if (consumer !== ShareCodeConsumer.KRID_SELFCARE || isFollowed) return;
    if (selectIsLoggedIn(store.getState())) void loginHolder.renewToken();
  });
  // The customer may have changed there what the login names: their number or address.
  useEffect(() => () => onLeft(), []);

  return { handleClose, onNavigationStateChange, webViewRef };
}
