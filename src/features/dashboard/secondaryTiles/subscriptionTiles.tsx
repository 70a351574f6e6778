/*
 * Shows the next payment of a digital mobile or TV subscription, and offers mobile data to
 * customers who have nothing but TV. Both hooks bring their data to the same small shape and give
 * it to createSubscriptionTile, where the status decides on the footer, the colour and the press.
 * The mobile hook joins the SIM cards with the subscription to get that status, while the TV hook
 * takes it from the billing or the product record. An undefined list means waiting, and an empty
 * one that the card has no such tile.
 */
import { crowns } from '@/core/format/crowns';
import { getMonth, getShortDateWithFullYearUnified } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages, type ThemeImages } from '@/core/theme';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { getSubscriptionName } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { getPaymentStatus } from '@/graphql/model/subscription/lineStatus';
import { Status } from '@/graphql/model/subscription/status';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import type { TileSubject } from '../primaryTiles/tileConfig';
import { isDigitalMobile, isDigitalTv, subscriptionOf } from './isDigitalMobile';
import {
  getAmountBody,
  baseTile,
  imagesOnRed,
  redLook,
  type Tile,
  type Tiles,
  type TileSource,
} from './tileParts';

/**
 * The status may come from any of four enumerations, which lets one function serve mobile and TV.
 * The other fields are optional because the tile can be drawn before they are known.
 */
interface Subscription {
  status?: KRTVTarvoBillingStatus | KRTVTarvoProductStatus | SimCardStatus | Status;
  serviceNumber?: string;
  renewalDate?: string;
  nextPaymentPrice?: number;
}

const TITLE = 'dashboard_secondary_tile_subscription';

/**
 * With a date the text is translated here, as the date has to be added to it. Without one the key
 * of the general request to pay is returned as it is.
 */
const getFooterTextWithDate = (key: string, date?: string) =>
  date
    ? `${Translator.translate(key)} ${getShortDateWithFullYearUnified(date)}`
    : 'secondary_tile_to_pay';

/**
 * A missing date gives an empty footer, not the current month, which could be wrong for the next
 * payment.
 */
const getBillingMonth = (date?: string) => (date ? getMonth(date) : '');

/**
 * Takes the place of the price while the TV is not yet activated.
 */
const getWaitingForActivationKRTVBody = ({ icClockHi }: ThemeImages) => (
  <Icon name={icClockHi} size={47} style={{ alignSelf: 'center' }} />
);

/** The next payment of a mobile or TV subscription; nothing for a status that has no tile. */
export function createSubscriptionTile(
  { status, serviceNumber, renewalDate, nextPaymentPrice }: Subscription,
  { images, ...state }: TileSource,
): Tile | undefined {
  // Worked out once, as the plain and the red tile show the same price in different colours.
  const price = crowns(nextPaymentPrice);
  const withFooter = (text: string): Tile => ({
    ...baseTile(1, state),
    header: { iconName: images.icNumberOneSystem, text: TITLE },
    Body: getAmountBody(price),
    footer: { text },
    onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber }),
  });
  // The red look follows the plain tile to override it, and the header and body come after it
  // because both need versions that can be read on red.
  const inRed = (footer: string): Tile => ({
    ...withFooter(footer),
    ...redLook,
    header: { iconName: imagesOnRed.icNumberOneSystem, text: TITLE },
    Body: getAmountBody(price, { inverted: true }),
  });

  switch (status) {
    // The SIM card still needs attention in these states, so a press leads to its screen instead
    // of the products.
    case SimCardStatus.SIM_ON_THE_WAY:
    case SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION:
    case SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION:
    case SimCardStatus.ESIM_ACTIVATION_PROCESSING:
      return {
        ...withFooter('dashboard_secondary_tile_subscription_notice'),
        onPress: () => navigationAdapter.navigate('MySIMScreen', { serviceNumber }),
      };
    case Status.RENEW_PROCESSING:
      return withFooter('dashboard_secondary_tile_subscription_notice');
    // The renewal date serves as the last day to pay; if it is missing, the footer just asks for
    // payment.
    case Status.PAYMENT_FAILED:
    case KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED:
      return inRed(getFooterTextWithDate('secondary_tile_payment_pay_till_footer', renewalDate));
    // No date is named for a first payment, even if a renewal date is known.
    case Status.FIRST_PAYMENT_FAILED:
      return inRed('secondary_tile_first_payment_failed_footer');
    case Status.SUSPENDED:
    case Status.CANCEL_RAISED:
    case Status.SUSPEND_ORDERED:
    case KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED:
      return withFooter('secondary_tile_suspend_state_footer');
    // In these states the footer is the month of the next payment: a renewal date in May gives the
    // name of May.
    case Status.ACTIVE:
    case Status.TIER_UP_QUEUED:
    case Status.TIER_DOWN:
    case SimCardStatus.SIM_ACTIVE:
    case SimCardStatus.ESIM_ACTIVE:
    case SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING:
    case KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE:
      return withFooter(getBillingMonth(renewalDate));
    case Status.TIER_UP_PROCESSING:
      return withFooter('secondary_tile_tier_up_footer');
    // Setting onPress to undefined removes the action that withFooter has put in, so the tile
    // cannot be pressed.
    case KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION:
      return {
        ...withFooter('dashboard_secondary_tile_subscription_notice_krtv_inactive'),
        Body: getWaitingForActivationKRTVBody(images),
        onPress: undefined,
      };
    // While a payment is running there is no tile.
    case Status.PAYMENT_IN_PROGRESS:
    case Status.OTHER:
    case KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_IN_PROGRESS:
      return undefined;
    default:
      // Checked by the compiler: a new member of the other three enumerations that has no case
      // above fails here. SIM statuses are let through, so a new one of those gets no tile without
      // a warning.
      status satisfies SimCardStatus | undefined;
      return undefined;
  }
}

