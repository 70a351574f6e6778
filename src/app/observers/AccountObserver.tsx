/*
 * Mounts a fixed list of observers side by side, each inside an error boundary of its own. Two of
 * them are hooks, wrapped in components that render null, since a boundary only catches what is
 * thrown while a component beneath it renders or runs its effects.
 */
import { TransactionObserver } from '@/features/payments/transactions/TransactionObserver';
import { ErrorBoundary } from '../root/ErrorBoundary';
import { OrdersObserver } from './OrdersObserver';
import { RepaymentsObserver } from './RepaymentsObserver';
import { useAirshipObserver } from './useAirshipObserver';
import { useCurrentAccountObserver } from './useCurrentAccountObserver';

function CurrentAccountObserver() {
  useCurrentAccountObserver();
  return null;
}

function AirshipObserver() {
  useAirshipObserver();
  return null;
}

const observers = [
  CurrentAccountObserver,
  AirshipObserver,
  OrdersObserver,
  RepaymentsObserver,
  TransactionObserver,
];

/** One that fails over an answer ends none of the others. */
export default function AccountObserver() {
  // The index will do as a key because the list is a constant that is never reordered.
  return observers.map((Observer, index) => (
    <ErrorBoundary key={index} isUnseen>
      <Observer />
    </ErrorBoundary>
  ));
}
