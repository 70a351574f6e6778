import { randomUUID } from 'node:crypto';

import type {
  TMF663CartItemExtendedInput,
  TMF663DeliveryInstructionInput,
  TMF663RelatedPartyInput,
} from '../../src/graphql/generated/schema';
import { isOffering } from './catalogue';
import type { Order } from './orders';

export type CartItem = Omit<TMF663CartItemExtendedInput, 'id' | 'cartItem'> & {
  id: string;
  cartItem: CartItem[];
};

export type Cart = {
  items: CartItem[];
  relatedParty: TMF663RelatedPartyInput[];
  delivery?: TMF663DeliveryInstructionInput;
  validFor?: { startDateTime: string; endDateTime: string };
  /** What was wrong with the last change. */
  error?: string;
  /** The last attempt to order it. */
  order?: Order;
};

export const isOrdered = ({ order }: Cart) =>
  Boolean(order && ['acknowledged', 'inProgress', 'completed'].includes(order.state));

/** Codes that lower the price of the tariff, with their percentage. One without any has ended. */
const createPromotions = (): Record<string, number> => ({
  KORIMO10: 10,
  VITEJTE20: 20,
  LETO2024: 0,
});

export const promotions = createPromotions();

export const resetPromotions = () => void Object.assign(promotions, createPromotions());

const cartErrors = { offering: 'E101', promotion: 'E117', expiredPromotion: 'E122' };

/** Services and cards that carts name beside what the catalogue sells. */
const otherOfferings = ['PRGSMSUB', 'PRKRTV', 'PRHW', 'SIM128N1ON2V2LTE', 'SIM'];

export const createCartItem = ({
  id,
  cartItem,
  ...item
}: TMF663CartItemExtendedInput): CartItem => ({
  ...item,
  id: id || randomUUID(),
  cartItem: (cartItem ?? []).map(createCartItem),
});

function findError(item: CartItem): string | undefined {
  const offering = item.productOffering?.id;
  if (offering && !isOffering(offering) && !otherOfferings.includes(offering)) {
    return cartErrors.offering;
  }
  for (const { id } of item.product?.promotion ?? []) {
    if (!Object.hasOwn(promotions, String(id))) return cartErrors.promotion;
    if (!promotions[String(id)]) return cartErrors.expiredPromotion;
  }
  return item.cartItem.map(findError).find(Boolean);
}

/** Changes a cart unless the changed or added item is wrong; the cart then says what is. */
export function changeCart(cart: Cart, item: CartItem | undefined, change: () => void): void {
  cart.error = item && findError(item);
  if (!cart.error) change();
}

/** The list that holds the item of a path, and its place there. */
export function findCartItem({ items }: Cart, path: string) {
  const ids = [...path.matchAll(/cartItem\[\?\(@\.id == '([^']*)'\)\]/g)].map(([, id]) => id);
  let list = items;
  let index = -1;
  for (const [level, id] of ids.entries()) {
    if (level > 0) list = list[index]!.cartItem;
    index = list.findIndex((item) => item.id === id);
    if (index < 0) return undefined;
  }
  const item = list[index];
  return item && { list, index, item };
}

/** A code that has ended leaves the carts that hold it. */
export function dropEndedPromotions(cart: Cart): void {
  cart.items = cart.items.filter(
    ({ product }) => !product?.promotion?.some(({ id }) => promotions[String(id)] === 0),
  );
}

export const discountOf = ({ items }: Cart) =>
  items
    .flatMap(({ product }) => product?.promotion ?? [])
    .map(({ id }) => promotions[String(id)] ?? 0)[0] ?? 0;
