import type { Customer, Outage, Person } from '../customer';
import { owner } from './builders';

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
          billedDaysAgo: 12,
          bills: [[1096, 1096], [1096], [1096]],
          lines: [
            { tariff: 'INTERNET_500', type: 'broadband' },
            { tariff: 'TELEVISION', type: 'tv', devices: ['Obývák', 'Ložnice'] },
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
  const serviceNumbers = customer.products.slice(0, 2).map((product) => product.serviceNumber);
  return { ...customer, outages: [{ serviceNumbers, services: ['INTERNET'] }] };
}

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

export const readOnlyOutage = () =>
  duringOutage('00521', 'Simona Křížová', 'READ_ONLY', {
    cs: 'Systémy operátora jí dovolí jen číst',
    en: 'The operator’s systems let her only read',
  });
