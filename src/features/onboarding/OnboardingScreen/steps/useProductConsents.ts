import { selectCurrentAccountId, selectIsProduct } from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '@/graphql/billing/relatedParty';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import { useMissingConsents } from '@/graphql/privacy/missingConsents';
import type { Consent } from '@/graphql/privacy/partyPrivacyProfiles';
import type { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { useProductList } from '@/graphql/products/productList';

/** The consents of all products of the current account, asked for and given together. */
export function useProductConsents(names: readonly PrivacyConsents[], isAskedAgain = false) {
  const accountId = useAppSelector(selectCurrentAccountId);
  const isProduct = useAppSelector(selectIsProduct);
  const products = useProductList();
  const numbers = isProduct
    ? [accountId]
    : (products.data?.products?.map((product) => getSubscriberNumber(product?.relatedParty)) ?? []);
  const parties = [...new Set(numbers)]
    .filter(Boolean)
    .map((number) => getRelatedParty(EntityTypes.PRODUCT, number));
  // The first answer went from the front, so what it has not reached is at the end.
  if (isAskedAgain) parties.reverse();
  const missing = useMissingConsents(parties, names);

  return {
    serviceNumbers: parties.map(({ id }) => id),
    /** What must have answered before anything is known. */
    queries: isProduct ? [missing] : [products, missing],
    /** Also true without products: there is nothing for which it could be given. */
    isGiven: (consent: PrivacyConsents) => !missing.data?.includes(consent),
    change: (consents: Consent[]) =>
      consents.length > 0 ? parties.map((party) => ({ party, consents })) : [],
    progress: { done: missing.count, total: parties.length },
  };
}
