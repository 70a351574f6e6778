/*
 * Collects the parts of a tariff's name from the characteristics of its offering and joins or
 * shortens names. For reports the first ' Tarvo' is dropped before spaces become hyphens, so 'A
 * Tarvo B' gives 'A-B'.
 */
import { TariffIds } from './offeringCharacteristics';
import type { DescribedOffering } from './offerings';

interface TariffName {
  title: string;
  titleBold: string;
  titleUpIndex: string;
  subTitleBold: string;
  subTitle: string;
  /** The tier in capitals, by which the card is coloured. */
  tariffColorType: string;
}

const partsOfName: Partial<Record<string, keyof TariffName>> = {
  [TariffIds.TITLE]: 'title',
  [TariffIds.TITLE_BOLD]: 'titleBold',
  [TariffIds.TITLE_UP_INDEX]: 'titleUpIndex',
  [TariffIds.SUB_TITLE_BOLD]: 'subTitleBold',
  [TariffIds.SUB_TITLE]: 'subTitle',
};

/**
 * A part without a characteristic stays empty, so a missing offering gives six empty strings.
 */
export function mapProductPurchaseListName(offering?: DescribedOffering | null): TariffName {
  const name = {
    title: '',
    titleBold: '',
    titleUpIndex: '',
    subTitleBold: '',
    subTitle: '',
    tariffColorType: '',
  };
  for (const { id, productSpecCharacteristicValue } of offering?.prodSpecCharValueUse ?? []) {
    const part = partsOfName[id ?? ''];
    // Only the first value is read, and a repeated id overwrites the earlier one.
    if (part) name[part] = productSpecCharacteristicValue?.[0]?.value ?? '';
  }
  // Comes after the loop, because `titleBold` is final only then.
  return { ...name, tariffColorType: name.titleBold.toUpperCase() };
}

export const pickTariffName = ({ title, titleBold }: Pick<TariffName, 'title' | 'titleBold'>) =>
  `${title} ${titleBold}`;

/** The name as reports of purchases take it. */
export const formateTariffName = (name?: string) => name?.replace(' Tarvo', '').replace(/ /g, '-');
