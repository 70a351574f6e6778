/*
 * Turns the status of a TV subscription into a card of the product selector. A table holds a
 * builder for each status it covers; the function at the end looks the status up, runs the builder
 * on the input and adds what ordering and filtering need. The rows about payments come from the
 * builder of the digital subscription's card, so a change there shows here too.
 */
import {
  ProductSelectorProductIcons,
  ProductSelectorStateIcons,
} from '@/graphql/model/productIcons';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import type { ProductSelectorItem } from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import { countChannels, getDevicesText, getTvTitle } from '../../primaryTiles/items/tvItems';
import type { PrimaryTileInputConfig } from '../../primaryTiles/model/tileInput';
import { getUntilText, translate } from '../../primaryTiles/model/tileTexts';
import type { ByStatus } from '../../primaryTiles/tileConfig';
import { numberCard, serviceRow, toTileConfig } from './cardPieces';
import { getKorimoTarvoCardProduct, paymentFailedRow, paymentRow } from './korimoTarvoCardBuilder';

type Builder = (input: PrimaryTileInputConfig) => ProductSelectorItem;

const image = ProductSelectorProductIcons.KRTVTarvo;
/**
 * Only the beginning of a key: `title`, `name` and `footer` are added below, so a search for a
 * whole key does not lead here.
 */
const INACTIVE = 'product_selector_krtv_tarvo_inactive_';

/**
 * A count of 0 is falsy and gives the text for no channels, not "0" with a label.
 */
export const getKRTVTarvoProductSelectorDetails = (channels?: number | string) =>
  countChannels(channels)
    ? `${countChannels(channels)} ${translate('krtv_tarvo_primary_tile_channels')}`
    : translate('krtv_tarvo_primary_tile_no_channels');

const builders: ByStatus<KRTVTarvoBillingStatus | KRTVTarvoProductStatus, Builder> = {
  [KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE]: (input) => ({
    ...numberCard(input.serviceNumber, getTvTitle(input), image),
    products: [
      serviceRow(ProductSelectorStateIcons.KRTVTarvo, getTvTitle(input), {
        detail: getKRTVTarvoProductSelectorDetails(input.channels),
        balance: getDevicesText(input),
      }),
    ],
  }),
  [KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED]: ({ serviceNumber, suspendedDate }) => ({
    ...numberCard(serviceNumber, 'krtv_tarvo_primary_tile_title', image),
    products: [
      getKorimoTarvoCardProduct({
        detail: 'product_selector_krtv_tarvo_cancel_payments_will_be_suspended',
        footer: getUntilText('product_selector_krtv_tarvo_cancel_raised_from', suspendedDate),
      }),
    ],
  }),
  // Built without `numberCard`, so the header has a fixed text where the number would stand, and
  // there is no button that leads to the product.
  [KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION]: ({ serviceNumber }) => ({
    serviceNumber,
    header: { title: `${INACTIVE}title`, name: `${INACTIVE}name`, image },
    products: [paymentRow('krtv_tarvo_inactive_')],
  }),
  [KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED]: (input) => ({
    ...numberCard(input.serviceNumber, getTvTitle(input), image),
    products: [paymentFailedRow(input.renewalDate)],
  }),
  // The number is cleared after the spread, as `numberCard` would set it again otherwise. Header
  // and button keep it, because they were made from it before.
  [KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_IN_PROGRESS]: ({ serviceNumber }) => ({
    ...numberCard(serviceNumber, `${INACTIVE}title`, image),
    serviceNumber: undefined,
    products: [paymentRow('extra_payment_', { footer: `${INACTIVE}footer` })],
  }),
};

/** The card of a TV subscription that is paid by card. */
export function getKRTVTarvoProductSelectorConfig(input: PrimaryTileInputConfig) {
  // Without a status, or with one that the table lacks, the result is undefined and no card is
  // built.
  const build = input.status && builders[input.status];
  return build && toTileConfig(input, build(input));
}
