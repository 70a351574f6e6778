import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { FullAmount, type PayableBill } from './FullAmount';
import { PartialAmount, type AmountForm } from './PartialAmount';
import { BILL_PAYMENT_TYPES, judgeAmount } from './paymentAmount';
import { ToggleButton } from './ToggleButton';

interface BillPaymentViewProps {
  bill: PayableBill;
  /** What is still to be paid. */
  max: number;
  onPay: (amount: number) => void;
}

/** The choice of how much to pay. */
export function BillPaymentView({ bill, max, onPay }: BillPaymentViewProps) {
  const [paymentType, setPaymentType] = useState(BILL_PAYMENT_TYPES.FULL_PAYMENT);
  const { control, reset, setFocus } = useForm<AmountForm>({
    defaultValues: { partialAmount: '' },
  });
  const custom = judgeAmount(useWatch({ control, name: 'partialAmount' }), max);
  const isFull = paymentType === BILL_PAYMENT_TYPES.FULL_PAYMENT;

  function pay() {
    const amount = isFull ? max : custom.amount;
    if (amount === undefined) setFocus('partialAmount');
    else onPay(amount);
  }

  return (
    <View style={{ minHeight: useSheetBodyHeight() }}>
      <KRGText i18nKey="billing_payment_sub_title" h5 role="heading" style={styles.subtitle} />
      <ToggleButton
        paymentType={paymentType}
        setPaymentType={(type) => {
          if (type !== paymentType) reset();
          setPaymentType(type);
        }}
      />
      <View style={styles.amount}>
        {isFull ? (
          <FullAmount bill={bill} />
        ) : (
          <PartialAmount control={control} custom={custom} max={max} />
        )}
      </View>
      <ModalPrimaryButton title="billing_pay_by_cards" onPress={pay} />
    </View>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: Metrics.doubleBaseMargin },
  amount: { flexGrow: 1, paddingTop: Metrics.section },
});
