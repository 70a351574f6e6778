import type { ReactElement } from 'react';

import type { PictureName } from '@/core/theme';

export enum ProductDetailType {
  NORMAL = 'normal',
  CENTERED = 'centered',
  MESSAGE = 'message',
  SERVICE = 'service',
  TARVO_TARIFF = 'tarvoTariff',
}

/** One column of a card: an allowance, or the state of a service. */
export interface ProductDetailRow {
  type: ProductDetailType;
  iconName?: PictureName;
  title?: string;
  detail?: string;
  balance?: string;
  /** The percent that is left. */
  usage?: number;
  color?: string;
  isConnected?: boolean;
  showStatusIcon?: boolean;
}

export interface ProductAction {
  title?: string;
  onPress?: () => void;
}

/** Where a card stands in its list. */
export interface CardPlace {
  index: number;
  shouldStretch?: boolean;
  testID: string;
}

/** The card of one product. Titles and names are catalogue keys or stand as they are. */
export interface ProductSelectorItem {
  serviceNumber?: string;
  header: {
    title: string;
    name?: string;
    image?: PictureName;
    connectedVia?: string;
    /** Its presence allows the card to be renamed. */
    onEditPress?: () => void;
  };
  products: ProductDetailRow[];
  action1?: ProductAction;
  action2?: ProductAction;
  resetMessage?: string;
  /** A dot before the `resetMessage`. */
  showStatusIcon?: boolean;
  hideEditIcon?: boolean;
  /** These two are read by the filter only. */
  subscriptionType?: string;
  paymentType?: string;
  /** Draws the card in place of the list, for an entry that learns more once it is in view. */
  renderCard?: (entry: ProductSelectorItem, place: CardPlace) => ReactElement;
}
