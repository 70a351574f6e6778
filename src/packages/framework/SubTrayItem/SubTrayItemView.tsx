/*
 * Draws a pressable tile with a box of texts and a picture that overlaps the box's lower edge. The
 * props are first reduced to a few decisions: which marker to show, whether a count shows, and
 * which subtitle goes with it. The markup then follows these, with a lock ranking above both the
 * count and the plus sign. The space above the texts keeps its height whether it holds a count, a
 * band or nothing, so tiles in a row stay aligned.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Colors, Fonts, Metrics, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { TrayBadge } from './TrayBadge';

export interface SubTrayItemViewProps {
  /** The texts are catalogue keys. */
  itemTitle: string;
  itemTitleStyle?: StyleProp<TextStyle>;
  titleNumberOfLines?: number;
  itemSubTitle: string;
  /** Takes the place of the subtitle while the tile shows a count. */
  itemSubtitleWithBadge?: string;
  subTitleNumberOfLines?: number;
  /**
   * Spread over the subtitle's own props, so it can replace its key, line limit or test id. Its
   * style is merged instead and comes last.
   */
  subTitleProps?: Partial<KRTextProps>;
  itemDescription?: string;
  descriptionNumberOfLines?: number;
  /** Placeholders of the texts, by their catalogue keys. */
  trayPlaceHolders?: Record<string, KRTextProps['placeHolders']>;
  extraTextContainerStyle?: StyleProp<ViewStyle>;
  image?: PictureSource;
  /**
   * Spread last on the picture, so a style given here replaces the default one entirely, including
   * the negative margin that pulls the picture over the texts. The tile then also keeps its height
   * of 210 instead of 221.
   */
  imageProps?: IconProps;
  /** A count of things that wait for the user. */
  notification?: number;
  /**
   * Hides the count, brings back the normal subtitle and puts a border round the texts.
   */
  withLock?: boolean;
  withAdd?: boolean;
  /**
   * The band has no place while a count shows, even if this is set. Without a badgeText it falls
   * back to a general catalogue key.
   */
  isRecommended?: boolean;
  /** Text of the band of a recommended tile, which shows with it as well. */
  badgeText?: string;
  badgeStyle?: StyleProp<ViewStyle>;
  /** How far the band reaches, without its rounded ends. */
  cardDescriptionSpace?: number;
  containerViewStyle?: StyleProp<ViewStyle>;
  /**
   * Without it the tile is disabled.
   */
  onPress?: () => void;
  /** Test id of the tile and the beginning of those of its parts. */
  accessibilityID?: string;
}

