import { memo, useCallback, useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useSettled } from '@/core/hooks/useSettled';
import { useAppDispatch } from '@/core/store/hooks';
import { setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import { Metrics } from '@/core/theme';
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

/**
 * Holds the card in front, so that a swipe draws the small tiles anew and nothing else. The rest of the
 * home waits for its place below them.
 */
function Overview({ children }: PropsWithChildren) {
  const [[activeConfigItem, place], setInFront] = useState<[CardInFront, number]>([undefined, 0]);
  const setActiveConfigItem = useCallback(
    (card: CardInFront, index: number) => setInFront([card, index]),
    [],
  );
  const dispatch = useAppDispatch();
  const serviceNumber = activeConfigItem?.serviceNumber;
  useEffect(() => {
    if (serviceNumber) dispatch(setServiceNumberFromDashboard(serviceNumber));
  }, [dispatch, serviceNumber]);

  const hasSecondaryTiles = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const [isHeightKnown, setHeightKnown] = useState(false);
  const isSettled = useSettled(hasSecondaryTiles ? isHeightKnown : activeConfigItem !== undefined);
  return (
    <>
      <View>
        <Carousel setActiveConfigItem={setActiveConfigItem} holdsPlace={!isSettled} />
        {hasSecondaryTiles && (
          <SecondaryTileList
            activeConfigItem={activeConfigItem}
            place={place}
            onChange={setHeightKnown}
          />
        )}
      </View>
      <View style={[styles.rest, !isSettled && styles.waiting]}>{children}</View>
    </>
  );
}

/** The home of someone who has a product or has ordered one. */
export const ProductSections = memo(function ProductSections() {
  // Despite its name, this flag shows the section.
  const hasDiscover = useFeatureFlag(UnleashFF.BPU_2872_HIDING_DISCOVER_SECTION);
  return (
    <Overview>
      <HorizontalProductSelector />
      <DiscoverLinksSection />
      {hasDiscover && <DiscoverSection />}
      <NeedHelpSection />
    </Overview>
  );
});

const styles = StyleSheet.create({
  rest: { gap: Metrics.QMA12.sectionSeparator },
  // It reads its data meanwhile.
  waiting: { display: 'none' },
});
