/*
 * Supplies tiles that offer something to do: postpone a payment, look at the data left while
 * roaming, open or buy the TV app, and see the Jubil offers. Each hook decides whether its tile
 * applies and leaves the drawing to a plain function that gets images, state and actions as
 * arguments. The postponement and TV hooks depend on queries and give undefined while they wait;
 * the other two decide from the card, the account and a flag, so they answer at once. An empty
 * list means that the tile does not apply.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsBillingAccount } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages, type ThemeImages } from '@/core/theme';
import { openTvAppPage } from '@/core/website/openTvAppPage';
import { usePromiseToPay } from '@/features/billing';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { Translator } from '@/packages/foundation/services/translator';
import { CARD_HEIGHT } from '@/packages/homepage/Highlights/HighlightFrame';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import type { TileConfig, TileSubject } from '../primaryTiles/tileConfig';
import { isDigitalTv } from './isDigitalMobile';
import {
  getAmountBody,
  baseTile,
  redLook,
  renderTileBody,
  renderTileWithBoldTextBody,
  type Tile,
  type Tiles,
  type TileSource,
} from './tileParts';

/**
 * The images are split off so that what remains is the loading state alone, as baseTile takes it.
 */
function mapBillingContextTile(
  days: number,
  { images, ...state }: TileSource,
  onPress: () => void,
): Tile {
  // The days are translated first, with their number as the count, and the finished phrase is then
  // put into the body sentence. This lets the word for days agree with the number.
  const postponeDays = Translator.translate('postpone_days', [], { count: days });
  return {
    ...baseTile(3, state),
    header: { iconName: images.icBillingMid, text: 'secondary_tile_postpone_payment_header' },
    Body: renderTileBody(
      Translator.translate('secondary_tile_postpone_payment_body', [], { postponeDays }),
    ),
    footer: { text: 'secondary_tile_postpone_payment_footer' },
    onPress,
  };
}

/** Pay later, for an account that may, and has something to pay. */
export function useBillingContextConfig({ baNumber }: TileSubject = {}): Tiles {
  const images = useThemeImages();
  const { openModal } = useModalOpener();
  const { days, isGranted, refetch, ...query } = usePromiseToPay(baNumber);
  const { isLoading, isError } = useSourceState(query);
  if (isLoading) return undefined;
  // A failed query still gives a tile, because nobody knows yet whether the account may postpone
  // and the tile carries the refetch. Without a failure the grant is required: isError false and
  // isGranted false give no tile, isError true and isGranted false give one. A card without a
  // billing account number gets none in either case.
  if (!baNumber || (!isError && !isGranted)) return [];

  const postpone = () => openModal(ModalEnum.PROMISE_TO_PAY, { billingAccountId: baNumber });
  // The waiting above follows useSourceState, but the tile is given the query's own isLoading, so
  // the two may differ.
  const source = { images, isLoading: query.isLoading, isError, refetch };
  return [mapBillingContextTile(days, source, postpone)];
}

/**
 * Taken from the card's configuration, so that a change of that field reaches this code through
 * the types.
 */
type Remaining = NonNullable<TileConfig['remainingConsumptionRoaming']>;

const getIsDAVivadRoaming = (status?: string) =>
  status === ProductExtendedStatus.KR_TARVO_ROAMING ||
  status === ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA;

/**
 * The unit takes its form from numberValue, while value is the text that is shown. Unit and ending
 * are joined without a space, so any gap between them has to come from the translations.
 */
function getRemainingBody({ value, units, numberValue }: Remaining) {
  const unit = Translator.translate(units, [], { count: numberValue });
  const left = Translator.translate('dashboard_secondary_tile_davivad_roaming_subscription_Body');
  return getAmountBody(value, { trailing: `${unit}${left}` });
}

/**
 * No state is passed to baseTile, as nothing is being loaded for this tile.
 */
