/*
 * Builds the tiles of TV subscriptions, with the number of channels as body. The two builders
 * share `getKRTVTarvoBodyItems` and differ in title and footer, whereas the tile of an ordered
 * subscription is a constant, as nothing in it depends on input. Channels may come as a number or
 * as text and are reduced to a whole number before they are shown.
 */
import { integerPart } from '@/core/format/quantity';
import { PrimaryTileIcons } from '@/graphql/model/productIcons';
import type { PrimaryTileInputConfig } from '../model/tileInput';
import { translate } from '../model/tileTexts';
import type { BodyItem, TileItem } from '../tileConfig';
import { productTile } from './productTile';

/** The tariff may have the word behind the number already. */
export const countChannels = (channels: number | string = 0) => integerPart(channels) || 0;

/**
 * An empty name stands as it is, because `??` gives way only to null and undefined.
 */
export const getTvTitle = ({ productName }: PrimaryTileInputConfig) =>
  productName ?? 'krtv_tarvo_primary_tile_title';

/**
 * The number goes in as `count`, and a missing one is told as 0.
 */
export const getDevicesText = ({ connectedDevices = 0 }: PrimaryTileInputConfig) =>
  translate('krtv_tarvo_primary_tile_devices', { count: connectedDevices });

/**
 * Number and word are separate items so that the word can be smaller. The number stands in
 * `i18nKey` as plain text: 120 gives "120" and then the word, while 0 or nothing gives the single
 * line about no channels.
 */
export const getKRTVTarvoBodyItems = (channels?: number | string): BodyItem[] =>
  countChannels(channels)
    ? [
        { key: 0, i18nKey: String(countChannels(channels)) },
        {
          key: 1,
          i18nKey: 'krtv_tarvo_primary_tile_channels',
          style: { fontSize: 14, lineHeight: 28, marginLeft: 5 },
        },
      ]
    : [{ key: 0, i18nKey: 'krtv_tarvo_primary_tile_no_channels' }];

/**
 * Subtitle and press use the `serviceNumber` argument; the one inside `config` is not read.
 */
export const getKRTVTarvoActiveConfig = (config: PrimaryTileInputConfig, serviceNumber?: string) =>
  productTile(serviceNumber, {
    icon: PrimaryTileIcons.KRTVTarvo,
    titleText: getTvTitle(config),
    bodyItems: getKRTVTarvoBodyItems(config.channels),
    status: 'Active',
    footerText: getDevicesText(config),
  });

/**
 * Takes the number from the config itself and has a fixed footer, so connected devices are not
 * mentioned.
 */
export const getPostpaidTvConfig = ({ serviceNumber, channels }: PrimaryTileInputConfig) =>
  productTile(serviceNumber, {
    icon: PrimaryTileIcons.KRTVTarvo,
    titleText: 'krtv_primary_tile_header',
    bodyItems: getKRTVTarvoBodyItems(channels),
    status: 'Active',
    footerText: 'primary_tile_krtv_active_footer',
  });

/**
 * One object shared by all who import it, so spread it into a new one instead of changing it. It
 * has no `onPress` and no number.
 */
export const orderedTvItem: TileItem = {
  isActiveCard: true,
  icon: PrimaryTileIcons.NumberOne,
  titleText: 'krtv_tarvo_primary_tile_inactive_title',
  bodyItems: [
    {
      key: 0,
      i18nKey: 'krtv_tarvo_primary_tile_inactive_body',
      style: { fontSize: 24, lineHeight: 32 },
    },
  ],
  status: 'Inactive',
  footerText: 'krtv_tarvo_primary_tile_inactive_footer',
};
