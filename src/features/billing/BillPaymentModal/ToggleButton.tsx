/*
 * Draws two tabs side by side and reports which one was pressed. The selection belongs to the
 * parent: a press calls setPaymentType, and the highlight moves only once a new paymentType comes
 * back.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { BILL_PAYMENT_TYPES } from './paymentAmount';

interface ToggleButtonProps {
  paymentType: BILL_PAYMENT_TYPES;
  setPaymentType: (type: BILL_PAYMENT_TYPES) => void;
}

/**
 * The order here is the order on screen. As const keeps each pair a tuple, so that its first item
 * is typed as a payment type and not as a mere string.
 */
const tabs = [
  [BILL_PAYMENT_TYPES.FULL_PAYMENT, 'full_amount'],
  [BILL_PAYMENT_TYPES.PARTIAL_PAYMENT, 'partial_amount'],
] as const;

interface TabButtonProps {
  /** Catalogue key. */
  title: string;
  isSelected?: boolean;
  onPress: () => void;
}

const TabButton = ({ title, isSelected = true, onPress }: TabButtonProps) => (
  <Touchable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <KRGText i18nKey={title} regular color={isSelected ? Colors.white : Colors.black} />
  </Touchable>
);

/**
 * A press on the selected tab is reported as well, so the parent must cope with an unchanged type.
 */
export const ToggleButton = ({ paymentType, setPaymentType }: ToggleButtonProps) => (
  <View role="tablist" style={[styles.track, { backgroundColor: useTheme().colors.toggleColor }]}>
    {tabs.map(([type, title]) => (
      <TabButton
        key={type}
        title={title}
        isSelected={type === paymentType}
        onPress={() => setPaymentType(type)}
      />
    ))}
  </View>
);

/**
 * Half of it is the corner radius, 25 for 50, which makes the ends of track and tabs round.
 */
const HEIGHT = 50;

const styles = StyleSheet.create({
  track: { flexDirection: 'row', height: HEIGHT, borderRadius: HEIGHT / 2 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: HEIGHT / 2 },
  selected: { backgroundColor: Colors.ocean },
});
