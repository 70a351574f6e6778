/*
 * Draws the bottom line of the sub-header: a description, which can be pressed when a handler is
 * given, and whatever the screen adds after it. The header hands it the same bundle of props as
 * the sub-header above, from which it takes the loading flag, the shimmer styles and the font
 * scaling.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { HeaderLoading } from './HeaderLoading';
import { headerStyles } from './styles';
import type { SubHeaderProps } from './SubHeader';

export interface DescriptionProps {
  /** Catalogue key of the description. */
  subHeaderDescription?: string;
  subHeaderDescriptionPlaceholders?: KRTextProps['placeHolders'];
  subHeaderDescriptionStyle?: StyleProp<TextStyle>;
  /**
   * Styles the whole row, so it also applies to the placeholder and to what renderDescriptionInfo
   * draws.
   */
  subHeaderDescriptionContainerStyle?: StyleProp<ViewStyle>;
  /** Test id of the description. */
  subHeaderDescriptionAccessibilityLabel?: string;
  /**
   * Without it the line is plain text: the touchable is disabled and has no button role, so a
   * screen reader does not announce an action.
   */
  onSubHeaderDescriptionPress?: () => void;
  /** Drawn after the description. */
  renderDescriptionInfo?: () => ReactNode;
}

/** The last line of the sub-header. */
export function SubHeaderDescription({
  subHeaderDescription,
  subHeaderDescriptionPlaceholders,
  subHeaderDescriptionStyle,
  subHeaderDescriptionContainerStyle,
  subHeaderDescriptionAccessibilityLabel,
  onSubHeaderDescriptionPress,
  renderDescriptionInfo,
  isHeaderLoading = false,
  headerShimmerStyle = {},
  allowFontScaling,
}: DescriptionProps &
  Pick<SubHeaderProps, 'isHeaderLoading' | 'headerShimmerStyle' | 'allowFontScaling'>) {
  const styles = headerStyles(useTheme());
  // Either one is enough for the row. With only renderDescriptionInfo, the row holds nothing but
  // its result.
  if (!subHeaderDescription && !renderDescriptionInfo) return null;

  // Loading swaps the description alone for a placeholder of 125 by 12.5, and only if there is a
  // description; the extra content stays. While it loads there is nothing to press. The flag for a
  // loading subtitle is not taken, so the description stays readable then.
  const { thirdLineContainerStyle, thirdLineStyle } = headerShimmerStyle;
  return (
    <View style={[styles.descriptionRow, subHeaderDescriptionContainerStyle]}>
      {!!subHeaderDescription &&
        (isHeaderLoading ? (
          <HeaderLoading
            containerProps={{ style: [{ width: 125, height: 12.5 }, thirdLineContainerStyle] }}
            style={[{ width: 125, height: 12.5 }, thirdLineStyle]}
          />
        ) : (
          <Touchable
            onPress={onSubHeaderDescriptionPress}
            disabled={!onSubHeaderDescriptionPress}
            accessibilityRole={onSubHeaderDescriptionPress && 'button'}
            style={styles.descriptionButton}
          >
            <KRText
              i18nKey={subHeaderDescription}
              placeHolders={subHeaderDescriptionPlaceholders}
              numberOfLines={2}
              allowFontScaling={allowFontScaling}
              testID={subHeaderDescriptionAccessibilityLabel}
              style={[styles.description, subHeaderDescriptionStyle]}
            />
          </Touchable>
        ))}
      {renderDescriptionInfo?.()}
    </View>
  );
}