/** A tile of a horizontal row: texts above a picture, perhaps marked. */
export function SubTrayItemView({
  itemTitle,
  itemTitleStyle,
  titleNumberOfLines,
  itemSubTitle,
  itemSubtitleWithBadge = '',
  subTitleNumberOfLines = 2,
  subTitleProps,
  itemDescription,
  descriptionNumberOfLines,
  trayPlaceHolders,
  extraTextContainerStyle,
  image,
  imageProps,
  notification = 0,
  withLock = false,
  withAdd = false,
  isRecommended = false,
  badgeText,
  badgeStyle,
  cardDescriptionSpace = 142,
  containerViewStyle,
  onPress,
  accessibilityID,
}: SubTrayItemViewProps) {
  const { colors } = useTheme();
  const { tertiary } = colors.KRDivider;
  // Gives parts their ids: with accessibilityID 'topUp' the suffix '_title' makes 'topUp_title',
  // and without one the shared id is used. Tiles that stand together need different
  // accessibilityIDs to be told apart.
  const testId = (suffix: string, otherwise: string) =>
    accessibilityID ? accessibilityID + suffix : otherwise;

  // Part of the test ids as well as a choice, so these two words must match the key names in
  // testIds. It matters only if withLock or withAdd is set.
  const marker = withLock ? 'Lock' : 'Add';
  // Zero and negative counts draw no badge. A plus sign does not suppress the count, so both can
  // show together.
  const hasCount = notification > 0 && !withLock;
  // There is no fallback to itemSubTitle when a count shows without an itemSubtitleWithBadge.
  // Placeholders are looked up by the key chosen here, so the two subtitles need separate entries.
  const subTitle = hasCount ? itemSubtitleWithBadge : itemSubTitle;
  const text = { color: colors.textColorTwo };

  return (
    <Touchable
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole="button"
      testID={testId('', testIds.SubTrayItemViewTouchableWFB)}
    >
      <View
        style={[styles.tile, !imageProps?.style && styles.roomForPicture, containerViewStyle]}
        testID={testId('_innerContainer', testIds.SubTrayItemViewInnerContainer)}
      >
        {(withLock || withAdd) && (
          <View
            style={[styles.marker, { backgroundColor: tertiary }]}
            testID={testId(`_${marker}View`, testIds[`subTrayItemView${marker}View`])}
          >
            <Icon
              name={withLock ? Images.icSecurityRed : Images.icAddPlus}
              size={19}
              testID={testId(`_${marker}Icon`, testIds[`subTrayItemView${marker}Icon`])}
            />
          </View>
        )}
        {hasCount ? (
          <TrayBadge text={String(notification)} containerStyle={styles.count} />
        ) : (
          <View style={styles.top} testID={testIds.subTrayItemViewBadgeView}>
            {(isRecommended || !!badgeText) && (
              <View
                style={[styles.band, { height: cardDescriptionSpace + 20 }, badgeStyle]}
                testID={testIds.subTrayItemViewBadgeRecommendedView}
              >
                <KRText
                  i18nKey={badgeText || 'device_upgrade_recommended_title'}
                  numberOfLines={1}
                  testID={testIds.subTrayItemViewBadgeRecommendedText}
                  style={styles.bandText}
                />
              </View>
            )}
          </View>
        )}
        <View
          style={[
            styles.texts,
            { backgroundColor: colors.backgroundColorSeven, borderColor: tertiary },
            withLock && styles.lockedTexts,
            extraTextContainerStyle,
          ]}
          testID={testId('_LockTextContainer', testIds.subTrayItemViewLockTextContainer)}
        >
          <KRText
            i18nKey={itemTitle}
            placeHolders={trayPlaceHolders?.[itemTitle]}
            numberOfLines={titleNumberOfLines}
            testID={testId('_title', testIds.SubTrayItemViewTitle)}
            style={[styles.text, styles.title, text, itemTitleStyle]}
          />
          <KRText
            i18nKey={subTitle}
            placeHolders={trayPlaceHolders?.[subTitle]}
            numberOfLines={subTitleNumberOfLines}
            testID={testId('_SubTitle', testIds.SubTrayItemViewSubTitle)}
            {...subTitleProps}
            style={[styles.text, styles.subTitle, text, subTitleProps?.style]}
          />
          {!!itemDescription && (
            <KRText
              i18nKey={itemDescription}
              placeHolders={trayPlaceHolders?.[itemDescription]}
              numberOfLines={descriptionNumberOfLines}
              testID={testId('_Description', testIds.SubTrayItemViewDescription)}
              style={[styles.text, styles.subTitle, styles.description, text]}
            />
          )}
        </View>
        <Icon
          name={image}
          size={150}
          style={styles.picture}
          testID={testId('_Icon', testIds.SubTrayItemViewIcon)}
          {...imageProps}
        />
      </View>
    </Touchable>
  );
}

const { galleryCardWidth } = Metrics;

/**
 * The heights depend on one another. The top strip is 25, as is the count with its margin (5 +
 * 20), so the texts start at 25 and end at 161. The picture moves up by 60 and ends at 161 - 60 +
 * 120 = 221, the height in roomForPicture. The band is 142 + 20 = 162 by default and 101% wide, so
 * it lies behind the texts and peeps out around them. Marker and count need their zIndex because
 * the texts are drawn later and would cover them.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    width: galleryCardWidth,
    height: 210,
    marginHorizontal: 8,
  },
  /** Holds the lower half of a picture in its own size, which stands out of the box of the texts. */
  roomForPicture: { height: 221 },
  marker: {
    position: 'absolute',
    zIndex: 1,
    top: 12.5,
    width: 27,
    height: 27,
    borderRadius: 13.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {
    position: 'relative',
    zIndex: 1,
    alignSelf: 'flex-end',
    marginTop: 5,
    right: 10,
    top: 13,
  },
  top: { width: galleryCardWidth, height: 25 },
  band: {
    width: '101%',
    alignSelf: 'center',
    borderRadius: 6.2,
    backgroundColor: Colors.ocean,
  },
  bandText: {
    ...Fonts.type.bold,
    fontSize: 12,
    textAlign: 'center',
    color: Colors.white,
    paddingTop: 5,
  },
  texts: { width: galleryCardWidth, height: 136, borderRadius: 6, paddingTop: 18 },
  lockedTexts: { borderWidth: 1 },
  text: {
    fontSize: Fonts.size.medium,
    lineHeight: 18,
    letterSpacing: 0,
    textAlign: 'center',
  },
  title: { ...Fonts.type.bold, marginBottom: 8 },
  subTitle: { paddingHorizontal: 10 },
  description: { marginTop: 20, bottom: 2 },
  picture: { width: 120, height: 120, marginTop: -60 },
});
