/*
 * Serves the contact record of an account over two REST routes, one that reads it and one that
 * replaces its email or phone number. Both first settle who calls and then look the account up
 * among those the caller sees, so an id beyond that ends in a 404. A change asks for more than a
 * read, and it writes straight into the shared account object, from which the answer is then
 * built.
 */
import { type Request, json, readJson, refuse } from '../http/messages';
import type { Route } from '../http/routes';
import type { Account } from '../state/customer';
import { midnightOf } from '../state/dates';
import type { Operator } from '../state/operator';
import { checkCode, sendCode } from '../state/verification';
import { type Caller, readCaller } from './caller';

const characteristic = (name: string, value: string) => ({
  name,
  value,
  valueType: 'string',
  '@type': 'Characteristic',
});

/**
 * A contact medium appears just for a value the account has, in the order email, phone, address;
 * an account with none of them gets an empty list.
 */
function customerRecord({ id, name, segment, since, email, phoneNumber, address }: Account) {
  return {
    id,
    name,
    status: 'active',
    characteristic: [
      characteristic('customerType', segment === 'business' ? 'PO Business' : 'NP Home'),
      characteristic('segment', segment),
    ],
    contactMedium: [
      ...(email
        ? [
            {
              '@type': 'EmailContactMedium',
              emailAddress: email,
              characteristic: { '@type': 'MediumCharacteristicExtended', verified: true },
            },
          ]
        : []),
      ...(phoneNumber ? [{ '@type': 'PhoneNumberContactMedium', phoneNumber }] : []),
      ...(address
        ? [
            {
              '@type': 'GeographicAddressContactMedium',
              id: `${id}-address`,
              city: address.city,
              country: 'Czech Republic',
              postcode: address.postcode,
              streetName: address.street,
              streetNr: address.number,
            },
          ]
        : []),
    ],
    validFor: { startDateTime: midnightOf(since) },
    '@type': 'Customer',
  };
}

/** The account itself, or the one behind a billing account or product that the caller sees. */
function findAccount({ customer, reach }: Caller, id: string | undefined): Account {
  // An account is also seen through a billing account in reach, or through one that carries a
  // product in reach. Someone who reaches a single product billed to B therefore sees the account
  // that B's accountId names.
  const seen = [
    ...reach.accounts.map((account) => account.id),
    ...customer.billingAccounts
      .filter(
        (billingAccount) =>
          reach.billingAccounts.includes(billingAccount) ||
          reach.products.some((product) => product.billingAccountId === billingAccount.id),
      )
      .map((billingAccount) => billingAccount.accountId),
  ];
  const account = customer.accounts.find((candidate) => candidate.id === id);
  // An id that does not exist and one that is merely out of sight get the same answer, so a caller
  // cannot tell them apart.
  if (!account || !seen.includes(account.id)) {
    throw refuse(404, 'unknownCustomer', 'There is no such customer for this login.');
  }
  return account;
}

/** A new phone number counts once its owner has given the code that was sent to it. */
function verifyPhone(operator: Operator, caller: Caller, request: Request): void {
  const transaction = request.headers['mfa-transaction-id'];
  const code = request.headers['mfa-value'];
  // The first request comes without the two headers, has a code sent and ends in this 403; the
  // client then repeats the whole request with both.
  if (typeof transaction !== 'string' || typeof code !== 'string') {
    const sent = sendCode(operator, caller.person);
    throw refuse(403, 'verificationRequired', `Transaction ${sent.id}, text message: ${sent.code}`);
  }
  // The code has to belong to the person who calls, so the right code of someone else's
  // transaction is refused too.
  if (checkCode(operator, transaction, code) !== caller.person) {
    throw refuse(403, 'wrongCode', 'The code does not fit.');
  }
}

/**
 * Both paths are compared as whole strings and not evaluated, so a client has to send them
 * character for character.
 */
const EMAIL_PATH = "contactMedium[?(@.@type == 'EmailContactMedium')].emailAddress";
const PHONE_PATH = "contactMedium[?(@.@type == 'PhoneContactMedium')].phoneNumber";

export const customerManagementRoutes = (operator: Operator): Route[] => [
  {
    method: 'GET',
    path: '/gateway/tmf-api/customerManagement/v4/customer/:id',
    operation: 'getCustomer',
    answer: (request) =>
      json(customerRecord(findAccount(readCaller(operator, request), request.params.id))),
  },
  {
    method: 'PATCH',
    path: '/gateway/cz/customerManagement/v1/customer/:id',
    operation: 'patchCustomer',
    answer: (request) => {
      const caller = readCaller(operator, request);
      const account = findAccount(caller, request.params.id);
      // Accounts seen by way of a product or billing account may be read but not changed. The
      // comparison is by object, so the reach has to hold the customer's own account objects and
      // not copies.
      if (!caller.reach.accounts.includes(account)) {
        throw refuse(403, 'notOwner', 'Only the owner of an account may change it.');
      }
      const patch = readJson(request, 'application/json-patch+json');
      // A body that is no array counts as an empty patch, which leaves the change undefined and
      // leads to the same 400 as another operation, an empty text or a second change.
      const [change, ...more] = Array.isArray(patch) ? patch : [];
      if (
        change?.op !== 'replace' ||
        !change.value ||
        typeof change.value !== 'string' ||
        more[0]
      ) {
        throw refuse(400, 'invalidPatch', 'One replacement by a text is expected.');
      }
      if (change.path === EMAIL_PATH) {
        account.email = change.value;
      } else if (change.path === PHONE_PATH) {
        // Throws unless the code fits, so it has to stand before the assignment; an email is taken
        // over without this step.
        verifyPhone(operator, caller, request);
        account.phoneNumber = change.value;
      } else {
        throw refuse(400, 'invalidPatch', 'This member cannot be changed.');
      }
      return json(customerRecord(account));
    },
  },
];
