import { useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { selectCurrentAccountId, selectIsCustomer } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useChangePrivacyProfile } from '@/graphql/privacy/changePrivacyProfile';
import { useGetPartyPrivacyProfiles } from '@/graphql/privacy/partyPrivacyProfiles';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { PrivacyToggleWithModal } from '../../consents/PrivacyToggleWithModal';
import { ConsentStep } from './ConsentStep';
import type { StepProps } from './stepProps';
import { holds, requireAccepted, useProductConsents } from './useProductConsents';

const { CAKRCommercialCommunication, SubKRCommercialCommunication, SubKR3rdPartyCommunication } =
  PrivacyConsents;

const KORIMO_OFFERS = {
  title: 'onboarding_korimo_offers_title',
  description: 'onboarding_korimo_offers_body',
  icon: 'icRewards',
};

const PARTNERS_OFFERS = {
  title: 'onboarding_partners_offers_title',
  description: 'onboarding_partners_offers_body',
  icon: 'icCarerSystem',
};

/** Asks whether to send offers. The operator's own go to a customer account, not to its products. */
export function MarketingConsents({ isActive, onNextStep }: StepProps) {
  const accountId = useAppSelector(selectCurrentAccountId);
  const isCustomer = useAppSelector(selectIsCustomer);
  const products = useProductConsents();
  const account = useGetPartyPrivacyProfiles(undefined, isCustomer);
  const changeAccount = useChangePrivacyProfile();
  const [wantsOwn, setWantsOwn] = useState(false);
  const [wantsPartners, setWantsPartners] = useState(false);

  async function save() {
    const names = [
      ...(wantsOwn && !isCustomer ? [SubKRCommercialCommunication] : []),
      ...(wantsPartners ? [SubKR3rdPartyCommunication] : []),
    ];
    await products.save(names.map((name) => ({ name, value: true })));
    if (!wantsOwn || !isCustomer) return;

    const consents = [{ name: CAKRCommercialCommunication, value: true }];
    requireAccepted(await changeAccount.mutateAsync({ caNumber: `CA:${accountId}`, consents }));
    account.setPartyPrivacyProfileCharacteristic(CAKRCommercialCommunication, true);
  }

  const own = {
    ...KORIMO_OFFERS,
    isGiven: isCustomer
      ? holds(account.data?.partyPrivacyProfiles?.[0], CAKRCommercialCommunication)
      : products.isGiven(SubKRCommercialCommunication),
    toggle: (
      <PrivacyToggleWithModal
        modalType={ModalEnum.KR_OFFERS_CONSENT}
        isEuUser={!isCustomer}
        serviceNumber={accountId}
        value={wantsOwn}
        onChange={setWantsOwn}
        label={KORIMO_OFFERS.title}
        testID="toggleCommercialCommunication"
      />
    ),
  };
  const partners = {
    ...PARTNERS_OFFERS,
    isGiven: products.isGiven(SubKR3rdPartyCommunication),
    toggle: (
      <PrivacyToggleWithModal
        modalType={ModalEnum.THIRD_PARTY_CONSENT}
        isEuUser={!isCustomer || products.serviceNumbers.length <= 1}
        serviceNumber={isCustomer ? products.serviceNumbers[0] : accountId}
        value={wantsPartners}
        onChange={setWantsPartners}
        label={PARTNERS_OFFERS.title}
        testID="toggleSubKR3rdPartyCommunication"
      />
    ),
  };

  return (
    <ConsentStep
      isActive={isActive}
      onNextStep={onNextStep}
      queries={isCustomer ? [...products.queries, account] : products.queries}
      questions={[own, partners]}
      save={save}
      retryTestKey="tryAgainButton"
    />
  );
}
