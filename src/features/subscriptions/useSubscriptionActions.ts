/*
 * Turns the subscription on show into a set of actions that open modals for its number. The mobile
 * subscription comes before the TV when both are given, and with neither the numbers fall back to
 * empty strings.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppSelector } from '@/core/store/hooks';
import { selectISReadOnlyOutage } from '@/core/store/selectors/systemOutage';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';

/** What can be done with the subscription that is shown. */
export function useSubscriptionActions(mobile?: SubscriptionViewModel, tv?: KRTVTarvoRecord) {
  const { serviceNumber = '', baNumber = '' } = mobile ?? tv ?? {};
  const { openModal } = useModalOpener();
  // During a read-only outage the card details lead to the outage screen. The other actions here
  // open their modal regardless of it.
  const isReadOnly = useAppSelector(selectISReadOnlyOutage);
  const line = { serviceNumber };
  return {
    openCardDetailsModal: () =>
      isReadOnly
        ? navigationAdapter.navigate('OutageScreen')
        : openModal(ModalEnum.CARD_DETAILS, { ...line, billingAccountId: baNumber }),
    openSuspendSubscriptionModal: () => openModal(ModalEnum.SUSPEND_SUBSCRIPTION, line),
    openRenewSubscriptionModal: () => openModal(ModalEnum.RENEW_PLAN, line),
    openChangeSubscriptionModal: () => openModal(ModalEnum.CHANGE_SUBSCRIPTION, line),
    openCancelSubscriptionModal: () => openModal(ModalEnum.CANCEL_SUBSCRIPTION, line),
    openPaymentGateway: () => openModal(ModalEnum.REPAY_SUBSCRIPTION, line),
    // Names the billing account as well, as the card details do; the remaining modals get just the
    // number.
    openPayKRTVTarvoSubscriptionModal: () =>
      openModal(ModalEnum.REPAY_KRTV_TARVO, { ...line, billingAccountId: baNumber }),
  };
}

/**
 * Derived from the hook, so a new action there reaches the users of this type by itself.
 */
export type SubscriptionActions = ReturnType<typeof useSubscriptionActions>;
