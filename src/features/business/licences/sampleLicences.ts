/*
 * Builds three sample applications with nested licences out of small factories, which keep the
 * repeated fields in one shape.
 */
import { getBuildUrl } from '@/platform/buildConfiguration';

/**
 * `pictures('stit')` gives the addresses of `app-stit.png` and `app-stit-logo.png` under the base
 * address of the build.
 */
const pictures = (name: string) => {
  const address = `${getBuildUrl('wscBaseUrl')}/pictures/app-${name}`;
  return { image: { uri: `${address}.png` }, icon: { uri: `${address}-logo.png` } };
};

/**
 * Number 2 gives the id `licence2` and the key `SAMPLE-0002`; the zeros are fixed text, not
 * padding.
 */
const licence = (number: number) => ({
  id: `licence${number}`,
  name: `Licence ${number}`,
  description: `Licence ${number} description`,
  licenseKey: `SAMPLE-000${number}`,
  status: 'Active',
});

const price = (type: string, recurringPeriod: string, value: number) => ({
  type,
  recurringPeriod,
  value,
  currency: 'USD',
  unitOfMeasure: '',
});

const collaboration = { id: 'catLic1', name: 'Collaboration' };

/**
 * Leaves out the category and the pictures, which the list below adds for each application. The
 * `number` is the same for all, so the id tells them apart.
 */
const yearlyApplication = (number: number) => ({
  id: `appLicence${number}`,
  name: `App Licence ${number}`,
  number: 'A002',
  description: `This is a description for Application Licence ${number}.`,
  status: 'Active',
  licences: [licence(2)],
  price: price('Subscription', 'Yearly', 120),
});

/**
 * What the licences tab shows, whatever the company has bought. These samples are meant to stay until a
 * service tells its real licences.
 */
export const licencesDataPropsMock = [
  {
    id: 'appLicence1',
    name: 'Lipa Office Business Standard',
    number: 'A001',
    description: '',
    status: 'Active',
    licences: [licence(1), licence(2)],
    category: [collaboration],
    price: price('Fixed', 'Monthly', 10),
    ...pictures('kancelar'),
  },
  { ...yearlyApplication(2), category: [{ id: 'catLic2', name: 'Security' }], ...pictures('stit') },
  { ...yearlyApplication(3), category: [collaboration], ...pictures('porady') },
];
