import { integerPart, type Quantity } from '@/core/format/quantity';
import type { Maybe } from '../generated/schema';
import type { Characteristic } from './characteristics';

/** Parts of a product tell their characteristics apart by ids. */
export interface IdentifiedCharacteristic extends Characteristic {
  id: Maybe<string>;
}

type Characteristics = readonly IdentifiedCharacteristic[] | null;

/** Quantities that a product has as a pair of characteristics, its value and its unit. */
export enum PRODUCT_CHARACTERISTICS {
  DOWNLOAD = 'download',
  UPLOAD = 'upload',
  FAIR_USAGE_POLICY = 'fairUsagePolicy',
  DATA_PRICE = 'dataPrice',
  SMS_PRICE = 'smsPrice',
  CALLS_PRICE = 'callsPrice',
}

/** What the ids of both characteristics contain. */
const parameterIds: Record<PRODUCT_CHARACTERISTICS, string> = {
  [PRODUCT_CHARACTERISTICS.DOWNLOAD]: 'Speed:download',
  [PRODUCT_CHARACTERISTICS.UPLOAD]: 'Speed:upload',
  [PRODUCT_CHARACTERISTICS.FAIR_USAGE_POLICY]: 'Buckets',
  [PRODUCT_CHARACTERISTICS.DATA_PRICE]: 'Prices:Data',
  [PRODUCT_CHARACTERISTICS.SMS_PRICE]: 'Prices:SMS',
  [PRODUCT_CHARACTERISTICS.CALLS_PRICE]: 'Prices:Calls',
};

function readParameter(
  characteristics: Characteristics | undefined,
  kind: PRODUCT_CHARACTERISTICS,
) {
  const parameter = characteristics?.filter(({ id }) => id?.includes(parameterIds[kind])) ?? [];
  return {
    values: parameter.filter(({ name }) => name === 'value').map(({ value }) => value),
    unit: parameter.find(({ name }) => name === 'unit')?.value ?? '',
  };
}

export function findProductCharacteristicQuantityByID(
  characteristics?: Characteristics,
  kind = PRODUCT_CHARACTERISTICS.DOWNLOAD,
): Quantity | undefined {
  const {
    values: [value],
    unit,
  } = readParameter(characteristics, kind);
  if (!value) return undefined;
  const isDownload = kind === PRODUCT_CHARACTERISTICS.DOWNLOAD;
  return { value: isDownload ? integerPart(value) : Number(Number(value).toFixed(1)), unit };
}

/** The data of all allowances together, after which the connection slows down. */
export function getFairUsagePolicy(characteristics?: Characteristics): Quantity | undefined {
  const { values, unit } = readParameter(
    characteristics,
    PRODUCT_CHARACTERISTICS.FAIR_USAGE_POLICY,
  );
  const value = values.reduce((sum, text) => sum + (integerPart(text ?? '') || 0), 0);
  return value ? { value, unit } : undefined;
}
