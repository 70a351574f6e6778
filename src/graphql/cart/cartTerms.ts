import type { Cart } from './cart';

type Item = NonNullable<Cart['cartItem']>[number];
type Part = NonNullable<Item['cartItem']>[number];

const readCharacteristics = ({ characteristic }: Pick<Part, 'characteristic'>) =>
  characteristic?.map(({ name, value }) => ({ name, value }));

const termsOfPart = (part: Part) => ({
  action: part.action,
  offering: part.productOffering?.id,
  characteristics: readCharacteristics(part),
  prices: part.itemTotalPrice?.map(({ priceType, price }) => ({
    priceType,
    value: price?.taxIncludedAmount?.value,
  })),
});

/** The services list the same things in another order from one answer to the next. */
const toText = (terms: unknown): string =>
  JSON.stringify(terms, (_, value) => (Array.isArray(value) ? value.map(toText).sort() : value));

/**
 * All that a customer agrees to by ordering a cart, as a text to compare: what, for how much, with
 * which number and code, and where it goes. It is the same in every language.
 */
export function termsOf(cart?: Cart | null) {
  const { type, geographicSite, relatedParty } = cart?.selectedDeliveryInstruction ?? {};
  const recipient = relatedParty && 'familyName' in relatedParty ? relatedParty : undefined;
  return toText({
    items: cart?.cartItem?.map((item) => ({
      offering: item.productOffering?.id,
      promotions: item.product?.promotion?.map(({ id }) => id),
      characteristics: readCharacteristics(item),
      parts: item.cartItem?.map(termsOfPart),
    })),
    type,
    place: geographicSite?.place,
    givenName: recipient?.givenName,
    familyName: recipient?.familyName,
  });
}
