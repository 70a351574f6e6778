import { sumMoney } from '@/core/format/crowns';
import { Roles } from '@/core/session/userModel';
import type { Money } from '@/graphql/generated/schema';
import { getPriority, isTransferred } from './itemPriority';
import type { Bill, BillLine, Payer, Usage } from './records';
import { getRatedAmounts } from './usageTotals';

interface BillItem {
  title: string;
  price: number;
  priority: number;
}

interface ItemSet {
  billingItems: BillItem[];
  totalValue: number[];
}

type Lines = readonly BillLine[] | null;
type Usages = readonly Usage[] | null;

/** Without the detail after a dash. A hyphen inside a word belongs to the name. */
const titleOf = (description?: string | null) => description?.split(' -')[0] ?? '';

const lineItem = (line: BillLine): BillItem => ({
  title: titleOf(line.description),
  price: line.totalAmount?.value ?? 0,
  priority: getPriority(line.billSummaryItemCategory),
});

const usageItem = (usage: Usage): BillItem => ({
  title: titleOf(usage.description),
  price: sumMoney(getRatedAmounts(usage)),
  priority: getPriority(
    usage.category,
    usage.ratedProductUsage?.some(
      ({ productRef }) => productRef?.atReferredType === Roles.BILLING_ACCOUNT,
    ),
  ),
});

const toItemSet = (items: BillItem[]): ItemSet => ({
  billingItems: items.filter(({ price }) => price !== 0).sort((a, b) => a.priority - b.priority),
  totalValue: items.map(({ price }) => price),
});

/** What one account is charged: by the lines of a bill, or by the usages of the running period. */
export const getBillingItems = (
  lines: Lines | undefined,
  accountId: string,
  isCurrentBill = false,
  usages?: Usages,
) =>
  toItemSet(
    isCurrentBill
      ? (usages ?? [])
          .filter(({ relatedParty }) => relatedParty?.[0]?.id === accountId)
          .map(usageItem)
      : (lines ?? []).filter(({ productRef }) => productRef?.id === accountId).map(lineItem),
  );

const inOrder = (a: BillItem, b: BillItem) =>
  a.priority - b.priority || a.price - b.price || a.title.localeCompare(b.title);

export interface ServiceCard extends ItemSet {
  headline: { title: string; subtitle: string };
}

interface Charges {
  payer: Pick<Payer, 'id' | 'name'>;
  isCurrentBill: boolean;
  lines?: Lines;
  usages?: Usages;
}

/** The payer's own charges, and a second card for what else stands on the bill. */
export function getServiceCards({ payer: { id, name }, isCurrentBill, lines, usages }: Charges) {
  const own = getBillingItems(lines, id, isCurrentBill, usages);
  const others = toItemSet(
    (lines ?? []).filter(({ productRef }) => productRef?.id !== id).map(lineItem),
  );
  const cards: ServiceCard[] = [
    {
      ...own,
      billingItems: own.billingItems.sort(inOrder),
      headline: { title: name ?? '', subtitle: id },
    },
  ];
  if (others.billingItems.length > 0) {
    cards.push({ ...others, headline: { title: 'billing_other_payments', subtitle: id } });
  }
  return cards;
}

/** The part of a bill that comes from the period before it. */
export function getTransferredAmount(lines?: Lines, bill?: Bill): Money | undefined {
  const amount = lines?.find((line) => isTransferred(line.billSummaryItemCategory))?.totalAmount;
  return amount ? { ...amount, unit: bill?.amountDue?.unit } : undefined;
}
