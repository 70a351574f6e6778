import { TransactionObserver } from '@/features/payments/transactions/TransactionObserver';
import { OrdersObserver } from './OrdersObserver';
import { RepaymentsObserver } from './RepaymentsObserver';
import { useCurrentAccountObserver } from './useCurrentAccountObserver';

export default function AccountObserver() {
  useCurrentAccountObserver();
  return (
    <>
      <OrdersObserver />
      <RepaymentsObserver />
      <TransactionObserver />
    </>
  );
}
