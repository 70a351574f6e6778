/*
 * Shows what a cart would lead to before it is ordered, either as a PDF summary or as the product
 * order itself. Both resolvers begin with open, which needs a login, a cart and a tariff in it, so
 * the code after it can rely on the content.
 */
import { GraphQLError } from 'graphql';

import type {
  CartDocument,
  MutationpreviewProductOrderArgs,
  QuerygetDocumentsForShoppingCartArgs,
  TMF622ProductOrder,
} from '../../../src/graphql/generated/schema';
import { makePdf } from '../../documents/makePdf';
import { orderSummary } from '../../documents/orderSummary';
import { readCart } from '../../state/cartPurchase';
import { discountOf } from '../../state/carts';
import { requireCart } from './carts';
import { type Context, requireCaller } from './context';
import { describeOffering, describePrices } from './offerings';

function open(context: Context, id: unknown) {
  const { customer, person } = requireCaller(context);
  const cart = requireCart(context, id);
  // Reads nothing from a cart without a tariff, which becomes an error here so that neither
  // resolver has to check for it.
  const content = readCart(customer, cart);
  if (!content) throw new GraphQLError('The cart holds no tariff.');
  return { cart, content, person };
}

export const cartDocumentQueries = {
  getDocumentsForShoppingCart: async (
    _: unknown,
    { shoppingCartId }: QuerygetDocumentsForShoppingCartArgs,
    context: Context,
  ): Promise<CartDocument[]> => {
    const { cart, content, person } = open(context, shoppingCartId);
    // The title, written for the language of the request, is also the name under which the
    // document is listed.
    const summary = orderSummary(content, cart, person, context.language);
    const pdf = await makePdf(summary);
    const attachment = [{ attachmentType: 'application/pdf', content: pdf.toString('base64') }];
    return [{ documentType: 'orderSummary', name: summary.title, attachment }];
  },
};

export const previewMutations = {
  /** The order that a cart would become; nothing is kept of it. */
  previewProductOrder: (
    _: unknown,
    { productOrderCreate }: MutationpreviewProductOrderArgs,
    context: Context,
  ): TMF622ProductOrder => {
    const { cart, content } = open(context, productOrderCreate.shoppingCart?.id);
    // An owned product makes this a change of tariff: the outer item is noChange and holds the
    // deletion of the old tariff and the addition of the new one. Without it the outer item is add
    // and holds the new tariff alone.
    const { tariff, offering, owned } = content;
    // The prices stand after the spread so that they win over any that describeOffering brings;
    // they come from the offering, with the discount of the cart.
    const added = {
      ...describeOffering(tariff, context),
      productOfferingPrice: describePrices(offering, discountOf(cart)),
    };
    // The credit goes out as text, and is 0 when there is no owned product or it has no credit.
    return {
      characteristic: [{ name: 'remainingCredit', value: String(owned?.credit?.main ?? 0) }],
      deliveryInstruction: cart.delivery && { type: cart.delivery.type },
      productOrderItem: [
        {
          action: owned ? 'noChange' : 'add',
          productOrderItem: [
            ...(owned
              ? [
                  {
                    action: 'delete' as const,
                    productOffering: describeOffering(owned.tariff, context),
                  },
                ]
              : []),
            { action: 'add', productOffering: added },
          ],
        },
      ],
    };
  },
};
