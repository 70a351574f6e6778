/*
 * Joins an opened subscription with the state of its SIM card to tell the next payment. For a
 * mobile line the card data first corrects the payment status, and the payment is picked from the
 * corrected one; a TV subscription skips the card.
 */
import { useSettled } from '@/core/hooks/useSettled';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { getPaymentStatus } from '@/graphql/model/subscription/lineStatus';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { useOpenedSubscription, type SubscriptionContentProps } from '../useOpenedSubscription';
import { getConfig } from '../overview/statusConfig';
import { mapKRTVTarvoNextPayment, pickNextPaymentProps } from './nextPayment';

/**
 * A trial card: if even a card on its way leaves the status as it is, the real one need not be
 * awaited.
 */
const awaitedCard = [{ status: SimCardStatus.SIM_ON_THE_WAY }];

/** A digital subscription with its next payment, and in a few words what becomes of that. */
export function useNextPayment(opened: SubscriptionContentProps) {
  const subscription = useOpenedSubscription(opened, false);
  const { isTv, mobile, tv, wanted } = subscription;
  const sims = useSimCard({ enabled: !isTv, customServiceNumber: wanted, withBlocks: false });
  // What has failed or stops is so with any card.
  const isSoAnyway = getPaymentStatus(awaitedCard, mobile?.status) === mobile?.status;
  const isCardSettled = useSettled(!sims.isLoading || isSoAnyway, wanted);
  const status = getPaymentStatus(sims.simCardData, mobile?.status);
  // TV data wins over mobile data. The corrected status comes after the spread, so it replaces the
  // line's own.
  const next = tv
    ? mapKRTVTarvoNextPayment(tv)
    : mobile && pickNextPaymentProps({ ...mobile, status });
  // The merged loading flag must follow the spread to replace the subscription's own.
  return {
    ...subscription,
    isLoading: subscription.isLoading || !isCardSettled,
    next,
    outlook: next?.statusLabel ?? getConfig(tv ?? mobile, {})?.title,
  };
}
