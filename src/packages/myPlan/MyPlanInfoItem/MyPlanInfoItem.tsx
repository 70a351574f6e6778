/*
 * Draws a label and a value side by side. The value first passes through shownValue, which
 * rewrites an ISO date and returns other text unchanged, and the result goes to KRText as its key,
 * just as the label does.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { FrameworkTestKeys } from '../testKeys';
import { shownValue } from './shownValue';

interface MyPlanInfoItemProps {
  /**
   * Handed to KRText as a key without the date check that the value gets.
   */
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Test id of the label. */
  labelAccessibilityLabel?: string;
  /** An ISO 8601 date is written in the app's form. */
  value: string;
  valueStyle?: StyleProp<TextStyle>;
  /** Test id of the value. */
  valueAccessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One line of a contract's data. */
export const MyPlanInfoItem = (props: MyPlanInfoItemProps) => (
  <View
    style={[styles.line, props.containerStyle]}
    testID={FrameworkTestKeys.MyPlanInfoItemContainer}
  >
    <KRText
      i18nKey={props.label}
      style={[styles.label, props.labelStyle]}
      testKey={props.labelAccessibilityLabel}
    />
    <View style={styles.valueBox} testID={FrameworkTestKeys.MyPlanInfoItemValueView}>
      <KRText
        i18nKey={shownValue(props.value)}
        style={[styles.value, props.valueStyle]}
        testKey={props.valueAccessibilityLabel}
      />
    </View>
  </View>
);

const text = { fontSize: 16.6, lineHeight: 23 };

/**
 * The label fills what the value leaves. In a row 300 wide the value box stops at 180, so with the
 * gap of 12 the label keeps at least 108.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, marginVertical: 12.5 },
  label: { ...text, flex: 1 },
  valueBox: { maxWidth: '60%', alignItems: 'flex-end', justifyContent: 'flex-end' },
  value: { ...text, textAlign: 'right' },
});
