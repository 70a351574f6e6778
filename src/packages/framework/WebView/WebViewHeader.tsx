/*
 * Lays out one row with an optional back button, an optional reload button, a title and a close
 * button, below a top inset that depends on the device. It holds no state of its own: the page's
 * state and title come in as props, and presses go out through `onBack`, `onReload` and `onClose`.
 * The caller may replace the title as a whole, but of the reload and close buttons only the icon.
 */
import { useContext, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/images';
import { PlatformUtils } from '@/packages/foundation/services/platformUtils';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import type { PageState } from '@/platform/webView';
import { testIds } from '../testIds';

export interface WebViewHeaderOptions {
  /** The back button shows only while the page can go back. */
  withBackIcon?: boolean;
  /**
   * Like `withBackIcon` it counts as true when left out, because the default also replaces an
   * undefined that WebView hands on.
   */
  withReload?: boolean;
  /**
   * Draws only what is inside the button. A result of null or undefined brings back the standard
   * icon; false leaves the button without one.
   */
  renderReloadIcon?: (theme: Theme) => ReactNode;
  renderCloseIcon?: (theme: Theme) => ReactNode;
  /** Gets what is known of the page, which is nothing before the first one has loaded. */
  renderHeaderTitle?: (page: Partial<PageState>, theme: Theme) => ReactNode;
  onClose?: () => void;
  /**
   * Comes last in the style list, so it can override even the computed top padding and height.
   */
  headerStyle?: StyleProp<ViewStyle>;
}

interface WebViewHeaderProps extends WebViewHeaderOptions {
  page: Partial<PageState>;
  /**
   * Used only without `renderHeaderTitle`, and drawn with `localize` off, since a page's title is
   * no catalogue key.
   */
  title: string;
  onBack: () => void;
  onReload: () => void;
  children?: ReactNode;
}

/**
 * The least top inset outside the web, and the height of the row below it, both chosen once when
 * the module loads.
 */
const [top, rowHeight] = PlatformUtils.isIPhoneDeviceWithNotch() ? [30, 60] : [21.8, 62.4];

/** The row is higher than its icons, so it may begin this far above the safe area. */
const overlap = 13.5;

function useTop() {
  // Read from the context itself, which may be null without a provider, where the library's own
  // hook would throw.
  const safeTop = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // With a notch and a safe area of 59 the inset is max(30, 45.5) = 45.5 and the header 105.5
  // high; without a notch and at 20 it is max(21.8, 6.5) = 21.8, and the header 84.2 high.
  return Platform.OS === 'web' ? safeTop : Math.max(top, safeTop - overlap);
}

/** Stands on light ground in either theme. */
export function WebViewHeader({
  withBackIcon = true,
  withReload = true,
  renderReloadIcon,
  renderCloseIcon,
  renderHeaderTitle,
  onClose,
  headerStyle,
  page,
  title,
  onBack,
  onReload,
  children,
}: WebViewHeaderProps) {
  const theme = useTheme();
  const paddingTop = useTop();
  return (
    <View
      style={[styles.header, { paddingTop, height: paddingTop + rowHeight }, headerStyle]}
      testID={testIds.WebViewMainView}
    >
      {withBackIcon && page.canGoBack && (
        <Touchable
          onPress={onBack}
          slop={10}
          accessibilityRole="button"
          accessibilityLabel={Translator.translate('spoken_back')}
          style={styles.left}
          testID={testIds.WebViewBackBtn}
        >
          <Icon name={Images.ic_arrow_left} testID={testIds.WebViewBackIcon} />
        </Touchable>
      )}
      {withReload && (
        <Touchable
          onPress={onReload}
          slop={10}
          accessibilityRole="button"
          accessibilityLabel={Translator.translate('spoken_reload')}
          style={styles.left}
          testID={testIds.WebViewReloadBtn}
        >
          {renderReloadIcon?.(theme) ?? (
            <Icon name={Images.ic_refresh} testID={testIds.WebViewRefreshIcon} />
          )}
        </Touchable>
      )}
      {renderHeaderTitle ? (
        renderHeaderTitle(page, theme)
      ) : (
        <KRText
          localize={false}
          i18nKey={title}
          numberOfLines={1}
          style={styles.title}
          testID={testIds.WebViewTitle}
        />
      )}
      <Touchable
        onPress={onClose}
        slop={10}
        accessibilityRole="button"
        accessibilityLabel={Translator.translate('spoken_close')}
        style={styles.right}
        testID={testIds.WebViewTO}
      >
        {renderCloseIcon?.(theme) ?? (
          <Icon name={Images.ic_close} testID={testIds.WebViewCloseBtn} />
        )}
      </Touchable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    // Its progress bar reaches over the page.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  left: { marginRight: 10 },
  right: { marginLeft: 10 },
  title: {
    flex: 1,
    fontFamily: Fonts.type.KRFont,
    fontSize: 18.7,
    lineHeight: 25,
    color: Colors.dark_grey,
    textAlign: 'center',
    marginTop: 3,
  },
});
