/*
 * Shows the data speed of a digital subscription and turns its status into the action that makes
 * sense at that moment. The hook reads the subscription of the card in front and passes it to
 * createSpeedTile with a callback that opens dialogs for the card's number. The tile is built from
 * one basic version, of which each status replaces the parts it needs. A status without a tile
 * gives undefined, which the hook turns into an empty list.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Fonts, useThemeImages } from '@/core/theme';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import { Status } from '@/graphql/model/subscription/status';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { HighlightsTexts } from '@/kestrel/libs/homepage/highlights/HighlightsTexts';
import { withLabel } from '../primaryTiles/model/tileTexts';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import type { TileSubject } from '../primaryTiles/tileConfig';
import { isDigitalMobile, subscriptionOf } from './isDigitalMobile';
import {
  getAmountBody,
  baseTile,
  renderTileWithBoldTextBody,
  textSizes,
  type Tile,
  type Tiles,
  type TileSource,
} from './tileParts';

/**
 * The number is added separately because it comes from the card and not from the subscription.
 */
type Subscription = Pick<
  SubscriptionViewModel,
  'speed' | 'status' | 'tariffChangeEligibility' | 'tierDownSpeed'
> & { serviceNumber?: string };
/**
 * The callback accepts these two dialogs alone, which keeps it from being used for one that needs
 * other parameters.
 */
type Offer = ModalEnum.CHANGE_SUBSCRIPTION | ModalEnum.REPAY_SUBSCRIPTION;

/**
 * Just the size is taken from the sentence style; its other properties are left out for the texts
 * that set their own weight.
 */
const plain = { fontSize: textSizes.sentence.fontSize };
const bold = { ...plain, ...Fonts.type.bold };

/** The data speed of the digital subscription, and the change that is open to it or under way. */
export function createSpeedTile(
  { serviceNumber, status, speed, tierDownSpeed, tariffChangeEligibility }: Subscription,
  { images, ...state }: TileSource,
  open: (offer: Offer) => void,
): Tile | undefined {
  // The common starting point. The variants below spread it, so a change here reaches all of them
  // except in the fields they replace.
  const speedTile: Tile = {
    ...baseTile(1, state),
    header: {
      iconName: images.icAccelerationSystem,
      text: 'secondary_tile_context_tier_down_up_header',
    },
    Body: getAmountBody(speed),
    footer: { text: 'active_subscription_status' },
    onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber }),
  };
  // The offering's subtitle may begin with words of its own, such as "Speed up to".
  const newSpeed = /\d.*/.exec(tierDownSpeed)?.[0] ?? tierDownSpeed;
  // For a change that is under way. The pattern keeps what follows from the first digit on, so
  // "Speed up to 20 Mb/s" becomes "20 Mb/s", and a text without digits stays whole. A press leads
  // to the SIM screen, where the basic tile leads to the products.
  const changing = (text: string, boldText: string): Tile => ({
    ...speedTile,
    Body: renderTileWithBoldTextBody(text, boldText),
    footer: {
      text: withLabel('secondary_tile_context_tier_down_up_footer', newSpeed),
    },
    onPress: () => navigationAdapter.navigate('MySIMScreen', { serviceNumber }),
  });
  // Same content as the basic tile, but a press opens the choice of another subscription.
  const choosing = { ...speedTile, onPress: () => open(ModalEnum.CHANGE_SUBSCRIPTION) };

  switch (status) {
    case Status.ACTIVE:
      // The way up goes first: if it is open, the tile offers it whether or not the way down is
      // open too. With just the way down the speed is shown without an offer, and with neither
      // there is no tile.
      if (!tariffChangeEligibility?.tierUp) {
        return tariffChangeEligibility?.tierDown ? speedTile : undefined;
      }
      return {
        ...choosing,
        footer: { text: 'secondary_tile_active_and_eligible_tier_up' },
      };
    case Status.TIER_DOWN:
      return changing(
        'secondary_tile_context_tier_down_body',
        'secondary_tile_context_tier_down_body_bold',
      );
    case Status.TIER_UP_PROCESSING:
      return changing(
        'secondary_tile_context_tier_up_body',
        'secondary_tile_context_tier_up_body_bold',
      );
    // The three texts and the three styles are matched by position, so a text added or moved needs
    // its style to go with it. The middle one stands out with the size of an amount.
    case Status.SUSPENDED:
      return {
        ...speedTile,
        // A suspended subscription is to be repaid, so this replaces the way to the products
        // screen.
        onPress: () => open(ModalEnum.REPAY_SUBSCRIPTION),
        header: { ...speedTile.header, text: 'secondary_tile_context_suspended_header' },
        Body: (
          <HighlightsTexts
            text={[
              'secondary_tile_context_suspended_body_start',
              'secondary_tile_context_suspended_bold',
              'secondary_tile_context_suspended_body_end',
            ]}
            textStyle={[plain, { ...bold, ...textSizes.amount, lineHeight: 35 }, plain]}
          />
        ),
        footer: { text: 'suspended_subscription_status' },
      };
    // The end has been ordered but a press still opens the choice of a subscription. Header, body
    // and footer are all replaced, so the current speed is not shown.
    case Status.SUSPEND_ORDERED:
    case Status.CANCEL_RAISED:
      return {
        ...choosing,
        header: {
          iconName: images.icChangeTariff,
          text: 'secondary_tile_context_suspended_order_raised_header',
        },
        Body: (
          <HighlightsTexts
            text={[
              'secondary_tile_context_suspended_order_raised_body',
              'secondary_tile_context_suspended_order_raised_body_bold',
            ]}
            textStyle={[plain, bold]}
          />
        ),
        footer: { text: 'secondary_tile_context_suspended_order_raised_footer' },
      };
    // A payment problem or a queued change is not described here; the speed is shown with the
    // ordinary footer.
    case Status.PAYMENT_FAILED:
    case Status.FIRST_PAYMENT_FAILED:
    case Status.TIER_UP_QUEUED:
    case Status.RENEW_PROCESSING:
      return speedTile;
    // Undefined is listed so that a subscription without a status is handled like one whose
    // payment is running.
    case Status.PAYMENT_IN_PROGRESS:
    case Status.OTHER:
    case undefined:
      return undefined;
  }
}

export function useDAVivadContextSubscriptionConfig(card?: TileSubject): Tiles {
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  const { subscriptionData, ...state } = useSubscription(subscriptionOf(card));
  // Waiting comes before the choice of a tile, since missing data would otherwise look like a
  // subscription that has none.
  if (useSourceState(state).isLoading) return undefined;
  // The number of the card is set after the subscription's data, so it wins, and the dialogs get
  // the same one. Missing data, another kind of card or a status without a tile all end as an
  // empty list.
  const tile =
    subscriptionData &&
    isDigitalMobile(card) &&
    createSpeedTile(
      { ...subscriptionData, serviceNumber: card?.serviceNumber },
      { ...state, images },
      (offer) => openModal(offer, { serviceNumber: card?.serviceNumber }),
    );
  return tile ? [tile] : [];
}
