/*
 * Answers the app's questions about payments and carries a payment from its start to its settling.
 * A payment takes two steps: establishPayment picks the payer and the settle function by payment
 * type and hands both to beginPayment; settlePayment then looks the payment up among the
 * operator's tokens and checks the reported result before it settles. Payment instructions have no
 * record of their own: they are derived from lines with a recurring payment and found again by the
 * id built here. Resolvers start from requireCaller, and lists are drawn from the caller's reach.
 */
import { GraphQLError } from 'graphql';

import type {
  MutationestablishPaymentArgs,
  MutationpatchPaymentInstructionArgs,
  MutationsettlePaymentArgs,
  MutationupsertPtpArgs,
  PaymentInstruction,
  PaymentJSPaymentVBO,
  PaymentJSPaymentVBOInput,
  QuerygetPaymentInstructionsArgs,
  QuerygetPaymentMethodsArgs,
  QuerygetPaymentsArgs,
  TMF676Payment,
} from '../../../src/graphql/generated/schema';
import { paymentAddress } from '../../payments/paymentPage';
import type { Product } from '../../state/customer';
import { later } from '../../state/later';
import { type LedgerEntry, book } from '../../state/ledger';
import {
  type Payment,
  beginPayment,
  payBills,
  putOffBill,
  repay,
  saveCard,
  settlePayment,
  topUp,
} from '../../state/payments';
import { goOn } from '../../state/subscriptions';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { requireBillingAccount, requireLine } from './lines';
import { money } from './offerings';
import { requireTogether } from './parties';

/** Until the books know of a payment that was made up for. */
const UNTIL_BOOKED = 60;

const instructionId = ({ serviceNumber }: Product) => `PI${serviceNumber}`;

/**
 * Gives a list of none or one, so that callers can flatMap over lines and those without a
 * recurring payment drop out. Payer and receiver carry the same billing account; the receiver also
 * names the line. An amount of 399 is written as 399.00.
 */
export function describeInstruction(line: Product): PaymentInstruction[] {
  const { payment, billingAccountId, serviceNumber } = line;
  if (!payment) return [];
  const account = { id: [{ value: billingAccountId }] };
  return [
    {
      id: [{ schemeID: 'paymentInstructionId', value: instructionId(line) }],
      type: 'recurring',
      version: '1',
      status: payment.state,
      created: { value: payment.from },
      lastModified: { value: payment.from },
      lastActivityDate: { value: payment.from },
      details: { authorisedAmount: { value: payment.amount.toFixed(2), currencyID: 'CZK' } },
      roles: {
        payer: { billingAccount: account },
        receiver: { billingAccount: account, serviceIdentifier: { value: serviceNumber } },
      },
      // It is valid for as long as has been paid for.
      validityPeriod: {
        fromDate: { date: payment.from },
        toDate: { date: payment.until ?? payment.next },
      },
      parts: {
        schedule: {
          status: payment.schedule,
          fromDate: { date: payment.from },
          toDate: { date: payment.until },
          nextRunDate: { date: payment.next },
          recurrence: { frequency: { value: 'monthly' } },
        },
      },
    },
  ];
}

/**
 * Keyed by the language of the context and then by the method of a ledger entry, so a new language
 * or method needs its entry here before getPayments can name it.
 */
const methodNames = {
  cs: { card: 'Platební karta', transfer: 'Bankovní převod', sipo: 'SIPO' },
  en: { card: 'Payment card', transfer: 'Bank transfer', sipo: 'SIPO' },
};

export const paymentQueries = {
  // Collects the ledgers of the asked billing accounts that are within the caller's reach, newest
  // payment first. Accounts out of reach are passed over without an error. The sort works on the
  // array that flatMap has built, so the ledgers keep their own order.
  getPayments: (_: unknown, { query }: QuerygetPaymentsArgs, context: Context): TMF676Payment[] => {
    // Without related parties this is empty and no account matches, so the answer is empty too.
    const payers = query.relatedParty?.map(({ id }) => id) ?? [];
    // No statuses means no filter, unlike the payers above. Both sides are put in lower case
    // before they are compared.
    const statuses = query.statuses?.map((status) => status.toLowerCase()) ?? [];
    return requireCaller(context)
      .reach.billingAccounts.filter(({ id }) => payers.includes(id))
      .flatMap(({ id, ledger = [] }) => ledger.map((entry) => ({ ...entry, account: { id } })))
      .filter(({ status }) => statuses.length === 0 || statuses.includes(status.toLowerCase()))
      .sort((a, b) => Date.parse(b.date) - Date.parse(a.date))
      .map(({ id, account, purpose, amount, date, method, status }) => ({
        id,
        account,
        name: purpose,
        amount: money(amount),
        paymentDate: date,
        paymentMethod: { name: methodNames[context.language][method] },
        status,
      }));
  },

  getPaymentInstructions: (
    _: unknown,
    { query }: QuerygetPaymentInstructionsArgs,
    context: Context,
  ) => {
    const payer = query.roles.payer.billingAccount?.id?.[0]?.value;
    const receiver = query.roles.receiver?.serviceIdentifier?.[0]?.value;
    const { customer, reach } = requireCaller(context);
    // Checked against the whole customer, while the answer comes from the reach: a number that
    // another account pays for is an error, but a line that is merely out of reach is left out.
    requireTogether(customer, { subscriber: receiver, billingAccount: payer });
    return reach.products
      .filter(({ billingAccountId }) => billingAccountId === payer)
      .filter(({ serviceNumber }) => !receiver || serviceNumber === receiver)
      .flatMap(describeInstruction);
  },

  // An account can yield two methods, one or none: a saved card and SIPO are independent of each
  // other.
  getPaymentMethods: (_: unknown, { query }: QuerygetPaymentMethodsArgs, context: Context) => {
    const wanted = query.relatedParty?.map(({ id }) => id) ?? [];
    return requireCaller(context)
      .reach.billingAccounts.filter(({ id }) => wanted.includes(id))
      .flatMap(({ card, isPaidBySipo }) => [
        ...(card
          ? [
              {
                __typename: 'BankCard',
                brand: card.brand,
                cardNumber: card.number,
                expirationDate: card.expires,
              },
            ]
          : []),
        ...(isPaidBySipo ? [{ __typename: 'DirectDebit', name: 'SIPO' }] : []),
      ]);
  },
};

