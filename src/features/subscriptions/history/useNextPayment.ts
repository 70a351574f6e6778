import { useSettled } from '@/core/hooks/useSettled';
import { getPaymentStatus } from '@/graphql/model/subscription/lineStatus';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { useOpenedSubscription, type SubscriptionContentProps } from '../useOpenedSubscription';
import { getConfig } from '../overview/statusConfig';
import { mapKRTVTarvoNextPayment, pickNextPaymentProps } from './nextPayment';

/** A digital subscription with its next payment, and in a few words what becomes of that. */
export function useNextPayment(opened: SubscriptionContentProps) {
  const subscription = useOpenedSubscription(opened);
  const { isTv, mobile, tv, wanted } = subscription;
  const sims = useSimCard({ enabled: !isTv, customServiceNumber: wanted });
  const isCardSettled = useSettled(!sims.isLoading, wanted);
  const status = getPaymentStatus(sims.simCardData, mobile?.status);
  const next = tv
    ? mapKRTVTarvoNextPayment(tv)
    : mobile && pickNextPaymentProps({ ...mobile, status });
  return {
    ...subscription,
    isLoading: subscription.isLoading || !isCardSettled,
    next,
    outlook: next?.statusLabel ?? getConfig(tv ?? mobile, {})?.title,
  };
}
