/*
 * Lists the bills of the billing accounts that a caller reaches. The two queries differ in how
 * they pass the ids, as related parties with a limit or as a plain list, and meet in billsOf,
 * which drops ids out of reach without an error. A bill stores its amount with tax, and the net
 * amount and the tax are worked out for each answer.
 */
import type {
  QuerygetCustomerBillArgs,
  QuerygetCustomerBillsArgs,
  TMF678CustomerBill,
} from '../../../src/graphql/generated/schema';
import { BANK_ACCOUNT } from '../../documents/billDocument';
import { VAT_PERCENT } from '../../state/charges';
import type { Bill, BillingAccount } from '../../state/customer';
import { describePeriod, midnightOf } from '../../state/dates';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { money } from './offerings';

const reference = (id: string, name: string, atType: string) => ({ id, name, atType });

function describe(payer: BillingAccount, bill: Bill): TMF678CustomerBill {
  // Not each bill has payments; the empty default makes appliedPayment an empty list then.
  const { number, amount, remaining, state, payments = [] } = bill;
  // The amount includes the tax, so it is divided and not reduced by the percentage: at a rate of
  // 25, an amount of 125 gives 100 untaxed and 25 of tax.
  const untaxed = amount / (1 + VAT_PERCENT / 100);
  // The number of the bill is at once its id and the variable symbol of a payment. The document is
  // named here without its content, under the same id that getBillSummary uses when it delivers
  // the PDF.
  return {
    id: number,
    billNo: number,
    billDate: midnightOf(bill.issued),
    lastUpdate: midnightOf(bill.issued),
    paymentDueDate: midnightOf(bill.due),
    category: 'normal',
    runType: 'onCycle',
    state,
    amountDue: money(amount),
    remainingAmount: money(remaining),
    taxExcludedAmount: money(untaxed),
    taxIncludedAmount: money(amount),
    taxItem: [{ taxCategory: 'VAT', taxRate: VAT_PERCENT, taxAmount: money(amount - untaxed) }],
    appliedPayment: payments.map((payment) => ({
      appliedAmount: money(payment.amount),
      payment: reference(payment.id, 'Platba', 'PaymentRef'),
    })),
    billDocument: [
      { id: `D${number}`, name: `Vyuctovani-${number}.pdf`, mimeType: 'application/pdf' },
    ],
    billingAccount: reference(payer.id, payer.name, 'BillingAccountRef'),
    billingPeriod: describePeriod(bill),
    customerBillCharacteristic: [
      { name: 'bankAccountNumber', value: BANK_ACCOUNT.number },
      { name: 'bankAccountCode', value: BANK_ACCOUNT.code },
      { name: 'variableSymbol', value: number },
      { name: 'specificSymbol', value: payer.id },
    ],
    paymentMethod: payer.isPaidBySipo
      ? reference('sipo', 'SIPO', 'PaymentMethodRef')
      : reference('transfer', 'Bankovní převod', 'PaymentMethodRef'),
    relatedParty: [{ id: payer.id, name: payer.name, role: 'billingAccount' }],
    type: 'CustomerBill',
  };
}

/**
 * The limit holds for each billing account and not for the whole answer: a limit of 3 over two
 * accounts can give six bills. Null has to become undefined, because slice would read it as 0 and
 * return nothing.
 */
const billsOf = ({ reach }: Caller, ids: unknown[], limit?: number | null) =>
  reach.billingAccounts
    .filter(({ id }) => ids.includes(id))
    .flatMap((payer) =>
      payer.bills.slice(0, limit ?? undefined).map((bill) => describe(payer, bill)),
    );

export const billQueries = {
  // The role of a related party is not looked at; its id is compared with those of billing
  // accounts.
  getCustomerBills: (_: unknown, { query, option }: QuerygetCustomerBillsArgs, context: Context) =>
    billsOf(
      requireCaller(context),
      (query.relatedParty ?? []).map(({ id }) => id),
      option?.limit,
    ),
  getCustomerBill: (
    _: unknown,
    { billingAccountIds }: QuerygetCustomerBillArgs,
    context: Context,
  ) => billsOf(requireCaller(context), billingAccountIds ?? []),
};
