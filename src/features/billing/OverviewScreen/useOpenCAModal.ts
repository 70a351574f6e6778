import { useEffect, useRef } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useBillingAccountsIds } from '@/graphql/billing/billingAccounts';

/** Asks a user with several billing accounts to pick one, once for each counted navigation. */
export function useOpenCAModal(navigationActionId = 0) {
  const hasChoice = useBillingAccountsIds().length > 1;
  const { openModal } = useModalOpener();
  const handledId = useRef(0);

  useEffect(() => {
    if (!hasChoice || navigationActionId <= handledId.current) return;
    handledId.current = navigationActionId;
    openModal(ModalEnum.Billing);
  }, [hasChoice, navigationActionId, openModal]);
}
