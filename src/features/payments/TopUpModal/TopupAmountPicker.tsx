import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TOPUP_DEFAULT_SELECTED_INDEX } from '@/core/config/domainConstants';
import { translateUnit, UsageTypeUnits } from '@/core/format/units';
import { AmountWheelSelector } from './AmountWheelSelector';
import { TopupStep } from './TopupStep';
import { wheelValues } from './wheelValues';

export function TopupAmountPicker({ onTopup }: { onTopup: (value: string) => void }) {
  const [value, setValue] = useState(wheelValues[TOPUP_DEFAULT_SELECTED_INDEX]!.value);
  return (
    <TopupStep
      subtitle="topup_choose_amount"
      buttonTitle="topup_continue_button"
      onPress={() => onTopup(value)}
    >
      <View style={styles.wheel}>
        <AmountWheelSelector
          wheelValues={wheelValues}
          singleValue={false}
          defaultSelectedIndex={TOPUP_DEFAULT_SELECTED_INDEX}
          currency={translateUnit(UsageTypeUnits.Czk, 1)}
          onValueChange={(entry) => setValue(entry.value)}
        />
      </View>
    </TopupStep>
  );
}

const styles = StyleSheet.create({ wheel: { flexGrow: 1, justifyContent: 'center' } });
