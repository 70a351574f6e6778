import { selectCurrentAccountId, selectIsProduct } from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '@/graphql/billing/relatedParty';
import type { ChangePrivacyProfileMutation } from '@/graphql/generated/operations';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import { useChangePrivacyProfileForMultiple } from '@/graphql/privacy/changePrivacyProfile';
import { useGetPartyPrivacyProfilesForMultiple } from '@/graphql/privacy/partyPrivacyProfiles';
import type { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { useProductList } from '@/graphql/products/productList';

export interface Consent {
  name: PrivacyConsents;
  value: boolean;
}

interface Profile {
  partyPrivacyProfileCharacteristic?:
    readonly ({ name?: string | null; value?: unknown } | null)[] | null;
}

export const holds = (profile: Profile | null | undefined, consent: PrivacyConsents) =>
  profile?.partyPrivacyProfileCharacteristic?.some(
    (entry) => entry?.name === consent && entry.value === true,
  ) ?? false;

export function requireAccepted({ changePrivacyProfileConsents }: ChangePrivacyProfileMutation) {
  const status = changePrivacyProfileConsents?.status;
  if (status !== 'Accepted') throw new Error(`The change of consents ended as ${status}`);
}

/** The products of the current account, and the queries that must have answered to know them. */
function useRelatedPartiesProducts() {
  const accountId = useAppSelector(selectCurrentAccountId);
  const isProduct = useAppSelector(selectIsProduct);
  const products = useProductList();
  const numbers = isProduct
    ? [accountId]
    : (products.data?.products?.map((product) => getSubscriberNumber(product?.relatedParty)) ?? []);
  return {
    serviceNumbers: [...new Set(numbers)].filter((number): number is string => !!number),
    queries: isProduct ? [] : [products],
  };
}

/** The consents of all products of the current account, read and given together. */
export function useProductConsents() {
  const { serviceNumbers, queries } = useRelatedPartiesProducts();
  const profiles = useGetPartyPrivacyProfilesForMultiple(
    serviceNumbers.map((number) => getRelatedParty(EntityTypes.PRODUCT, number)),
  );
  const { mutateAsync } = useChangePrivacyProfileForMultiple();

  return {
    serviceNumbers,
    /** What must have answered before anything is known. */
    queries: [...queries, ...(serviceNumbers.length > 0 ? [profiles] : [])],
    /** Also true without products: there is nothing for which it could be given. */
    isGiven: (consent: PrivacyConsents) =>
      (profiles.data ?? []).every((profile) => holds(profile, consent)),

    async save(consents: Consent[]) {
      if (consents.length === 0) return;
      const changes = serviceNumbers.map((number) => ({ serviceNumber: `SN:${number}`, consents }));
      (await mutateAsync(changes)).forEach(requireAccepted);
      for (const { name, value } of consents)
        profiles.setPartyPrivacyProfileCharacteristic(name, value);
    },
  };
}
