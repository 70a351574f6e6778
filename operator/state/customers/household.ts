/*
 * Builds customers with services at home, and some whose operator has an outage. Each is described
 * as contracts with bills and lines, which owner turns into a customer. Outages are not part of
 * that description, so they are added to a copy of the finished customer.
 */
import type { Customer, Outage, Person } from '../customer';
import { device } from '../devices';
import { owner } from './builders';

/**
 * Bills run from the newest to the oldest, and a second number is what is still owed. Here the
 * newest is unpaid and the 16 before it are paid, written as plain amounts. The return type in the
 * map is needed, as an array of any length would not do for a bill.
 */
export const fixedInternet = () =>
  owner(
    {
      number: '00501',
      name: 'Karel Sýkora',
      address: { street: 'Na Stráni', number: '7', city: 'Jihlava', postcode: '586 01' },
      contracts: [
        {
          name: 'Domácnost',
          isPaidBySipo: true,
          dueInDays: 5,
          bills: [
            [1096, 1096],
            ...[
              1096, 1096, 1245, 1096, 1163, 1096, 1096, 1410, 1096, 1096, 1132, 1096, 747, 747, 747,
              549,
            ].map((amount): [number] => [amount]),
          ],
          lines: [
            { tariff: 'INTERNET_500', type: 'broadband' },
            {
              tariff: 'TELEVISION',
              type: 'tv',
              devices: [
                device('d-5011', 'Obývák', 'SetTopBox', 'Korimo TV Box'),
                device('d-5012', 'Ložnice', 'SmartTV'),
              ],
            },
            { tariff: 'LANDLINE', type: 'fixvoice' },
            { tariff: 'BASTIONIX', type: 'bastionix' },
          ],
        },
      ],
    },
    {
      cs: 'Pevný internet, televize, pevná linka a Bastionix, platí přes SIPO',
      en: 'Fixed internet, TV, landline and Bastionix, paid by the postal SIPO',
    },
  );

/**
 * Two services of the same type under one contract, each with packs and devices of its own.
 * KRTV_SPORT runs on the first and is cancelled on the second, so a pack has to be looked up by
 * service and not by customer.
 */
export const twoTelevisions = () =>
  owner(
    {
      number: '00505',
      name: 'Olga Nováčková',
      contracts: [
        {
          name: 'Byt a chalupa',
          bills: [[1425], [1425]],
          lines: [
            {
              tariff: 'TELEVISION',
              type: 'tv',
              addOns: [
                { offering: 'KRTV_SPORT', pieces: 1 },
                { offering: 'KRTV_KIDS', pieces: 1 },
              ],
              devices: [
                device('d-5051', 'Obývák', 'SmartTV', 'Arden Vision 65'),
                device('d-5052', 'Pracovní notebook', 'Laptop', 'Arden Book 14'),
                device('d-5053', 'Dětský tablet', 'Tablet'),
                device('d-5054', 'Olgin telefon', 'Mobile', 'Lumo 9'),
              ],
            },
            {
              tariff: 'TELEVISION',
              type: 'tv',
              addOns: [
                { offering: 'KRTV_FILM', pieces: 1 },
                { offering: 'KRTV_SPORT', pieces: 1, isEnded: true, isCancelled: true },
              ],
              devices: [
                device('d-5061', 'Chalupa', 'SetTopBox', 'Korimo TV Box'),
                device('d-5062', 'Podkroví', 'SmartTV', 'Arden Vision 43'),
              ],
            },
            { tariff: 'WIRELESS', type: 'fms' },
          ],
        },
      ],
    },
    {
      cs: 'Dvě televize s balíčky a mnoha zařízeními, internet vzduchem',
      en: 'Two TV services with packs and many devices, wireless internet',
    },
  );

export function brokenInternet(): Customer {
  const customer = owner(
    {
      number: '00510',
      name: 'Božena Fialová',
      contracts: [
        {
          name: 'Domácnost',
          bills: [[1297]],
          lines: [
            { tariff: 'INTERNET_500', type: 'broadband' },
            { tariff: 'TELEVISION', type: 'tv' },
            { tariff: 'START' },
          ],
        },
      ],
    },
    { cs: 'Výpadek internetu a televize', en: 'Her internet and TV are down' },
  );
  // Relies on the lines being listed with internet and television first. The mobile line comes
  // third and stays out of the outage; a line put before them would be hit in place of one of
  // them.
  const serviceNumbers = customer.products.slice(0, 2).map((product) => product.serviceNumber);
  // The outage names the lines it hits and the service that is down, and gives no impact, unlike
  // those from duringOutage.
  return { ...customer, outages: [{ serviceNumbers, services: ['INTERNET'] }] };
}

/**
 * The outage has an impact but names neither lines nor services. The contract is kept small, one
 * PLUS line with its only bill of 599 unpaid, so there is something to pay while the outage lasts.
 */
const duringOutage = (
  number: string,
  name: string,
  impact: NonNullable<Outage['impact']>,
  about: Person['about'],
): Customer => ({
  ...owner(
    {
      number,
      name,
      contracts: [{ name: 'Tarif', bills: [[599, 599]], lines: [{ tariff: 'PLUS' }] }],
    },
    about,
  ),
  outages: [{ services: [], impact }],
});

export const fullOutage = () =>
  duringOutage('00520', 'Radim Vávra', 'FULL_OUTAGE', {
    cs: 'Systémy operátora pro něj neběží',
    en: 'The operator’s systems are down for him',
  });

/**
 * Differs from fullOutage in the impact, besides the person: reading still works, changes do not.
 */
export const readOnlyOutage = () =>
  duringOutage('00521', 'Simona Křížová', 'READ_ONLY', {
    cs: 'Systémy operátora jí dovolí jen číst',
    en: 'The operator’s systems let her only read',
  });
