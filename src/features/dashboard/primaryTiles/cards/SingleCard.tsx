/*
 * Lays out a dashboard card on a gradient: a header, an optional body text, an optional price and
 * a footer in one column, with an optional chevron beside it. It decides nothing about the
 * subscription; the callers choose texts, colours and icons, and a part whose text is missing is
 * left out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Metrics, useThemeImages, type PictureName } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { translate } from '../model/tileTexts';
import { DashboardCardHeader } from './DashboardCardHeader';

/** Each text is a catalogue key or stands as it is. */
export interface SingleCardProps {
  /**
   * Needs at least two colours. The cast to a pair below is not checked at run time, and longer
   * lists pass too: the look of a failed payment has three.
   */
  bgColors?: string[];
  icon?: PictureName;
  title?: string;
  titleSuperScript?: string;
  titleTextColor?: string;
  bodyTitle?: string;
  /**
   * Shown only together with bodyTitle, and in the title's colour rather than in textColor.
   */
  bodySubTitle?: string;
  textColor?: string;
  /**
   * A string, so that a price of zero arrives as "0" and is still shown. It may also be a text key
   * in place of a figure.
   */
  price?: string;
  /**
   * Shown only behind a price; without one it is ignored.
   */
  currency?: string;
  footerText?: string;
  /**
   * Follows footerText in bold on the same line, parted from it by a space.
   */
  extraFooterText?: string;
  footerStyle?: StyleProp<ViewStyle>;
  chevronIcon?: PictureName;
  testID?: string;
}

/**
 * Gives false when there is no colour. React Native skips false in a style list, so the colour of
 * the style before it stays.
 */
const ink = (color?: string) => !!color && { color };

/**
 * The testID is the stem for the ids of the parts: "primary_tile" leads to "primary_tile_price"
 * and "primary_tile_footer". Changing a suffix breaks tests that look for it.
 */
export function SingleCard({
  bgColors = [Colors.transparent, Colors.transparent],
  titleTextColor,
  textColor,
  chevronIcon,
  testID = 'Single_Card',
  ...card
}: SingleCardProps) {
  const images = useThemeImages();
  return (
    <LinearGradient
      colors={bgColors as [string, string]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: -1 }}
      style={styles.card}
      testID={`${testID}_card_container`}
    >
      <View style={styles.column} testID={`${testID}_container`}>
        <DashboardCardHeader
          icon={card.icon}
          title={card.title}
          titleSuperScript={card.titleSuperScript}
          textColor={titleTextColor}
          testID={`${testID}_header`}
        />
        {!!card.bodyTitle && (
          <View>
            <FittedText
              style={[styles.thin, ink(textColor)]}
              i18nKey={card.bodyTitle}
              testID={`${testID}_body_title`}
            />
            <FittedText
              style={[styles.strong, ink(titleTextColor)]}
              i18nKey={card.bodySubTitle}
              testID={`${testID}_body_subtitle`}
            />
          </View>
        )}
        {!!card.price && (
          <View style={styles.amount} testID={`${testID}_body`}>
            <KRGText h2 i18nKey={card.price} style={styles.price} testID={`${testID}_price`} />
            {!!card.currency && (
              <KRGText billingBigger light i18nKey={card.currency} testID={`${testID}_Currency`} />
            )}
          </View>
        )}
        <View style={card.footerStyle} testID={`${testID}_footer`}>
          <FittedText style={[styles.thin, ink(textColor)]} testID={`${testID}_body_footer`}>
            {card.footerText && translate(card.footerText)}
            {!!card.extraFooterText && (
              <KRGText regular bold color={textColor} testID={`${testID}_extra_footer_text`}>
                {` ${translate(card.extraFooterText)}`}
              </KRGText>
            )}
          </FittedText>
        </View>
      </View>
      {chevronIcon && (
        <View style={styles.chevron} testID={`${testID}_chevron_container`}>
          <Icon
            name={images[chevronIcon]}
            size={Metrics.icons.small}
            testID={`${testID}_chevron`}
          />
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The column spreads its parts over the height, with the gap as the least distance. The price may
 * shrink, so a long text in place of a figure leaves room for the currency.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    borderRadius: 6,
    padding: Metrics.mainContentPadding,
  },
  column: { flex: 1, justifyContent: 'space-between', gap: Metrics.smallMargin },
  thin: { ...Fonts.style.normal, ...Fonts.style.thin, lineHeight: 20 },
  strong: { ...Fonts.style.h3, ...Fonts.type.bold },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: Metrics.smallMargin },
  price: { flexShrink: 1 },
  chevron: { justifyContent: 'center' },
});
