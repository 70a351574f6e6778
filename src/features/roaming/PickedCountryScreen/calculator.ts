import type { RoamingAddon } from '../addons/roamingAddons';
import type { RoamingOffer } from './roamingOffers';

export interface CalculatorRow {
  title: string;
  /** Catalogue keys and names of packs. */
  value: string[];
}

type Offers = Pick<RoamingOffer, 'isDASPackage' | 'name'>[];
type Held = Pick<RoamingAddon, 'isDasPackage' | 'title'>[];

const NOT_AVAILABLE = ['picked_country_calculator_no_das'];

const roamingRows = (calls: string[], data = calls): CalculatorRow[] => [
  { title: 'picked_country_calculator_outgoing_calls', value: calls },
  { title: 'picked_country_calculator_incoming_calls', value: calls },
  { title: 'picked_country_calculator_outgoing_sms', value: calls },
  { title: 'picked_country_calculator_data', value: data },
];

/** What it costs to use the phone in the country. A day pass that is held goes before an offer. */
export function mapCalculatorDASDetails(isEU: boolean, held: Held, offers: Offers) {
  if (isEU) {
    return roamingRows(['picked_country_calculator_eu'], ['picked_country_calculator_data_eu']);
  }
  const dayPass =
    held.find(({ isDasPackage }) => isDasPackage)?.title ??
    offers.find(({ isDASPackage }) => isDASPackage)?.name;
  return roamingRows(
    dayPass === undefined ? NOT_AVAILABLE : ['picked_country_calculator_has_das', dayPass],
  );
}

/** What it costs to call the country from home. */
export function mapCalculatorInternationalCallsDetails(
  isEU: boolean,
  offers: Offers,
): CalculatorRow[] {
  const packs = offers.filter(({ isDASPackage }) => !isDASPackage).map(({ name }) => name);
  if (isEU || (packs.length === 0 && offers.length > 1)) return [];
  const value =
    packs.length > 0
      ? ['picked_country_calculator_international_calls_eu', ...packs]
      : NOT_AVAILABLE;
  return [{ title: 'picked_country_calculator_international_calls', value }];
}
