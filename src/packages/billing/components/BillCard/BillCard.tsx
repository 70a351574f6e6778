/*
 * Draws one past bill as a pressable card, or a placeholder while it loads. `BillCard` supplies
 * the frame and the press, and `Content` fills it with the year and state, the month and amount,
 * the notes, and an optional footer. Nearly all props travel down whole, and each part picks what
 * it needs. The dates on screen and those given to `onPress` both come from `dateBill` with the
 * same props, so they agree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { ServiceToImageMapper } from '../../core/serviceToImageMapper';
import { billingTestIds as ids } from '../../testIds';
import { ImageList, type ServicesRow } from '../ImageList/ImageList';
import { KrView } from '../KrView/KrView';
import { dateBill, type BillDates, type CardDateFormatters } from '../shared/billDates';
import { PackageCard } from '../shared/PackageCard';
import { Tag } from '../Tag/Tag';
import { BillCardAmount } from './BillCardAmount';
import { billCardLoadingConfig } from './billCardLoadingConfig';
import { BillCardNotes, type BillCardNotesProps } from './BillCardNotes';

interface BillCardProps extends BillCardNotesProps, BillDates, Partial<CardDateFormatters> {
  /** Adds the period to the year. */
  withTimePeriodDisplayed?: boolean;
  /** Takes the place of the tag of `status`. */
  tagText?: string;
  /**
   * This style and the text style below apply to the badge and to the status tag alike, whichever
   * is shown.
   */
  tagContainerStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
  /**
   * Its services are turned into images for the footer; without it and without `renderFooter` the
   * card has no footer.
   */
  imageListProp?: ServicesRow;
  withServicesExtraLabel?: boolean;
  servicesExtraLabel?: string;
  /** Takes the place of the row of services. */
  renderFooter?: () => ReactNode;
  /**
   * Receives what the card shows. For 5 December 2023 to 4 January 2024 that is year 2024, month
   * January and period "5 Dec - 4 Jan", plus the flag that says which end was used.
   */
  onPress?: (shown: ReturnType<typeof dateBill> & { isStartDateBillDate: boolean }) => void;
  isLoading?: boolean;
  /**
   * Shown while loading; null or undefined falls back to the default shimmer.
   */
  loader?: ReactNode;
  monthTestID?: string;
  billCardTestID?: string;
}

/**
 * Returns a falsy value when there is nothing to show, and `Content` relies on that to leave out
 * the border line too.
 */
function footerOf(props: BillCardProps) {
  const { renderFooter, imageListProp, withServicesExtraLabel = false } = props;
  if (renderFooter) return renderFooter();
  // The spread comes last, so a field of the same name in `imageListProp` overrides the ones set
  // before it.
  return (
    imageListProp && (
      <ImageList
        images={ServiceToImageMapper(imageListProp)}
        showTitle={withServicesExtraLabel}
        title={props.servicesExtraLabel}
        {...imageListProp}
      />
    )
  );
}

/**
 * A component of its own, so the dates and the footer are not worked out for display while the
 * bill still loads and its data may be missing.
 */
function Content(props: BillCardProps) {
  const { tagText, tagContainerStyle, tagTextStyle } = props;
  // Depends on the current theme, so it is read by a hook here and cannot be part of the fixed
  // styles below.
  const borderTopColor = useTheme().colors.fillColor;
  const { year, month, timePeriod } = dateBill(props);
  // Built before the markup because its presence decides whether the bordered box is drawn at all.
  const footer = footerOf(props);
  return (
    <>
      <KrView row justify="space-between" alignItems="center" testID={ids.BillCardTitleView}>
        <KRText style={styles.year} testID={ids.billCardYearText}>
          {props.withTimePeriodDisplayed ? `${year} | ${timePeriod}` : year}
        </KRText>
        {tagText ? (
          <Badge
            text={tagText}
            style={tagContainerStyle}
            textStyle={tagTextStyle}
            testID={ids.billCardBadge}
          />
        ) : (
          <Tag status={props.status} containerStyle={tagContainerStyle} textStyle={tagTextStyle} />
        )}
      </KrView>
      <KrView
        row
        alignItems="center"
        style={styles.monthRow}
        testID={ids.billCardMonthStatusContainer}
      >
        <KRText style={styles.month} testID={props.monthTestID}>
          {month}
        </KRText>
        <BillCardAmount {...props} />
      </KrView>
      <BillCardNotes {...props} />
      {!!footer && (
        <KrView style={[styles.footer, { borderTopColor }]} testID={ids.BillCardImageListView}>
          {footer}
        </KrView>
      )}
    </>
  );
}

/** A past bill: its month, amount, state and services. */
export function BillCard(props: BillCardProps) {
  // The default makes the flag a real boolean for `onPress`, even when the caller left it out.
  const { onPress, isStartDateBillDate = false } = props;
  // Without a handler the frame receives undefined and not an empty function, so it can tell that
  // there is nothing to press.
  return (
    <PackageCard
      onPress={onPress && (() => onPress({ isStartDateBillDate, ...dateBill(props) }))}
      testID={ids.BillCard}
    >
      <KrView testID={props.billCardTestID}>
        <KrView xs={11} testID={ids.BillCardView}>
          {props.isLoading ? (
            (props.loader ?? <Shimmer config={billCardLoadingConfig} />)
          ) : (
            <Content {...props} />
          )}
        </KrView>
      </KrView>
    </PackageCard>
  );
}

/**
 * The month row wraps, so a long amount moves below the month instead of being cut off, and a long
 * year text shrinks to leave room for the badge.
 */
const styles = StyleSheet.create({
  year: { ...Fonts.type.bold, fontSize: 16.6, flexShrink: 1, marginRight: 8 },
  monthRow: { flexWrap: 'wrap', marginTop: 12 },
  month: { fontFamily: Fonts.type.KorimoLt, fontSize: 25, marginRight: 8 },
  footer: { marginTop: 17, borderTopWidth: 1 },
});
