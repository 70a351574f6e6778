/*
 * Draws a plan as a card: a header with the status on one side and a corner text on the other,
 * then the title, a divider and a body. MyPlanCard accepts the props of its default body as well
 * as its own, and hands the same set to Corner and MyPlanPrimaryCard, which each pick out what
 * they use. Neither component here keeps state, so what is drawn follows from the props and the
 * current theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeColors } from '@/packages/foundation/featureTheme/colors';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { readIsoDate } from '../MyPlanInfoItem/shownValue';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import { MyPlanPrimaryCard, type MyPlanPrimaryCardProps } from './MyPlanPrimaryCard';

export interface MyPlanCardProps extends MyPlanPrimaryCardProps {
  /** The texts are catalogue keys; `...AccessibilityLabel` are their test ids. */
  status?: string;
  /**
   * Applied after the theme's status colour, so a colour given here wins.
   */
  statusStyle?: StyleProp<TextStyle>;
  statusAccessibilityLabel?: string;
  /** Takes the place of the renewal date, even when it is empty. */
  cardRightText?: string;
  cardRightTextStyle?: StyleProp<TextStyle>;
  /** In ISO 8601. */
  renewalDate?: string;
  renewalDateStyle?: StyleProp<TextStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** Takes the place of the plan's usage, price and contract. */
  children?: ReactNode;
}

/**
 * Picks one of two texts for the corner. A string in cardRightText settles the matter and the date
 * is not read at all; otherwise the renewal date is parsed and put into a catalogue sentence as
 * its placeholder.
 */
function Corner({ cardRightText, renewalDate = '', ...props }: MyPlanCardProps) {
  // The theme hook has to run before the early return below, so that the hooks are called in the
  // same order whichever text is drawn.
  const look = [styles.corner, { color: useTheme().colors.textColorTwo }];
  if (typeof cardRightText === 'string') {
    return (
      <KRText
        i18nKey={cardRightText}
        style={[look, props.cardRightTextStyle]}
        testID={FrameworkTestKeys.MyPlanCardRightText}
      />
    );
  }
  const { dateTransformer, dateFormats } = dateCurrencyFromatter;
  // A falsy result draws no text, which leaves the status alone in the header.
  const renewal = readIsoDate(renewalDate);
  return (
    renewal && (
      <KRText
        i18nKey="my_plan_primary_card_header_renewal_date"
        placeHolders={[dateTransformer(renewal, dateFormats.ordinalShortDate)]}
        style={[look, props.renewalDateStyle]}
        testID={FrameworkTestKeys.MyPlanCardRenewalDateText}
      />
    )
  );
}

/** A plan under its status and name. */
export function MyPlanCard({ children, ...props }: MyPlanCardProps) {
  // The children are split off before the rest is passed on, so Corner and the default body do not
  // receive them. Only null or undefined brings in the default body; a child of false leaves the
  // body empty under the divider.
  const common = useCommonStyles();
  const color = getThemeColors(useTheme().name).myPlanPrimaryCardStatus;
  return (
    <View
      style={[common.card, styles.card, props.style]}
      testID={FrameworkTestKeys.MyPlanCardContainer}
    >
      <View style={styles.header} testID={FrameworkTestKeys.MyPlanCardHeaderTitleView}>
        <KRText
          i18nKey={props.status}
          style={[common.text, common.bold, { color }, props.statusStyle]}
          testID={props.statusAccessibilityLabel}
        />
        <Corner {...props} />
      </View>
      <KRText
        i18nKey={props.title}
        style={[styles.title, props.titleStyle]}
        testID={props.titleAccessibilityLabel}
      />
      <View style={common.divider} testID={FrameworkTestKeys.MyPlanCardDivider} />
      <View testID={FrameworkTestKeys.MyPlanCardBody}>
        {children ?? <MyPlanPrimaryCard {...props} />}
      </View>
    </View>
  );
}

/**
 * The card pads its sides and top only, because the sections of the default body bring their own
 * vertical padding. The header may wrap, so a corner text that does not fit beside the status
 * moves to a line below it.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 16 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  corner: { flexShrink: 1, fontSize: 14.6, lineHeight: 23 },
  title: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 29,
    lineHeight: 36,
    marginTop: 6,
    marginBottom: 16,
  },
});
