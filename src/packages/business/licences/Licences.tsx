/*
 * Shows the licences tab in one of four states: loading, error, empty, or the list with its usage
 * card, search bar and chips. Applications pass through the category filter first and the name
 * search second, and what is left goes to a windowed list. The search word is kept here, while the
 * chips' choice is kept by the filter hook. Each layout of the tab also checks whether the owner's
 * screen has to scroll to keep the list clear of the keyboard.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { searchIn, type SearchBarHandle } from '@/packages/foundation/hooks/useSearchField';
import { useTheme } from '@/packages/foundation/themes';
import { Images } from '../images';
import { useProductsCategoriesFilter } from '../shared/categoryFilter';
import { EmptyTab } from '../shared/EmptyTab';
import { SearchBar } from '../shared/SearchBar';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { WindowedList } from '../shared/WindowedList';
import { sharedStyles, spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import type { Application } from './applications';
import { LicenceCard, type LicenceCardOptions } from './LicenceCard';
import { LicencesLoading, type LicencesLayout } from './LicencesLoading';
import { LicenceUsage } from './LicenceUsage';

/**
 * What the component does not take out by name stays in `props`, which is spread into each card as
 * a whole.
 */
export interface LicencesProps extends LoadState, LicencesLayout, LicenceCardOptions {
  applications?: Application[];
  /**
   * Adds to the space below the list, and counts only while the keyboard is closed.
   */
  withTray?: boolean;
  /** Scrolls the owner's screen, to keep the list clear of the keyboard. */
  scrollToOffset?: (offset: number, animated: boolean) => void;
  /** Catalogue key of the list's title. */
  licencesTitle?: string;
  isPageBannerVisible?: boolean;
}

/**
 * Stands for the end of the content, whose height this component does not measure.
 */
const END = 10_000;

/** The licences in use, and the applications that carry them, to be searched and filtered. */
export function Licences({
  applications,
  error,
  licencesTitle = 'soho_licences_your_licences',
  withLicenceUsage = true,
  withFilterAndSearchBars = true,
  ...props
}: LicencesProps) {
  const shared = sharedStyles(useTheme());
  const keyboardHeight = useKeyboardHeight();
  const searchBar = useRef<SearchBarHandle>(null);
  // The last target asked for, undefined while the keyboard is closed. It is a ref because
  // changing it must not cause another render.
  const scrolledTo = useRef<number>(undefined);
  const [searchWord, setSearchWord] = useState('');
  const filter = useProductsCategoriesFilter(applications, undefined, true);
  // The search works on what the chips let through, so a chip pressed after typing narrows the
  // matches further. The search bar itself gets an empty list and merely reports the word.
  const matched = useMemo(
    () => searchIn(filter.products, 'name', searchWord),
    [filter.products, searchWord],
  );

  // The search bar goes with the list, and comes back empty.
  const hasList = !props.isLoading && !error && !!applications?.length;
  // Setting state while rendering makes React render again at once. The test for a word ends this
  // after one round. Without the reset, a list that returns after loading would still be narrowed
  // by the old word while its new search bar is empty.
  if (!hasList && searchWord) setSearchWord('');

  // Runs on each layout of the tab, which an opening keyboard causes by changing the bottom
  // padding. With a keyboard of 300 the target is 200, or 400 below a page banner, and 10000 when
  // a search finds nothing. It scrolls only when the target differs from the last one, so that
  // further layouts do not pull the user back. Closing the keyboard resets the target to
  // undefined, and the next opening scrolls again.
  function clearKeyboard() {
    const listTop = props.isPageBannerVisible ? 400 : 200;
    const wanted = searchWord && matched.length === 0 ? END : listTop;
    const target = keyboardHeight > 0 ? wanted : undefined;
    if (target && target !== scrolledTo.current) props.scrollToOffset?.(target, true);
    scrolledTo.current = target;
  }

  const usageTitle = (
    <TabTitle title="soho_licences_usage" textTestID={SohoTestKeys.LicencesUsageTitleText} />
  );
  const listTitle = <TabTitle title={licencesTitle} style={styles.listTitle} />;
  // The error and empty views have one title. In a profile that is the list's, elsewhere that of
  // the usage section.
  const stateTitle = props.isProfileManagement ? listTitle : usageTitle;

  // The order of the checks matters: applications that are already there stay hidden while loading
  // or after an error.
  function content() {
    if (props.isLoading) {
      return (
        <LicencesLoading
          isProfileManagement={props.isProfileManagement}
          withFilterAndSearchBars={withFilterAndSearchBars}
          withLicenceUsage={withLicenceUsage}
          testID={SohoTestKeys.LicencesLoading}
        />
      );
    }
    if (error) {
      return (
        <>
          {stateTitle}
          <TabError
            error={error}
            onPress={props.onTryAgainPress}
            textButton="soho_licences_failure_error_try_again"
            testID={SohoTestKeys.LicencesError}
          />
        </>
      );
    }
    if (!applications?.length) {
      return (
        <>
          {stateTitle}
          <EmptyTab
            image={Images.licences_empty}
            imageSize={140}
            imageTestID={SohoTestKeys.LicencesEmptyImage}
            title="soho_licences_empty_description"
            description="soho_licences_empty_small_description"
          />
        </>
      );
    }
    return (
      <>
        {withLicenceUsage && usageTitle}
        {withLicenceUsage && <LicenceUsage applications={applications} />}
        {listTitle}
        {withFilterAndSearchBars && (
          <View style={[shared.underlined, styles.filters]}>
            <SearchBar
              ref={searchBar}
              filterKeyword="name"
              data={[]}
              onFilterData={setSearchWord}
              onChangeText={() => filter.onSelectedCategoriesChange()}
            />
            <FilterBar
              filterData={filter.categories}
              selectedCategories={filter.selectedCategories}
              setSelectedCategories={(id) => {
                // The bar gives up the focus but keeps its word, so the chip applies to the
                // current search. Typing works the other way round: it calls the same handler
                // without an id, which clears the chips.
                searchBar.current?.blurSearchBar();
                filter.onSelectedCategoriesChange(id);
              }}
              style={styles.chips}
              itemTextStyle={shared.chipText}
            />
          </View>
        )}
        <WindowedList
          items={matched}
          keyOf={({ id }, index) => id ?? String(index)}
          estimateHeight={() => 127}
          renderItem={(application) => <LicenceCard {...props} application={application} />}
        />
        {matched.length === 0 && (
          <KRText
            i18nKey="soho_search_empty_view_message"
            placeHolders={[searchWord]}
            style={shared.text}
          />
        )}
      </>
    );
  }

  // The keyboard's height takes the place of the usual space below and is not added to it; at
  // height 0 the usual space applies.
  return (
    <View
      onLayout={clearKeyboard}
      style={[styles.column, { paddingBottom: keyboardHeight || spaceBelow(props.withTray) }]}
    >
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16 },
  listTitle: { marginBottom: 10 },
  filters: { gap: 16, paddingBottom: 10, marginBottom: 20 },
  chips: { marginHorizontal: -16 },
});
