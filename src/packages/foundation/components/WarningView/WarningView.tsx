/*
 * Builds an error box from a red strip with a white warning sign and one or two texts below it.
 * The current theme picks the text colours, while the frame and strip keep the same red in either
 * theme. Caller styles come last in each style list, so they win over the fixed ones and over the
 * theme's colours. Remaining view props are spread over the outer view last, so a `role` or
 * `testID` among them replaces the one set here.
 */
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';

/** Texts are catalogue keys; `...AccessibilityLabel` are the test ids of the parts. */
interface WarningViewProps extends ViewProps {
  errorMessage: string;
  /**
   * Left out or empty, it draws no second text; the `!!` keeps an empty string from landing in the
   * View, as React Native wants strings inside a Text.
   */
  subErrorMessage?: string;
  style?: StyleProp<ViewStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
  subErrorTextStyle?: StyleProp<TextStyle>;
  containerAccessibilityLabel?: string;
  imageAccessibilityLabel?: string;
  errorMessageAccessibilityLabel?: string;
  subErrorMessageAccessibilityLabel?: string;
}

/** A warning in a red frame, under a red strip with a warning sign. */
export function WarningView({
  errorMessage,
  subErrorMessage,
  style,
  errorTextStyle,
  subErrorTextStyle,
  containerAccessibilityLabel = testIds.warningParentView,
  imageAccessibilityLabel = testIds.warningViewImage,
  errorMessageAccessibilityLabel = testIds.warningViewText,
  subErrorMessageAccessibilityLabel = testIds.warningViewSubText,
  ...rest
}: WarningViewProps) {
  const { name, colors } = useTheme();
  return (
    <View role="alert" style={[styles.box, style]} testID={containerAccessibilityLabel} {...rest}>
      <View style={styles.strip} testID={testIds.warningView}>
        <Icon
          name={getThemeImages(name).ic_WarningNotification_White}
          size={20.8}
          testID={imageAccessibilityLabel}
        />
      </View>
      <KRText
        i18nKey={errorMessage}
        testID={errorMessageAccessibilityLabel}
        style={[styles.message, { color: colors.errorMessageColor }, errorTextStyle]}
      />
      {!!subErrorMessage && (
        <KRText
          i18nKey={subErrorMessage}
          testID={subErrorMessageAccessibilityLabel}
          style={[styles.subMessage, { color: colors.subErrorMessageColor }, subErrorTextStyle]}
        />
      )}
    </View>
  );
}

/**
 * The box has no top border because the strip forms that edge. Both use a radius of 6.2, so the
 * corners line up, and `overflow` clips the content to the rounded frame.
 */
const styles = StyleSheet.create({
  box: {
    borderRadius: 6.2,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.red,
    marginHorizontal: 16.5,
    marginTop: 15.6,
    paddingBottom: 16.5,
    overflow: 'hidden',
  },
  strip: {
    height: 37.4,
    backgroundColor: Colors.red,
    borderTopLeftRadius: 6.2,
    borderTopRightRadius: 6.2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: {
    fontFamily: Fonts.type.KRFont,
    fontSize: 20.8,
    lineHeight: 29.1,
    marginHorizontal: 20.8,
    marginTop: 16.6,
    marginBottom: 8.3,
  },
  subMessage: {
    fontFamily: Fonts.type.KRFont,
    fontSize: 16.6,
    lineHeight: 22.9,
    marginHorizontal: 20.8,
  },
});
