import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsBillingAccount } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages } from '@/core/theme';
import {
  appGalleryKRTVLink,
  appStoreKRTVLink,
  googlePlayKRTVLink,
} from '@/core/website/storeLinks';
import { useGetBillingAccount } from '@/graphql/billing/billingAccount';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { findPTPEligiblePlan } from '@/graphql/model/billingAccount';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { CARD_HEIGHT } from '@/packages/homepage/Highlights/HighlightFrame';
import { Translator } from '@/packages/foundation/services/translator';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { getStoreLink } from '@/platform/storeLink';
import type { TileConfig, TileSubject } from '../primaryTiles/tileConfig';
import {
  amountBody,
  baseTile,
  redLook,
  renderTileBody,
  renderTileWithBoldTextBody,
  type Tile,
} from './tileParts';

/** Pay later. Its place is held until the operator has said whether the account may. */
export function useBillingContextConfig({ baNumber }: TileSubject = {}): Tile[] {
  const { icBillingMid } = useThemeImages();
  const { openModal } = useModalOpener();
  const account = useGetBillingAccount(baNumber);
  const plan = findPTPEligiblePlan(account.data?.billingAccount);
  if (!baNumber || (account.isSuccess && !plan)) return [];

  const postponeDays = Translator.translate('postpone_days', [], {
    count: Number(plan?.description),
  });
  return [
    {
      ...baseTile(3, account),
      header: { iconName: icBillingMid, text: 'secondary_tile_postpone_payment_header' },
      Body: renderTileBody(
        Translator.translate('secondary_tile_postpone_payment_body', [], { postponeDays }),
      ),
      footer: { text: 'secondary_tile_postpone_payment_footer' },
      onPress: () => openModal(ModalEnum.PROMISE_TO_PAY, { billingAccountId: baNumber }),
    },
  ];
}

const roamingWithData: unknown[] = [
  ProductExtendedStatus.KR_TARVO_ROAMING,
  ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA,
];

/** The data left abroad, which the card in front has read already. */
export function useDAVivadRoamingConfig(card?: TileConfig): Tile[] {
  const { icRoamingLogo } = useThemeImages();
  const remaining = card?.remainingConsumptionRoaming;
  if (!remaining || !roamingWithData.includes(card.status)) return [];

  const unit = Translator.translate(remaining.units, [], { count: remaining.numberValue });
  const left = Translator.translate('dashboard_secondary_tile_davivad_roaming_subscription_Body');
  const { serviceNumber } = card;
  return [
    {
      ...baseTile(1),
      header: { iconName: icRoamingLogo, text: 'dashboard_secondary_tile_davivad_roaming_title' },
      Body: amountBody(remaining.value, { trailing: ` ${unit}${left}` }),
      footer: { text: 'secondary_tile_roaming_footer' },
      onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber }),
    },
  ];
}

function openTvAppPage() {
  const link = getStoreLink({
    appStoreLink: appStoreKRTVLink,
    googlePlayLink: googlePlayKRTVLink,
    appGalleryLink: appGalleryKRTVLink,
  });
  void openLinkingURL(link || googlePlayKRTVLink);
}

/** Leads to the TV app from the card of a TV, and to the purchase for those who have none. */
export function useKRTVTarvoContextConfig(card?: TileSubject): Tile[] {
  const { icTvVtSystem } = useThemeImages();
  const { products, isLoading, isError } = useKRTVTarvo();
  const isTv =
    card?.productType === ProductTypes.DIGISUB &&
    card.productGroup === SubscriptionType.KrtvSubscription;
  if (!isTv && products.length > 0) return [];

  return [
    {
      ...baseTile(7, { isLoading, isError, refetch: retryFailedQueries }),
      header: { iconName: icTvVtSystem, text: 'secondary_tile_context_krtv_tarvo_header' },
      Body: renderTileWithBoldTextBody(
        'secondary_tile_context_krtv_tarvo_body',
        'secondary_tile_context_krtv_tarvo_body_bold',
      ),
      footer: {
        text: isTv
          ? 'secondary_tile_context_krtv_tarvo_active_footer'
          : 'secondary_tile_context_krtv_tarvo_footer',
      },
      onPress: isTv ? openTvAppPage : () => navigationAdapter.navigate('KRTVPurchase3Screen'),
    },
  ];
}

/** The offers of the loyalty programme. */
export function useContextJubilConfig(): Tile[] {
  const { icJubil, bgConfettiImage } = useThemeImages();
  const isBillingAccount = useAppSelector(selectIsBillingAccount);
  const isOn = useFeatureFlag(UnleashFF.BPU_2174_JUBIL_TILE);
  if (!isOn || isBillingAccount) return [];

  return [
    {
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
      onPress: () => navigationAdapter.navigate('JubilConsents'),
    },
  ];
}
