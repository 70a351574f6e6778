/*
 * Lays out labelled facts about a bill in rows of two. The usual list is built from the props, the
 * caller may then reorder, extend or replace it, and the result is walked in steps of two, each
 * even position drawing itself and its successor. Cell treats a string as a catalogue key and puts
 * other nodes in place as they are.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { isDue, type BillStatus } from '../../core/billStatus';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';
import { Tag } from '../Tag/Tag';

interface PaymentInfoSection {
  /** Catalogue key of the label. */
  key?: string;
  value?: ReactNode;
  /**
   * Spread after the key and the style, so it can replace both; a style given here drops the theme
   * colour too. The test ID comes later and cannot be replaced. The same holds for valueTextProps.
   */
  keyTextProps?: KRTextProps;
  valueTextProps?: KRTextProps;
}

export interface PaymentSectionsProps {
  status?: BillStatus;
  /** Shown in place of the tag of a bill that waits for its due date. */
  remainingDays?: number;
  billStatusLabel?: string;
  /** Without it the payment method is left out. */
  paymentMethodLabel?: string;
  paymentMethod?: string;
  codeLabel?: string;
  codeValue?: string;
  billNumberLabel?: string;
  billNumberValue?: string;
  /** Turns the usual sections into those to show. */
  getPaymentInfoSections?: (sections: PaymentInfoSection[]) => PaymentInfoSection[];
  tagContainerStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
  bottomLineStyle?: StyleProp<ViewStyle>;
}

/**
 * Gives four sections with a payment method label and three without, in which case the code moves
 * up beside the status and the bill number stands alone in the second row.
 */
function usualSections(props: PaymentSectionsProps): PaymentInfoSection[] {
  const { status, paymentMethodLabel } = props;
  // Only "onHold" and "validated" count as due. A missing status goes to the tag. Zero remaining
  // days are shown as 0, since only a missing number becomes empty.
  const state = isDue(status) ? (
    <KRText
      i18nKey="billing_dashboard_due_in_days"
      placeHolders={[props.remainingDays ?? '']}
      style={styles.value}
      testID={ids.PaymentInfoStatusText}
    />
  ) : (
    <Tag
      status={status}
      containerStyle={[styles.tag, props.tagContainerStyle]}
      textStyle={props.tagTextStyle}
    />
  );
  // An empty string also means that no method is saved, hence || and not ??.
  const method = props.paymentMethod || 'billing_payment_method_not_saved';
  return [
    { key: props.billStatusLabel, value: state },
    ...(paymentMethodLabel ? [{ key: paymentMethodLabel, value: method }] : []),
    { key: props.codeLabel, value: props.codeValue },
    { key: props.billNumberLabel, value: props.billNumberValue },
  ];
}

function Cell({
  section: { key, value, keyTextProps, valueTextProps },
}: {
  section: PaymentInfoSection;
}) {
  const color = useTheme().colors.textColorTwo;
  return (
    <KrView style={styles.cell} testID={ids.PaymentInfoItem}>
      <KRText
        i18nKey={key}
        style={[styles.label, { color }]}
        {...keyTextProps}
        testID={ids.PaymentInfoItemText}
      />
      {typeof value === 'string' ? (
        <KRText
          i18nKey={value}
          style={[styles.value, { color }]}
          {...valueTextProps}
          testID={ids.PaymentInfoValueText}
        />
      ) : (
        value
      )}
    </KrView>
  );
}

/** The facts of a bill, two to a row. */
export function PaymentSections(props: PaymentSectionsProps) {
  const borderBottomColor = useTheme().colors.fillColor;
  const usual = usualSections(props);
  // A callback that returns nothing leaves the usual sections, while an empty array is kept and
  // draws no rows.
  const sections = props.getPaymentInfoSections?.(usual) ?? usual;
  return sections.map((section, index) => {
    // Odd positions were drawn by the section before them. With three sections, 0 draws itself, 1
    // and a line; 1 gives null; 2 stands alone without a line. With four, the last row has a line
    // as well.
    if (index % 2 === 1) return null;
    const next = sections[index + 1];
    return (
      <Fragment key={index}>
        <KrView row style={styles.row} testID={ids.PaymentInfoContainer}>
          <Cell section={section} />
          {next && <Cell section={next} />}
        </KrView>
        {next && (
          <View
            style={[styles.line, { borderBottomColor }, props.bottomLineStyle]}
            testID={ids.PaymentInfoBottomLine}
          />
        )}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingTop: 5, paddingBottom: 20 },
  cell: { flex: 1 },
  label: { fontSize: 16 },
  value: { ...Fonts.type.bold, fontSize: 16, marginTop: 6 },
  tag: { marginTop: 6, alignSelf: 'flex-start' },
  line: { borderBottomWidth: 1, marginBottom: 15 },
});
