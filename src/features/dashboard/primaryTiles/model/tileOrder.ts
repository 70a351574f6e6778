/*
 * Decides in which order tiles and cards appear. The rows of `order` are turned once, at load,
 * into a map from status to rank, which `getStatusPriority` reads and `sortTileConfigs` sorts by.
 * Within one rank the service number decides.
 */
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import type { TileSubject } from '../tileConfig';

/**
 * The place of a row is the rank; the order inside a row means nothing. The first row has rank 1,
 * `PAYM_LIMITED_DATA` has 2, `FIXED_LINE` has 8, and a status not listed gets 9 and comes last.
 */
const order: string[][] = [
  [
    ...Object.values(Status),
    ...Object.values(SimCardStatus),
    ProductExtendedStatus.KR_TARVO_ROAMING,
    ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA,
  ],
  [
    ProductExtendedStatus.PAYM_UNLIMITED_DATA,
    ProductExtendedStatus.PAYM_LIMITED_DATA,
    ProductExtendedStatus.PAYM_LOW_DATA,
    ProductExtendedStatus.PAYM_ACTIVE_SPEED_BOOSTER,
  ],
  [
    ProductExtendedStatus.PAYG_LIMITED_DATA,
    ProductExtendedStatus.PAYG_LOW_CREDIT,
    ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION,
    ProductExtendedStatus.PAYG_NO_DATA,
    ProductExtendedStatus.PAYG30_NOT_ACTIVE_BENEFIT,
    ProductExtendedStatus.PAYG30_ACTIVE_BENEFIT,
  ],
  [ProductExtendedStatus.KRTV_SUBSCRIPTION],
  [ProductExtendedStatus.ACTIVE_FIXED_INTERNET],
  [ProductExtendedStatus.FMS_LIMITED_DATA, ProductExtendedStatus.FMS_LOW_DATA],
  [ProductExtendedStatus.BASTIONIX],
  [ProductExtendedStatus.FIXED_LINE],
];

/**
 * Should the same string stand in two rows, the later row wins, as a Map keeps the last value set
 * for a key.
 */
const priorities = new Map(
  order.flatMap((statuses, index) => statuses.map((status) => [status, index + 1] as const)),
);

/** The lower number comes first. */
export const getStatusPriority = (status = '') => priorities.get(status) ?? order.length + 1;

/**
 * Missing or unreadable numbers count as 0 and so lead their rank; "0042" counts as 42. Without
 * the fallback, NaN would spoil the comparison in the sort.
 */
const numberOf = ({ serviceNumber = '' }: TileSubject) => parseInt(serviceNumber, 10) || 0;

/** Those that have something to show, by priority and then by number. */
export const sortTileConfigs = <Config extends TileSubject & { item?: unknown }>(
  configs: readonly (Config | undefined)[],
) =>
  configs
    .filter((config): config is Config => Boolean(config?.item))
    .map((config) => ({
      config,
      priority: getStatusPriority(config.status),
      number: numberOf(config),
    }))
    .sort((a, b) => a.priority - b.priority || a.number - b.number)
    .map(({ config }) => config);
