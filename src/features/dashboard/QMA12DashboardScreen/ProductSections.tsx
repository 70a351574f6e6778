import { memo, useEffect, useState } from 'react';
import { View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useAppDispatch } from '@/core/store/hooks';
import { setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import {
  PrimaryTileSection,
  type CardInFront,
} from '../primaryTiles/PrimaryTileSection/PrimaryTileSection';
import { HorizontalProductSelector } from '../productSelector/HorizontalProductSelector';
import { SecondaryTileList } from '../secondaryTiles/SecondaryTileList';
import { DiscoverSection } from '../sections/discover/DiscoverSection';
import { DiscoverLinksSection } from '../sections/DiscoverLinksSection';
import { NeedHelpSection } from '../sections/NeedHelpSection';

const Carousel = memo(PrimaryTileSection);

/** Holds the card in front, so that a swipe draws the small tiles anew and nothing else. */
function Overview() {
  const [activeConfigItem, setActiveConfigItem] = useState<CardInFront>();
  const dispatch = useAppDispatch();
  const serviceNumber = activeConfigItem?.serviceNumber;
  useEffect(() => {
    if (serviceNumber) dispatch(setServiceNumberFromDashboard(serviceNumber));
  }, [dispatch, serviceNumber]);
  const hasSecondaryTiles = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  return (
    <View>
      <Carousel setActiveConfigItem={setActiveConfigItem} />
      {hasSecondaryTiles && <SecondaryTileList activeConfigItem={activeConfigItem} />}
    </View>
  );
}

/** The home of someone who has a product or has ordered one. */
export const ProductSections = memo(function ProductSections() {
  // Despite its name, this flag shows the section.
  const hasDiscover = useFeatureFlag(UnleashFF.BPU_2872_HIDING_DISCOVER_SECTION);
  return (
    <>
      <Overview />
      <HorizontalProductSelector />
      <DiscoverLinksSection />
      {hasDiscover && <DiscoverSection />}
      <NeedHelpSection />
    </>
  );
});
