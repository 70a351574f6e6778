/*
 * Lets the customer pick an amount on a wheel and hands its value to the caller when the button is
 * pressed. Turning the wheel only changes the draft.
 */
import { StyleSheet, View } from 'react-native';

import { TOPUP_DEFAULT_SELECTED_INDEX } from '@/core/config/domainConstants';
import { translateUnit, UsageTypeUnits } from '@/core/format/units';
import { useDraft } from '@/core/session/draft';
import { AmountWheelSelector } from './AmountWheelSelector';
import { TopupStep } from './TopupStep';
import { wheelValues } from './wheelValues';

export function TopupAmountPicker({ onTopup }: { onTopup: (value: string) => void }) {
  // The draft holds a position in wheelValues, not an amount. The wheel has to hand back the very
  // entries it was given, because indexOf compares objects by identity.
  const [index, setIndex] = useDraft('amount', TOPUP_DEFAULT_SELECTED_INDEX);
  return (
    <TopupStep
      subtitle="topup_choose_amount"
      buttonTitle="topup_continue_button"
      onPress={() => onTopup(wheelValues[index]!.value)}
    >
      <View style={styles.wheel}>
        <AmountWheelSelector
          wheelValues={wheelValues}
          singleValue={false}
          defaultSelectedIndex={index}
          currency={translateUnit(UsageTypeUnits.Czk, 1)}
          onValueChange={(entry) => setIndex(wheelValues.indexOf(entry))}
        />
      </View>
    </TopupStep>
  );
}

const styles = StyleSheet.create({ wheel: { flexGrow: 1, justifyContent: 'center' } });
