import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import {
  readOfferingValues,
  selectProductOfferingPrice,
  type Offering,
} from '@/graphql/model/offerings';

const CONTENT = 'contentData:contentData:DT_CONTENT_DATA';

export const HwIds = {
  TITLE: `${CONTENT}.title.main`,
  TITLE_UP_INDEX: `${CONTENT}.title.mainUpIndex`,
  URL_IMAGE: `${CONTENT}.image.main`,
  URL_CONTENT: `${CONTENT}.link.main`,
};

export interface EshopItem {
  name: string;
  image: string;
  url: string;
  /** What it costs now. */
  discountedPrice?: number;
  /** What it would cost otherwise; shown crossed out. */
  price?: number;
  unit: string;
  /** Tells how many are looking at it. */
  viewer?: string;
}

/** The devices that can be shown and opened, in the operator's order. */
export const toEshopItems = (offerings: (Offering | null | undefined)[]): EshopItem[] =>
  offerings
    .map((offering) => {
      const read = (id: string) => readOfferingValues(offering, id)[0] ?? '';
      const { value, unit } = selectProductOfferingPrice(offering) ?? {};
      return {
        name: read(HwIds.TITLE) + read(HwIds.TITLE_UP_INDEX),
        image: read(HwIds.URL_IMAGE),
        url: read(HwIds.URL_CONTENT),
        discountedPrice: value ?? undefined,
        unit: unit ?? DEFAULT_MONEY_UNIT,
      };
    })
    .filter(({ name, image, url }) => name && image && url);
