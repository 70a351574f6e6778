/*
 * Draws one large product card: a gradient with a header, then lines of text, an optional usage
 * bar and a footer that may count down. CarouselSingleCard settles the colours and chooses between
 * error, placeholder and content, in that order; Body and Footer receive the same item and pick
 * their own fields. The card becomes a button only if it has a press handler and is neither failed
 * nor loading. Being in front governs taps, focus and whether an error is shown at all.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateTimeDifference } from '@/core/language/dates';
import { Colors, Fonts, Metrics, useTheme } from '@/core/theme';
import { QMA12ColorGetter, unlimitedAmountColorGetter } from '@/core/theme/usageColors';
import { ProductErrorCard } from '@/core/ui/ProductErrorCard/ProductErrorCard';
import { UsageProgressBar } from '@/core/ui/UsageProgressBar/UsageProgressBar';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useCountDown } from '@/packages/homepage/Stories/useCountDown';
import { DashboardCardHeader } from '../cards/DashboardCardHeader';
import type { TileItem } from '../tileConfig';

interface CarouselSingleCardProps extends TileItem {
  index: number;
  /** The header is known, and the rest on its way. */
  isLoading?: boolean;
  /** A card beside the one in front takes neither taps nor the focus. */
  isInFront?: boolean;
}

const dotColors: Partial<Record<string, string>> = {
  Active: Colors.darkGreen,
  ActiveLight: Colors.springGreen,
  Neutral: Colors.yellow,
};

/**
 * A status outside the table falls back to the inactive colour, so a dot is never left without
 * one.
 */
export const getStatusDotColor = (status = '') => dotColors[status] ?? Colors.QMA12.inActive;

/**
 * Stands in for body and footer only, because the header is drawn for real while the rest loads.
 */
const bodyShapes: ShimmerLoadingConfig = [
  {
    main: setLoadingConfigObject('line', 1, '60%', { height: 28, borderRadius: 4, marginTop: 14 }),
  },
  {
    main: setLoadingConfigObject('line', 1, '40%', { height: 14, borderRadius: 4, marginTop: 18 }),
  },
];

function Body({ bodyItems = [], value, isActiveCard, isUnlimited, textColor }: TileItem) {
  // The value is compared with undefined, so 0 still draws its bar and tightens the lines. An
  // item's own style comes last and wins over both the tight line height and the colour.
  return (
    <View style={styles.body} testID="Dashboard_Single_Card_Wrapper">
      <View style={styles.lines}>
        {bodyItems.map(({ key, i18nKey, style }, place) => (
          <FittedText
            key={key ?? place}
            i18nKey={i18nKey}
            style={[styles.line, value !== undefined && styles.tight, { color: textColor }, style]}
            testKey={`Dashboard_Single_Card_Body_Text_${key ?? place}`}
          />
        ))}
      </View>
      {value !== undefined && (
        <UsageProgressBar
          value={value}
          animate={Boolean(isActiveCard)}
          colorGetter={isUnlimited ? unlimitedAmountColorGetter : QMA12ColorGetter}
          containerStyle={styles.bar}
        />
      )}
    </View>
  );
}

/**
 * A component of its own because hooks cannot be called conditionally: Footer mounts it only where
 * there is a countdown.
 */
function CountingText({ countdown, ...text }: KRTextProps & Required<Pick<TileItem, 'countdown'>>) {
  const { isTimerFinished } = useCountDown(countdown.until);
  // Calls the latest onEnd without making it a dependency, so a parent passing a new function on
  // each render does not set it off again.
  const end = useEffectEvent(countdown.onEnd);
  useEffect(() => {
    if (isTimerFinished) end();
  }, [isTimerFinished]);
  // Once the timer is done the difference is no longer computed, so the text stays at zero for as
  // long as the card is shown. The result fills the remainingTime placeholder of the translated
  // text.
  const remainingTime = isTimerFinished ? '00:00:00' : calculateTimeDifference(countdown.until);
  return <KRText {...text} translateOption={{ remainingTime }} />;
}

/**
 * The dot needs a status and a footer text, so it never stands alone. An item's footerTextColor
 * applies to the left text only; the right one goes by the theme.
 */
