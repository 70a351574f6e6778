/*
 * Assembles the public price list from the catalogue and the roaming zones as a ready document for
 * makePdf. It is a constant, not a function: the prices become text once, when the module loads,
 * so later price changes do not reach it.
 */
import { type Offering, inLanguage, offerings, unitPrices } from '../state/catalogue';
import { countryName, roamingZones } from '../state/countries';
import { type PdfDocument, crowns } from './makePdf';

const all: Offering[] = Object.values(offerings);

/**
 * Returns two blocks, the heading and its table, so callers spread the result into the list of
 * blocks.
 */
const table = (heading: string, head: string[], rows: string[][]) => [{ heading }, { head, rows }];

const nameOf = ({ name }: Offering) => inLanguage(name, 'cs');

/**
 * No data field gives a dash, and a negative amount means unlimited. Zero is still written as "0
 * GB".
 */
function dataOf({ data }: Offering) {
  if (data === undefined) return '–';
  return data < 0 ? 'bez limitu' : `${data} GB`;
}

/**
 * Sorting follows the translation, since the order is that of the Czech names, not of the codes.
 * It works on the mapped copy, so the zone lists keep their order.
 */
const countriesOf = (codes: string[]) =>
  codes
    .map((code) => countryName(code, 'cs'))
    .sort(new Intl.Collator('cs').compare)
    .join(', ');

/** The operator publishes its prices in Czech only. */
export const priceList: PdfDocument = {
  title: 'Přehled tarifů a služeb',
  subtitle: 'Všechny ceny jsou včetně DPH.',
  blocks: [
    ...table(
      'Tarify a služby',
      ['Tarif', 'Data', 'Měsíčně'],
      all
        .filter(({ addOn, picture }) => !addOn && !picture)
        .map((offering) => [nameOf(offering), dataOf(offering), crowns(offering.price)]),
    ),
    ...table(
      'Ceny nad rámec volných jednotek',
      ['Služba', 'Cena'],
      [
        ['Minuta volání', crowns(unitPrices.Calls.price)],
        ['SMS', crowns(unitPrices.SMS.price)],
        ['1 MB dat', crowns(unitPrices.Data.price)],
      ],
    ),
    ...table(
      'Balíčky pro roaming a volání do zahraničí',
      ['Balíček', 'Platnost', 'Cena'],
      all
        .filter(({ addOn }) => addOn)
        .map((offering) => [
          nameOf(offering),
          offering.addOn?.period === 'day' ? '24 hodin' : '30 dní',
          crowns(offering.price),
        ]),
    ),
    { heading: 'Zóna 1: voláte a surfujete jako doma' },
    { text: countriesOf(roamingZones.zone1) },
    { heading: 'Zóna 2: platí zde Roaming na den' },
    { text: countriesOf(roamingZones.zone2) },
  ],
};
