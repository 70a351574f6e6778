import { formatCrowns } from '@/core/format/crowns';
import type { RoamingOffer } from '../PickedCountryScreen/roamingOffers';

type Limits = Pick<RoamingOffer, 'offerDefault' | 'offerLowerLimit' | 'offerUpperLimit'>;

export const generateNumbersInRange = (lower: number, upper: number) =>
  Array.from({ length: upper - lower + 1 }, (_, index) => ({
    value: String(lower + index),
    gift: false,
  }));

/** The numbers of pieces, largest first. It starts on the usual one, or else on the smallest. */
export function setUpWheel({ offerLowerLimit, offerUpperLimit, offerDefault }: Limits) {
  const entries = generateNumbersInRange(
    Math.max(Number(offerLowerLimit), 1),
    Number(offerUpperLimit),
  ).reverse();
  const usual = entries.findIndex(({ value }) => value === offerDefault);
  return { entries, firstIndex: usual < 0 ? entries.length - 1 : usual };
}

/** Crowns that the order charges. */
export const totalOf = ({ price }: Pick<RoamingOffer, 'price'>, pieces = 1) =>
  Math.round((price.value ?? 0) * pieces * 100) / 100;

/** To the heller, since this is what the customer confirms. */
export const formatTotal = (offer: Pick<RoamingOffer, 'price'>, pieces?: number) =>
  formatCrowns(totalOf(offer, pieces));
