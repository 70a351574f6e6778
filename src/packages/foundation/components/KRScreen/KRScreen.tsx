/*
 * Stacks a status bar, a header and a body, and keeps the three in step. With
 * `configureHeaderTabs` the body is a list of one item whose top margin comes from `listTop`;
 * otherwise it is a plain view that fills the rest. Scroll events go first to the header's handle
 * and then to the screen's own callback, while the header reports its height back into state. Both
 * ways of leaving, the hardware button and the close action, pass through the status bar helpers
 * before the screen goes.
 */
import { useLayoutEffect, useState, type ReactNode, type Ref } from 'react';
import {
  BackHandler,
  FlatList,
  Platform,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StatusBarProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { getTop, useHeaderTop } from '../ScreenHeader/headerTop';
import { ScreenHeader, type ScreenHeaderProps } from '../ScreenHeader/ScreenHeader';
import { mainRowHeight } from '../ScreenHeader/styles';
import { handleStatusBar, onClosePress } from './statusBar';

export interface KRScreenProps extends Omit<
  ScreenHeaderProps,
  'onHeaderHeightChange' | 'titleTextAccessibilityLabel'
> {
  children?: ReactNode;
  /**
   * Applied last, so it can replace the background and the bottom padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Whether the screen asks for a status bar of its own look. */
  withStatusBar?: boolean;
  /** Whether leaving the screen may restore the look of the status bar below. */
  clearStatusBarEntries?: boolean;
  /**
   * Spread after the defaults, so a given prop replaces the themed one. Without `withStatusBar` it
   * has no effect.
   */
  statusBarProps?: StatusBarProps;
  /**
   * When false, the children are drawn directly, and the list with its scroll props is left out
   * even if tabs are configured.
   */
  withHeader?: boolean;
  /** Test id of the title. */
  titleTextHeaderAccessibilityLabel?: string;

  // For the scrolling body of a screen with tabs.
  /** Measures the header in place of expecting its usual height. */
  withHeaderSpace?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  contentContainerStyle?: StyleProp<ViewStyle>;
  getScrollViewRef?: Ref<FlatList>;
  handleOnScroll?: (offset: number) => void;
}

/** The frame of every screen with a title bar: status bar, header and, clear of the system's bars, the body. */
export function KRScreen({
  ref,
  children,
  containerStyle,
  testID,
  withStatusBar = true,
  clearStatusBarEntries = true,
  statusBarProps,
  withHeader = true,
  titleTextHeaderAccessibilityLabel,
  withHeaderSpace = false,
  keyboardShouldPersistTaps,
  contentContainerStyle,
  getScrollViewRef,
  handleOnScroll,
  onClose,
  ...header
}: KRScreenProps) {
  const theme = useTheme();
  const top = useHeaderTop();
  const { bottom } = useInsets();
  const { height: windowHeight } = useWindowDimensions();
  // A first guess for the time before the header has reported its height.
  const [headerHeight, setHeaderHeight] = useState(top + mainRowHeight);
  const { configureHeaderTabs, hideMainHeader, subHeaderMaxHeight } = header;

  // `handleStatusBar` awaits nothing, so it reads the stack before this handler returns, while the
  // screen's own entry can still be there. Returning false lets the press travel on; true would
  // stop it here and the screen would stay.
  useLayoutEffect(() => {
    if (!withStatusBar || Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      void handleStatusBar(withStatusBar, clearStatusBarEntries);
      return false;
    });
    return () => subscription.remove();
  }, [withStatusBar, clearStatusBarEntries]);

  // The order of the cases matters: a hidden main row wins over a measured header. An Android
  // screen without a given sub-header gets 130 + 110 = 240, plus the difference between the two
  // tops. A sub-header of 0 counts as not given and also becomes 110.
  function listTop() {
    if (hideMainHeader) return 170;
    if (withHeaderSpace) return headerHeight;
    const usualHeight = (Platform.OS === 'ios' ? 150 : 130) + (subHeaderMaxHeight || 110);
    return usualHeight + top - getTop();
  }

  function handleScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    // A callback ref holds no handle to call, so with one the header does not follow the scroll.
    if (ref && 'current' in ref) ref.current?.handleAnimationOnScroll(event);
    handleOnScroll?.(event.nativeEvent.contentOffset.y);
  }

  // Margin and minimum height add up to the window's height, so short content still fills it: 260
  // and 540 in a window of 800. `renderItem` is new on each render, which lets new children
  // through although the data stays the same.
  const body = configureHeaderTabs ? (
    <FlatList
      ref={getScrollViewRef}
      data={oneItem}
      keyExtractor={String}
      renderItem={() => (
        <View style={{ marginTop: listTop(), minHeight: windowHeight - listTop() }}>
          {children}
        </View>
      )}
      scrollEnabled={configureHeaderTabs.scrollEnabled}
      showsVerticalScrollIndicator={configureHeaderTabs.showsVerticalScrollIndicator}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      contentContainerStyle={contentContainerStyle}
      onScroll={handleScroll}
      scrollEventThrottle={1}
      testID={testIds.KRScreenMainScroll}
    />
  ) : (
    <View style={styles.body}>{children}</View>
  );

  // The header's height only ever grows in state, so a header that shrinks does not pull a
  // measured body up with it.
  return (
    <View
      style={[
        styles.body,
        { backgroundColor: theme.colors.backgroundColorSeven, paddingBottom: bottom },
        containerStyle,
      ]}
      testID={testID}
    >
      {withStatusBar && (
        <StatusBar
          translucent={false}
          backgroundColor={theme.colors.tintColor}
          barStyle={theme.name === 'light' ? 'dark-content' : 'light-content'}
          {...statusBarProps}
        />
      )}
      {withHeader ? (
        <>
          <ScreenHeader
            {...header}
            ref={ref}
            titleTextAccessibilityLabel={titleTextHeaderAccessibilityLabel}
            onClose={onClosePress(onClose, withStatusBar, clearStatusBarEntries)}
            onHeaderHeightChange={(height) => setHeaderHeight((held) => Math.max(held, height))}
          />
          {body}
        </>
      ) : (
        children
      )}
    </View>
  );
}

/**
 * Kept outside the component so that the list gets the same array on each render.
 */
const oneItem = [0];

const styles = StyleSheet.create({ body: { flex: 1 } });
