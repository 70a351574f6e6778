/*
 * Answers which catalogue offerings a caller could add, for each item of a qualification request.
 * The nested items name the wanted categories, and the catalogue is filtered by category, by price
 * and zone, and by the state of the line that the item is about. What remains goes through
 * describeOffering and comes back as nested items to add. Nothing is stored, and a request without
 * a caller is answered too.
 */
import type {
  QuerygetProductOfferingQualificationArgs,
  TMF679ProductOfferingQualification,
  TMF679ProductOfferingQualificationItemInput,
} from '../../../src/graphql/generated/schema';
import { type Offering, offerings } from '../../state/catalogue';
import { liesIn } from '../../state/countries';
import type { Context } from './context';
import { partyId } from './lines';
import { describeOffering } from './offerings';

/** Packs are for lines that run. */
function hasStopped(
  { caller }: Context,
  { product }: TMF679ProductOfferingQualificationItemInput,
): boolean {
  // The line is sought only among those within the caller's reach. A visitor, a missing number or
  // an unknown one finds no line, which counts as not stopped, so packs stay on offer.
  const number = partyId(product?.relatedParty, 'subscriber');
  const line = caller?.reach.products.find(({ serviceNumber }) => serviceNumber === number);
  return line !== undefined && line.state !== 'active';
}

/** A pack is sold for the countries of its zone; one that costs nothing comes with a tariff. */
const isSold = ({ addOn, price }: Offering, country?: string) =>
  !addOn || (price > 0 && (!country || liesIn(addOn.zone, country)));

function wantedCategories({
  product,
  productOffering,
}: TMF679ProductOfferingQualificationItemInput): string[] {
  // An offering named directly on the item wins over the one inside its product. Even its empty
  // category list wins, because ?? passes over null and undefined only.
  const categories = productOffering?.category ?? product?.productOffering?.category ?? [];
  return categories.map(({ id }) => String(id));
}

export const offerQueries = {
  /** The catalogue is open to visitors, too. */
  getProductOfferingQualification: (
    _: unknown,
    { productOfferingQualificationCreate: create }: QuerygetProductOfferingQualificationArgs,
    context: Context,
  ): TMF679ProductOfferingQualification => {
    // Only the first place counts. Without one the country is undefined, and isSold then leaves
    // out the zone test.
    const country = create.place?.[0]?.id?.toUpperCase();
    return {
      productOfferingQualificationItem: create.productOfferingQualificationItem?.map((item) => {
        const categories = (item.productOfferingQualificationItem ?? []).flatMap(wantedCategories);
        // An offering without a category is never listed. At a price of 0 an add-on drops out
        // while a tariff stays, since isSold looks at price and zone for add-ons only.
        const offered = Object.entries<Offering>(offerings).filter(
          ([, offering]) =>
            offering.category &&
            categories.includes(offering.category) &&
            isSold(offering, country) &&
            !(offering.addOn && hasStopped(context, item)),
        );
        return {
          id: item.id ?? item.productOffering?.id,
          action: item.action,
          qualificationItemResult: 'qualified',
          productOfferingQualificationItem: offered.map(([id]) => ({
            id,
            action: 'add',
            qualificationItemResult: 'qualified',
            productOffering: describeOffering(id, context),
          })),
        };
      }),
    };
  },
};
