/*
 * Describes the billing accounts of a caller for GraphQL and opens a digital account on request.
 * Both queries search the caller's reach and nothing else, so an id beyond it gives an empty list
 * or null and no error. Each answer is put together anew from the billing account and the customer
 * account that it belongs to.
 */
import type {
  QuerygetBillingAccountArgs,
  QuerygetBillingAccountsArgs,
  TMF666BillingAccount,
  TMF666BillingAccountsQueryInput,
} from '../../../src/graphql/generated/schema';
import { openDigitalAccount } from '../../state/cartPurchase';
import type { Account, BillingAccount } from '../../state/customer';
import { billingPeriod, describePeriod, midnightOf } from '../../state/dates';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';

/**
 * The __typename tells GraphQL which concrete type each entry has; without it the entries of such
 * a mixed list could not be resolved. A value that the account lacks leaves its entry out.
 */
const contactMedia = ({ email, phoneNumber, address }: Account) => [
  ...(email
    ? [
        {
          __typename: 'EmailContactMedium' as const,
          emailAddress: email,
          characteristic: { verified: true },
        },
      ]
    : []),
  ...(phoneNumber ? [{ __typename: 'PhoneNumberContactMedium' as const, phoneNumber }] : []),
  ...(address
    ? [
        {
          __typename: 'GeographicAddressContactMedium' as const,
          city: address.city,
          streetName: address.street,
        },
      ]
    : []),
];

/**
 * The card comes first: an account with a card that is also marked for SIPO is shown with the
 * card, and one with neither is paid by transfer.
 */
function paymentMethodOf({ card, isPaidBySipo }: BillingAccount) {
  if (card) return { id: 'card', atType: 'BankCard' };
  return isPaidBySipo
    ? { id: 'sipo', atType: 'DirectDebit' }
    : { id: 'transfer', atType: 'BankAccountTransfer' };
}

function describe({ customer }: Caller, billingAccount: BillingAccount): TMF666BillingAccount {
  const { id, name, state, type, accountId, isDigitalSubscription, postponement, cycleDay } =
    billingAccount;
  // The account may be missing, in which case the contact is empty and the name and validFor are
  // left out, while the billing account itself is still described.
  const account = customer.accounts.find((candidate) => candidate.id === accountId);
  // Flags show as entries that are there or not: without a digital subscription the characteristic
  // is absent and not false. A postponement of 14 days that is not yet requested becomes a plan
  // named ptp-eligible with the description 14.
  return {
    id,
    name,
    state,
    accountType: type,
    accountCharacteristics: isDigitalSubscription
      ? [{ name: 'isDigisub', value: 'true', valueType: 'bool', atType: 'Characteristic' }]
      : [],
    accountRelationship: [],
    billStructure: {
      cycleSpecification: {
        billingPeriod: 'month',
        validFor: describePeriod(billingPeriod(cycleDay)),
      },
      format: { id: 'electronic', name: 'electronic' },
      presentationMedia: [{ name: 'email' }],
    },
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
    defaultPaymentMethod: paymentMethodOf(billingAccount),
    financialAccount: { id: `F${id}`, name },
    financialPlan: postponement
      ? [
          {
            id: 'PTP',
            name: postponement.isRequested ? 'ptp-requested' : 'ptp-eligible',
            description: String(postponement.days),
          },
        ]
      : [],
    relatedParty: [{ id: accountId, name: account?.name, role: 'owningAccount' }],
    validFor: account && { startDateTime: midnightOf(account.since) },
    atType: 'BillingAccount',
  };
}

const isWanted =
  ({ id, relatedParty }: TMF666BillingAccountsQueryInput) =>
  (billingAccount: BillingAccount) => {
    // Ids and party narrow the result together: with the ids A and B and a party that names
    // billing account A, just A is left.
    if (id && !id.includes(billingAccount.id)) return false;
    switch (relatedParty?.role) {
      case 'owningAccount':
        return relatedParty.id === billingAccount.accountId;
      case 'billingAccount':
        return relatedParty.id === billingAccount.id;
      default:
        // Without one of the two roles the ids alone decide. A query that has neither gets
        // nothing, instead of everything the caller reaches.
        return Boolean(id);
    }
  };

export const billingAccountQueries = {
  getBillingAccounts: (_: unknown, { query }: QuerygetBillingAccountsArgs, context: Context) => {
    const caller = requireCaller(context);
    return caller.reach.billingAccounts
      .filter(isWanted(query))
      .map((billingAccount) => describe(caller, billingAccount));
  },
  getBillingAccount: (_: unknown, { query }: QuerygetBillingAccountArgs, context: Context) => {
    const caller = requireCaller(context);
    const found = caller.reach.billingAccounts.find(({ id }) => id === query.id);
    // An undefined result reaches the client as null.
    return found && describe(caller, found);
  },
};

export const billingAccountMutations = {
  // The arguments are not read; the customer and the person of the login decide which account is
  // opened, and its id is all that comes back.
  createBillingAccountIdempotent: (_: unknown, __: unknown, context: Context) => {
    const { customer, person } = requireCaller(context);
    return { body: { id: openDigitalAccount(customer, person).id } };
  },
};
