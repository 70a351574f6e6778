/*
 * Makes the two tiles for prepaid cards: the credit that is left, and an offer to top up when it
 * is running out. The credit tile reads the usage of the card's number, takes the money buckets
 * from it and lets getFooter choose the most important message. The top-up tile reads no usage and
 * relies on the status that the card already has. Both hooks answer with an empty list when their
 * tile does not apply.
 */
import { DEFAULT_MONEY_UNIT, LOW_CREDIT_VALUE } from '@/core/config/domainConstants';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { crowns } from '@/core/format/crowns';
import { amountFormatter } from '@/core/format/money';
import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages, type ThemeImages } from '@/core/theme';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { ProductTypes } from '@/graphql/model/productTypes';
import { getBucketByType, type Buckets } from '@/graphql/model/usage/buckets';
import { getUsageRecord } from '@/graphql/model/usage/usageRecord';
import { UsageType } from '@/graphql/model/usage/usageTypes';
import { useSubscriberUsageConsumption } from '@/graphql/usage/usageConsumption';
import { HighlightsTexts } from '@/kestrel/libs/homepage/highlights/HighlightsTexts';
import { Translator } from '@/packages/foundation/services/translator';
import type { TileSubject } from '../primaryTiles/tileConfig';
import { getAmountBody, baseTile, textSizes, type Tile, type TileSource } from './tileParts';

/**
 * The first message that fits wins: extra credit, then low credit, then the date until which the
 * credit is valid. With 50 of extra credit the footer speaks of that, even if the main credit is
 * low.
 */
function getFooter(buckets: Buckets, images: ThemeImages) {
  const credit = getBucketByType(buckets, UsageType.MONEY_CREDIT);
  const extra = getBucketByType(buckets, UsageType.MONEY_EXTRACREDIT)?.remainingValue;
  // A missing amount becomes NaN, which is not greater than zero, so no bucket and an empty bucket
  // are treated alike.
  if (Number(extra?.amount) > 0) {
    const label = Translator.translate('secondary_tile_pay_go_extra_credit_footer');
    return { text: `${crowns(extra?.amount, Math.floor)} ${label}` };
  }
  // An unknown credit counts as infinite, so missing data does not raise a warning. A credit
  // exactly at the limit is not low yet.
  if ((credit?.remainingValue?.amount ?? Infinity) < LOW_CREDIT_VALUE) {
    return { text: 'secondary_tile_pay_go_low_credit_footer', iconName: images.icDisconnected };
  }
  // If no date comes out, the empty value itself becomes the text, and the sentence is not
  // translated with a gap in it.
  const validToDate = getShortDateWithFullYearUnified(credit?.validFor?.endDateTime ?? '');
  return {
    text:
      validToDate &&
      Translator.translate('secondary_tile_pay_go_normal_credit_footer', [], { validToDate }),
  };
}

/**
 * The body shows the main credit alone, rounded down; extra credit is not added to it and appears
 * in the footer.
 */
export const mapPayGoCreditTile = (
  buckets: Buckets,
  serviceNumber: string,
  { images, ...state }: TileSource,
): Tile => ({
  ...baseTile(5, state),
  header: { iconName: images.topUpPrePaid, text: 'secondary_tile_pay_go_header' },
  Body: getAmountBody(
    crowns(getBucketByType(buckets, UsageType.MONEY_CREDIT)?.remainingValue?.amount, Math.floor),
  ),
  footer: getFooter(buckets, images),
  onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber }),
});

export function usePrePaidCreditConfig({ productType, baNumber, serviceNumber }: TileSubject = {}) {
  const images = useThemeImages();
  const isPrepaid = productType === ProductTypes.PREPAID;
  // The hook has to run on each render, whatever the card, so the product type is passed as its
  // second argument instead of returning before it.
  const usage = useSubscriberUsageConsumption(serviceNumber, !isPrepaid);
  if (!isPrepaid || !baNumber || !serviceNumber) return [];

  const buckets = getUsageRecord(usage.data);
  // This hook does not wait: while usage is loading the tile is there already, and the query's
  // state goes to it together with the images.
  return [mapPayGoCreditTile(buckets?.bucketRefOrValue, serviceNumber, { ...usage, images })];
}

/**
 * The amount shown on the offer. It is not passed to the top-up dialog, so changing it here
 * changes just the text.
 */
const SUGGESTED_TOP_UP = { amount: 300, units: DEFAULT_MONEY_UNIT };

/**
 * Typed as unknown so that includes accepts the status of whatever card is active, even a missing
 * one.
 */
const runningOut: unknown[] = [
  ProductExtendedStatus.PAYG_LOW_CREDIT,
  ProductExtendedStatus.PAYG_LIMITED_DATA,
  ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION,
];

function createPrePaidContextTile(images: ThemeImages, openTopUpModal: () => void): Tile {
  const text = `+ ${amountFormatter(SUGGESTED_TOP_UP)}`;
  return {
    ...baseTile(7),
    header: { iconName: images.icTopUpSystem, text: 'secondary_tile_credit_top_up_header' },
    Body: <HighlightsTexts text={text} numberOfLines={1} textStyle={textSizes.offer} />,
    footer: { text: 'secondary_tile_credit_top_up_footer' },
    onPress: openTopUpModal,
  };
}

export function usePrePaidContextConfig(active?: TileSubject) {
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  const canTopUp = useFeatureFlag(UnleashFF.BPU_1336_TOP_UP);
  // Without an active card the status is undefined, which is not in the list, so there is no tile.
  if (!canTopUp || !runningOut.includes(active?.status)) return [];
  return [createPrePaidContextTile(images, () => openModal(ModalEnum.TOP_UP))];
}
