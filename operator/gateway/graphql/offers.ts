import type {
  QuerygetProductOfferingQualificationArgs,
  TMF679ProductOfferingQualification,
  TMF679ProductOfferingQualificationItemInput,
} from '../../../src/graphql/generated/schema';
import { type Offering, offerings } from '../../state/catalogue';
import type { Context } from './context';
import { describeOffering } from './offerings';

/** Countries in which the tariffs hold as at home. */
const HOME_ZONE = new Set(
  'AT BE BG CY CZ DE DK EE ES FI FR GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK'.split(
    ' ',
  ),
);

function wantedCategories({
  product,
  productOffering,
}: TMF679ProductOfferingQualificationItemInput): string[] {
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
    const country = create.place?.[0]?.id?.toUpperCase();
    return {
      productOfferingQualificationItem: create.productOfferingQualificationItem?.map((item) => {
        const categories = (item.productOfferingQualificationItem ?? []).flatMap(wantedCategories);
        const offered = Object.entries<Offering>(offerings).filter(
          ([, { category }]) =>
            category &&
            categories.includes(category) &&
            !(country && HOME_ZONE.has(country) && category === 'CAT_DIGITAL_ROAMING'),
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
