import type { Account, BillingAccount } from '../../state/customer';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';

type Query = { id?: string[]; relatedParty?: { id?: string; role?: string } };

function contactMedia({ email, phoneNumber, address }: Account) {
  return [
    email && {
      __typename: 'EmailContactMedium',
      emailAddress: email,
      characteristic: { verified: true },
    },
    phoneNumber && { __typename: 'PhoneNumberContactMedium', phoneNumber },
    address && {
      __typename: 'GeographicAddressContactMedium',
      city: address.city,
      streetName: address.street,
    },
  ].filter(Boolean);
}

function describe({ customer }: Caller, billingAccount: BillingAccount) {
  const { id, name, state, type, accountId, isDigitalSubscription } = billingAccount;
  const account = customer.accounts.find((candidate) => candidate.id === accountId);
  return {
    id,
    name,
    state,
    accountType: type,
    accountCharacteristics: isDigitalSubscription
      ? [{ name: 'isDigisub', value: 'true', valueType: 'bool', atType: 'Characteristic' }]
      : [],
    accountRelationship: [],
    billStructure: { cycleSpecification: { billingPeriod: 'month' } },
    contact: account
      ? [
          {
            contactName: account.name,
            contactType: 'primary',
            partyRoleType: 'billingAccount',
            contactMedium: contactMedia(account),
          },
        ]
      : [],
    financialPlan: [],
    relatedParty: [{ id: accountId, name: account?.name, role: 'owningAccount' }],
    validFor: account && { startDateTime: `${account.since}T00:00:00+01:00` },
    atType: 'BillingAccount',
  };
}

const isWanted =
  ({ id, relatedParty }: Query) =>
  (billingAccount: BillingAccount) => {
    if (id && !id.includes(billingAccount.id)) return false;
    switch (relatedParty?.role) {
      case 'owningAccount':
        return relatedParty.id === billingAccount.accountId;
      case 'billingAccount':
        return relatedParty.id === billingAccount.id;
      default:
        return id !== undefined;
    }
  };

export const billingAccountQueries = {
  getBillingAccounts: (_: unknown, { query }: { query: Query }, context: Context) => {
    const caller = requireCaller(context);
    return caller.reach.billingAccounts
      .filter(isWanted(query))
      .map((billingAccount) => describe(caller, billingAccount));
  },
  getBillingAccount: (_: unknown, { query }: { query: { id: string } }, context: Context) => {
    const caller = requireCaller(context);
    const found = caller.reach.billingAccounts.find(({ id }) => id === query.id);
    return found && describe(caller, found);
  },
};
