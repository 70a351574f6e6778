/*
 * Lays a red icon column and a column of texts side by side in an alert box. The theme supplies
 * the text colour and, where no icon is given, the picture. A caller's style for a part stands
 * last in that part's list and so wins over the defaults; properties not named here go to the
 * outer box.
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

import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';

/** Texts are catalogue keys; `...AccessibilityLabel` are the test ids of the parts. */
interface LeftIconErrorMessageProps extends ViewProps {
  errorMessage: string;
  /**
   * An empty string counts as no title, and the message then stands alone.
   */
  errorTitle?: string;
  icon?: PictureSource;
  style?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
  errorTitleStyle?: StyleProp<TextStyle>;
  /**
   * A `testID` among the further properties is spread later and replaces it.
   */
  containerAccessibilityLabel?: string;
  imageAccessibilityLabel?: string;
  errorMessageAccessibilityLabel?: string;
  errorTitleAccessibilityLabel?: string;
}

/** A message in a red frame, beside a red column with a warning sign. */
export function LeftIconErrorMessage({
  errorMessage,
  errorTitle,
  icon,
  style,
  iconContainerStyle,
  iconStyle,
  errorTextStyle,
  errorTitleStyle,
  containerAccessibilityLabel = testIds.leftIconErrorMessageView,
  imageAccessibilityLabel = testIds.leftIconErrorMessageIcon,
  errorMessageAccessibilityLabel = testIds.leftIconErrorMessageSubTitle,
  errorTitleAccessibilityLabel = testIds.leftIconErrorMessageTitle,
  ...rest
}: LeftIconErrorMessageProps) {
  const { name, colors } = useTheme();
  // Shared by title and message. Nested style lists are flattened with later entries winning, so
  // the bold font and a caller's style can simply be put after it.
  const message = [styles.message, { color: colors.errorMessageColor }];
  return (
    <View role="alert" style={[styles.box, style]} testID={containerAccessibilityLabel} {...rest}>
      <View style={[styles.iconColumn, iconContainerStyle]} testID={testIds.errorWarningView}>
        <Icon
          name={icon ?? getThemeImages(name).ic_WarningNotification_White}
          size={30}
          testID={imageAccessibilityLabel}
          style={[styles.icon, iconStyle]}
        />
      </View>
      <View style={styles.texts} testID={testIds.leftIconErrorMessageTitleView}>
        {!!errorTitle && (
          <KRText
            i18nKey={errorTitle}
            testID={errorTitleAccessibilityLabel}
            style={[message, Fonts.type.bold, errorTitleStyle]}
          />
        )}
        <KRText
          i18nKey={errorMessage}
          testID={errorMessageAccessibilityLabel}
          style={[message, errorTextStyle]}
        />
      </View>
    </View>
  );
}

/**
 * With `flex` 1 and 5 the icon column takes a sixth of the inner width, 50 of 300. `overflow:
 * 'hidden'` clips its red ground to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderRadius: 6.2,
    borderWidth: 1,
    borderColor: Colors.krRed,
    marginHorizontal: 20,
    marginTop: 15.6,
    overflow: 'hidden',
  },
  iconColumn: {
    flex: 1,
    backgroundColor: Colors.krRed,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { marginVertical: 12 },
  texts: { flex: 5, justifyContent: 'center', paddingVertical: 6 },
  message: { fontSize: Platform.OS === 'ios' ? 16.6 : 16, marginHorizontal: 8 },
});
