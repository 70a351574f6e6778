/*
 * Builds the cards of the banner strip, each a background picture with BannerCardContent as its
 * content. `generateCards` looks up a maker for each key it is given and keeps the order of the
 * keys, while `getFixedCards` returns a set pair. For the tariff and television offers the login
 * state decides whether a press goes straight to the purchase or first to registration.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { Images } from '@/core/theme';
import type { WhatsNewCardData } from '@/packages/homepage/WhatsNew/WhatsNewSection';
import { FlowType } from '@/platform/identity/contract';
import { openWebPage } from '../openWebPage';
import { BannerCardContent, type BannerCardContentProps } from './BannerCardContent';

/**
 * A new key needs a maker in `offers` and a condition in `isOffered` of CvmBannersSection; both
 * are full records, so the type check fails until they have it.
 */
export type OfferKey = 'hasTariff' | 'hasKRTV' | 'hasInternet';

/**
 * The picture is wider than its parent and shifted to the left. In a parent 300 wide it measures
 * 318, so 10 hang over on the left and 8 on the right.
 */
const banner = (
  backgroundImage: WhatsNewCardData['backgroundImage'],
  content: BannerCardContentProps,
): WhatsNewCardData => ({
  backgroundImage,
  imageStyle: { width: '106%', left: -10 },
  content: <BannerCardContent {...content} />,
});

const buyTariff = () => navigationAdapter.navigate('TariffPurchaseNewCustomer');
const buyTelevision = () => navigationAdapter.navigate('KRTVPurchase3Screen');
const discoverInternet = openWebPage('DISCOVERY_INTERNET', true);

/**
 * The first call fixes the purchase type while the card is built; the function it returns runs on
 * press.
 */
const registerFor = (purchaseType: PurchaseTypeEnum) => () =>
  navigationAdapter.navigate('LoginByEmailScreen', {
    flowType: FlowType.REGISTER_SKIP_2FA,
    // Handed to the login screen as the next step. The purchase type chosen by the banner reaches
    // the account creation through this closure.
    onAuthenticate: () => navigationAdapter.navigate('KRIDCreateAccountQMA12', { purchaseType }),
  });

const offers: Record<OfferKey, (isLoggedIn: boolean) => WhatsNewCardData> = {
  hasTariff: (isLoggedIn) =>
    banner(Images.discovery_card_banner_tariff, {
      header: 'discovery_banners_tariff_header',
      body: 'discovery_banners_tariff_body',
      icon: Images.icNumberOneSystemBlack,
      testID: 'noproducts_banner_tariff',
      onPress: isLoggedIn ? buyTariff : registerFor(PurchaseTypeEnum.PURCHASE_2_0_NEW),
    }),
  hasKRTV: (isLoggedIn) =>
    banner(Images.discovery_card_banner_krtv, {
      header: 'discovery_banners_krtv_header',
      body: 'discovery_banners_krtv_body',
      icon: Images.icPurchaseKRTVBlack,
      testID: 'noproducts_banner_krtv',
      onPress: isLoggedIn ? buyTelevision : registerFor(PurchaseTypeEnum.PURCHASE_3_0),
    }),
  // Takes no login state, because the press opens the same page for visitors and for users who are
  // logged in.
  hasInternet: () =>
    banner(Images.discovery_card_banner_internet, {
      header: 'discovery_banners_internet_header',
      body: 'discovery_banners_internet_body',
      icon: Images.icPurchaseInternet,
      testID: 'discovery_banners_internet_body',
      onPress: discoverInternet,
    }),
};

/** A visitor's way to a purchase leads through the creation of an account. */
export const generateCards = (keys: OfferKey[], isLoggedIn: boolean) =>
  keys.map((key) => offers[key](isLoggedIn));

/** For someone who is known to have products and is not logged in. */
export const getFixedCards = () => [
  banner(Images.discovery_cvm_banner_3, {
    header: 'qma12_subscription_banner_header',
    body: 'qma12_subscription_banner_body',
    icon: Images.icNumberOneSystemBlack,
    testID: 'first_banner',
    onPress: buyTariff,
  }),
  banner(Images.discovery_cvm_banner_1, {
    header: 'qma12_second_banner_header',
    testID: 'second_banner',
    onPress: discoverInternet,
  }),
];
