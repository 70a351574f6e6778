/*
 * Builds the tiles of mobile lines for prepaid data, for roaming and for a running speed booster.
 * Each builder hands its fields to `mobileTile`, which puts them over the shared ones of
 * `productTile`, so whatever a builder sets wins. Body and bar come from the allowance helpers,
 * while the status of the config picks the dot and the footer. An item mixes finished texts from
 * `translate` with bare catalogue keys, which `TileItem` permits.
 */
import { capitalizeFirst } from '@/core/language/text';
import { PrimaryTileIcons } from '@/graphql/model/productIcons';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { invalidateProductsExtended } from '@/graphql/products/productsExtended';
import type { PrimaryTileInputConfig } from '../model/tileInput';
import { getCreditExpirationText, getCreditText, translate } from '../model/tileTexts';
import type { TileItem } from '../tileConfig';
import { allowance, dataAllowance, line, productTile } from './productTile';

/**
 * The default icon stands before the spread, so an item with an icon of its own would replace it.
 */
export const mobileTile = ({ serviceNumber }: PrimaryTileInputConfig, item: TileItem) =>
  productTile(serviceNumber, { icon: PrimaryTileIcons.MobileTarvo, ...item });

/**
 * Returns a finished text, not a key. A status without a case gets an empty footer.
 */
function getPayGoFooter(config: PrimaryTileInputConfig) {
  switch (config.status) {
    case ProductExtendedStatus.PAYG_LOW_CREDIT:
      return translate('low_credit_title');
    case ProductExtendedStatus.PAYG_LIMITED_DATA:
      return getCreditText(config);
    case ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION:
      return getCreditExpirationText(config);
    default:
      return '';
  }
}

export const getPayGoConfig = (config: PrimaryTileInputConfig) =>
  mobileTile(config, {
    titleText: 'primary_tile_mobile_data_title',
    ...dataAllowance(config),
    status: config.status === ProductExtendedStatus.PAYG_LIMITED_DATA ? 'Active' : 'Inactive',
    footerText: getPayGoFooter(config),
  });

/**
 * Gives dot and footer together, since the same status decides both.
 */
function getRoamingFooter(status?: string, countryCode?: string): TileItem {
  // Tests the code, not the name it is given: without a code the key with `_default` is used and
  // the country is left out altogether.
  const withCountry = (key: string, country: string) =>
    countryCode ? capitalizeFirst(translate(key, { country })) : translate(`${key}_default`);
  // The two lookups fall back in a chain. For a code "XX" that the catalogue lacks, `name` becomes
  // "XX", and `place` then takes that over as its own default.
  const name = translate(`country_${countryCode}`, { defaultValue: countryCode ?? '' });
  // Only Czech declines a country's name.
  const place = translate(`in_country_${countryCode}`, { defaultValue: name });
  switch (status) {
    case ProductExtendedStatus.PAYG_ROAMING:
    case ProductExtendedStatus.PAYM_ROAMING:
    case ProductExtendedStatus.KR_TARVO_ROAMING:
      return { status: 'Active', footerText: withCountry('dashboard_roaming_footer', place) };
    case ProductExtendedStatus.PAYM_ROAMING_LOW_DATA:
    case ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA:
      return {
        status: 'Inactive',
        footerText: withCountry('primary_tile_roaming_low_data_footer', place),
      };
    // Takes the plain `name` where the cases above take `place`, so the sentence behind this key
    // has to fit an undeclined country.
    case ProductExtendedStatus.KR_TARVO_ROAMING_NO_DATA:
      return {
        status: 'Inactive',
        footerText: withCountry('primary_tile_roaming_no_data_footer', name),
      };
    case ProductExtendedStatus.PAYG_ROAMING_LOW_CREDIT:
      return { status: 'Inactive', footerText: translate('low_credit_title') };
    default:
      return { status: 'Inactive', footerText: '' };
  }
}

/**
 * Without roaming data the body is a fixed line and no `value` is set, so there is no bar.
 * Otherwise a missing `consumptionRoaming` still gives a body, which `getLimitedDataBody` words
 * for unknown amounts.
 */
export function getRoamingConfig(config: PrimaryTileInputConfig, countryCode?: string) {
  const { remaining, total, remainingInPercentage } = config.consumptionRoaming ?? {};
  return mobileTile(config, {
    titleText: 'roaming_data_primary_tile_header',
    ...(config.status === ProductExtendedStatus.KR_TARVO_ROAMING_NO_DATA
      ? { bodyItems: line('primary_tile_payg_no_data_body') }
      : allowance(remaining, total, remainingInPercentage)),
    ...getRoamingFooter(config.status, countryCode),
  });
}

/**
 * Without an end time the last spread adds nothing, and the tile has neither footer nor countdown.
 */
export const getSpeedBoosterConfig = (config: PrimaryTileInputConfig) =>
  mobileTile(config, {
    titleText: 'unlimited_data_primary_tile_header',
    ...dataAllowance(config),
    status: 'Active',
    ...(config.speedBoosterEndDateTime && {
      footerText: 'primary_tile_active_speed_booster_footer',
      countdown: {
        until: config.speedBoosterEndDateTime,
        // What the tile shows is out of date once the booster ends, so the extended products of
        // this number are invalidated then.
        onEnd: () => void invalidateProductsExtended(config.serviceNumber),
      },
    }),
  });
