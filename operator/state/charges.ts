import { type Text, offerings, priceNow, toHeller } from './catalogue';
import type { Bill, Product } from './customer';

export const VAT_PERCENT = 21;

/** The codes by which billing files each kind of charge, from the first level to the fourth. */
export const chargeCategories = {
  recurring: { lev3: '100002' },
  voice: { lev1: '10001', lev3: '100011' },
  sms: { lev1: '50001', lev3: '100011' },
  data: { lev1: '20001', lev3: '100011' },
  roamingVoice: { lev2: '430000031', lev3: '100011' },
  roamingData: { lev2: '430002031', lev3: '100011' },
  rental: { lev4: '460027431' },
  transferred: { lev3: 'transferredAmount' },
  thirdParty: { lev1: '100001' },
  discount: {},
};

export type Charge = {
  kind: keyof typeof chargeCategories;
  name: Text;
  /** Crowns with tax. */
  amount: number;
  /** Missing for a charge of the whole billing account. */
  line?: Product;
};

export const totalOf = (charges: Charge[]) =>
  toHeller(charges.reduce((sum, { amount }) => sum + amount, 0));

const tariffCharge = (line: Product): Charge => ({
  kind: 'recurring',
  name: offerings[line.tariff].name,
  amount: priceNow(offerings[line.tariff]),
  line,
});

/** What a line costs in the running period: its tariff and its add-ons. */
export const runningCharges = (line: Product): Charge[] => [
  tariffCharge(line),
  ...line.addOns
    .filter(({ isEnded }) => !isEnded)
    .map(({ offering, pieces }): Charge => ({
      kind: 'recurring',
      name: offerings[offering].name,
      amount: priceNow(offerings[offering]) * pieces,
      line,
    })),
];

type Extra = [kind: Charge['kind'], cs: string, en: string, most: number];

/** What money beyond the tariffs goes on, in this order; the last takes all that is left. */
const mobileExtras: Extra[] = [
  ['voice', 'Volání na barevné linky', 'Calls to premium lines', 24.5],
  ['sms', 'SMS do zahraničí', 'Texts abroad', 7.5],
  ['thirdParty', 'SMS jízdenky a parkovné', 'Tickets and parking by text', 62],
  ['roamingVoice', 'Volání v roamingu', 'Roaming calls', 48],
  ['roamingData', 'Data v roamingu', 'Roaming data', 99],
  ['data', 'Data navíc', 'Extra data', Infinity],
];
const fixedExtras: Extra[] = [
  ['rental', 'Pronájem modemu', 'Modem rental', 60],
  ['thirdParty', 'Filmy z videotéky', 'Rented films', Infinity],
];

function extraCharges(lines: Product[], amount: number): Charge[] {
  if (amount < 0) return [{ kind: 'discount', name: { cs: 'Sleva', en: 'Discount' }, amount }];
  const mobile = lines.find(({ type }) => type === 'mobile');
  let left = amount;
  return (mobile ? mobileExtras : fixedExtras).flatMap(([kind, cs, en, most]) => {
    const part = Math.min(left, most);
    left = toHeller(left - part);
    return part > 0 ? [{ kind, name: { cs, en }, amount: part, line: mobile }] : [];
  });
}

/** The items of a bill, which add up to its amount. */
export function billedCharges(bill: Bill, lines: Product[]): Charge[] {
  const charges = lines.filter(({ since }) => since <= bill.periodEnd).map(tariffCharge);
  if (bill.transferred) {
    const name = { cs: 'Převedeno z minulého období', en: 'Carried over from the last period' };
    charges.push({ kind: 'transferred', name, amount: bill.transferred });
  }
  return [...charges, ...extraCharges(lines, toHeller(bill.amount - totalOf(charges)))];
}

/** A phone number as people write it; the id of any other service as it stands. */
export const writtenNumber = ({ serviceNumber }: Product) =>
  serviceNumber.replace(/^420(\d{3})(\d{3})(\d{3})$/, '$1\u00a0$2\u00a0$3');
