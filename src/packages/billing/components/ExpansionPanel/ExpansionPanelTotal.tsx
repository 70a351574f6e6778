/*
 * Draws the sum at the foot of a breakdown as three rows, each with its label on the left and its
 * amount on the right. ExpansionPanelTotal only hands texts, styles and test ids to SumRow, which
 * does the drawing and can also be used alone. Nothing is added up or formatted here, so the
 * caller must supply amounts that agree.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';

/** The texts are catalogue keys or finished texts. */
export interface ExpansionPanelTotalProps {
  noVatLabel?: string;
  noVatValue?: string;
  vatLabel?: string;
  vatValue?: string;
  totalLabel?: string;
  totalValue?: string;
  /**
   * Reaches both the label and the value of the first row, because SumRow falls back from
   * valueStyle to labelStyle.
   */
  totalBeforeVatTextStyle?: StyleProp<TextStyle>;
  vatTextStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the bold font in the list, so it can override it; the value has a style of its
   * own.
   */
  totalLabelStyle?: StyleProp<TextStyle>;
  totalValueStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

interface SumRowProps {
  label?: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  testIDs: [row: string, label: string, value: string];
}

/**
 * A left out valueStyle takes over labelStyle, so a row whose two texts look alike needs just one
 * style.
 */
export function SumRow({
  label,
  value,
  style,
  labelStyle,
  valueStyle = labelStyle,
  testIDs,
}: SumRowProps) {
  // Stands first in both style lists so that later entries win: a labelStyle with fontSize 20
  // replaces the 16.
  const text = { fontSize: 16, color: useTheme().colors.textColorTwo };
  return (
    <KrView row justify="space-between" style={style} testID={testIDs[0]}>
      <KRText i18nKey={label} style={[text, styles.label, labelStyle]} testID={testIDs[1]} />
      <KRText i18nKey={value} style={[text, valueStyle]} testID={testIDs[2]} />
    </KrView>
  );
}

/** The total before tax, the tax, and what is to be paid. */
export const ExpansionPanelTotal = (props: ExpansionPanelTotalProps) => (
  <KrView style={props.style} testID={ids.ExpansionPanelTotalMainView}>
    <SumRow
      label={props.noVatLabel}
      value={props.noVatValue}
      style={styles.spaced}
      labelStyle={props.totalBeforeVatTextStyle}
      testIDs={[
        ids.ExpansionPanelTotalNoVATView,
        ids.expansionPanelTotalBeforeVatLabelText,
        ids.expansionPanelTotalBeforeVatValueText,
      ]}
    />
    <SumRow
      label={props.vatLabel}
      value={props.vatValue}
      labelStyle={props.vatTextStyle}
      testIDs={[
        ids.ExpansionPanelTotalVATView,
        ids.expansionPanelVatLabelText,
        ids.expansionPanelVatValueText,
      ]}
    />
    <SumRow
      label={props.totalLabel}
      value={props.totalValue}
      style={styles.spaced}
      labelStyle={[Fonts.type.bold, props.totalLabelStyle]}
      valueStyle={[Fonts.type.bold, props.totalValueStyle]}
      testIDs={[
        ids.ExpansionPanelTotalPayView,
        ids.expansionPanelTotalWithVatLabelText,
        ids.expansionPanelTotalWithVatValueText,
      ]}
    />
  </KrView>
);

/**
 * The label shrinks and wraps when room is short, while the amount keeps its width.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1, marginRight: 8 },
  spaced: { paddingVertical: 10 },
});
