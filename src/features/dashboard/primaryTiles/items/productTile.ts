import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import type { FormattedValue } from '@/core/format/quantity';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import type { PrimaryTileInputConfig } from '../model/tileInput';
import { getLimitedDataBody, isUnlimited } from '../model/tileTexts';
import type { TileItem } from '../tileConfig';

export const line = (i18nKey: string) => [{ i18nKey }];

export const openProduct = (serviceNumber?: string) => () =>
  navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber });

/** What the tiles of all products share: the number, and the way to the product. */
export const productTile = (serviceNumber: string | undefined, item: TileItem): TileItem => ({
  isActiveCard: true,
  subTitle: krPhoneNumberFormatter(serviceNumber ?? ''),
  onPress: openProduct(serviceNumber),
  ...item,
});

/** How much is left, in words and as a bar; an allowance without a limit says only that. */
export const allowance = (
  remaining?: FormattedValue,
  total?: FormattedValue,
  percent?: number,
): TileItem =>
  isUnlimited(total)
    ? { bodyItems: line('unlimited_data_primary_tile_body') }
    : {
        bodyItems: [
          {
            i18nKey: getLimitedDataBody(remaining, total),
            style: { fontSize: Metrics.QMA12.bodyTextSize },
          },
        ],
        value: percent,
      };

export const dataAllowance = (config: PrimaryTileInputConfig) =>
  allowance(config.remainingConsumption, config.totalConsumption, config.consumptionPercentage);
