/*
 * Lists the marketplace's applications as searchable cards under a picture header. The offerings
 * query is mapped to licences and then to cards; the screen shows a loading view until these are
 * ready and afterwards hands them to `ExploreApplications`, together with a failure view if the
 * query failed. Pressing a card passes its id to the details screen. The tray is hidden while the
 * screen is in use.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useShowTray } from '@/core/navigation/useShowTray';
import { useThemeColors, useThemeImages } from '@/core/theme';
import { FailureView, LoadingView } from '@/core/ui/QueryView';
import { SearchBar } from '@/core/ui/SearchBar/SearchBar';
import { formatExploreAndRelatedAppsData } from '@/packages/business/marketplace/applicationCards';
import {
  ExploreApplications,
  type SearchBarSlot,
} from '@/packages/business/marketplace/ExploreApplications';
import { KRImageHeader } from '@/packages/foundation/components/KRImageHeader/KRImageHeader';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useWaysOut } from '../shared/useWaysOut';
import { mapProductOfferingsToLicences } from './offerings';
import { useOfferings } from './useOfferings';

/**
 * Stands outside the screen so that its identity never changes. Defined during a render it would
 * be a new component each time, and React would remount the field and lose the typed text.
 */
const SearchField = ({ ref, onSearch }: SearchBarSlot) => (
  <SearchBar ref={ref} data={[]} onFilterData={onSearch} />
);

const openDetails = (id: string) => navigationAdapter.navigate('LicencesDetailsScreen', { id });

/**
 * The cards are worked out again only when the data changes, not on renders caused by the keyboard
 * or the theme.
 */
function useExploreProps() {
  const { data, isError, isFetching, refetch } = useOfferings();
  const cards = useMemo(
    () =>
      formatExploreAndRelatedAppsData(
        mapProductOfferingsToLicences(data?.getMarketplaceProductOfferings ?? []),
      ),
    [data],
  );
  // After a failure a retry counts as loading, so the failure view gives way while the request
  // runs. Without a failure only missing data counts, so a refetch in the background leaves the
  // cards in place.
  return { cards, refetch, isError, isLoading: isError ? isFetching : !data };
}

/** All applications that a business can buy. */
export default function MarketplaceScreen() {
  const { marketplaceHeader } = useThemeImages();
  const { backgroundColorSeven: backgroundColor } = useThemeColors();
  // Added as padding below the content, so the last cards can be scrolled clear of the open
  // keyboard.
  const { keyboardHeight } = useKeyboard();
  const { goBack } = useWaysOut();
  const { cards, isLoading, isError, refetch } = useExploreProps();
  useShowTray(false);

  return (
    <KRScreen
      withHeader={false}
      statusBarProps={{ barStyle: 'light-content' }}
      testID="marketplace"
    >
      <KRImageHeader
        title="soho_dashboard_applications_card_tile_title"
        image={marketplaceHeader}
        imageStyle={styles.picture}
        headerStyle={styles.bar}
        onClose={goBack}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.sheet, { backgroundColor }]}
        contentContainerStyle={[styles.whole, { paddingBottom: keyboardHeight }]}
        testID="marketplace_screen_scroll_view"
      >
        {isLoading ? (
          <View style={styles.whole} testID="MarketplaceLoadingScreen">
            <LoadingView />
          </View>
        ) : (
          <ExploreApplications
            title="soho_dashboard_applications_explore_title"
            subTitle="soho_dashboard_applications_explore_sub_title"
            subTitlePlaceHolders={[String(cards.length)]}
            data={cards}
            failure={isError && <FailureView onRetry={refetch} />}
            SearchField={SearchField}
            onCardPress={openDetails}
            withFavIcon={false}
            emptyTestID="explore_applications_empty_state"
          />
        )}
      </ScrollView>
    </KRScreen>
  );
}

/**
 * The bar keeps 11 below it and the sheet is pulled up by the same 11, so its rounded corners lie
 * over the header without covering the bar.
 */
const OVERLAP = 11;

const styles = StyleSheet.create({
  picture: { height: 100 },
  bar: { marginBottom: OVERLAP },
  sheet: { marginTop: -OVERLAP, borderTopLeftRadius: 12.5, borderTopRightRadius: 12.5 },
  whole: { flexGrow: 1 },
});
