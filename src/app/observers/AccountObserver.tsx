import { useResumePayment } from '@/features/payments/UnfinishedPaymentModal/useResumePayment';
import { useCurrentAccountObserver } from './useCurrentAccountObserver';

export default function AccountObserver() {
  useCurrentAccountObserver();
  useResumePayment();
  return null;
}
