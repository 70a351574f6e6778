import type { StyleProp, TextStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';

export interface Amount {
  /** As shown on the wheel. */
  value: string;
  gift?: boolean;
}

export interface BillAmount {
  value: number;
  paidValue?: number;
  currency?: string;
  isCurrencyFirst?: boolean;
  /** Catalogue key of a second line. */
  subTextValue?: string;
  billingValueTextStyle?: StyleProp<TextStyle>;
  billingValueSubTextStyle?: StyleProp<TextStyle>;
}

/** Extra data that comes cheaper with a top-up. */
export interface Offer {
  giftUnit?: string;
  giftValue?: number;
  giftType?: string;
  giftNormalPrice?: number;
  giftOfferPrice?: number;
  currency?: string;
  endDate?: string;
}

/** What a host rejects with; the failure screen shows it as title, text and picture. */
export interface Failure {
  name?: string;
  message?: string;
  icon?: PictureSource;
  cause?: unknown;
}

/** A saved card, as the footer shows it. Callbacks get the host's whole record back. */
export interface SavedCard {
  brand?: string;
  lastFourDigits?: string;
  /** A catalogue key or a plain text. */
  cardName?: string;
  expiry?: string;
  icon?: PictureSource;
}

export interface Recipient {
  name?: string;
  phone?: string;
}

/** One of the customer's own numbers. */
export interface Account {
  id: number;
  name: string;
  type?: string;
  image: PictureSource | string;
  phone: string;
}
