/*
 * Lets the customer pay the whole remaining amount or name a part of it, and hands the resulting
 * number to the caller through onPay. The chosen tab and the typed text are kept in drafts, while
 * react-hook-form drives the input itself. Text flows one way: from the input to the form, through
 * a subscription into the draft, and from there to judgeAmount. That one verdict feeds both the
 * hint under the input and the decision in pay, so the two cannot disagree.
 */
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useDraft } from '@/core/session/draft';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import type { PayableBill } from '../model/records';
import { FullAmount } from './FullAmount';
import { PartialAmount, type AmountForm, type PartialAmountProps } from './PartialAmount';
import { BILL_PAYMENT_TYPES, judgeAmount, MAX_AMOUNT } from './paymentAmount';
import { ToggleButton } from './ToggleButton';

interface PaymentAmountProps extends PartialAmountProps {
  paymentType: BILL_PAYMENT_TYPES;
  bill: PayableBill;
}

const PaymentAmount = ({ paymentType, bill, ...partial }: PaymentAmountProps) => (
  <View style={styles.amount}>
    {paymentType === BILL_PAYMENT_TYPES.FULL_PAYMENT ? (
      <FullAmount bill={bill} />
    ) : (
      <PartialAmount {...partial} />
    )}
  </View>
);

interface PaymentFooterProps {
  paymentType: BILL_PAYMENT_TYPES;
  onViewBill?: () => void;
  onPay: () => void;
}

/**
 * The button that shows the bill needs both a handler and the full payment tab; the pay button
 * stays in either case and is not disabled, since pay deals with a missing or faulty amount.
 */
const PaymentFooter = ({ paymentType, onViewBill, onPay }: PaymentFooterProps) => (
  <>
    {onViewBill && paymentType === BILL_PAYMENT_TYPES.FULL_PAYMENT && (
      <ModalSecondaryButton title="billing_chart_see_bill" onPress={onViewBill} />
    )}
    <ModalPrimaryButton title="billing_pay_by_cards" onPress={onPay} />
  </>
);

interface BillPaymentViewProps extends Pick<PaymentFooterProps, 'onViewBill'> {
  bill: PayableBill;
  /** What is still to be paid. Where that is not known, the customer has to name an amount. */
  owed?: number;
  onPay: (amount: number) => void;
}

/** The choice of how much to pay. */
export function BillPaymentView({ bill, owed, onViewBill, onPay }: BillPaymentViewProps) {
  const [paymentType, setPaymentType] = useDraft('paymentType', BILL_PAYMENT_TYPES.FULL_PAYMENT);
  const [typed, setTyped] = useDraft('partialAmount', '');
  // The draft only seeds the form when it is first made, so text typed earlier is back in the
  // input after a new mount. Later draft changes do not flow into the form; use setValue for that.
  const { control, setValue, setFocus, subscribe } = useForm<AmountForm>({
    defaultValues: { partialAmount: typed },
  });
  // The effect returns what subscribe returns, so the subscription ends on unmount.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values }) => setTyped(values.partialAmount),
      }),
    [subscribe, setTyped],
  );
  // With 2000 owed, "2000,01" is too high; with nothing known to be owed, MAX_AMOUNT is the limit
  // instead.
  const custom = judgeAmount(typed, owed ?? MAX_AMOUNT);
  const isFull = paymentType === BILL_PAYMENT_TYPES.FULL_PAYMENT;

  // Without an amount nothing is paid: an unknown full amount leads to the partial tab, and a
  // faulty typed one puts the cursor in the input.
  function pay() {
    const amount = isFull ? owed : custom.amount;
    if (amount !== undefined) onPay(amount);
    else if (isFull) setPaymentType(BILL_PAYMENT_TYPES.PARTIAL_PAYMENT);
    else setFocus('partialAmount');
  }

  return (
    <View style={{ minHeight: useSheetBodyHeight() }}>
      <KRGText i18nKey="billing_payment_sub_title" h5 role="heading" style={styles.subtitle} />
      <ToggleButton
        paymentType={paymentType}
        setPaymentType={(type) => {
          // Pressing the tab that is already selected keeps the typed text; only a real change
          // empties it.
          if (type !== paymentType) setValue('partialAmount', '');
          setPaymentType(type);
        }}
      />
      <PaymentAmount
        paymentType={paymentType}
        bill={bill}
        control={control}
        custom={custom}
        owed={owed}
      />
      <PaymentFooter paymentType={paymentType} onViewBill={onViewBill} onPay={pay} />
    </View>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: Metrics.doubleBaseMargin },
  amount: { flexGrow: 1, paddingTop: Metrics.section },
});
