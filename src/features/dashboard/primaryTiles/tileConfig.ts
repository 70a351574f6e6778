import type { TextStyle } from 'react-native';

import type { FormattedValue } from '@/core/format/quantity';
import type { PictureName } from '@/core/theme';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import type { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import type { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import type { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import type { Status } from '@/graphql/model/subscription/status';
import type {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';

type StatusDot = 'Active' | 'ActiveLight' | 'Neutral' | 'Inactive';

export interface BodyItem {
  key?: number;
  i18nKey: string;
  style?: TextStyle;
}

/** What a primary tile shows. Each text is a catalogue key or stands as it is. */
export interface TileItem {
  isActiveCard?: boolean;
  icon?: PictureName;
  titleText?: string;
  subTitle?: string;
  bodyItems?: BodyItem[];
  /** The percent that is left; without it there is no bar. */
  value?: number;
  isUnlimited?: boolean;
  status?: StatusDot;
  footerText?: string;
  /** The footer names the time that remains, second by second. */
  countdown?: { until: string; onEnd: () => void };
  footerRightText?: string;
  bgColors?: string[];
  textColor?: string;
  footerTextColor?: string;
  onPress?: () => void;
  /** Takes the place of body and footer. */
  error?: { message?: string };
  onTryAgain?: () => void;
}

/** What a tile or a card is chosen by. */
export type TileStatus =
  `${KRTVTarvoBillingStatus | KRTVTarvoProductStatus | ProductExtendedStatus | SimCardStatus | Status}`;

/** A table that has an answer to each of `Known`, and perhaps to others. */
export type ByStatus<Known extends TileStatus, Answer> = Partial<Record<TileStatus, Answer>> &
  Record<Known, Answer | undefined>;

/** Which product a tile or a card stands for, and the status by which it was chosen. */
export interface TileSubject {
  status?: TileStatus;
  baNumber?: string;
  serviceNumber?: string;
  productGroup?: SubscriptionType;
  productType?: ProductTypes;
}

export interface TileConfig extends TileSubject {
  item: TileItem;
  remainingConsumptionRoaming?: FormattedValue;
  /** Set while the tile is only an outline, which asks for the rest once it is in view. */
  outlinedProduct?: SubscriberProduct;
}

export const getTileSubject = (source: TileSubject): TileSubject => ({
  status: source.status,
  baNumber: source.baNumber,
  serviceNumber: source.serviceNumber,
  productGroup: source.productGroup,
  productType: source.productType,
});
