/*
 * Fills a panel with a warning picture, a message and a retry button. Both pictures are found by
 * name in one set, either `images` or the theme's. A press calls `onPress` with `extraInfo`. Props
 * that the component does not name, `style` and `testID` among them, are spread after the panel's
 * own and so replace those.
 */
import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { findPicture, getThemeImages } from '@/packages/foundation/images';
import { testIds } from '@/packages/foundation/testIds';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

/**
 * `Extra` ties the type of `extraInfo` to what `onPress` receives.
 */
export interface ErrorScreenProps<Extra = unknown> extends ViewProps {
  /** Catalogue key of the message. */
  text?: string;
  /**
   * Goes to the message only, not to the retry text.
   */
  placeholders?: KRTextProps['placeHolders'];
  /** Catalogue key of the retry text. */
  textButton?: string;
  /**
   * When it is left out, the button is still drawn and a press does nothing.
   */
  onPress?: (extraInfo?: Extra) => void;
  /** Handed back to `onPress`. */
  extraInfo?: Extra;
  /** Names of the two pictures in `images`, by default the kit's set for the theme. */
  iconName?: string;
  iconSize?: number;
  iconButtonName?: string;
  iconButtonSize?: number;
  /**
   * A set given here serves both pictures, so it needs an entry for the default name of any that
   * is not renamed: with only `iconName` given, 'ic_RefreshRed' is still looked up in it.
   */
  images?: object;
  /**
   * Merged over the panel, so a height of 300 given here keeps the rounding and centring. A
   * `style` given beside it drops both the panel's look and this one.
   */
  backgroundStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  tryButtonContainerStyle?: StyleProp<ViewStyle>;
  txtButtonStyle?: StyleProp<TextStyle>;
  iconButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Only a label; the icon's test id stays fixed, unlike in ErrorCard.
   */
  iconAccessibilityLabel?: string;
  arrowAccessibilityLabel?: string;
  /** Test ids of the message and of the retry text. */
  descAccessibilityLabel?: string;
  tryAgainAccessibilityLabel?: string;
}

/** Stands in the place of content that did not load, and offers to try again. */
export function ErrorScreen<Extra>({
  text = 'dashboard_loading_error_message',
  placeholders,
  textButton = 'button_try_again',
  onPress,
  extraInfo,
  iconName = 'ic_warning_new',
  iconSize = 72,
  iconButtonName = 'ic_RefreshRed',
  iconButtonSize = 16,
  images,
  backgroundStyle,
  iconStyle,
  textStyle,
  tryButtonContainerStyle,
  txtButtonStyle,
  iconButtonStyle,
  iconAccessibilityLabel,
  arrowAccessibilityLabel,
  descAccessibilityLabel = testIds.errorScreenDescText,
  tryAgainAccessibilityLabel = testIds.errorScreenTryAgainText,
  ...rest
}: ErrorScreenProps<Extra>) {
  const { name, colors } = useTheme();
  const pictures = images ?? getThemeImages(name);
  return (
    <View
      testID={testIds.errorScreenView}
      style={[styles.panel, { backgroundColor: colors.backgroundColorSeven }, backgroundStyle]}
      {...rest}
    >
      <Icon
        name={findPicture(pictures, iconName)}
        size={iconSize}
        accessibilityLabel={iconAccessibilityLabel}
        testID={testIds.errorScreenIcon}
        style={[styles.icon, iconStyle]}
      />
      <KRText
        i18nKey={text}
        placeHolders={placeholders}
        testID={descAccessibilityLabel}
        style={[styles.text, { color: colors.textColorTwo }, textStyle]}
      />
      <Touchable
        onPress={() => onPress?.(extraInfo)}
        accessibilityRole="button"
        slop={12}
        testID={testIds.errorScreenTryAgainButton}
        style={[styles.retry, tryButtonContainerStyle]}
      >
        <KRText
          i18nKey={textButton}
          testID={tryAgainAccessibilityLabel}
          style={[styles.retryText, { color: colors.activeTabColor }, txtButtonStyle]}
        />
        <Icon
          name={findPicture(pictures, iconButtonName)}
          size={iconButtonSize}
          accessibilityLabel={arrowAccessibilityLabel}
          testID={testIds.errorScreenArrowIcon}
          style={[styles.retryIcon, iconButtonStyle]}
        />
      </Touchable>
    </View>
  );
}

/**
 * Read while `styles` is made, so it has to stand above it. On iOS both texts are 0.6 larger, 16.6
 * against 16 and 14.6 against 14, while the message keeps the same line height of 18.8.
 */
const isIOS = Platform.OS === 'ios';

const styles = StyleSheet.create({
  panel: { height: 700, alignItems: 'center', borderRadius: 12.5 },
  icon: { marginTop: 171 },
  text: {
    fontFamily: Fonts.type.KRFont,
    fontSize: isIOS ? 16.6 : 16,
    lineHeight: 18.8,
    textAlign: 'center',
    marginHorizontal: 25,
    marginTop: 11.3,
    marginBottom: 16,
  },
  retry: { flexDirection: 'row', alignItems: 'center' },
  retryText: { fontSize: isIOS ? 14.6 : 14 },
  retryIcon: { marginLeft: 5 },
});
