/*
 * Reports what lines have used, what is left and what has been spent. For each related party
 * describeUsage gathers its lines, adds up their allowances, and appends credit and charges as
 * further buckets. Charges are sums over the lines of a party, and spentInCall keeps those sums
 * per caller, so that many parties of one company don't each repeat the work. The period comes
 * from the first line found.
 */
import type {
  QuerygetUsageConsumptionsArgs,
  TMF677Bucket,
  TMF677BucketCounter,
  TMF677UsageConsumptionAnswer,
} from '../../../src/graphql/generated/schema';
import { type OfferingId, inLanguage, offerings, toHeller } from '../../state/catalogue';
import { runningCharges, totalOf } from '../../state/charges';
import type { Product } from '../../state/customer';
import { billingPeriod, dayOf, describePeriod, midnightOf, monthsAfter } from '../../state/dates';
import { type Allowance, allowancesOf } from '../../state/usage';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { productsOf } from './lines';

const priceOf = (line: Product) => totalOf(runningCharges(line));

/** A subscription runs up to its next payment, any other line with its bills. */
function periodOf({ customer }: Caller, { payment, billingAccountId }: Product) {
  if (payment) {
    // The start is one month before the next payment: one due on the 15th gives a period from the
    // 15th of the month before.
    const start = monthsAfter(dayOf(payment.next), -1);
    return { startDateTime: midnightOf(start), endDateTime: payment.next };
  }
  const payer = customer.billingAccounts.find(({ id }) => id === billingAccountId);
  // Without a payer its cycle day is undefined, and billingPeriod has to cope with that.
  return describePeriod(billingPeriod(payer?.cycleDay));
}

/** Adds up what several lines have of the same kind; one line without a limit has them all without. */
function addUp(allowances: Allowance[]): Allowance[] {
  // A Map keeps the order in which kinds first appear, and the index in that order becomes part of
  // the bucket ids.
  const sums = new Map<string, Allowance>();
  for (const allowance of allowances) {
    const key = `${allowance.usageType} ${allowance.name}`;
    const sum = sums.get(key);
    // Copied, because the sums are written to below and the allowance passed in must stay as it
    // was. Units, expiry and offering come from the first line.
    if (!sum) sums.set(key, { ...allowance });
    else if (sum.total >= 0 && allowance.total >= 0) {
      // Two lines with 10 and 5, of which 4 and 5 are left, give a total of 15 with 9 left. A
      // negative total means no limit: it sets the sum to -1, where it stays whatever follows.
      sum.total += allowance.total;
      sum.left += allowance.left;
    } else sum.total = sum.left = -1;
  }
  return [...sums.values()];
}

/**
 * For a limited allowance, what was used is total less left: 15 with 9 left gives 6. Without a
 * limit that can't be worked out and is given as 0. An expiry of the allowance itself takes the
 * place of the period.
 */
function describeAllowance(
  { usageType, name, total, left, units, expires }: Allowance,
  index: number,
  party: { id: string; role: string },
  product: TMF677Bucket['product'],
  period: TMF677Bucket['validFor'],
): TMF677Bucket {
  const counter = (counterType: string, amount: number): TMF677BucketCounter => ({
    id: `${party.id}-${index}-${counterType}`,
    counterType,
    level: counterType === 'total' ? 'total for the bucket' : 'detailed by user',
    user: party,
    value: { amount, units },
  });
  return {
    id: `${party.id}-${index}`,
    name,
    isShared: false,
    usageType,
    bucketCounter: [counter('total', total), counter('used', total < 0 ? 0 : total - left)],
    remainingValue: { amount: left, units },
    product,
    validFor: expires ? { endDateTime: expires } : period,
  };
}

/**
 * Keyed by the caller object, so the sums last as long as that object does. They are never
 * refreshed: a caller kept beyond one call would go on seeing the old amounts.
 */
const spentInCall = new WeakMap<Caller, Map<string, number>>();

