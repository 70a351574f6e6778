/*
 * Defines the applications and licences that the licence views work with, turns inventory products
 * into them, and counts licences. In the inventory an application is a product and its licences
 * are the products inside it, with the number and the licence key among the named characteristics.
 * The mapping copies these into plain fields, and the counter then needs nothing but the licences.
 */
import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import type { Category } from '../shared/categoryFilter';
import { findAndGet } from '../shared/findAndGet';

export { findAndGet };

export interface Licence {
  id?: string;
  name?: string;
  description?: string;
  status?: string;
  licenseKey?: string;
}

/** An application with the licences that the customer holds of it. */
export interface Application {
  id?: string;
  name?: string;
  description?: string;
  number?: string;
  status?: string;
  icon?: PictureOrKey;
  image?: PictureOrKey;
  category?: Category[];
  licences?: Licence[];
  price: {
    currency?: string;
    /**
     * Text with two decimals when it comes from `mapApplications`, though a plain number is
     * accepted as well.
     */
    value?: number | string;
    unitOfMeasure?: string;
    recurringPeriod?: string;
  };
}

/** A product as the inventory describes it; its sub-products are the licences. */
interface InventoryProduct extends Omit<Licence, 'licenseKey'> {
  category?: Category[];
  productCharacteristic?: { name?: string; value?: string }[];
  productPrice?: {
    unitOfMeasure?: string;
    recurringChargePeriod?: string;
    price?: { taxIncludedAmount?: { unit?: string; value?: number | string } };
  }[];
  /**
   * The type nests without end, but the mapping goes one level down: products inside a licence are
   * not read.
   */
  product?: InventoryProduct[];
}

type PictureOf = (id?: string) => PictureOrKey | undefined;

/**
 * Gives the value of the characteristic with this name, and falls back to an empty string, which
 * the callers below test for.
 */
const characteristic = (product: InventoryProduct, name: string) =>
  findAndGet(product.productCharacteristic, 'name', name, 'value', '');

function toLicence(product: InventoryProduct): Licence {
  const { id, description, name, status } = product;
  const licenseKey = characteristic(product, 'LicenseKey');
  // Spreading an empty string adds nothing, so a licence without a key has no `licenseKey` field
  // at all.
  return { id, description, name, status, ...(licenseKey && { licenseKey }) };
}

export const mapApplications = (
  products: readonly InventoryProduct[] = [],
  getIcon?: PictureOf,
  getImage?: PictureOf,
): Application[] =>
  products.map((product) => {
    const { id, description, name, category, status } = product;
    // Only the first price counts. A product without prices still gets a `price` object, so
    // readers can take it apart without a check.
    const charge = product.productPrice?.[0];
    const amount = charge?.price?.taxIncludedAmount;
    // The fallback to NaN also covers null, which `Number` would turn into 0 and so into a price
    // of "0.00". An amount of "9.5" becomes "9.50", and text that is no number leaves the value
    // undefined.
    const value = Number(amount?.value ?? NaN);
    const number = characteristic(product, 'Number');
    // Icon and image are set only when the caller passes a function for them, which gets the
    // product's id. The licences are an empty array when there are none.
    return {
      id,
      description,
      name,
      category,
      status,
      price: {
        unitOfMeasure: charge?.unitOfMeasure,
        recurringPeriod: charge?.recurringChargePeriod,
        currency: amount?.unit,
        value: Number.isNaN(value) ? undefined : value.toFixed(2),
      },
      licences: product.product?.map(toLicence) ?? [],
      ...(getIcon && { icon: getIcon(id) }),
      ...(getImage && { image: getImage(id) }),
      ...(number && { number }),
    };
  });

/** Counts the licences of all applications, or those in one status, however that is capitalised. */
export const getTotalLicenceCount = (
  applications: readonly Pick<Application, 'licences'>[] = [],
  status?: string,
) =>
  applications
    .flatMap(({ licences }) => licences ?? [])
    .filter((licence) => !status || licence.status?.toLowerCase() === status.toLowerCase()).length;
