/*
 * Describes a logged-in person for the token answer: userInfo gives the profile and the highest
 * role, and userAssets lists what the person reaches. reachOf decides which accounts, billing
 * accounts and products appear, while the person's own holdings decide the roles. The identifiers
 * that identityOf makes up live in a map shared by all calls in the process.
 */
import { randomUUID } from 'node:crypto';

import type { BillingAccount, Customer, Person } from '../state/customer';
import { reachOf } from '../state/people';

/**
 * A short reference to an asset further up, used in relatedAsset.
 */
type Related = { id: string; assetType: string; entityType: string };

/** The identity service has checked two factors, which is what the app asks for. */
const LEVEL_OF_ASSURANCE = 'urn:korimo:loa:gold';

/**
 * Only a PRE account that is no digital subscription counts as PAYG. Everything else is PAYM, also
 * when no billing account was found.
 */
const paymentType = (billingAccount?: BillingAccount) =>
  billingAccount?.type === 'PRE' && !billingAccount.isDigitalSubscription ? 'PAYG' : 'PAYM';

/** What a person holds, as a rule from the top down. */
export function userAssets(customer: Customer, person: Person) {
  const reach = reachOf(customer, person);
  const owner = (id: string): Related => ({
    id,
    assetType: 'owningAccount',
    entityType: 'customer',
  });
  const payer = (id: string): Related => ({
    id,
    assetType: 'billingAccount',
    entityType: 'account',
  });
  // For the owner of a large holding the products are left out below; accounts and billing
  // accounts are still listed.
  const isLarge = person.holds.some((holding) => holding.role === 'owner' && holding.isLarge);
  /** Whoever logs in for one line alone owns it: only a person who owns nothing is offered an account. */
  const isOwnLine = (serviceNumber: string) =>
    person.holds.some((held) => held.role === 'user' && held.serviceNumber === serviceNumber);
  const findPayer = (id: string) => customer.billingAccounts.find((account) => account.id === id);
  const assets = [
    ...reach.accounts.map(({ id }) => ({ ...owner(id), role: 'owner', relatedAsset: [] })),
    ...reach.billingAccounts.map((billingAccount) => ({
      ...payer(billingAccount.id),
      role: 'admin',
      paymentType: paymentType(billingAccount),
      relatedAsset: [owner(billingAccount.accountId)],
    })),
    ...(isLarge ? [] : reach.products).map(({ serviceNumber, billingAccountId, type }) => {
      // When the payer is not found, relatedAsset names the billing account alone, because the
      // owner is known only through it.
      const billingAccount = findPayer(billingAccountId);
      return {
        '@type': 'Product',
        id: serviceNumber,
        assetType: type,
        entityType: 'product',
        role: isOwnLine(serviceNumber) ? 'owner' : 'user',
        paymentType: paymentType(billingAccount),
        // The last one is the parent.
        relatedAsset: [
          ...(billingAccount ? [owner(billingAccount.accountId)] : []),
          payer(billingAccountId),
        ],
      };
    }),
    {
      '@type': 'UserAsset',
      id: '',
      assetType: LEVEL_OF_ASSURANCE,
      entityType: 'session',
      relatedAsset: [],
    },
  ];
  // Reversing puts the session entry first and the accounts last. The array was built in this
  // call, so changing it in place affects nobody else; the order within each relatedAsset stays.
  return person.isListedUpwards ? assets.reverse() : assets;
}

/**
 * Ordered from highest to lowest, because userInfo takes the first match: somebody who is both
 * user and admin is reported as admin.
 */
const roles = ['owner', 'admin', 'user'] as const;

/**
 * Keyed by the Person object itself, so a changed e-mail address keeps its identifier, but another
 * object for the same person would get a new one. Entries do not keep a person in memory, and none
 * outlive the process.
 */
const identities = new WeakMap<Person, string>();

/** Unlike the e-mail address, this stays with a person for good. */
function identityOf(person: Person) {
  if (!identities.has(person)) identities.set(person, randomUUID());
  return identities.get(person);
}

/**
 * A person without any holdings gets the role "empty". Without a phone number, the field is
 * undefined and disappears when the answer is turned into JSON.
 */
export function userInfo(customer: Customer, person: Person) {
  const { email, givenName, familyName, phoneNumber } = person;
  const highest = roles.find((role) => person.holds.some((holding) => holding.role === role));
  return {
    '@type': 'UserinfoExtended',
    sub: email,
    email,
    email_verified: true,
    given_name: givenName,
    family_name: familyName,
    name: `${givenName} ${familyName}`,
    locale: 'cs',
    phone_number: phoneNumber,
    phone_number_verified: phoneNumber !== undefined,
    category: 'customerIdentity',
    role: [highest ?? 'empty'],
    userinfoRelationship: [
      { relationshipType: 'personalAccount', userinfo: { sub: identityOf(person) } },
    ],
    userAssets: userAssets(customer, person),
  };
}
