import type { Maybe } from '../generated/schema';

export interface Characteristic {
  name: Maybe<string>;
  value: Maybe<string>;
}

export type Characteristics = readonly Characteristic[] | null;

export interface WithCharacteristics {
  productCharacteristic: Maybe<Characteristics>;
}

/** Names of the characteristics of a product. */
export enum CharacteristicsNames {
  SubscriptionType = 'subscriptionType',
  TariffProductOfferingId = 'tariffProductOfferingId',
  TariffProductOfferingName = 'tariffProductOfferingName',
  Download = 'download',
  DownloadUnitOfMeasure = 'downloadUnitOfMeasure',
  BucketUsageTypes = 'bucketUsageTypes',
  Usage = 'usage',
  ProductGroup = 'productGroup',
}

export enum ProductCharacteristicsEnum {
  SHARED_DATA_ROLE = 'sharedDataRole',
  NUMBER_OF_MEMBERS = 'Number of members',
  /** Not a name but the value that marks an add-on of the TV. */
  KRTV_ADDONS = 'KRTV Addon',
}

/** What a product may be in a group that shares its data. */
export enum ProductCharacteristicsValues {
  SHARED_DATA_ADMINISTRATOR = 'sharedDataAdministrator',
  SHARED_DATA_MEMBER = 'sharedDataMember',
}

export enum AccountCharacteristicsName {
  IS_DIGISUB = 'isDigisub',
}

export const getProductCharacteristics = (product?: WithCharacteristics | null) =>
  product?.productCharacteristic ?? [];

export const getProductCharacteristicByName = (
  characteristics: Characteristics | undefined,
  wanted: string,
) => characteristics?.find(({ name }) => name === wanted);

/** The value of a characteristic; an empty one counts as none. */
export const readCharacteristic = (product: WithCharacteristics | null | undefined, name: string) =>
  getProductCharacteristicByName(product?.productCharacteristic, name)?.value || undefined;

export const isSubscription = ({ name }: Characteristic) =>
  name === CharacteristicsNames.SubscriptionType;
