/*
 * Lays a spinner and up to two lines of text over its parent, and asks the surrounding screen to
 * hide its tray meanwhile. The tray's state belongs to the screen props; `useTrayBelow` only reads
 * it and calls the setter found there.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { StatusBar, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';

interface LoadingScreenProps {
  isVisible?: boolean;
  /** Catalogue keys. */
  title?: string;
  subTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Hides the tray or bottom bar with a visible loader, and puts it back afterwards. */
function useTrayBelow(isLoading: boolean) {
  // Both can be absent. Without the setter the hook changes nothing, and an absent visibility
  // counts as hidden.
  const { isTrayVisable = false, setTrayVisable } = useScreenProps();
  // An effect event reads the latest value without becoming a dependency. If `isTrayVisable` were
  // one, the effect's own change to the tray would make it run again.
  const readTray = useEffectEvent(() => isTrayVisable);

  useLayoutEffect(() => {
    const wasVisible = readTray();
    setTrayVisable?.(!isLoading);
    return () => setTrayVisable?.(wasVisible);
  }, [isLoading, setTrayVisable]);
}

/** Covers the whole screen while the user has to wait. */
export function LoadingScreen({
  isVisible = true,
  title,
  subTitle,
  containerStyle,
  testID,
}: LoadingScreenProps) {
  const { name, colors } = useTheme();
  // Has to stay above the early return: hooks must run on every render, and the effect has to
  // learn that the loader is no longer visible.
  useTrayBelow(isVisible);
  if (!isVisible) return null;
  return (
    <View
      style={[styles.page, { backgroundColor: colors.backgroundColor }, containerStyle]}
      testID={testID}
    >
      <StatusBar barStyle={name === 'dark' ? 'light-content' : 'dark-content'} />
      <LoadingSpinner lottieViewStyle={styles.spinner} />
      {!!title && <KRGText i18nKey={title} h1 textAlign="center" />}
      {!!subTitle && <KRGText i18nKey={subTitle} h4 textAlign="center" />}
    </View>
  );
}

/**
 * Siblings rendered later would otherwise be drawn on top. The high `zIndex` keeps the loader
 * above them, such as the child that LoadingRoute renders after it.
 */
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    zIndex: 999999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { width: 200, height: 200 },
});
