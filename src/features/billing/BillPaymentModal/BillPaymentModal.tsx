import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getMonthInSentence, getNextFullMonth } from '@/core/language/dates';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useDraft } from '@/core/session/draft';
import { Metrics } from '@/core/theme';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { ModalLoader } from '@/features/payments';
import { useGetBills } from '@/graphql/billing/bills';
import { sortBills } from '@/graphql/model/billState/billOrder';
import { getPayableBill } from '@/graphql/model/billState/findBills';
import { Translator } from '@/packages/foundation/services/translator';
import { BillPayment, type ChosenPayment } from './BillPayment';
import { BillPaymentView } from './BillPaymentView';

/**
 * Pays a bill by card, in full or in part: the one from which it was opened, or else the one that its
 * billing account has to pay.
 */
export default function BillPaymentModal({
  openModalParams,
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.Payment>) {
  const id = openModalParams?.id ?? '';
  const [billId, setBillId] = useDraft('billId', openModalParams?.billId);
  const bills = useGetBills([id]);
  // The bills are read anew after the payment; what was paid is remembered as it was.
  const [chosen, setChosen] = useState<ChosenPayment>();

  const issued = sortBills(bills.data?.customerBill);
  const bill = billId ? issued?.find((one) => one.id === billId) : getPayableBill(issued);
  const owed = bill?.remainingAmount?.value ?? undefined;
  const periodStart = (chosen?.bill ?? bill)?.billingPeriod?.startDateTime;
  const month = periodStart ? getMonthInSentence(periodStart) : '';
  // What is left over goes to the bill that comes next, and not to one that is out already.
  const newestStart = issued?.[0]?.billingPeriod?.startDateTime ?? periodStart;
  const nextMonth = newestStart ? getNextFullMonth(newestStart) : '';

  // The choice waits for bills that are on their way. Later readings don't take it off the screen, nor
  // put another bill in its place.
  const [isReady, setIsReady] = useState(false);
  if (!isReady && bills.isSuccess && !bills.isFetching) {
    setIsReady(true);
    if (bill) setBillId(bill.id);
  }

  function chooseAnew() {
    setChosen(undefined);
    setIsReady(false);
  }

  const isChoosing = !chosen && isReady;
  const title = Translator.translate(
    isChoosing ? 'billing_payment_title' : 'billing_second_payment_title',
    [],
    { month },
  );
  // No month is named before it is known which bill is meant.
  const shownTitle = month ? title : 'billing_payment_sub_title';
  useEffect(() => setTitle(shownTitle), [shownTitle, setTitle]);

  function draw() {
    if (chosen) {
      const ways = { onReview: chooseAnew, onClose: closeModal };
      return <BillPayment id={id} month={month} nextMonth={nextMonth} {...chosen} {...ways} />;
    }
    if (!isReady && (bills.isPending || bills.isFetching)) return <ModalLoader />;
    if (!isReady) {
      return (
        <ResultCard
          type="failure"
          title="billing_payment_error_title"
          text="error_loading_content"
          primaryBtnTitle="button_try_again"
          onPressPrimaryBtn={() => void bills.refetch()}
        />
      );
    }
    if (!bill || (owed !== undefined && owed <= 0)) {
      return (
        <ResultCard
          type="success"
          title="billing_nothing_to_pay_title"
          text={bill ? 'message_state_paid' : 'billing_nothing_to_pay_text'}
        />
      );
    }
    return (
      <BillPaymentView
        bill={bill}
        owed={owed}
        onPay={(amount) => setChosen({ bill, amount, remaining: owed && owed - amount })}
      />
    );
  }

  return <View style={styles.body}>{draw()}</View>;
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Metrics.QMA12.horizontalPadding } });
