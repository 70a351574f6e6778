/*
 * These resolvers read and change shopping carts, which are kept in the operator's token store
 * under the id that the client holds. Mutations of an existing cart go through one function that
 * finds the cart, checks its owner, refuses it once ordered, applies the edit and describes the
 * result. The edits are handed to changeCart as callbacks, and an error code noted in the cart
 * comes back as qualification data, not as a GraphQL error. Names, prices and discounts are worked
 * out anew for each description.
 */
import { GraphQLError } from 'graphql';

import type {
  ContactMediumInput,
  MutationaddToCartArgs,
  MutationcreateCartArgs,
  MutationremoveFromCartArgs,
  MutationupdateCartDeliveryInstructionsArgs,
  MutationupdateCartItemArgs,
  MutationupdateCartRelatedPartyArgs,
  QuerygetCartArgs,
  QuerygetCartsArgs,
  TMF663CartItemExtended,
  TMF663RelatedPartyInput,
  TMF663ShoppingCartExtended,
} from '../../../src/graphql/generated/schema';
import {
  type Cart,
  type CartItem,
  changeCart,
  createCartItem,
  discountOf,
  dropEndedPromotions,
  findCartItem,
  isOrdered,
} from '../../state/carts';
import { findOffering, inLanguage } from '../../state/catalogue';
import { timeFromNow } from '../../state/dates';
import type { Context } from './context';
import { describePrices } from './offerings';

/** A cart that was begun before the login belongs to whoever goes on with it after the login. */
export function requireCart({ operator, caller }: Context, id: unknown): Cart {
  const cart = operator.tokens.cart.find(String(id));
  // A missing cart and somebody else's cart give the same message, so the answer does not tell
  // whether the id exists. An anonymous caller can open a cart without an owner, but not one that
  // has an owner.
  if (!cart || (cart.person && cart.person !== caller?.person)) {
    throw new GraphQLError('There is no such cart.');
  }
  // An owner, once set, stays. For an anonymous caller the field remains empty, and the cart is
  // still open to the first person who logs in and uses it.
  cart.person ??= caller?.person;
  dropEndedPromotions(cart);
  return cart;
}

/**
 * The explicit type wins. Without it, a place counts as an address only if no phone number came
 * along; a contact with both becomes a phone number.
 */
const describeContact = ({ atType, phoneNumber, place }: ContactMediumInput) =>
  atType === 'AddressContactMedium' || (place && !phoneNumber)
    ? { __typename: 'AddressContactMedium' as const, place }
    : { __typename: 'PhoneNumberContactMedium' as const, phoneNumber };

const describeParty = (party: TMF663RelatedPartyInput) => ({
  ...party,
  __typename: 'RelatedPartyWithContactInfoIndividual' as const,
  fullName: [party.givenName, party.familyName].filter(Boolean).join(' ') || undefined,
  contact: party.contact?.map(describeContact),
});

/**
 * Works down through the nested items with the same discount and language. If the catalogue does
 * not know the offering, its id stands in for the name and the price stored with the item is used.
 */
function describeItem(
  { cartItem, product, productOffering, ...item }: CartItem,
  promotion: number,
  language: Context['language'],
): TMF663CartItemExtended {
  const offering = findOffering(productOffering?.id);
  return {
    ...item,
    productOffering: productOffering?.id
      ? {
          ...productOffering,
          name: offering ? inLanguage(offering.name, language) : productOffering.id,
        }
      : undefined,
    product: product && { id: product.id, promotion: product.promotion },
    itemTotalPrice: offering ? describePrices(offering, promotion) : item.itemTotalPrice,
    cartItem: cartItem.map((nested) => describeItem(nested, promotion, language)),
  };
}

function describeCart(id: string, cart: Cart, { language }: Context): TMF663ShoppingCartExtended {
  const { items, delivery, relatedParty, validFor, error } = cart;
  // The discount is one percentage for the whole cart, taken once here and passed to all items.
  const promotion = discountOf(cart);
  return {
    id,
    availableDeliveryInstruction: ['TakeAway', 'CzechPost', 'Courier'].map((type) => ({
      type,
      atType: 'DeliveryInstruction',
    })),
    selectedDeliveryInstruction: delivery && {
      ...delivery,
      relatedParty: delivery.relatedParty && describeParty(delivery.relatedParty),
    },
    cartItem: items.map((item) => describeItem(item, promotion, language)),
    relatedParty: relatedParty.map(describeParty),
    qualificationData: error ? [{ errorItems: [{ code: error }] }] : [],
    validFor,
  };
}

