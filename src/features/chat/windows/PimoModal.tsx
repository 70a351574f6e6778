/*
 * Shows the chat in a window that glides up over its host and is steered through a ref.
 * `isVisible` sets the direction of the animations, while `isDrawn` keeps the content in place
 * until the slide out has ended. When the user closes the window, `onHideModal` tells the host,
 * which may answer with `hideModal` and a follow-up that runs after a delay.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors, useTheme } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeColors } from '@/packages/foundation/featureTheme/colors';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { Translator } from '@/packages/foundation/services/translator';
import { useChatWidth, WIDEST_CHAT } from '../bubbles/styles';
import { WindowLayer } from './WindowLayer';

const TIME_IN = 500;
/**
 * Serves both as the length of the slide out and as the delay before the content is removed. With
 * a shorter delay the window would vanish in mid-slide.
 */
const TIME_OUT = 1000;
/**
 * Less than TIME_OUT, so the follow-up runs while the window is still sliding, on iOS 450 ms into
 * the 1000.
 */
const AVATAR_STAYS = Platform.OS === 'ios' ? 450 : 400;

export interface PimoModalHandle {
  showModal: (withAvatar?: boolean) => void;
  /** `after` is called only `withAvatar`, once the avatar has gone. */
  hideModal: (withAvatar?: boolean, after?: () => void) => void;
}

interface PimoModalProps {
  ref?: Ref<PimoModalHandle>;
  /** The user has closed the window. */
  onHideModal?: (withAvatar: boolean) => void;
  /** Takes the place of the assistant's picture. */
  trayIcon?: ReactNode;
  children?: ReactNode;
}

function Avatar({ children }: { children?: ReactNode }) {
  const { name, colors } = useTheme();
  // A chat width of 360 gives a circle of about 68. The negative margin of 34 then pulls the bar
  // up under its lower half, and `zIndex` keeps the circle in front.
  const size = useChatWidth() / 5.294;
  const box = { width: size, height: size, borderRadius: size / 2, marginBottom: -size / 2 };
  return (
    <View
      style={[styles.avatar, box, { backgroundColor: colors.tintColor }]}
      testID="trayPimoModalAnimatedView"
    >
      {children ?? (
        <Icon name={getThemeImages(name).piMo} size={0.7 * size} testID="trayPimoModalIcon" />
      )}
    </View>
  );
}

/** The chat's window in the manner of the tray. What it holds exists only while it shows. */
export function PimoModal({ ref, onHideModal, trayIcon, children }: PimoModalProps) {
  const { name, colors } = useTheme();
  const { height } = useWindowDimensions();
  const insets = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const [isVisible, setIsVisible] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [hasAvatar, setHasAvatar] = useState(false);
  // Counts the openings and serves as the key of the body, so each new opening mounts the content
  // afresh.
  const [showing, setShowing] = useState(0);
  // Hidden means moved down by the full window height, and shown means no shift.
  const translateY = useGlide(isVisible ? 0 : height, isVisible ? TIME_IN : TIME_OUT, true);
  // The dimming fades in over 500 ms but goes at once on closing, while the window still slides.
  const backdrop = useGlide(isVisible ? 0.7 : 0, isVisible ? TIME_IN : 0, true);
  const closeOpacity = useGlide(isVisible ? 1 : 0, 200, true);

  useEffect(() => {
    if (isVisible) return;
    // Opening again within the second clears this timer through the cleanup; otherwise it would
    // remove the window that has just come back.
    const timer = setTimeout(() => setIsDrawn(false), TIME_OUT);
    return () => clearTimeout(timer);
  }, [isVisible]);

  // Has no dependency list, so the handle is renewed on each render and sees the current
  // `isVisible` and `showing`. A handle made once would keep counting from 0 and give the same key
  // again.
  useImperativeHandle(ref, () => ({
    showModal(withAvatar = false) {
      // Reopening during the slide out raises the count, say from 1 to 2, and starts with fresh
      // content. A call while the window is already open keeps the content and only updates the
      // avatar.
      if (!isVisible) setShowing(showing + 1);
      setHasAvatar(withAvatar);
      setIsVisible(true);
      setIsDrawn(true);
    },
    // Does not call `onHideModal`, so a host can call this from within that callback without a
    // loop.
    hideModal(withAvatar, after) {
      setIsVisible(false);
      if (withAvatar && after) setTimeout(after, AVATAR_STAYS);
    },
  }));

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isDrawn) return null;

  // Passes on whether this showing had an avatar, so the host can hand the same value to
  // `hideModal`.
  const close = () => {
    setIsVisible(false);
    onHideModal?.(hasAvatar);
  };
  // With a top inset of 47 the window starts at 107, or at 47 while the keyboard is up. At the
  // bottom the larger of keyboard and inset counts, not their sum: 300 and 34 give 300.
  const marginTop = insets.top + (keyboardHeight > 0 ? 0 : 60);

  // The layer gets `isVisible`, not `isDrawn`, so the back button and touches are released as soon
  // as the slide out begins.
  return (
    <WindowLayer isOpen={isVisible} onRequestClose={close}>
      <Animated.View style={[styles.backdrop, { opacity: backdrop }]} />
      <Animated.View
        style={[styles.window, { marginTop, transform: [{ translateY }] }]}
        testID="trayPimoModal"
      >
        {hasAvatar && <Avatar>{trayIcon}</Avatar>}
        <View
          style={[styles.top, { backgroundColor: colors.tintColor }]}
          testID="trayPimoModalContainerView"
        >
          <Animated.View style={{ opacity: closeOpacity }} testID="trayPimoCloseAnimatedView">
            <Touchable
              role="button"
              aria-label={Translator.translate('spoken_close')}
              slop={10}
              onPress={close}
              testID="PimoModalCloseBtn"
            >
              <Icon name={getThemeImages(name).ic_close} size={25} testID="trayPimoCloseIcon" />
            </Touchable>
          </Animated.View>
        </View>
        <LinearGradient
          key={showing}
          colors={getThemeColors(name).trayModalLinearGradient as [string, string]}
          style={[styles.body, { paddingBottom: Math.max(keyboardHeight, insets.bottom) }]}
          testID="trayPimoModalLinearGradient"
        >
          {children}
        </LinearGradient>
      </Animated.View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: Colors.black },
  window: { flex: 1, width: '100%', maxWidth: WIDEST_CHAT, alignSelf: 'center' },
  avatar: {
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: `0 -2px 6px ${Colors.shadow}`,
  },
  top: { alignItems: 'flex-end', padding: 16, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  body: { flex: 1 },
});
