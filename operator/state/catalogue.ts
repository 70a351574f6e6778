import type { Area } from './countries';

export type Text = string | { cs: string; en: string };

/** Below which offering of the operator an offer is bought. */
export type Family = 'PRGSMSUB' | 'PRKRTV' | 'PRHW';

export type Category =
  | 'CAT_DIGITAL_SUBSCRIPTION'
  | 'CAT_DIGITAL_KRTV'
  | 'CAT_DIGITAL_ROAMING'
  | 'CAT_DIGITAL_INTERNATION_CALL'
  | 'CAT_TARVO_HARDWARE';

export type Feature = 'VOICE' | 'SMS' | 'SPEED' | 'DATA' | 'ARCHIVE' | 'PREMIUM' | 'PROGRAMS';

export type Offering = {
  name: Text;
  /** Crowns, each month or once. */
  price: number;
  /** A discount for new customers. */
  discount?: { percentage: number; months: number };
  category?: Category;
  /** Gigabytes a month, -1 without a limit. */
  data?: number;
  /** Free minutes and text messages a month; without a limit if left out. */
  minutes?: number;
  messages?: number;
  /** Megabits a second, down and up. */
  speed?: [number, number];
  /** The name as a card shows it, its last part in bold. */
  title?: [Text, Text];
  subtitle?: Text;
  isRecommended?: boolean;
  description?: Text;
  /** Of a device; anything else is drawn by its features. */
  picture?: string;
  features?: Partial<Record<Feature, Text>>;
  addOn?: AddOn;
  /** More channels for a TV service. */
  isTvAddOn?: boolean;
};

export type AddOn = {
  /** The code of the allowance that it brings. */
  usageType: string;
  zone: Area;
  /** Of calls, in each piece. */
  minutes?: number;
  period: 'day' | 'month';
  /** The least, the most and the usual number of pieces, where there is a choice. */
  pieces?: [number, number, number];
};

const unlimitedCalls = { cs: 'Neomezené volání a SMS', en: 'Unlimited calls and texts' };

const data = (gigabytes: number): Text =>
  gigabytes < 0
    ? { cs: 'Neomezená data', en: 'Unlimited data' }
    : { cs: `${gigabytes} GB dat`, en: `${gigabytes} GB of data` };

const speed = (megabits: number): Text => ({
  cs: `Rychlost až ${megabits} Mb/s`,
  en: `Speed up to ${megabits} Mb/s`,
});

type Plan = Pick<Offering, 'price' | 'data' | 'minutes' | 'messages' | 'speed'>;

const plan = (name: string, terms: Plan): Offering => ({ name, ...terms });

/** A tariff of the digital subscription, in one of its tiers. */
/** The tiers differ in speed alone. */
const tarvo = (tier: string, offering: Omit<Plan, 'data'> & Partial<Offering>): Offering => ({
  name: `Korimo Tarvo ${tier}`,
  category: 'CAT_DIGITAL_SUBSCRIPTION',
  title: ['Tarvo', tier],
  subtitle: speed(offering.speed![0]),
  features: {
    VOICE: unlimitedCalls,
    SPEED: speed(offering.speed![0]),
    DATA: data(-1),
  },
  data: -1,
  ...offering,
});

const television = (tier: string, price: number, channels: number, more = {}): Offering => ({
  name: `Korimo TV ${tier}`,
  price,
  category: 'CAT_DIGITAL_KRTV',
  title: ['Korimo TV', tier],
  subtitle: { cs: `${channels} programů`, en: `${channels} channels` },
  features: {
    PROGRAMS: { cs: `${channels} programů`, en: `${channels} channels` },
    ARCHIVE: { cs: 'Archiv 7 dní', en: '7 days of archive' },
  },
  ...more,
});

const destinations = {
  eu: { cs: 'do EU', en: 'to the EU' },
  eurasia: { cs: 'do Evropy a Asie', en: 'to Europe and Asia' },
  pacific: { cs: 'do USA a Tichomoří', en: 'to the USA and the Pacific' },
  world: { cs: 'do světa', en: 'to the world' },
};

const callPack = (minutes: number, price: number, zone: keyof typeof destinations): Offering => {
  const { cs, en } = destinations[zone];
  return {
    name: { cs: `${minutes} minut ${cs}`, en: `${minutes} minutes ${en}` },
    price,
    category: 'CAT_DIGITAL_INTERNATION_CALL',
    description: {
      cs: `${minutes} minut volání z Česka ${cs} na 30 dní.`,
      en: `${minutes} minutes of calls from Czechia ${en} for 30 days.`,
    },
    addOn: { usageType: `voice:international:${zone}`, zone, period: 'month', minutes },
  };
};

/** Crowns for what a tariff does not include. */
export const unitPrices = {
  Calls: { price: 3.5, unit: { cs: 'Kč/min', en: 'CZK/min' } },
  SMS: { price: 1.9, unit: { cs: 'Kč', en: 'CZK' } },
  Data: { price: 0.5, unit: { cs: 'Kč/MB', en: 'CZK/MB' } },
};

const phone = (name: string, price: number, picture: string, percentage?: number): Offering => ({
  name,
  price,
  picture,
  category: 'CAT_TARVO_HARDWARE',
  title: [name, ''],
  ...(percentage && { discount: { percentage, months: 1 } }),
});

