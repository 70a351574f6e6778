/*
 * Draws a bordered offer: an icon, two titles and a picture on top, then a separator, then a
 * description beside a button. Properties the component knows are used for drawing; the rest are
 * collected untouched and handed back on a press. A caller can thus put an id on the offer and
 * read it in the handler, without wrapping the handler for each offer. The caller's styles follow
 * the themed ones, so they win where both set a value.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { FrameworkTestKeys } from '../testKeys';

/**
 * A property added to this list and taken out by name in the component stops reaching the press
 * handler, so callers that read it there would lose it.
 */
interface AddOnsInlineContentProps {
  leftIcon?: PictureSource;
  rightIcon?: PictureSource;
  /** The texts are catalogue keys. */
  title?: string;
  /**
   * Shown but not handed back on a press, unlike the title and the description.
   */
  subtitle?: string;
  description?: string;
  /**
   * Without a handler the button is still drawn, and a press on it does nothing.
   */
  buttonTitle?: string;
  /** Is handed the title, the description and every property that is not named here. */
  onButtonPress?: (offer: Record<string, unknown>) => void;
  containerStyle?: StyleProp<ViewStyle>;
  mainContentStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  titleAndSubtitleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Styles the picture on the right; the icon on the left has a style of its own.
   */
  imageStyle?: StyleProp<ImageStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
  descriptionAndButtonContainerStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /**
   * Lets a caller add properties of any name. The compiler therefore accepts a misspelled name as
   * well, and its value then turns up in the offer handed back rather than in the drawing.
   */
  [extra: string]: unknown;
}

/** An offer within a page, with the button that takes it. */
export function AddOnsInlineContent({
  leftIcon,
  rightIcon,
  title,
  subtitle,
  description,
  buttonTitle,
  onButtonPress,
  containerStyle,
  mainContentStyle,
  iconStyle,
  titleAndSubtitleContainerStyle,
  titleStyle,
  subtitleStyle,
  imageStyle,
  separatorStyle,
  descriptionAndButtonContainerStyle,
  descriptionStyle,
  buttonStyle,
  buttonTextStyle,
  ...extra
}: AddOnsInlineContentProps) {
  // Taken from the current theme at each render, so the colours follow a change of theme.
  const styles = offerStyles(useTheme());
  // For an offer with id 7, title Music and subtitle 49, the handler gets the id, the title and
  // the description. The object is put together at the press, and the title and description in it
  // are the catalogue keys as passed in, not the translated texts.
  return (
    <View
      style={[styles.block, containerStyle]}
      testID={FrameworkTestKeys.AddOnsInlineContentContainer}
    >
      <View
        style={[styles.row, mainContentStyle]}
        testID={FrameworkTestKeys.AddOnsInlineContentMainContent}
      >
        <Icon
          name={leftIcon}
          size={33}
          resizeMode="contain"
          style={iconStyle}
          testID={FrameworkTestKeys.AddOnsInlineContentIcon}
        />
        <View
          style={[styles.titles, titleAndSubtitleContainerStyle]}
          testID={FrameworkTestKeys.AddOnsInlineTitlesContainer}
        >
          <KRText
            i18nKey={title}
            style={[styles.title, titleStyle]}
            testID={FrameworkTestKeys.AddOnsInlineTitleText}
          />
          <KRText
            i18nKey={subtitle}
            style={[styles.subtitle, subtitleStyle]}
            testID={FrameworkTestKeys.AddOnsInlineSubTitleText}
          />
        </View>
        <View style={styles.raised} testID={FrameworkTestKeys.AddOnsInlineRightIconContainer}>
          <Icon
            name={rightIcon}
            style={[styles.image, imageStyle]}
            testID={FrameworkTestKeys.AddOnsInlineRightIcon}
          />
        </View>
      </View>
      <View
        style={[styles.separator, separatorStyle]}
        testID={FrameworkTestKeys.AddOnsInlineSeparator}
      />
      <View
        style={[styles.row, descriptionAndButtonContainerStyle]}
        testID={FrameworkTestKeys.AddOnsInlineDescriptionAndButtonContainer}
      >
        <KRText
          i18nKey={description}
          style={[styles.description, descriptionStyle]}
          testID={FrameworkTestKeys.AddOnsInlineDescription}
        />
        <KRButton
          title={buttonTitle}
          onPress={() => onButtonPress?.({ ...extra, title, description })}
          slop={6}
          style={[styles.button, buttonStyle]}
          textStyle={[styles.buttonText, buttonTextStyle]}
          testID={FrameworkTestKeys.AddOnsInlineButton}
        />
      </View>
    </View>
  );
}

/**
 * In a block 360 wide, the borders and the padding leave 320 inside. The description takes 63
 * percent, about 202, and the button 92, so some 26 stay free between them. With 240 inside, 151
 * and 92 no longer fit, and the description gives way because it may shrink. In the upper row the
 * titles take what the icon and the 92 wide picture leave.
 */
const offerStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    block: {
      width: '100%',
      borderWidth: 1,
      borderColor: colors.borderColorThree,
      paddingVertical: 16,
      paddingHorizontal: 19,
      marginBottom: 20,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    titles: { flex: 1, marginLeft: 17 },
    title: { fontSize: 18, lineHeight: 25, color: colors.textColor },
    subtitle: { fontSize: 16, lineHeight: 23, color: colors.textColor },
    raised: {
      backgroundColor: colors.cardBackgroundColor,
      boxShadow: `2px 2px 4px ${colors.shadowColor}`,
    },
    image: { width: 92, height: 48 },
    separator: { height: 0.5, marginVertical: 16, backgroundColor: colors.borderColorThree },
    description: {
      width: '63%',
      flexShrink: 1,
      fontSize: 15,
      lineHeight: 17,
      color: colors.textColorTwo,
    },
    button: { width: 92, height: 33 },
    buttonText: { ...Fonts.type.bold, fontSize: 17, lineHeight: 21 },
  }),
);
