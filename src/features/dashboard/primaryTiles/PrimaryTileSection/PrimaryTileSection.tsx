import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useSettled } from '@/core/hooks/useSettled';
import {
  selectCurrentAccountId,
  selectIsBusinessCaOrBa,
} from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { LoadingCard } from '@/core/ui/LoadingCard/LoadingCard';
import { LoadingCardType } from '@/core/ui/LoadingCard/loadingCardTypes';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { useBusinessDashboardCarouselConfig } from '../business/useBusinessDashboardCarouselConfig';
import { getTileSubject, type TileConfig } from '../tileConfig';
import { useDashboardCarouselConfig } from '../useDashboardCarouselConfig';
import { useWholeTile } from './PrimaryTile';
import { TILE_HEIGHT, TileCarousel } from './TileCarousel';

/** The tile in front: `null` where there is none, `undefined` until that is known. */
export type CardInFront = TileConfig | null | undefined;

interface PrimaryTileSectionProps {
  /** A business account has no tile in front. */
  setActiveConfigItem: (config: CardInFront, index: number) => void;
  /** Where there are no tiles, their place stays until what comes below is known, too. */
  holdsPlace: boolean;
}

const failureTile: TileConfig = {
  item: {
    error: { message: 'dashboard_product_selector_error_message' },
    onTryAgain: retryFailedQueries,
  },
};

function useTiles(isBusiness: boolean) {
  const isAggregated = useFeatureFlag(FeatureFlagEnum.KBU_QMA12_AGGREGATION_IN_BUSINESS_CAROUSEL);
  const products = useDashboardCarouselConfig();
  const plans = useBusinessDashboardCarouselConfig(isAggregated);
  const { isLoading, isError, carouselConfig } =
    isBusiness && isAggregated
      ? { ...plans, carouselConfig: plans.carouselConfig.map((item) => ({ item })) }
      : products;
  const tiles = isError ? [...carouselConfig, failureTile] : carouselConfig;
  const isSettled = useSettled(!isLoading);
  return { isLoading: isLoading && (!isSettled || tiles.length === 0), tiles };
}

function useReport(
  config: CardInFront,
  index: number,
  report: PrimaryTileSectionProps['setActiveConfigItem'],
) {
  const { tile, isLoading } = useWholeTile(config ?? undefined, index);
  // Whose card it is is known before the rest, and stays an outline if that fails.
  const inFront = config && tile && (isLoading ? tile : { ...tile, outlinedProduct: undefined });
  const send = useEffectEvent(() => report(inFront, index));
  // Tiles are built anew with each render, so a change is told by what they stand for.
  const subject =
    inFront &&
    JSON.stringify([getTileSubject(inFront), inFront.remainingConsumptionRoaming, isLoading]);
  useEffect(() => void send(), [subject, index]);
}

function Section({ setActiveConfigItem, holdsPlace }: PrimaryTileSectionProps) {
  const isBusiness = useAppSelector(selectIsBusinessCaOrBa);
  const { isLoading, tiles } = useTiles(isBusiness);
  const [swipedTo, setSwipedTo] = useState(0);
  if (isLoading && swipedTo > 0) setSwipedTo(0);
  const index = Math.max(0, Math.min(swipedTo, tiles.length - 1));
  const inFront = isLoading ? undefined : (tiles[index] ?? null);
  useReport(isBusiness && inFront ? null : inFront, index, setActiveConfigItem);
  const isWaiting = isLoading || (holdsPlace && tiles.length === 0);

  return (
    <View>
      <SectionTitle i18nKey="primary_tile_section_title" testKey="dashboard_primary_tile_title" />
      {(isWaiting || tiles.length > 0) && (
        <View style={styles.clip} testID="MainCard">
          {isWaiting ? (
            <LoadingCard type={LoadingCardType.QMA12_Main} style={styles.loading} />
          ) : (
            <TileCarousel tiles={tiles} index={index} onSwiped={setSwipedTo} />
          )}
        </View>
      )}
    </View>
  );
}

/** The large tiles at the top of the home. Each account begins at its first. */
export const PrimaryTileSection = (props: PrimaryTileSectionProps) => (
  <Section key={useAppSelector(selectCurrentAccountId)} {...props} />
);

const styles = StyleSheet.create({
  // Leaves the shadows of the tiles some room.
  clip: {
    paddingHorizontal: Metrics.QMA12.horizontalMargin,
    paddingVertical: 4,
    marginVertical: -4,
    overflow: 'hidden',
  },
  loading: {
    width: '100%',
    height: TILE_HEIGHT,
    borderRadius: Metrics.cardRadius,
    overflow: 'hidden',
  },
});
