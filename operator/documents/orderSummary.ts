/*
 * Turns a cart, its computed price and the person ordering into a one-table summary for makePdf,
 * in Czech or English. Facts that do not apply are first collected as empty values and filtered
 * out when the blocks are built, so the layout needs no branches of its own.
 */
import type { readCart } from '../state/cartPurchase';
import type { Cart } from '../state/carts';
import { inLanguage } from '../state/catalogue';
import type { Person } from '../state/customer';
import { type PdfDocument, crowns } from './makePdf';

/**
 * Both languages need the same keys, because the texts are picked by language alone. The keys of
 * ways are matched against the delivery type of the cart.
 */
const texts = {
  cs: {
    title: 'Shrnutí objednávky',
    customer: 'Zákazník',
    address: 'Adresa',
    delivery: 'Doručení',
    porting: 'Převod čísla',
    head: ['Položka', 'Měsíčně s DPH'],
    discount: 'Sleva',
    total: 'Celkem',
    terms:
      'Předplatné se platí kartou každý měsíc předem. Nemá žádný závazek a můžete ho kdykoli zrušit v aplikaci Můj Korimo.',
    ways: { TakeAway: 'eSIM do telefonu', CzechPost: 'Česká pošta', Courier: 'Kurýr' },
  },
  en: {
    title: 'Order summary',
    customer: 'Customer',
    address: 'Address',
    delivery: 'Delivery',
    porting: 'Number transfer',
    head: ['Item', 'Monthly, with VAT'],
    discount: 'Discount',
    total: 'Total',
    terms:
      'The subscription is paid by card each month in advance. It has no commitment, and you can cancel it at any time in the My Korimo app.',
    ways: { TakeAway: 'eSIM to the phone', CzechPost: 'Czech Post', Courier: 'Courier' },
  },
};

export function orderSummary(
  { offering, price, isTv, portedNumber, portingDate }: NonNullable<ReturnType<typeof readCart>>,
  { delivery }: Cart,
  { givenName, familyName, email }: Person,
  language: 'cs' | 'en',
): PdfDocument {
  const text = texts[language];
  const place = delivery?.geographicSite?.place?.[0];
  // Joins whichever house numbers exist: "12" and "5" give "12/5", and a single one stands without
  // a slash.
  const house = [place?.streetNr, place?.streetNrLast].filter(Boolean).join('/');
  const day = portingDate?.slice(0, 10).split('-').map(Number).reverse().join('. ');
  // A falsy value marks a fact to leave out: the delivery of a TV order, a delivery type without a
  // text, an address not given, or a number that is not transferred.
  const facts: [string, string | false | null | undefined][] = [
    [text.customer, `${givenName} ${familyName}\n${email}`],
    [text.address, place && `${place.streetName} ${house}\n${place.postcode} ${place.city}`],
    [text.delivery, !isTv && text.ways[delivery?.type as keyof typeof text.ways]],
    [text.porting, portedNumber && `+${portedNumber}, ${day}`],
  ];
  // The discount row appears only when the price is below the list price, and it is negative: 400
  // instead of 500 shows -100,00 Kč. The rows then add up to the total.
  return {
    title: text.title,
    language,
    blocks: [
      { facts: facts.filter((fact): fact is [string, string] => Boolean(fact[1])) },
      {
        head: text.head,
        rows: [
          [inLanguage(offering.name, language), crowns(offering.price)],
          ...(price < offering.price ? [[text.discount, crowns(price - offering.price)]] : []),
          { cells: [text.total, crowns(price)], isStrong: true },
        ],
      },
      { text: text.terms },
    ],
  };
}