/** Everything that the operator sells, by the id that orders name. */
export const offerings = {
  CARD: {
    ...plan('Korimo Karta', { price: 0, data: 2 }),
    description: {
      cs: 'Bez smlouvy a bez paušálu. Platíte jen za to, co provoláte a prosurfujete.',
      en: 'No contract and no monthly fee. You pay only for the calls and data that you use.',
    },
  },
  CALLS: plan('Korimo Volání', { price: 199, minutes: 200, messages: 50 }),
  START: plan('Korimo Start', { price: 399, data: 5, speed: [20, 10] }),
  PLUS: plan('Korimo Plus', { price: 599, data: 20, speed: [100, 50] }),
  UNLIMITED: plan('Korimo Neomezený', { price: 799, data: -1, speed: [300, 100] }),
  COMPANY_MINI: plan('Korimo Firma Mini', {
    price: 99,
    data: 0.5,
    minutes: 60,
    messages: 50,
    speed: [10, 5],
  }),
  COMPANY_START: plan('Korimo Firma Start', {
    price: 199,
    data: 2,
    minutes: 300,
    messages: 100,
    speed: [20, 10],
  }),
  COMPANY_10: plan('Korimo Firma 10 GB', { price: 349, data: 10, speed: [100, 50] }),
  COMPANY_UNLIMITED: plan('Korimo Firma Neomezený', { price: 599, data: -1, speed: [300, 100] }),
  WIRELESS: plan('Korimo Internet vzduchem', { price: 449, data: 100, speed: [50, 10] }),
  INTERNET_500: plan('Korimo Internet 500', { price: 549, speed: [500, 50] }),
  LANDLINE: plan('Korimo Pevná linka', { price: 149 }),
  BASTIONIX: plan('Bastionix', { price: 49 }),
  TELEVISION: television('Klasik', 349, 92, { category: undefined }),

  TARVO_BASIC: tarvo('Basic', { price: 299, speed: [10, 5] }),
  TARVO_SUPER: tarvo('Super', {
    price: 449,
    speed: [50, 20],
    isRecommended: true,
    discount: { percentage: 20, months: 6 },
  }),
  TARVO_PREMIUM: tarvo('Premium 5G', { price: 649, speed: [300, 100] }),

  KRTV_START: television('Start', 199, 60),
  KRTV_PLUS: television('Plus', 349, 125, { isRecommended: true }),
  KRTV_MAX: television('Max', 499, 160, {
    features: {
      PROGRAMS: { cs: '160 programů', en: '160 channels' },
      ARCHIVE: { cs: 'Archiv 30 dní', en: '30 days of archive' },
      PREMIUM: { cs: 'Filmy a sport', en: 'Films and sports' },
    },
  }),

  KRTV_SPORT: { name: { cs: 'Balíček Sport', en: 'Sport pack' }, price: 149, isTvAddOn: true },
  KRTV_FILM: { name: { cs: 'Balíček Film', en: 'Film pack' }, price: 129, isTvAddOn: true },
  KRTV_KIDS: { name: { cs: 'Balíček Děti', en: 'Kids pack' }, price: 0, isTvAddOn: true },

  DASCOUNTTARVO01: {
    name: { cs: 'Roaming na den', en: 'Roaming for a day' },
    price: 99,
    category: 'CAT_DIGITAL_ROAMING',
    description: {
      cs: 'Balíček dní pro cesty mimo EU. Den se odečte, až když v cizině začnete surfovat nebo volat.',
      en: 'A pack of days for travels outside the EU. A day is used up once you go online or call abroad.',
    },
    features: {
      DATA: data(1),
      VOICE: { cs: '30 minut volání', en: '30 minutes of calls' },
      SMS: { cs: '30 SMS', en: '30 texts' },
    },
    addOn: { usageType: 'rdata:zone2:das', zone: 'zone2', period: 'day', pieces: [1, 10, 3] },
  },
  INTVOICEP01: callPack(60, 99, 'eu'),
  INTVOICEP02: callPack(120, 149, 'eu'),
  INTVOICEP03: callPack(60, 199, 'world'),
  INTVOICEP04: callPack(100, 179, 'eurasia'),
  INTVOICEP06: callPack(100, 249, 'pacific'),
  INTVOICEP08: callPack(30, 0, 'eu'),

  HW_LUMO_9: phone('Lumo 9 128 GB', 15990, 'lumo-9', 15),
  HW_LUMO_LITE: phone('Lumo Lite 64 GB', 4990, 'lumo-lite'),
  HW_ARDEN_FOLD: phone('Arden Fold 512 GB', 38990, 'arden-fold', 10),
} satisfies Record<string, Offering>;

export type OfferingId = keyof typeof offerings;

const usualPrices = Object.entries(offerings).map(([id, { price }]) => [id, price] as const);

/** What is sold from now on, and each month of what has been sold, costs this. */
export const setPrice = (id: OfferingId, price: number) => void (offerings[id].price = price);

export const resetPrices = () =>
  usualPrices.forEach(([id, price]) => setPrice(id as OfferingId, price));

export const isOffering = (id: unknown): id is OfferingId => Object.hasOwn(offerings, String(id));

export const findOffering = (id: string | null | undefined): Offering | undefined =>
  isOffering(id) ? offerings[id] : undefined;

/** Keeps sums of money free of what binary fractions add to them. */
export const toHeller = (crowns: number) => Math.round(crowns * 100) / 100;

/** What is paid now, with a discount where there is one. */
export const priceNow = ({ price, discount }: Offering) =>
  discount ? toHeller((price * (100 - discount.percentage)) / 100) : price;

/** Subscriptions are sold for whole crowns. */
export const monthlyPrice = (offering: Offering, percentageOff = 0) =>
  Math.ceil(priceWithCode(offering, percentageOff));

/** A promotion code takes its percentage off the price that holds now. */
export const priceWithCode = (offering: Offering, percentage: number) =>
  toHeller((priceNow(offering) * (100 - percentage)) / 100);

export const inLanguage = (text: Text, language: 'cs' | 'en') =>
  typeof text === 'string' ? text : text[language];
