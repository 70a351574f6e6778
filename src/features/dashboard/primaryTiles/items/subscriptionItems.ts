/*
 * Builds the tiles of the digital subscription and its SIM card, one builder for each state. They
 * mostly go through `stateTile`, which forms the keys of header, body and footer from one prefix
 * and lets the builder's own fields replace them. The multisubscription flag switches several
 * tiles between two looks. It is read while a tile is built, so a finished tile does not follow a
 * later change and has to be built again.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors } from '@/core/theme';
import { PrimaryTileIcons } from '@/graphql/model/productIcons';
import type { PrimaryTileInputConfig } from '../model/tileInput';
import { getUntilText, translate } from '../model/tileTexts';
import type { TileItem } from '../tileConfig';
import { line, openProduct, productTile } from './productTile';

export interface TileTheme {
  colors: { backgroundGradientColors?: readonly string[] };
}

/**
 * Asks the flag and counts nothing. This is a plain function and not a hook, so a component that
 * draws these tiles must watch the flag itself, as `useDigitalSubscription` does.
 */
export const hasSeveralSubscriptions = () =>
  isFeatureAllowed(FeatureFlagEnum.BPU_2370_MULTISUBSCRIPTION_DASHBOARD);

/** The texts of these tiles have keys with a common beginning. */
const stateTile = (texts: string, onPress: () => void, item: TileItem): TileItem => ({
  isActiveCard: true,
  icon: PrimaryTileIcons.NumberOne,
  titleText: `${texts}primary_tile_header`,
  bodyItems: line(`${texts}primary_tile_body`),
  footerText: `${texts}primary_tile_footer`,
  status: 'Neutral',
  onPress,
  ...item,
});

/**
 * `speed` appears only in the look for several subscriptions, as its footer; the other look has a
 * footer from the catalogue and ignores it.
 */
export const getActiveConfig = (serviceNumber?: string, speed = '') =>
  hasSeveralSubscriptions()
    ? productTile(serviceNumber, {
        icon: PrimaryTileIcons.MobileTarvo,
        titleText: 'active_davivad_subscription_primary_tile_header_multi',
        bodyItems: line('active_davivad_subscription_primary_tile_body_multi'),
        status: 'Active',
        footerText: speed,
      })
    : stateTile('active_davivad_subscription_', openProduct(serviceNumber), {
        icon: PrimaryTileIcons.NumberOneWhite,
        status: 'ActiveLight',
        bgColors: [Colors.digitalGreen, Colors.digitalLightGreen],
        textColor: Colors.white,
        footerTextColor: Colors.white,
      });

/**
 * Returns only colours and icon, to be spread over a tile that already has its texts.
 */
export function getWarningModalProps(theme?: TileTheme): TileItem {
  // Two equal colours keep the shape of a gradient when the theme brings none. The copy made below
  // matters, because `reverse` works in place and would otherwise turn round the theme's own
  // array.
  const gradient = theme?.colors.backgroundGradientColors ?? [Colors.white, Colors.white];
  const textColor = theme ? Colors.white : Colors.black;
  return {
    bgColors: [...gradient].reverse(),
    textColor,
    footerTextColor: textColor,
    icon: theme ? PrimaryTileIcons.NumberOneWhite : PrimaryTileIcons.NumberOne,
  };
}

/**
 * With the flag on, header and footer take their `_multi` keys while the body keeps the key made
 * from the prefix, and `theme` has no effect.
 */
export const getSuspendedConfig = (serviceNumber?: string, theme?: TileTheme) =>
  stateTile(
    'suspended_davivad_subscription_',
    openProduct(serviceNumber),
    hasSeveralSubscriptions()
      ? {
          titleText: 'suspended_davivad_subscription_primary_tile_header_multi',
          footerText: 'suspended_davivad_subscription_primary_tile_footer_multi',
          status: 'Inactive',
        }
      : { status: 'ActiveLight', ...getWarningModalProps(theme) },
  );

/**
 * Without a `suspendedDate` the footer is an empty string, which still replaces the key that
 * `stateTile` would have set.
 */
export const getCancelRaisedConfig = ({ serviceNumber, suspendedDate }: PrimaryTileInputConfig) =>
  stateTile('cancel_raised_davivad_subscription_', openProduct(serviceNumber), {
    footerText: getUntilText(
      'cancel_raised_davivad_subscription_primary_tile_footer',
      suspendedDate,
    ),
  });

/**
 * The empty item leaves each default of `stateTile` in place, so the prefix alone decides the
 * texts.
 */
export const getRenewProcessingConfig = ({ serviceNumber }: PrimaryTileInputConfig) =>
  stateTile('renew_processing_davivad_subscription_', openProduct(serviceNumber), {});

export const openSim = (serviceNumber?: string) => () =>
  navigationAdapter.navigate('MySIMScreen', { serviceNumber });

/**
 * `texts` must end with its underscore, as the key is formed by plain joining. The title is
 * translated here, since a bare key could not carry the tariff name behind it. A press leads to
 * the SIM screen, not to the product.
 */
export function getSimConfig(
  texts: string,
  { tariffName = '', serviceNumber }: PrimaryTileInputConfig,
) {
  const isOneOfSeveral = hasSeveralSubscriptions();
  return stateTile(texts, openSim(serviceNumber), {
    titleText: `${translate(`${texts}primary_tile_header`)} ${isOneOfSeveral ? tariffName : ''}`,
    status: isOneOfSeveral ? 'Inactive' : 'Neutral',
  });
}