/** A call may ask for a hundred lines of one company: what the company has spent is added up once. */
function spentBy(caller: Caller, party: { id?: string; role: string }) {
  const known = spentInCall.get(caller) ?? new Map<string, number>();
  const key = `${party.role} ${party.id}`;
  // Uses ?? and not ||, so that a known sum of 0 isn't added up again. toHeller is applied to the
  // whole sum and not to each line.
  const spent =
    known.get(key) ??
    toHeller(productsOf(caller, party).reduce((sum, line) => sum + priceOf(line), 0));
  spentInCall.set(caller, known.set(key, spent));
  return spent;
}

/** What was spent by the line, its billing account and its account in this period. */
function describeCharges(caller: Caller, line: Product): TMF677Bucket[] {
  const payer = caller.customer.billingAccounts.find(({ id }) => id === line.billingAccountId);
  // From widest to narrowest. Each role and id is passed to productsOf through spentBy, so the
  // role names must be ones it knows.
  const levels = [
    { level: 'owner', role: 'owningAccount', id: payer?.accountId },
    { level: 'billingAccount', role: 'billingAccount', id: payer?.id },
    { level: 'product', role: 'subscriber', id: line.serviceNumber },
  ];
  // Makes one counter for each level. amountOf is a parameter so that installments can pass a
  // function that gives 0.
  const count = (counterType: string, amountOf: typeof spentBy) =>
    levels.map(({ level, ...party }) => ({
      id: `${party.id}-${counterType}`,
      counterType,
      level,
      user: party,
      value: { amount: amountOf(caller, party), units: 'CZK' },
    }));
  // The second bucket repeats the sums of the first as rental charges, next to installments of 0,
  // which makes six counters.
  return [
    {
      id: `${line.serviceNumber}-charge`,
      usageType: 'money:charge',
      bucketCounter: count('used', spentBy),
      validFor: periodOf(caller, line),
    },
    {
      id: `${line.serviceNumber}-bill`,
      usageType: 'money:billCharge',
      bucketCounter: [...count('rentalCharges', spentBy), ...count('installmentCharges', () => 0)],
    },
  ];
}

/**
 * Lines without credit get no buckets. Extra credit is left out only when undefined, so a balance
 * of 0 is still shown.
 */
function describeCredit({ credit, serviceNumber }: Product): TMF677Bucket[] {
  if (!credit) return [];
  const balance = (kind: string, amount: number): TMF677Bucket => ({
    id: `${serviceNumber}-${kind}`,
    usageType: `money:${kind}`,
    remainingValue: { amount, units: 'CZK' },
    validFor: { endDateTime: credit.expires },
  });
  return [
    balance('credit', credit.main),
    ...(credit.extra === undefined ? [] : [balance('extraCredit', credit.extra)]),
  ];
}

function describeUsage(
  caller: Caller,
  party: { id: string; role: string },
  language: Context['language'],
): TMF677UsageConsumptionAnswer {
  const lines = productsOf(caller, party);
  const [first] = lines;
  // Set only if the party has exactly one line. Credit and the fallback to the line's tariff make
  // sense just for that one; with several lines, an allowance without an offering names no
  // product.
  const only = lines.length === 1 ? first : undefined;
  const sourceOf = (id?: OfferingId) =>
    id && [{ id, name: inLanguage(offerings[id].name, language) }];
  // With several lines the first stands for all, here and in the charges. With no lines there is
  // no period and the list of buckets is empty.
  const period = first && periodOf(caller, first);
  const now = new Date().toISOString();
  return {
    usageConsumption: [
      {
        creationDate: now,
        bucketRefOrValue: [
          ...addUp(lines.flatMap(allowancesOf)).map((allowance, index) =>
            describeAllowance(
              allowance,
              index,
              party,
              sourceOf(allowance.offering ?? only?.tariff),
              period,
            ),
          ),
          ...(only ? describeCredit(only) : []),
          ...(first ? describeCharges(caller, first) : []),
        ],
      },
    ],
  };
}

export const usageQueries = {
  getUsageConsumptions: (
    _: unknown,
    { query }: QuerygetUsageConsumptionsArgs,
    context: Context,
  ) => {
    const caller = requireCaller(context);
    // Answers come in the order of the parties asked about; a query without parties gives an empty
    // list.
    return (query.relatedParty ?? []).map(({ id, role }) =>
      describeUsage(caller, { id: id ?? '', role: role ?? '' }, context.language),
    );
  },
};
