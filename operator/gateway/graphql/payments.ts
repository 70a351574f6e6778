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
} from '../../../src/graphql/generated/schema';
import { paymentAddress } from '../../payments/paymentPage';
import type { Product } from '../../state/customer';
import { dayAfter } from '../../state/dates';
import { later } from '../../state/later';
import { beginPayment, payBills, repay, saveCard, topUp } from '../../state/payments';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { requireBillingAccount, requireLine } from './lines';

/** Until the books know of a payment that was made up for. */
const UNTIL_BOOKED = 60;

const instructionId = ({ serviceNumber }: Product) => `PI${serviceNumber}`;

function describeInstruction(line: Product): PaymentInstruction[] {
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
      validityPeriod: { fromDate: { date: payment.from }, toDate: { date: payment.until } },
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

export const paymentQueries = {
  getPaymentInstructions: (
    _: unknown,
    { query }: QuerygetPaymentInstructionsArgs,
    context: Context,
  ) => {
    const payer = query.roles.payer.billingAccount?.id?.[0]?.value;
    const receiver = query.roles.receiver?.serviceIdentifier?.[0]?.value;
    return requireCaller(context)
      .reach.products.filter(({ billingAccountId }) => billingAccountId === payer)
      .filter(({ serviceNumber }) => !receiver || serviceNumber === receiver)
      .flatMap(describeInstruction);
  },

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

const idOf = ({ id }: { id?: PaymentJSPaymentVBOInput['id'] }, scheme?: string) =>
  id?.find(({ schemeID }) => !scheme || schemeID === scheme)?.value;

const findInstructed = ({ reach }: Caller, id: unknown) =>
  reach.products.find((line) => line.payment && instructionId(line) === id);

const nationalNumber = (text: string | null | undefined) => text?.replace(/\D/g, '').slice(-9);

/** What the money of a payment will do, by the type that the app gives it. */
function purposeOf(context: Context, input: PaymentJSPaymentVBOInput, amount: number): () => void {
  const caller = requireCaller(context);
  const receiver = idOf(input.relatedParty?.find(({ role }) => role === 'receiver') ?? {});
  switch (input.type) {
    case 'PrepaidRecharge': {
      const line = context.operator.customers
        .flatMap(({ products }) => products)
        .find(
          ({ credit, serviceNumber }) =>
            credit && nationalNumber(serviceNumber) === nationalNumber(receiver),
        );
      if (!line) throw new GraphQLError('This is no prepaid number.');
      return () => topUp(line, amount);
    }
    case 'PostpaidBillingAccountPayment': {
      const payer = requireBillingAccount(caller, receiver);
      return () => payBills(payer, amount);
    }
    case 'RegistrationReservePayment': {
      const payer = requireBillingAccount(caller, receiver);
      return () => saveCard(payer);
    }
    case 'ExtraReservePayment': {
      const line =
        findInstructed(caller, idOf(input, 'paymentInstructionId')) ??
        requireLine(caller, receiver);
      return () => later(caller.customer, UNTIL_BOOKED, () => repay(line));
    }
    default:
      throw new GraphQLError('There is no such kind of payment.');
  }
}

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
    const { person } = requireCaller(context);
    const amount = Number(paymentVBO.details?.amount?.value || NaN);
    if (!(amount > 0)) throw new GraphQLError('The amount is missing.');
    const settle = purposeOf(context, paymentVBO, amount);
    const id = beginPayment(context.operator, { person, amount, settle });
    return {
      id: [{ schemeID: 'paymentId', value: id }],
      status: 'Initiated',
      details: { redirectionURL: paymentAddress(context.origin, id) },
    };
  },

  /** Takes only a result that the payment page has signed, and only once. */
  settlePayment: (_: unknown, { paymentVBO }: MutationsettlePaymentArgs, context: Context) => {
    const { person } = requireCaller(context);
    const payment = context.operator.tokens.payment.find(idOf(paymentVBO, 'paymentId'));
    const result = characteristicsOf(paymentVBO);
    if (
      payment?.person !== person ||
      !PAID.includes(result.get('pgwPaymentStatus') ?? '') ||
      result.get('pgwSignature') !== payment.signature
    ) {
      return { status: 'Error' };
    }
    if (!payment.isSettled) payment.settle();
    payment.isSettled = true;
    return { status: 'Settled' };
  },

  patchPaymentInstruction: (
    _: unknown,
    { patchPaymentInstructionInput: { id, patchOperations } }: MutationpatchPaymentInstructionArgs,
    context: Context,
  ) => {
    const caller = requireCaller(context);
    const line = findInstructed(caller, id);
    const [change] = patchOperations;
    if (!line?.payment) throw new GraphQLError('There is no such payment instruction.');
    if (change?.path !== 'parts.schedule.status' || change.value !== 'Paid') {
      throw new GraphQLError('This cannot be changed.');
    }
    line.payment.schedule = 'Paid';
    later(caller.customer, UNTIL_BOOKED, () => repay(line));
    return describeInstruction(line)[0];
  },

  upsertPtp: (_: unknown, { billingAccountId }: MutationupsertPtpArgs, context: Context) => {
    const { postponement, bills } = requireBillingAccount(requireCaller(context), billingAccountId);
    if (!postponement || postponement.isRequested) return { status: 'Rejected' };
    postponement.isRequested = true;
    for (const bill of bills) {
      if (bill.remaining > 0) bill.due = dayAfter(bill.due, postponement.days);
    }
    return { status: 'Accepted' };
  },
};
