/*
 * Decides which items the discover strip offers, in what order, and what a press on each does.
 * `useDiscoverItems` collects what has to come from hooks, such as the kind of account, the
 * roaming flag and the modal opener, and passes it to a plain function that builds the list.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { selectIsBusinessConsumer } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Images } from '@/core/theme';
import { useMarketplaceAvailabilityConfig } from '@/features/business';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { openRoaming } from '../openRoaming';
import { openWebPage } from '../openWebPage';

export interface DiscoverItem {
  icon: PictureSource;
  /** A catalogue key. */
  title: string;
  onPress: () => void;
}

/**
 * Runs for everyone, although only business users see the item, because hooks must not be called
 * conditionally.
 */
function useMarketplaceTile(): DiscoverItem {
  const { openModal } = useModalOpener();
  const { availabilityConfig, navigateToMarketplace } = useMarketplaceAvailabilityConfig(
    useScreenProps().setTrayVisable,
  );

  function onPress() {
    // Without a config the marketplace opens at once; with one, a modal explains the availability
    // instead.
    if (!availabilityConfig) return navigateToMarketplace();
    // A translation key 'soon' would give 'marketplace_availability.soon.header' and the matching
    // '.description', so the catalogue needs both for each key.
    const texts = `marketplace_availability.${availabilityConfig.translationKey}`;
    openModal(ModalEnum.MARKETPLACE_AVAILABILITY, {
      header: `${texts}.header`,
      description: `${texts}.description`,
      iconName: availabilityConfig.iconName,
    });
  }
  return { icon: Images.icMarketplace, title: 'discover_marketplace', onPress };
}

/**
 * Can be a constant, since `openRoaming` looks up the number in the store only when pressed.
 */
const roaming: DiscoverItem = {
  icon: Images.icRoaming,
  title: 'discover_roaming',
  onPress: openRoaming,
};

interface DiscoverOptions {
  isBusiness: boolean;
  isRoamingCalculatorEnabled: boolean;
  marketPlaceTile: DiscoverItem;
  openTopUpModal: () => void;
}

/**
 * Being a business user changes two things: the marketplace is put first, and the shop item opens
 * another page. Items that do not apply are spread as empty arrays and leave no gap.
 */
const getDiscoverItems = ({
  isBusiness,
  isRoamingCalculatorEnabled,
  marketPlaceTile,
  openTopUpModal,
}: DiscoverOptions): DiscoverItem[] => [
  ...(isBusiness ? [marketPlaceTile] : []),
  {
    icon: Images.icShoppingTrolley,
    title: 'discover_shop',
    onPress: openWebPage(isBusiness ? 'ESHOP_BUSINESS' : 'ESHOP'),
  },
  { icon: Images.icStore, title: 'discover_store', onPress: openWebPage('STORES') },
  { icon: Images.isTopUp, title: 'discover_top_up', onPress: openTopUpModal },
  ...(isRoamingCalculatorEnabled ? [roaming] : []),
];

export function useDiscoverItems() {
  const { openModal } = useModalOpener();
  return getDiscoverItems({
    isBusiness: useAppSelector(selectIsBusinessConsumer),
    isRoamingCalculatorEnabled: useFeatureFlag(UnleashFF.BPU_1890_ROAMING_CALCULATOR),
    marketPlaceTile: useMarketplaceTile(),
    openTopUpModal: () => openModal(ModalEnum.TOP_UP),
  });
}
