/*
 * Gathers what the marketing step needs and leaves the drawing and saving to ConsentStep. Two
 * toggles hold the answers, one for the operator's own offers and one for partners' offers. For a
 * customer the first is stored on the account and the second on the products; for any other login
 * both go to the products. The same split decides where the consents already given are read from.
 */
import { useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { selectCurrentAccountId, selectIsCustomer } from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '@/graphql/billing/relatedParty';
import { readProfile, useGetPartyPrivacyProfiles } from '@/graphql/privacy/partyPrivacyProfiles';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { PrivacyToggleWithModal } from '../../consents/PrivacyToggleWithModal';
import { ConsentStep } from './ConsentStep';
import type { ConsentStepProps } from './stepProps';
import { useProductConsents } from './useProductConsents';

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
export function MarketingConsents(step: ConsentStepProps) {
  const accountId = useAppSelector(selectCurrentAccountId);
  const isCustomer = useAppSelector(selectIsCustomer);
  // A customer's products are not asked about the operator's own offers, because that consent is
  // read from the account.
  const products = useProductConsents(
    isCustomer
      ? [SubKR3rdPartyCommunication]
      : [SubKRCommercialCommunication, SubKR3rdPartyCommunication],
    step.isAskedAgain,
  );
  // The result is used for a customer only; for others it is neither read nor waited for.
  const account = useGetPartyPrivacyProfiles(undefined, isCustomer);
  // Both toggles start off, so no consent is sent that was not switched on here.
  const [wantsOwn, setWantsOwn] = useState(false);
  const [wantsPartners, setWantsPartners] = useState(false);

  // A customer who wants both gets the account's change first, followed by the products' changes
  // for partners' offers. Any other login gets product changes alone, with both names in them. A
  // toggle left off adds nothing, so a refusal is not sent as a false value.
  function getChanges() {
    const names = [
      ...(wantsOwn && !isCustomer ? [SubKRCommercialCommunication] : []),
      ...(wantsPartners ? [SubKR3rdPartyCommunication] : []),
    ];
    const ofProducts = products.change(names.map((name) => ({ name, value: true })));
    // Past this line it is certain that the account itself has to change.
    if (!wantsOwn || !isCustomer) return ofProducts;
    const party = getRelatedParty(EntityTypes.OWNING_ACCOUNT, accountId);
    const consents = [{ name: CAKRCommercialCommunication, value: true }];
    return [{ party, consents }, ...ofProducts];
  }

  // Only a stored true counts as given for the account; a missing entry is asked about.
  const own = {
    ...KORIMO_OFFERS,
    isGiven: isCustomer
      ? readProfile(account.data)?.[CAKRCommercialCommunication] === true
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
  // A customer with several products sees the modal in its customer form, and one with a single
  // product in the same form as a product login. The number passed for a customer is that of the
  // first product, not the account's id.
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

  // The account's query joins the list only for a customer, so its failure cannot hold up a
  // product login. The progress counts the products alone.
  return (
    <ConsentStep
      {...step}
      queries={isCustomer ? [...products.queries, account] : products.queries}
      reading={products.progress}
      questions={[own, partners]}
      getChanges={getChanges}
      retryTestKey="tryAgainButton"
    />
  );
}
