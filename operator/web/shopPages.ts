/*
 * Builds the shop pages from the catalogue: the list of phones, a page for each phone, price lists
 * of plans and the status of an order. Phones are picked out once on loading, and the name of a
 * phone's picture also serves as its address, so the list and the pages agree. Prices and texts
 * are worked out on each view.
 */
import { escapeHtml } from '../http/page';
import {
  type Offering,
  type OfferingId,
  findOffering,
  inLanguage,
  offerings,
  priceNow,
} from '../state/catalogue';
import type { Order } from '../state/orders';
import { sameEmail } from '../state/people';
import { type Language, type View, crowns, list, paragraph } from './markup';
import { pictureAddress } from './pictures';

/**
 * Having a picture is what makes an offering a phone here, so a picture given to another offering
 * would put it in the shop.
 */
export const phones = Object.values<Offering>(offerings).filter(({ picture }) => picture);

/**
 * For links, and so with /web in front. The keys of phonePages leave it out and must otherwise
 * match.
 */
export const phonePath = ({ picture }: Offering) => `/web/telefony/${picture}`;

const pictureOf = ({ picture = '' }: Offering) => pictureAddress('', picture);

export const shop: View = ({ say, lang }) => ({
  title: say('Telefony', 'Phones'),
  content:
    paragraph(say('Doprava zdarma a 14 dní na vrácení.', 'Free delivery and 14 days to return.')) +
    list(
      phones.map((phone) => ({
        title: inLanguage(phone.name, lang),
        text: crowns(priceNow(phone), lang),
        href: phonePath(phone),
        picture: pictureOf(phone),
      })),
    ),
});

/**
 * The full price is shown crossed out beside the present one just where the phone has a discount.
 */
const phonePage =
  (phone: Offering): View =>
  ({ say, lang }) => ({
    title: inLanguage(phone.name, lang),
    content: `
      <img class="hero" src="${pictureOf(phone)}" alt="">
      <h2>${crowns(priceNow(phone), lang)}
        ${phone.discount ? `<s class="quiet">${crowns(phone.price, lang)}</s>` : ''}</h2>
      ${paragraph(say('Skladem ve všech našich prodejnách.', 'In stock in all our stores.'))}
      <a class="button" href="/web/prodejny">${say('Najít prodejnu', 'Find a store')}</a>`,
  });

/**
 * Two phones with the same picture would share one key, and the later would replace the earlier.
 */
export const phonePages = Object.fromEntries(
  phones.map((phone) => [`/telefony/${phone.picture}`, phonePage(phone)]),
);

/** A page with some of the catalogue's monthly plans. */
export const priceList =
  (cs: string, en: string, ...ids: OfferingId[]): View =>
  ({ say, lang }) => ({
    title: say(cs, en),
    content: list(
      ids.map((id) => ({
        title: inLanguage(offerings[id].name, lang),
        text: `${crowns(offerings[id].price, lang)} ${say('měsíčně', 'a month')}`,
      })),
    ),
  });

/**
 * The type asks for a text for each state in each language, so a new order state does not compile
 * until it is named here.
 */
const orderStates: Record<Order['state'], Record<Language, string>> = {
  paying: { cs: 'Čeká na zaplacení', en: 'Waiting for payment' },
  acknowledged: { cs: 'Přijali jsme ji', en: 'Received' },
  inProgress: { cs: 'Pracujeme na ní', en: 'In progress' },
  completed: { cs: 'Vyřízená', en: 'Completed' },
  cancelled: { cs: 'Zrušená', en: 'Cancelled' },
  failed: { cs: 'Nepodařilo se ji vyřídit', en: 'Could not be completed' },
};

/** Tells of an order only to somebody who also knows whose it is. */
export const orderStatus: View = ({ operator, query, say, lang }) => {
  // Spaces around pasted values are dropped, and a missing field becomes an empty string.
  const [id, email] = [query.get('order')?.trim() ?? '', query.get('email')?.trim() ?? ''];
  // Looks for the customer by e-mail first and then among that customer's orders alone. A wrong
  // number and a wrong e-mail end alike in undefined, so the answer does not tell which one was
  // wrong.
  const order = operator.customers
    .find(({ people }) => people.some((person) => sameEmail(person.email, email)))
    ?.orders.find((placed) => placed.id === id);
  // Items whose offering is not found in the catalogue are left out of the names.
  const names = order?.items.flatMap(({ offering }) => findOffering(offering)?.name ?? []) ?? [];
  const unknown = say(
    'Takovou objednávku jsme nenašli. Zkontrolujte číslo i e-mail.',
    'We found no such order. Check the number and the e-mail address.',
  );
  // Three cases: an order found gives its state, a number without an order gives the error, and an
  // empty number gives an empty string, so a first visit shows just the form.
  const answer = order
    ? list([
        {
          title: orderStates[order.state][lang],
          text: names.map((name) => inLanguage(name, lang)).join(', '),
        },
      ])
    : id && `<p class="error" role="alert">${unknown}</p>`;
  // The form names no method, so the browser sends both fields back in the query of this same
  // page. They are escaped because they return into attributes as the visitor typed them.
  return {
    title: say('Stav objednávky', 'Order status'),
    content: `${answer}
      <form>
        <label for="order">${say('Číslo objednávky', 'Order number')}</label>
        <input id="order" name="order" value="${escapeHtml(id)}" required>
        <label for="email">E-mail</label>
        <input id="email" name="email" type="email" value="${escapeHtml(email)}" required>
        <button>${say('Zjistit stav', 'Check the status')}</button>
      </form>`,
  };
};
