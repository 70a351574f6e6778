/*
 * Joins the views of the website into one map from path to view. Paths in shared serve both
 * languages and carry no lang, so the code that reads the map has to get the language elsewhere;
 * each row of translated gives two entries whose path settles it. For example, /pece leads to care
 * in Czech and /pece/en to the same view in English, while /roaming names no language. Keys leave
 * out the /web that links carry, and a path listed twice would keep its last entry.
 */
import {
  account,
  care,
  coverage,
  insurance,
  otherLogin,
  outages,
  roaming,
  stores,
  tradeIn,
  tvPartner,
} from './carePages';
import { marketplacePages } from './marketplacePages';
import { type Language, type View, list } from './markup';
import { cookies, privacy, terms } from './privacyPages';
import { orderStatus, phonePages, priceList, shop } from './shopPages';

/**
 * These links start with /web although the keys of the map do not: /web/telefony leads to the
 * entry /telefony.
 */
const home: View = ({ say }) => ({
  title: say('Vítejte v Korimu', 'Welcome to Korimo'),
  content: list([
    { title: say('Telefony', 'Phones'), href: '/web/telefony' },
    { title: 'Internet', href: '/web/internet' },
    { title: say('Prodejny', 'Stores'), href: '/web/prodejny' },
  ]),
});

/**
 * Kept in a constant because the personal and the business address show the same view.
 */
const internet = priceList('Internet', 'Internet', 'INTERNET_500', 'WIRELESS');

/** The pages that have one address for both languages. */
const shared: Record<string, View> = {
  '/osobni': home,
  '/blank': home,
  '/telefony': shop,
  '/podnikatele/telefony': shop,
  ...phonePages,
  '/eshop/stav-objednavky': orderStatus,
  '/vypadky': outages,
  '/prodejny': stores,
  '/prodejny/seznam-prodejen': stores,
  '/pojisteni-telefonu': insurance,
  '/vykup-telefonu': tradeIn,
  ...marketplacePages,
  '/roaming': roaming,
  '/voyo/aktivace-kuponu': tvPartner('Voyo'),
  '/internet': internet,
  '/podnikatele/internet': internet,
  '/podnikatele/internet/pripojeni-bez-kabelu': priceList('Internet', 'Internet', 'WIRELESS'),
  '/nabidky/internet-a-tv-vyhodne': priceList(
    'Internet a TV',
    'Internet and TV',
    'INTERNET_500',
    'TELEVISION',
  ),
  '/televize': priceList('Televize', 'Television', 'KRTV_START', 'KRTV_PLUS', 'KRTV_MAX'),
  '/podnikatele/volani/tarify': priceList(
    'Firemní tarify',
    'Business plans',
    'COMPANY_START',
    'COMPANY_10',
    'COMPANY_UNLIMITED',
  ),
  '/podnikatele/volani/pevna-linka': priceList('Pevná linka', 'Landline', 'LANDLINE'),
  '/muj/prihlaseni/heslo': otherLogin,
};

/**
 * Both a page of its own and the beginning of the paths below it, such as the one for cookies. A
 * change here moves them together.
 */
const PRIVACY = {
  cs: '/o-korimo/ke-stazeni/ochrana-soukromi',
  en: '/en/about-korimo/privacy-protection',
};
/**
 * The Czech paths of several help pages begin with this. Their English counterparts have no such
 * common beginning and are written out.
 */
const QUESTIONS = '/pece/osobni-a-firemni/otazky';

/**
 * The order within a row matters: the view, then the Czech path, then the English one. Both paths
 * are plain strings, so the compiler would not notice if they were swapped, and the page would
 * then appear in the wrong language. A view may stand in several rows, as care does, where the app
 * has separate addresses but one page answers them all.
 */
const translated: [view: View, cs: string, en: string][] = [
  [privacy, PRIVACY.cs, PRIVACY.en],
  [
    privacy,
    `${PRIVACY.cs}/prohlaseni-o-ochrane-osobnich-udaju1`,
    `${PRIVACY.en}/personal-data-protection-declaration`,
  ],
  [
    terms,
    '/o-korimo/ke-stazeni/predsmluvni-informace',
    '/en/about-korimo/pre-contract-information',
  ],
  [cookies, `${PRIVACY.cs}/cookies`, `${PRIVACY.en}/cookies`],
  [care, '/pece', '/pece/en'],
  [care, '/pece/vyuctovani-platby-kredit', '/pece/en/payments-and-credit/billing-and-payments'],
  [
    care,
    `${QUESTIONS}/o-vasem-zakaznickem-uctu/hesla-ve-korimo`,
    '/pece/en/my-number/password/password-communication-korimo',
  ],
  [care, `${QUESTIONS}/internet-data`, '/pece/en/internet-data/data-tariffs'],
  [
    care,
    `${QUESTIONS}/nabidka-tarifu-karet/balicky-ke-karte`,
    '/pece/en/internet-data/data-tariffs/prepaid-bundles',
  ],
  [
    care,
    `${QUESTIONS}/nabidka-tarifu-karet/predplacena-karta-30`,
    '/pece/en/tariffs-and-additional-services/offering-tariffs-and-korimo-cards/prepaid-card-30',
  ],
  [coverage, '/mapa-pokryti', '/en/coverage-map'],
  [otherLogin, '/prihlaseni-rirareda', '/en/rirareda-login'],
  [tvPartner('HBO Max'), '/hbo/cz/cs', '/hbo/cz/en'],
  [account('Můj Korimo', 'My Korimo'), '/muj', '/muj/en'],
  [account('Nastavení účtů', 'Account settings'), '/muj/profil', '/muj/en/profile'],
  [
    account('Připojení účtu', 'Add an account'),
    '/muj/profil/pripojeni-uctu',
    '/muj/en/profile/add-account',
  ],
  [
    account('Osobní údaje', 'Personal information'),
    '/muj/ucet/zakladni-informace',
    '/muj/en/account/information',
  ],
];

/** Every page of the website by its path, with the language that the path stands for. */
export const pages = new Map<string, { view: View; lang?: Language }>([
  ...Object.entries(shared).map(([path, view]) => [path, { view }] as const),
  ...translated.flatMap(([view, cs, en]) => [
    [cs, { view, lang: 'cs' }] as const,
    [en, { view, lang: 'en' }] as const,
  ]),
]);
