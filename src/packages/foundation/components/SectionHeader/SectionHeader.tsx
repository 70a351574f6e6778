/*
 * Draws the head of a section from its props alone, with no state. The title and the action share
 * a row; the subtitle and then the illustration come under it. A part whose prop is missing is
 * left out together with its margins. The owner's style for a part is applied after the built-in
 * one and so wins.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { sectionHeaderStyles } from './styles';

interface SectionHeaderProps {
  title: string;
  /**
   * An empty string counts as no subtitle.
   */
  subtitle?: string;
  /**
   * Drawn centred at a size of 283, under the subtitle if there is one.
   */
  illustrationImage?: PictureSource;
  /**
   * This or `rightIcon` is enough to bring up the action; with both, the icon follows the text
   * inside one touchable.
   */
  rightText?: string;
  rightIcon?: PictureSource;
  /**
   * Matters only with `rightIcon`.
   */
  rightIconSize?: number;
  /**
   * Does not bring up the action by itself: with neither a text nor an icon there is nothing to
   * press.
   */
  onRightSectionPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  /**
   * Goes over the centring and the bottom margin of the illustration, so it can change either.
   */
  illustrationImageStyle?: StyleProp<ViewStyle>;
  /** Test id of the title. */
  titleAccessbilityLabel?: string;
}

/** Opens a section: a large title with an optional action, description and illustration. */
export function SectionHeader({
  title,
  subtitle,
  illustrationImage,
  rightText,
  rightIcon,
  rightIconSize = 25,
  onRightSectionPress,
  style,
  titleStyle,
  subtitleStyle,
  rightTextStyle,
  illustrationImageStyle,
  titleAccessbilityLabel = testIds.sectionHeaderTitle,
}: SectionHeaderProps) {
  const styles = sectionHeaderStyles(useTheme());
  // `!!` turns an empty text into `false`, which draws nothing. A bare `'' &&` would leave the
  // string itself as a child of a View, and React Native wants strings inside a text element.
  return (
    <View style={[styles.container, style]} testID={testIds.sectionHeaderContainer}>
      <View style={styles.titleRow} testID={testIds.sectionHeaderView}>
        <KRText
          i18nKey={title}
          style={[styles.title, titleStyle]}
          testID={titleAccessbilityLabel}
        />
        {(!!rightText || !!rightIcon) && (
          <Touchable
            slop={10}
            onPress={onRightSectionPress}
            accessibilityRole="button"
            testID={testIds.sectionHeaderTWF}
          >
            <View style={styles.action} testID={testIds.sectionHeaderTWFview}>
              {!!rightText && (
                <KRText
                  i18nKey={rightText}
                  style={[styles.actionText, rightTextStyle]}
                  testID={testIds.sectionHeaderRightText}
                />
              )}
              {rightIcon && (
                <Icon
                  name={rightIcon}
                  size={rightIconSize}
                  testID={testIds.sectionHeaderRightIcon}
                />
              )}
            </View>
          </Touchable>
        )}
      </View>
      {!!subtitle && (
        <KRText
          i18nKey={subtitle}
          style={[styles.subtitle, subtitleStyle]}
          testID={testIds.sectionHeaderSubtitleText}
        />
      )}
      {illustrationImage && (
        <Icon
          name={illustrationImage}
          size={283}
          style={[styles.illustration, illustrationImageStyle]}
          testID={testIds.sectionHeaderSubtitleIcon}
        />
      )}
    </View>
  );
}