/** Of the card's own line; a line that has no number yet is the first of the subscription. */
export function useDAVivadSubscriptionTile(active?: TileSubject): Tiles {
  const images = useThemeImages();
  // For any other card both hooks are called without a particular line, and the number is then
  // looked for among the SIM cards.
  const line = isDigitalMobile(active) ? subscriptionOf(active) : undefined;
  const sims = useSimCard(line);
  const { subscriptionData, ...subscription } = useSubscription(line);
  const { isLoading, isError } = useSourceState(sims, subscription);
  // The price is known without the SIM card.
  if (isLoading && !subscriptionData) return undefined;

  const serviceNumber =
    line?.customServiceNumber ?? sims.simCardData.find((card) => card.serviceNumber)?.serviceNumber;
  // Keeps the tile on its own card: if the number found is 222, a card with 111 gets none. A card
  // with an empty number passes, since it may be the line that still waits for one.
  if (active?.serviceNumber !== serviceNumber && active?.serviceNumber !== '') return [];

  // The SIM cards and the subscription are judged together, which is why a SIM status can reach
  // the switch above.
  const status = getPaymentStatus(sims.simCardData, subscriptionData?.status);
  // Once the subscription is known, SIM cards that are loading or have failed do not show on the
  // tile. Both states count just while there is no price to show.
  const tile = createSubscriptionTile(
    { ...subscriptionData, status, serviceNumber },
    {
      images,
      isLoading: !subscriptionData && (sims.isLoading || subscription.isLoading),
      isError: !subscriptionData && isError,
      refetch: retryFailedQueries,
    },
  );
  // Tells that something is still on its way although the tile is drawn. With the subscription
  // ready and the SIM cards loading, the tile has isLoading false and isAwaited true.
  return tile ? [{ ...tile, isAwaited: isLoading }] : [];
}

/** Offers mobile data to those who have nothing but TV. */
const getKRTVOnlyTile = ({ images, ...state }: TileSource): Tile => ({
  ...baseTile(7, state),
  header: { iconName: images.icAcceleration, text: 'dashboard_secondary_tile_krtv_only_title' },
  Body: getAmountBody('5G', {
    trailing: 'dashboard_secondary_tile_krtv_only_body',
  }),
  footer: { text: 'dashboard_secondary_tile_krtv_only_footer' },
  onPress: () => navigationAdapter.navigate('TariffPurchaseNewCustomer'),
});

/**
 * The billing status goes before the product status, which is used when billing has none. The
 * price depends on the product alone: with a cancellation raised, a next payment of 199 is shown
 * as 0, as nothing more is to be paid.
 */
function getSubscriptionTileInfo({ serviceNumber, productInfo, billingInfo }: KRTVTarvoRecord) {
  const isEnding = productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED;
  return {
    status: billingInfo.status ?? productInfo.status,
    serviceNumber,
    renewalDate: billingInfo.renewalDate,
    nextPaymentPrice: isEnding ? 0 : billingInfo.nextPaymentPrice,
  };
}

export function useKRTVTarvoSubscriptionConfig(active?: TileSubject): Tiles {
  const images = useThemeImages();
  const { products, allUserProducts, baOrders, ...query } = useKRTVTarvo();
  const { isLoading, isError } = useSourceState(query);
  // This check stands before the one for loading, so cards that are not TV are answered at once
  // and do not hold up the dashboard.
  if (!isDigitalTv(active)) return [];
  if (isLoading) return undefined;
  // The TV is matched by number, and one without a number matches a card without one.
  const tv = products.find(({ serviceNumber }) => serviceNumber === active?.serviceNumber);
  if (!tv) return [];

  const source = { images, isLoading: query.isLoading, isError, refetch: retryFailedQueries };
  const tile = createSubscriptionTile(getSubscriptionTileInfo(tv), source);
  // Each product has to be TV, and the first order must have no category named mobile, or mobile
  // data would be offered to someone who has just ordered it. An unknown list of products makes no
  // offer; an empty one passes the test.
  const hasOnlyTv =
    allUserProducts?.products?.every(
      (product) => getSubscriptionName(product) === SubscriptionType.KrtvSubscription,
    ) && !baOrders?.productOrder?.[0]?.category?.some(({ name }) => name === 'mobile');
  // The two tiles are independent, so the offer can appear even when the status of the TV gives no
  // tile. The payment comes first when both are there.
  return [...(tile ? [tile] : []), ...(hasOnlyTv ? [getKRTVOnlyTile(source)] : [])];
}
