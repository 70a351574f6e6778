import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import type { TileSubject } from '../primaryTiles/tileConfig';

/** Whether a card is that of a digital subscription's mobile line which has its number. */
export const isDigitalMobile = (card?: TileSubject) =>
  Boolean(card?.baNumber && card.serviceNumber) &&
  card?.productType === ProductTypes.DIGISUB &&
  card.productGroup === SubscriptionType.GsmSubscription;

/** Makes the accessors of the digital subscription read that of this card, and no other. */
export const subscriptionOf = (card?: TileSubject) => ({
  enabled: isDigitalMobile(card),
  customBaNumber: card?.baNumber,
  customServiceNumber: card?.serviceNumber,
});

/** Whether a card is that of a TV subscription, which may not have a number yet. */
export const isDigitalTv = (card?: TileSubject) =>
  card?.productType === ProductTypes.DIGISUB &&
  card.productGroup === SubscriptionType.KrtvSubscription;
