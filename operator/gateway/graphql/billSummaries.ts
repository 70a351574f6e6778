/*
 * Answers two GraphQL queries about charges: one splits a bill into its items and adds its PDF,
 * the other lists the charges that still run. Both take the billing account from the related party
 * and collect the charges from its products, and both describe and sort a charge in the same way.
 * For an account of another customer the first throws, while the second comes back empty.
 */
import { GraphQLError } from 'graphql';

import type {
  BillSummary,
  QuerygetBillSummaryArgs,
  QuerygetUsagesArgs,
  TMF635Usage,
} from '../../../src/graphql/generated/schema';
import { billDocument } from '../../documents/billDocument';
import { makePdf } from '../../documents/makePdf';
import { inLanguage } from '../../state/catalogue';
import {
  type Charge,
  VAT_PERCENT,
  billedCharges,
  chargeCategories,
  runningCharges,
  totalOf,
  writtenNumber,
} from '../../state/charges';
import { type Context, requireCaller } from './context';
import { partyId, productsOf, requireBillingAccount } from './lines';
import { money } from './offerings';

/**
 * The categories depend on the kind of the charge alone; each entry in the table of that kind
 * becomes one name and value.
 */
const categoriesOf = ({ kind }: Charge) =>
  Object.entries<string>(chargeCategories[kind]).map(([name, value]) => ({ name, value }));

/**
 * A charge that belongs to a line gets its number in brackets; one without a line stays the bare
 * name.
 */
const descriptionOf = ({ name, line }: Charge, language: Context['language']) =>
  inLanguage(name, language) + (line ? ` (${writtenNumber(line)})` : '');

/** Money that the operator only collects belongs to none of the payer's services. */
const thirdParties = { id: 'thirdParties', name: 'Platby třetím stranám' };

async function getBillSummary(
  _: unknown,
  { query, option }: QuerygetBillSummaryArgs,
  context: Context,
): Promise<BillSummary> {
  const caller = requireCaller(context);
  // Throws for a billing account out of the caller's reach. The bill is then sought among the
  // bills of this account alone, so a valid number from elsewhere is not found.
  const payer = requireBillingAccount(caller, partyId(query.relatedParty, 'billingAccount'));
  const bill = payer.bills.find(({ number }) => number === query.billingNo);
  if (!bill) throw new GraphQLError('There is no such bill for this billing account.');

  // Serves both as the filter for the products and as the reference in the answer.
  const party = { id: payer.id, name: payer.name, role: 'billingAccount' };
  const charges = billedCharges(bill, productsOf(caller, party));
  const account = caller.customer.accounts.find(({ id }) => id === payer.accountId);
  // A new bill has no document yet, and a client can leave it out through the option. In both
  // cases makePdf does not run and the answer holds an empty list.
  const hasDocument = bill.state !== 'new' && !option?.fieldsExcluded?.includes('billDocument');
  const pdf = hasDocument && (await makePdf(billDocument(bill, charges, payer, account)));
  // Discounts stay among the items with their own sign and are also summed up without it: a
  // discount of -50 gives an item of -50 and a discountAmount of 50.
  return {
    id: bill.number,
    productRef: party,
    relatedParty: [party],
    totalAmount: money(bill.amount),
    discountAmount: money(Math.abs(totalOf(charges.filter(({ kind }) => kind === 'discount')))),
    billSummaryItem: charges.map((charge) => ({
      productRef: charge.kind === 'thirdParty' ? thirdParties : party,
      description: descriptionOf(charge, context.language),
      totalAmount: money(charge.amount),
      billSummaryItemCategory: categoriesOf(charge),
    })),
    billDocument: pdf
      ? [
          {
            id: `D${bill.number}`,
            name: `Vyuctovani-${bill.number}.pdf`,
            mimeType: 'application/pdf',
            content: pdf.toString('base64'),
          },
        ]
      : [],
  };
}

function getUsages(_: unknown, { query }: QuerygetUsagesArgs, context: Context): TMF635Usage[] {
  const payer = { id: partyId(query.relatedParty, 'billingAccount'), role: 'billingAccount' };
  // Makes no check of the billing account; an id the caller cannot see yields no products and
  // therefore no charges.
  return productsOf(requireCaller(context), payer)
    .flatMap(runningCharges)
    .map((charge) => ({
      description: descriptionOf(charge, context.language),
      category: categoriesOf(charge),
      relatedParty: [payer],
      ratedProductUsage: [
        {
          taxRate: VAT_PERCENT,
          productRef: { id: charge.line?.serviceNumber, atReferredType: 'product' },
          taxIncludedRatingAmount: money(charge.amount),
        },
      ],
    }));
}

export const billSummaryQueries = { getBillSummary, getUsages };