/**
 * With a scheme it takes the value of the first id in that scheme, without one simply the first
 * id. A missing list gives undefined, which the lookups here treat as not found.
 */
const idOf = ({ id }: { id?: PaymentJSPaymentVBOInput['id'] }, scheme?: string) =>
  id?.find(({ schemeID }) => !scheme || schemeID === scheme)?.value;

/**
 * Looks only at lines in reach that have a recurring payment, so an instruction id stops being
 * found once the line's payment is gone.
 */
const findInstructed = ({ reach }: Caller, id: unknown) =>
  reach.products.find((line) => line.payment && instructionId(line) === id);

/**
 * Drops everything but digits and keeps the last nine, so that +420 609 100 203 and 609100203
 * compare as equal.
 */
const nationalNumber = (text: string | null | undefined) => text?.replace(/\D/g, '').slice(-9);

type Purpose = Pick<Payment, 'purpose' | 'payer' | 'settle'>;

/** The billing account of one of the caller's lines, who may not be allowed to see it. */
const payerOf = ({ customer }: Caller, line?: Product) =>
  customer.billingAccounts.find(({ id }) => id === line?.billingAccountId);

/** Who pays and what the money will do, by the type that the app gives a payment. */
function purposeOf(context: Context, input: PaymentJSPaymentVBOInput, amount: number): Purpose {
  // Nothing is settled here: settle goes back unrun, to be kept with the payment that
  // establishPayment begins. Checks made here therefore refuse a payment before it exists.
  const caller = requireCaller(context);
  // A role that the input doesn't name gives undefined rather than an error; each case decides
  // what that means.
  const party = (wanted: string) =>
    idOf(input.relatedParty?.find(({ role }) => role === wanted) ?? {});
  // What this id stands for depends on the case: a service number for a recharge or an extra
  // payment, a billing account for the other two.
  const receiver = party('receiver');
  // Held in a constant so that each case narrows it to the literal type that Purpose asks for.
  const purpose = input.type;
  switch (purpose) {
    case 'PrepaidRecharge': {
      const { customers } = context.operator;
      // Searches the lines of all customers, not just the caller's, since one may top up somebody
      // else's number. Lines without credit are skipped, so a number that isn't prepaid ends in
      // the error below.
      const line = customers
        .flatMap(({ products }) => products)
        .find(
          ({ credit, serviceNumber }) =>
            credit && nationalNumber(serviceNumber) === nationalNumber(receiver),
        );
      // The payer of a recharge is named by a service number and has to be a line in the caller's
      // reach. If none matches, payerOf finds nothing and the account of the recharged number
      // steps in.
      const paying = caller.reach.products.find(
        ({ serviceNumber }) => serviceNumber === party('payer'),
      );
      // Somebody without a line of their own pays onto the account of the number.
      const payer =
        payerOf(caller, paying) ??
        customers
          .flatMap(({ billingAccounts }) => billingAccounts)
          .find(({ id }) => id === line?.billingAccountId);
      if (!line || !payer) throw new GraphQLError('This is no prepaid number.');
      return { purpose, payer, settle: () => topUp(line, amount) };
    }
    case 'PostpaidBillingAccountPayment': {
      const payer = requireBillingAccount(caller, receiver);
      // The variable symbol is passed on as undefined when the app sends none or null.
      const pay = (entry: LedgerEntry) =>
        payBills(payer, entry, characteristicsOf(input).get('variableSymbol') ?? undefined);
      // Read when the payment begins and captured by settle, so changing the setting afterwards
      // doesn't affect a payment already begun.
      const isLate = context.operator.ordering.booksLate;
      const settle = (entry: LedgerEntry) =>
        isLate ? later(caller.customer, UNTIL_BOOKED, () => pay(entry)) : pay(entry);
      return { purpose, payer, settle };
    }
    case 'RegistrationReservePayment': {
      const payer = requireBillingAccount(caller, receiver);
      // An id that matches no instruction leaves the subscriber undefined, and requireTogether
      // then has no line to compare. A line that is found must be paid from this very account, or
      // the card would be saved to the wrong payer.
      const subscriber = findInstructed(caller, idOf(input, 'paymentInstructionId'))?.serviceNumber;
      requireTogether(caller.customer, { subscriber, billingAccount: payer.id });
      return { purpose, payer, settle: () => saveCard(payer) };
    }
    case 'ExtraReservePayment': {
      // The instruction id comes first; the receiver's service number is used only if no
      // instruction matches.
      const line =
        findInstructed(caller, idOf(input, 'paymentInstructionId')) ??
        requireLine(caller, receiver);
      requireTogether(caller.customer, {
        subscriber: line.serviceNumber,
        billingAccount: party('payer'),
      });
      // Settling lets the line go on at once, while repay follows only after the delay, so for a
      // while the line runs with its payment not yet made up.
      const settle = () => {
        goOn(caller.customer, line);
        later(caller.customer, UNTIL_BOOKED, () => repay(line));
      };
      // The payer comes from the line itself; a payer named in the input was only compared with it
      // above.
      return { purpose, payer: payerOf(caller, line)!, settle };
    }
    default:
      throw new GraphQLError('There is no such kind of payment.');
  }
}