function change(context: Context, id: string, apply: (cart: Cart) => void) {
  // The order of steps matters: ownership is settled before anything is said about the cart's
  // state, and an ordered cart is refused before the edit can touch it.
  const cart = requireCart(context, id);
  if (isOrdered(cart)) throw new GraphQLError('The cart has been ordered.');
  apply(cart);
  return describeCart(id, cart, context);
}

/** A cart that has expired, or has become an order, is there no more. */
function findOpenCart(id: string, context: Context) {
  // Looking the id up first turns a cart that is gone into an empty answer, where requireCart
  // would throw. A cart of another person still throws, and in getCarts that fails the whole list.
  const cart = context.operator.tokens.cart.find(id) && requireCart(context, id);
  return cart && !isOrdered(cart) ? describeCart(id, cart, context) : undefined;
}

export const cartQueries = {
  getCart: (_: unknown, { cartId }: QuerygetCartArgs, context: Context) =>
    findOpenCart(cartId, context),
  getCarts: (_: unknown, { query }: QuerygetCartsArgs, context: Context) =>
    (query.id ?? []).flatMap((id) => findOpenCart(id, context) ?? []),
};

export const cartMutations = {
  createCart: (_: unknown, { shoppingCartCreate }: MutationcreateCartArgs, context: Context) => {
    const { cartItem, relatedParty } = shoppingCartCreate;
    const cart: Cart = {
      items: [],
      relatedParty: relatedParty ?? [],
      validFor: { startDateTime: timeFromNow(0), endDateTime: timeFromNow(30) },
    };
    // Items enter one after another through changeCart, as later additions do, so each is judged
    // against a cart that already holds those before it.
    for (const item of (cartItem ?? []).map(createCartItem)) {
      changeCart(cart, item, () => cart.items.push(item));
    }
    // The cart gets its id and its owner here. Without a login the owner stays undefined, which is
    // what later allows requireCart to assign the cart.
    const id = context.operator.tokens.cart.issue({ ...cart, person: context.caller?.person });
    return describeCart(id, cart, context);
  },

  addToCart: (_: unknown, { id, path, cartItem }: MutationaddToCartArgs, context: Context) =>
    change(context, id, (cart) => {
      const item = createCartItem(cartItem);
      // A path that leads to no item, such as plain "cartItem", adds at the root of the cart;
      // otherwise the new item goes inside the one found.
      const list = findCartItem(cart, path)?.item.cartItem ?? cart.items;
      changeCart(cart, item, () => list.push(item));
    }),

  removeFromCart: (_: unknown, { id, path }: MutationremoveFromCartArgs, context: Context) =>
    change(context, id, (cart) => {
      // Removing an item that is not there removes nothing and still answers with the cart, unlike
      // an update, which throws.
      const found = findCartItem(cart, path);
      changeCart(cart, undefined, () => found?.list.splice(found.index, 1));
    }),

  updateCartItem: (
    _: unknown,
    { id, path, cartItem }: MutationupdateCartItemArgs,
    context: Context,
  ) =>
    change(context, id, (cart) => {
      const found = findCartItem(cart, path);
      if (!found) throw new GraphQLError('There is no such item in the cart.');
      // The old id is the default, so paths the client already holds keep working unless the
      // request brings another id.
      const given = createCartItem({ id: found.item.id, ...cartItem });
      // Fields from the request lie over the old ones. Nested items are replaced only when the
      // request names them; otherwise changing a bundle's own fields would lose what is inside it.
      const item = {
        ...found.item,
        ...given,
        cartItem: cartItem.cartItem ? given.cartItem : found.item.cartItem,
      };
      changeCart(cart, item, () => found.list.splice(found.index, 1, item));
    }),

  updateCartDeliveryInstructions: (
    _: unknown,
    { id, deliveryInstructions }: MutationupdateCartDeliveryInstructionsArgs,
    context: Context,
  ) =>
    change(context, id, (cart) =>
      changeCart(cart, undefined, () => (cart.delivery = deliveryInstructions)),
    ),

  updateCartRelatedParty: (
    _: unknown,
    { id, relatedParty }: MutationupdateCartRelatedPartyArgs,
    context: Context,
  ) =>
    change(context, id, (cart) =>
      changeCart(cart, undefined, () => (cart.relatedParty = relatedParty)),
    ),
};
