import type { Cart } from './cart';

type Item = NonNullable<Cart['cartItem']>[number];
type Part = NonNullable<Item['cartItem']>[number];

const termsOfPart = ({ action, productOffering, characteristic, itemTotalPrice }: Part) => [
  action,
  productOffering?.id,
  characteristic?.map(({ name, value }) => [name, value]),
  itemTotalPrice?.map(({ priceType, price }) => [priceType, price?.taxIncludedAmount?.value]),
];

/**
 * All that a customer agrees to by ordering a cart, as a text to compare: what, for how much, with
 * which number and code, and where it goes. It is the same in every language.
 */
export function termsOf(cart?: Cart | null) {
  const { type, geographicSite, relatedParty } = cart?.selectedDeliveryInstruction ?? {};
  const recipient = relatedParty && 'familyName' in relatedParty ? relatedParty : undefined;
  return JSON.stringify([
    cart?.cartItem?.map(({ productOffering, product, characteristic, cartItem }) => [
      productOffering?.id,
      product?.promotion?.map(({ id }) => id),
      characteristic?.map(({ name, value }) => [name, value]),
      cartItem?.map(termsOfPart),
    ]),
    type,
    geographicSite?.place,
    [recipient?.givenName, recipient?.familyName],
  ]);
}