/**
 * Flattens the groups of characteristics into one map. If a name comes twice the last value wins,
 * and an input without parts gives an empty map.
 */
const characteristicsOf = ({ parts }: PaymentJSPaymentVBOInput) =>
  new Map(
    parts?.characteristic
      ?.flatMap(({ characteristicsValue }) => characteristicsValue ?? [])
      .map(({ characteristicName, value }) => [characteristicName, value]),
  );

const PAID = ['4', '7', '8'];

export const paymentMutations = {
  establishPayment: (
    _: unknown,
    { paymentVBO }: MutationestablishPaymentArgs,
    context: Context,
  ): PaymentJSPaymentVBO => {
    const { person, customer } = requireCaller(context);
    // A missing value becomes NaN. The test below is negated because NaN > 0 is false: amount <= 0
    // would let NaN through.
    const amount = Number(paymentVBO.details?.amount?.value || NaN);
    if (!(amount > 0)) throw new GraphQLError('The amount is missing.');
    // purposeOf runs before beginPayment is called, so a refused purpose leaves no payment behind.
    const id = beginPayment(context.operator, {
      ...purposeOf(context, paymentVBO, amount),
      person,
      customer,
      amount,
      language: context.language,
    });
    return {
      id: [{ schemeID: 'paymentId', value: id }],
      status: 'Initiated',
      details: { redirectionURL: paymentAddress(context, id) },
    };
  },

  /** Takes only a result that the payment page has signed, and only once. */
  settlePayment: (_: unknown, { paymentVBO }: MutationsettlePaymentArgs, context: Context) => {
    const { person } = requireCaller(context);
    const payment = context.operator.tokens.payment.find(idOf(paymentVBO, 'paymentId'));
    const result = characteristicsOf(paymentVBO);
    // The order matters: for an unknown payment the first test already decides, so the signature
    // is read only from one that was found. All failures give the same status and don't tell which
    // test failed.
    if (
      payment?.person !== person ||
      !PAID.includes(result.get('pgwPaymentStatus') ?? '') ||
      result.get('pgwSignature') !== payment.signature
    ) {
      return { status: 'Error' };
    }
    return { status: settlePayment(payment) ? 'Settled' : 'Error' };
  },

  patchPaymentInstruction: (
    _: unknown,
    { patchPaymentInstructionInput: { id, patchOperations } }: MutationpatchPaymentInstructionArgs,
    context: Context,
  ) => {
    const caller = requireCaller(context);
    // Found within the caller's reach, so the instruction of any other line counts as missing.
    const line = findInstructed(caller, id);
    // Only the first operation is looked at; further ones are ignored.
    const [change] = patchOperations;
    if (!line?.payment) throw new GraphQLError('There is no such payment instruction.');
    if (change?.path !== 'parts.schedule.status' || change.value !== 'Paid') {
      throw new GraphQLError('This cannot be changed.');
    }
    // Has to run before the schedule is set to Paid, as it reads the old value. A repeated call
    // that finds Paid books no second entry unless takesRepeats is on.
    if (line.payment.schedule === 'Retrying' || context.operator.ordering.takesRepeats) {
      book(payerOf(caller, line)!, { purpose: 'ExtraReservePayment', amount: line.payment.amount });
    }
    line.payment.schedule = 'Paid';
    later(caller.customer, UNTIL_BOOKED, () => repay(line));
    // Described after the change, so the answer already shows the schedule as Paid, though repay
    // is still to come.
    return describeInstruction(line)[0];
  },

  upsertPtp: (_: unknown, { billingAccountId }: MutationupsertPtpArgs, context: Context) => {
    const payer = requireBillingAccount(requireCaller(context), billingAccountId);
    return { status: putOffBill(payer) ? 'Accepted' : 'Rejected' };
  },
};