const getDAVivadRoamingTileProps = (
  remaining: Remaining,
  images: ThemeImages,
  serviceNumber?: string,
): Tile => ({
  ...baseTile(1),
  header: {
    iconName: images.icRoamingLogo,
    text: 'dashboard_secondary_tile_davivad_roaming_title',
  },
  Body: getRemainingBody(remaining),
  footer: { text: 'secondary_tile_roaming_footer' },
  onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber }),
});

/** The data left abroad, which the card in front has read already. */
export function useDAVivadRoamingConfig(card?: TileConfig) {
  const images = useThemeImages();
  const remaining = card?.remainingConsumptionRoaming;
  // Both are needed: a roaming status without a remaining amount gives no tile, and neither does
  // an amount with another status.
  if (!remaining || !getIsDAVivadRoaming(card.status)) return [];
  return [getDAVivadRoamingTileProps(remaining, images, card.serviceNumber)];
}

/**
 * The flag changes the footer and the press together, so that the text matches where the tile
 * leads. Header and body are the same for both.
 */
const createKrtvTarvoContext = (
  isKRTVTarvoProduct: boolean,
  { images, ...state }: TileSource,
): Tile => ({
  ...baseTile(7, state),
  header: { iconName: images.icTvVtSystem, text: 'secondary_tile_context_krtv_tarvo_header' },
  Body: renderTileWithBoldTextBody(
    'secondary_tile_context_krtv_tarvo_body',
    'secondary_tile_context_krtv_tarvo_body_bold',
  ),
  footer: {
    text: isKRTVTarvoProduct
      ? 'secondary_tile_context_krtv_tarvo_active_footer'
      : 'secondary_tile_context_krtv_tarvo_footer',
  },
  onPress: isKRTVTarvoProduct
    ? openTvAppPage
    : () => navigationAdapter.navigate('KRTVPurchase3Screen'),
});

/** Leads to the TV app from the card of a TV, and to the purchase for those who have none. */
export function useKRTVTarvoContextConfig(card?: TileSubject): Tiles {
  const images = useThemeImages();
  const { products, ...query } = useKRTVTarvo();
  const { isLoading, isError } = useSourceState(query);
  const isTv = isDigitalTv(card);
  // The tile of a TV card does not depend on the products, so it is shown at once with its loading
  // state. Other cards wait, or the purchase could be offered for a moment to someone who already
  // has the product.
  if (isLoading && !isTv) return undefined;
  // One product is enough to drop the offer from a card that is not a TV. If the query failed and
  // left no products, the tile stays and carries the error.
  if (!isTv && products.length > 0) return [];
  const source = { images, isLoading: query.isLoading, isError, refetch: retryFailedQueries };
  return [createKrtvTarvoContext(isTv, source)];
}

/**
 * The red look is laid over the base. The picture is positioned absolutely at the right edge, so
 * it takes no room from the texts, and its height follows CARD_HEIGHT to fill the card.
 */
const createContextJubilTile = (
  { icJubil, bgConfettiImage }: ThemeImages,
  serviceNumber?: string,
): Tile => ({
  ...baseTile(8),
  ...redLook,
  backgroundImage: bgConfettiImage,
  backgroundImageStyle: {
    position: 'absolute',
    right: 0,
    width: 79,
    height: CARD_HEIGHT,
    opacity: 0.55,
  },
  header: { iconName: icJubil, text: 'secondary_tile_context_jubil_header' },
  Body: renderTileBody('secondary_tile_context_offers_body', true),
  footer: { text: 'secondary_tile_context_offers_footer' },
  onPress: () => navigationAdapter.navigate('JubilConsents', { serviceNumber }),
});

/** The offers of the loyalty programme. */
export function useContextJubilConfig(card?: TileSubject) {
  const images = useThemeImages();
  const isBillingAccount = useAppSelector(selectIsBillingAccount);
  const isOn = useFeatureFlag(UnleashFF.BPU_2174_JUBIL_TILE);
  // The flag alone is not enough, since a billing account gets no such tile. The service number
  // may be missing and is then passed on as undefined.
  return isOn && !isBillingAccount ? [createContextJubilTile(images, card?.serviceNumber)] : [];
}
