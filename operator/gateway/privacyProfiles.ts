import { createHash } from 'node:crypto';

import { type Consents, consentNames } from '../state/consents';
import type { Caller } from './caller';

/** Somebody or something that has a privacy profile of its own. */
export type Party = {
  profileId: string;
  role: string;
  id: string;
  /** Whom the identifiers stand for, by their names. Nobody is told more than a pseudonym. */
  identifiers: Record<string, string>;
  /** Where the operator keeps the consents. A person has none beside those of their services. */
  record: { consents?: Consents };
  consentNames: readonly string[];
};

const pseudonym = (text: string) =>
  createHash('sha256').update(text.toLowerCase()).digest('hex').toUpperCase();

const VISITOR = '0';
const VISITOR_OF_ACCOUNT = '50';
const PUSH_CONTACT = '51';

/** All whose profiles the caller may see and change. */
export function partiesOf({ person, customer, reach }: Caller): Party[] {
  const { ofAccount, ofSubscription } = consentNames;
  const accountOf = (payerId: string) =>
    customer.billingAccounts.find(({ id }) => id === payerId)?.accountId ?? '';
  return [
    {
      profileId: `PA:${person.email}`,
      role: 'personalAccount',
      id: person.email,
      identifiers: { [PUSH_CONTACT]: person.email },
      record: {},
      consentNames: [],
    },
    ...reach.accounts.map((record) => ({
      profileId: `CA:${record.id}`,
      role: 'owningAccount',
      id: record.id,
      identifiers: { [VISITOR_OF_ACCOUNT]: `CA:${record.id}` },
      record,
      consentNames: ofAccount,
    })),
    // The profile of a billing account is kept like that of a service.
    ...reach.billingAccounts.map((record) => ({
      profileId: `SN:${record.id}`,
      role: 'billingAccount',
      id: record.id,
      identifiers: { [VISITOR_OF_ACCOUNT]: `CA:${record.accountId}` },
      record,
      consentNames: ofSubscription,
    })),
    ...reach.products.map((record) => ({
      profileId: `SN:${record.serviceNumber}`,
      role: 'product',
      id: record.serviceNumber,
      identifiers: {
        [VISITOR]: `SN:${record.serviceNumber}`,
        [VISITOR_OF_ACCOUNT]: `CA:${accountOf(record.billingAccountId)}`,
      },
      record,
      consentNames: ofSubscription,
    })),
  ];
}

/** @param type how the service that answers spells the field for the type of an object */
export function describeProfile<Type extends '@type' | 'atType'>(
  { profileId, role, id, identifiers, record }: Party,
  type: Type,
) {
  const typed = (name: string) => ({ [type]: name }) as Record<Type, string>;
  const characteristic = (name: string, value: string | boolean) => ({
    name,
    privacyUsagePurpose: typeof value === 'boolean' ? 'consent' : 'ACR',
    valueType: typeof value,
    value,
    ...typed('PartyPrivacyProfileCharacteristic'),
  });
  return {
    id: profileId,
    agreedByParty: { id, role, ...typed('RelatedParty') },
    partyPrivacyProfileCharacteristic: [
      ...Object.entries(identifiers).map(([name, whom]) => characteristic(name, pseudonym(whom))),
      ...Object.entries(record.consents ?? {}).map((consent) => characteristic(...consent)),
    ],
    ...typed('PartyPrivacyProfile'),
  };
}

/** Takes all changes or, when one of them makes no sense for this party, none. */
export function changeConsents(
  { record, consentNames: known }: Party,
  changes: { name: string; value: unknown }[],
): boolean {
  const isSound = changes.every(
    ({ name, value }) => known.includes(name) && typeof value === 'boolean',
  );
  if (isSound) {
    const changed = Object.fromEntries(changes.map(({ name, value }) => [name, value]));
    record.consents = { ...record.consents, ...changed };
  }
  return isSound;
}
