import { LeftPaymentCheck } from '@/features/payments/UnfinishedPaymentModal/LeftPaymentCheck';
import { useResumePayment } from '@/features/payments/UnfinishedPaymentModal/useResumePayment';
import { OrdersObserver } from './OrdersObserver';
import { useCurrentAccountObserver } from './useCurrentAccountObserver';

export default function AccountObserver() {
  useCurrentAccountObserver();
  useResumePayment();
  return (
    <>
      <OrdersObserver />
      <LeftPaymentCheck />
    </>
  );
}
