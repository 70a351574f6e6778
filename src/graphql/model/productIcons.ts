import type { ThemeImages } from '@/core/theme';
import type { WithCharacteristics } from './characteristics';
import { getSubscriptionName } from './product';
import { SubscriptionType } from './productTypes';

type Icons = Record<string, keyof ThemeImages>;

/** Pictures of the tiles at the top of the home. */
export const PrimaryTileIcons = {
  NumberOne: 'icNumberOneSystem',
  /** For a coloured tile. */
  NumberOneWhite: 'icNumberOneSystemWhite',
  MobileTarvo: 'icDataSharing',
  KRTVTarvo: 'icTvVtSystem',
  InternetTarvo: 'icWifiGoodSystem',
  Bastionix: 'icBastionix',
  FixedLine: 'icCalls',
} as const satisfies Icons;

/** Pictures of the products in the product selector. */
export const ProductSelectorProductIcons = {
  MobileTarvo: 'icPhone',
  KRTVTarvo: 'icTvVtSystem',
  Bastionix: 'icWebProtectionShieldWithStrip',
  FixedInternet: 'fixedBroadband',
  FixedLine: 'icCallLogSystem',
  Product: 'icExisting_product',
} as const satisfies Icons;

/** Pictures beside what a product in the selector has left, or how it is. */
export const ProductSelectorStateIcons = {
  Payment: 'icPaymentCvv',
  KRTVTarvo: 'icTvVtSystem',
  Data: 'icData',
  Calls: 'icCalls',
  Bastionix: 'icWebProtectionFamily',
  CallLog: 'icCallLogSystem',
  InternetTarvo: 'icWifiGoodSystem',
} as const satisfies Icons;

export const getProductIcon = (product?: WithCharacteristics | null) =>
  getSubscriptionName(product) === SubscriptionType.KrtvSubscription
    ? PrimaryTileIcons.KRTVTarvo
    : PrimaryTileIcons.MobileTarvo;