function Footer({ status, footerText, countdown, footerTextColor, footerRightText }: TileItem) {
  const { name, colors } = useTheme();
  const text: KRTextProps = {
    i18nKey: footerText,
    numberOfLines: 2,
    style: [styles.footerText, styles.growing, { color: footerTextColor ?? colors.textColorThree }],
    testKey: 'Dashboard_Single_Card_Footer_Text',
  };
  return (
    <View style={styles.footer}>
      {status && !!footerText && (
        <View style={[styles.dot, { backgroundColor: getStatusDotColor(status) }]} />
      )}
      {countdown ? <CountingText {...text} countdown={countdown} /> : <KRText {...text} />}
      {!!footerRightText && (
        <KRText
          i18nKey={footerRightText}
          style={[styles.footerText, { color: name === 'dark' ? Colors.greyAF : Colors.krGrey }]}
          testKey="Dashboard_Single_Card_Footer_Right_Text"
        />
      )}
    </View>
  );
}

/**
 * In front unless told otherwise, so a card used outside a carousel can be pressed.
 */
export function CarouselSingleCard({
  index,
  isLoading,
  isInFront = true,
  ...item
}: CarouselSingleCardProps) {
  const { cardBackgroundColor, textColor: usualColor } = useTheme().colors;
  // Without colours of its own the card gets the theme's background twice, which makes the
  // gradient a plain surface. The text colour settled here goes to both header and Body, so the
  // two match.
  const { bgColors = [cardBackgroundColor, cardBackgroundColor], textColor = usualColor } = item;

  function renderContent() {
    // Comes before the loading check, so a card that is both failed and loading shows the error
    // with its way to try again.
    if (item.error) {
      return (
        <ProductErrorCard
          error={item.error}
          isVerticalLayout={false}
          onTryAgain={item.onTryAgain}
        />
      );
    }
    if (isLoading) return <Shimmer config={bodyShapes} />;
    return (
      <>
        <Body {...item} textColor={textColor} />
        <Footer {...item} />
      </>
    );
  }

  // A failed card beside the front one keeps its header but leaves out the error, whose retry
  // button could otherwise take a tap or the focus there.
  const card = (
    <LinearGradient
      colors={bgColors as [string, string]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={styles.card}
      testID={`${index}_carousel_single_card_container`}
    >
      <DashboardCardHeader
        icon={item.icon}
        title={item.titleText}
        subTitle={item.subTitle}
        textColor={textColor}
        testID="Dashboard_Single_Card_title_header"
      />
      {item.error && !isInFront ? null : renderContent()}
    </LinearGradient>
  );

  // The way to try again is a button of its own, and no button may hold another.
  if (!item.onPress || item.error || isLoading) return card;
  // A neighbour is the same Touchable with no handler and outside the tab order, so coming to the
  // front changes its props and does not mount it anew.
  return (
    <Touchable
      role="button"
      // Not disabled: a browser would swallow a swipe that begins on the card while it slides out.
      onPress={isInFront ? item.onPress : undefined}
      tabIndex={isInFront ? 0 : -1}
      dims={false}
      style={styles.growing}
    >
      {card}
    </Touchable>
  );
}

/**
 * The growing style serves twice: it lets the touchable fill its page, and it stretches the left
 * footer text so that the right one sits at the edge.
 */
const styles = StyleSheet.create({
  growing: { flex: 1 },
  card: {
    flex: 1,
    borderRadius: Metrics.cardRadius,
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingTop: 16,
    paddingBottom: 13,
    boxShadow: `0 1px 3px ${Colors.blackRGBA(0.08)}`,
  },
  body: { flex: 1, justifyContent: 'center' },
  lines: { flexDirection: 'row', alignItems: 'baseline' },
  line: { ...Fonts.style.h2, ...Fonts.type.bold, flexShrink: 1 },
  tight: { lineHeight: 22 },
  bar: { marginTop: 6 },
  footer: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Metrics.QMA12.separator,
    minHeight: 18,
  },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 5 },
  footerText: { fontSize: Fonts.size.medium, lineHeight: 18 },
});
