/*
 * Turns the state of a product, subscription, SIM card or TV service into the content of its
 * dashboard tile. One table maps each status to a builder; the small helpers above it supply
 * defaults that the builders share. getPrimaryTileConfig looks up the builder, runs it and adds
 * the tile's subject and the roaming data left. getLineTile goes through the same path up to
 * twice, first with the status of the line and then with that of the subscription.
 */
import { formatUnitOfMeasurement } from '@/core/format/quantity';
import { PrimaryTileIcons } from '@/graphql/model/productIcons';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import {
  getPayGoConfig,
  getRoamingConfig,
  getSpeedBoosterConfig,
  mobileTile,
} from './items/mobileItems';
import { dataAllowance, line, productTile } from './items/productTile';
import {
  getActiveConfig,
  getCancelRaisedConfig,
  getRenewProcessingConfig,
  getSimConfig,
  getSuspendedConfig,
  type TileTheme,
} from './items/subscriptionItems';
import { getKRTVTarvoActiveConfig, getPostpaidTvConfig, orderedTvItem } from './items/tvItems';
import {
  createPrimaryTileInputConfig,
  type PrimaryTileInputConfig,
  type TileSource,
} from './model/tileInput';
import { roundUpData, translate, withLabel } from './model/tileTexts';
import {
  getTileSubject,
  type ByStatus,
  type TileConfig,
  type TileItem,
  type TileStatus,
} from './tileConfig';

/**
 * All builders are called with these three arguments in this order; one that needs fewer leaves
 * out the rest. A function put straight into the table must therefore accept the theme second.
 */
type Builder = (input: PrimaryTileInputConfig, theme?: TileTheme, countryCode?: string) => TileItem;

const speedOf = (input: PrimaryTileInputConfig) => formatUnitOfMeasurement(input.downloadSpeed);

/**
 * The item is spread over the defaults, so a builder names only what differs: low data replaces
 * status and footer but keeps the title.
 */
const postpaid = (input: PrimaryTileInputConfig, item: TileItem) =>
  mobileTile(input, {
    titleText: 'unlimited_data_primary_tile_header',
    status: 'Active',
    footerText: withLabel('unlimited_data_primary_tile_footer', speedOf(input)),
    ...item,
  });

/**
 * The data allowance is filled in before the item, so the builders below add just status and
 * footer.
 */
const wireless = (input: PrimaryTileInputConfig, item: TileItem) =>
  productTile(input.serviceNumber, {
    icon: PrimaryTileIcons.InternetTarvo,
    titleText: 'primary_tile_fms_header',
    ...dataAllowance(input),
    ...item,
  });

/**
 * The prefix makes all three keys: "fixed_line_" gives "fixed_line_primary_tile_header",
 * "fixed_line_primary_tile_body" and "fixed_line_primary_tile_footer". A new service needs these
 * texts in the catalogue.
 */
const service =
  (texts: string, icon: TileItem['icon']): Builder =>
  ({ serviceNumber }) =>
    productTile(serviceNumber, {
      icon,
      titleText: `${texts}primary_tile_header`,
      bodyItems: line(`${texts}primary_tile_body`),
      status: 'Active',
      footerText: `${texts}primary_tile_footer`,
    });

/**
 * Binds the text prefix early, so that the table holds a builder that still waits for its input.
 */
const sim =
  (texts: string): Builder =>
  (input) =>
    getSimConfig(texts, input);

/**
 * Drops the theme, since getRoamingConfig takes the country code as its second argument. Placed in
 * the table directly, it would get the theme there.
 */
const roaming: Builder = (input, _, countryCode) => getRoamingConfig(input, countryCode);
const activeSubscription: Builder = (input) => getActiveConfig(input.serviceNumber, input.speed);
const activeTv: Builder = (input) => getKRTVTarvoActiveConfig(input, input.serviceNumber);

/**
 * An entry of undefined states that the status has no tile; the lookup treats it just like a
 * status that is not listed. Several statuses share one builder on purpose of content: a failed
 * payment, for example, gets the same tile as an active subscription.
 */
