/*
 * Draws a warning icon with an error title and, unless trying again is turned off, a line that
 * asks for another attempt. The two texts are fixed catalogue keys; a screen can change only their
 * styles.
 */
import { View } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { headerStyles } from './styles';
import type { SubHeaderProps } from './SubHeader';

/** Stands in the subtitle's place when its content did not load. */
export function SubHeaderError({
  subHeaderTitle,
  showSubHeaderTryAgain = true,
  onErrorTryAgainPress,
  subHeaderErrorTitleStyle,
  subHeaderErrorSubTitleStyle,
  subHeaderErrorSubTitleIconStyle,
  subtitleHeaderErrorTryAgainStyle,
  subHeaderErrorSecondIcon,
  allowFontScaling,
}: SubHeaderProps) {
  const theme = useTheme();
  const styles = headerStyles(theme);

  // Built once for both outcomes: returned alone, or placed first inside the touchable.
  const title = (
    <View style={styles.errorTitleRow}>
      <Icon
        name={getThemeImages(theme.name).ic_warning_mid}
        size={25.5}
        testID={testIds.subHeaderErrorFirstIcon}
      />
      <KRText
        i18nKey="subHeader_Error_Title"
        allowFontScaling={allowFontScaling}
        testID={testIds.subHeaderErrorTitle}
        style={[styles.errorTitle, subHeaderErrorTitleStyle]}
      />
    </View>
  );
  // Leaves out the touchable with its container style, the second line of text and the second
  // icon.
  if (!showSubHeaderTryAgain) return title;

  // The whole line is one button, so a press on the warning tries again too. Its top margin is -5
  // and its children carry -10 of their own. With no title above, errorLineAlone replaces the -5
  // with 10, which evens out the children's -10 and keeps them from being cut off.
  return (
    <Touchable
      slop={15}
      onPress={onErrorTryAgainPress}
      accessibilityRole="button"
      testID={testIds.subHeaderErrorAccessibilityLabel}
      style={[
        styles.errorLine,
        !subHeaderTitle && styles.errorLineAlone,
        subtitleHeaderErrorTryAgainStyle,
      ]}
    >
      {title}
      <KRText
        i18nKey="subHeader_Error_SubTitle"
        allowFontScaling={allowFontScaling}
        testID={testIds.subHeaderErrorSubTitle}
        style={[styles.errorTryAgain, subHeaderErrorSubTitleStyle]}
      />
      {subHeaderErrorSecondIcon && (
        <Icon
          name={subHeaderErrorSecondIcon}
          size={25.5}
          testID={testIds.subHeaderErrorSecondIcon}
          style={[styles.errorIcon, subHeaderErrorSubTitleIconStyle]}
        />
      )}
    </Touchable>
  );
}
