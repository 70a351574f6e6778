import { View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { WhatsNewSection } from '@/packages/homepage/WhatsNew/WhatsNewSection';
import { generateCards, getFixedCards, type OfferKey } from './generateCards';

interface CvmBannersSectionProps {
  /** A catalogue key. */
  title: string;
  isLoggedIn: boolean;
  hasProducts?: boolean;
  /** For somebody who cannot buy a tariff. */
  withoutTariff?: boolean;
  /** While it is not known what the user has. */
  isLoading?: boolean;
}

/** The offers at the top of a home. */
export function CvmBannersSection({
  title,
  isLoggedIn,
  hasProducts,
  withoutTariff,
  isLoading,
}: CvmBannersSectionProps) {
  const isOffered: Record<OfferKey, boolean> = {
    hasTariff: useFeatureFlag(UnleashFF.EPC_8954_DASHBOARD_MOBILETARVO_OFFER) && !withoutTariff,
    hasKRTV: useFeatureFlag(UnleashFF.EPC_8954_DASHBOARD_KRTVTARVO_OFFER),
    hasInternet: useFeatureFlag(UnleashFF.EPC_8954_DASHBOARD_INTERNETTARVO_OFFER),
  };
  const keys = (Object.keys(isOffered) as OfferKey[]).filter((key) => isOffered[key]);
  const cards = hasProducts && !isLoggedIn ? getFixedCards() : generateCards(keys, isLoggedIn);

  return (
    <View>
      <SectionTitle i18nKey={title} />
      <WhatsNewSection cards={cards} isLoading={isLoading} isFullHeight />
    </View>
  );
}