const builders: ByStatus<Exclude<TileStatus, `${SimCardStatus}`>, Builder> = {
  [ProductExtendedStatus.PAYM_UNLIMITED_DATA]: (input) =>
    postpaid(input, { bodyItems: line('unlimited_data_primary_tile_body') }),
  [ProductExtendedStatus.PAYM_LIMITED_DATA]: (input) => postpaid(input, dataAllowance(input)),
  [ProductExtendedStatus.PAYM_LOW_DATA]: (input) =>
    postpaid(input, {
      ...dataAllowance(input),
      status: 'Inactive',
      footerText: 'primary_tile_paym_low_data_footer',
    }),
  [ProductExtendedStatus.PAYM_ACTIVE_SPEED_BOOSTER]: getSpeedBoosterConfig,

  [ProductExtendedStatus.PAYM_ROAMING]: roaming,
  [ProductExtendedStatus.PAYM_ROAMING_LOW_DATA]: roaming,
  [ProductExtendedStatus.PAYG_ROAMING]: roaming,
  [ProductExtendedStatus.PAYG_ROAMING_LOW_CREDIT]: roaming,
  [ProductExtendedStatus.KR_TARVO_ROAMING]: roaming,
  [ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA]: roaming,
  [ProductExtendedStatus.KR_TARVO_ROAMING_NO_DATA]: roaming,

  [ProductExtendedStatus.PAYG_LIMITED_DATA]: getPayGoConfig,
  [ProductExtendedStatus.PAYG_LOW_CREDIT]: getPayGoConfig,
  [ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION]: getPayGoConfig,
  [ProductExtendedStatus.PAYG_NO_DATA]: (input) =>
    mobileTile(input, {
      titleText: 'primary_tile_payg_no_data_tile',
      bodyItems: line('primary_tile_payg_no_data_body'),
      status: 'Inactive',
      footerText: 'primary_tile_payg_no_data_footer',
    }),
  [ProductExtendedStatus.PAYG30_NOT_ACTIVE_BENEFIT]: (input) =>
    mobileTile(input, {
      titleText: 'primary_tile_payg30_not_active_benefit_header',
      bodyItems: line('primary_tile_payg30_not_active_benefit_body'),
      status: 'Inactive',
      footerText: 'primary_tile_payg30_not_active_benefit_footer',
    }),
  [ProductExtendedStatus.PAYG30_ACTIVE_BENEFIT]: (input) =>
    mobileTile(input, {
      titleText: 'primary_tile_payg30_active_benefit_header',
      ...dataAllowance(input),
      status: 'Inactive',
      footerText: 'primary_tile_payg30_active_benefit_footer',
    }),

  [ProductExtendedStatus.FMS_LIMITED_DATA]: (input) => {
    // Without a speed the footer stays empty instead of becoming a sentence with a gap in it.
    const speed = speedOf(input);
    return wireless(input, {
      status: 'Active',
      footerText: speed && translate('primary_tile_fms_limited_data_footer', { speed }),
    });
  },
  [ProductExtendedStatus.FMS_LOW_DATA]: (input) =>
    wireless(input, { status: 'Inactive', footerText: 'primary_tile_fms_low_data_footer' }),
  // The body takes the first text that is not empty: the labelled speed, then the product name,
  // then the title. The || matters here, as ?? would let an empty text through.
  [ProductExtendedStatus.ACTIVE_FIXED_INTERNET]: (input) =>
    productTile(input.serviceNumber, {
      icon: PrimaryTileIcons.InternetTarvo,
      titleText: 'primary_tile_fixed_internet_title',
      bodyItems: line(
        withLabel('primary_tile_fixed_internet_body', speedOf(input)) ||
          input.productName ||
          'primary_tile_fixed_internet_title',
      ),
      status: 'Active',
      footerText: 'primary_tile_fixed_internet_footer',
    }),
  [ProductExtendedStatus.KRTV_SUBSCRIPTION]: getPostpaidTvConfig,
  [ProductExtendedStatus.KRTV_SUBSCRIPTION_OUTAGE]: undefined,
  [ProductExtendedStatus.BASTIONIX]: service('bastionix_', PrimaryTileIcons.Bastionix),
  [ProductExtendedStatus.FIXED_LINE]: service('fixed_line_', PrimaryTileIcons.FixedLine),

  [Status.ACTIVE]: activeSubscription,
  [Status.SUSPEND_ORDERED]: activeSubscription,
  [Status.TIER_DOWN]: activeSubscription,
  [Status.TIER_UP_QUEUED]: activeSubscription,
  [Status.TIER_UP_PROCESSING]: activeSubscription,
  [Status.FIRST_PAYMENT_FAILED]: activeSubscription,
  [Status.PAYMENT_FAILED]: activeSubscription,
  [Status.SUSPENDED]: ({ serviceNumber }, theme) => getSuspendedConfig(serviceNumber, theme),
  [Status.CANCEL_RAISED]: getCancelRaisedConfig,
  [Status.RENEW_PROCESSING]: getRenewProcessingConfig,
  [Status.PAYMENT_IN_PROGRESS]: undefined,
  // Sets neither a status nor a footer; the tariff name is the whole body.
  [Status.OTHER]: ({ serviceNumber, tariffName = '' }) =>
    productTile(serviceNumber, {
      icon: PrimaryTileIcons.MobileTarvo,
      titleText: 'active_davivad_subscription_primary_tile_header',
      bodyItems: line(tariffName),
    }),

  [SimCardStatus.SIM_ON_THE_WAY]: sim('sim_on_the_way_'),
  [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION]: sim('esim_profile_not_ready_'),
  [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION]: sim('esim_profile_ready_for_activation_'),

  [KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE]: activeTv,
  [KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED]: activeTv,
  [KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED]: activeTv,
  [KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_IN_PROGRESS]: undefined,
  // Hands out the same object on every call, so nobody may change the item afterwards.
  [KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION]: () => orderedTvItem,
};

/** Nothing for a status that has no tile. */
export function getPrimaryTileConfig(
  input: PrimaryTileInputConfig,
  theme?: TileTheme,
  roamingCountryCode?: string,
): TileConfig | undefined {
  // Without a status, or with one that has no builder, the item is undefined and the function
  // stops below before a subject is made.
  const item = input.status && builders[input.status]?.(input, theme, roamingCountryCode);
  if (!item) return undefined;
  // The item follows the spread, so the subject cannot replace it. The roaming amount is worked
  // out for every tile, roaming or not, and may have no consumption to start from.
  return {
    ...getTileSubject(input),
    item,
    remainingConsumptionRoaming: roundUpData(input.consumptionRoaming?.remaining),
  };
}

/** Of a line that stands so; a SIM card without a tile leaves it to its subscription. */
export function getLineTile(
  status: TileStatus | undefined,
  subscription: TileSource,
  theme?: TileTheme,
) {
  // Each try builds its input anew, because the status is part of the source. No country code is
  // passed on, so a roaming builder reached this way gets none.
  const tileOf = (source: TileSource) =>
    getPrimaryTileConfig(createPrimaryTileInputConfig(source), theme);
  // The line's status is spread last and replaces the subscription's for the first try. With a SIM
  // card on its way, that try gives the SIM tile and the subscription is not asked. A blocked SIM
  // has no builder, so an active subscription then shows its own tile. If neither has one, the
  // result is undefined.
  return tileOf({ ...subscription, status }) ?? tileOf(subscription);
}
