/*
 * Lists marketplace cards under a title, narrowed first by category chips and then by a search
 * word. The cards in data go through useProductsCategoriesFilter, the products it returns are
 * matched against the word by title, and the matches are rendered in pages. The word is state held
 * here, while the text in the field belongs to the host's component, so a category press has to
 * reset both. A truthy failure replaces everything below the title.
 */
import { useMemo, useRef, useState, type ComponentType, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { SearchBarHandle } from '@/packages/foundation/hooks/useSearchField';
import { useProductsCategoriesFilter } from '../shared/categoryFilter';
import type { ExploreCardData } from './applicationCards';
import { Divider, PagedCards, SectionTitle, SIDE, type CardOptions } from './listPieces';

export interface SearchBarSlot {
  ref: Ref<SearchBarHandle>;
  onSearch: (text: string) => void;
  hasFoundNothing: boolean;
}

export interface ExploreApplicationsProps extends CardOptions {
  /** Catalogue keys. */
  title: string;
  subTitle: string;
  subTitlePlaceHolders?: string[];
  data: ExploreCardData[];
  /** Stands under the title in place of all the rest. */
  failure?: ReactNode;
  /**
   * Rendered as a component type, so it needs a stable identity: a new function on each render
   * would remount the field and drop the state it holds.
   */
  SearchField: ComponentType<SearchBarSlot>;
  emptyTestID?: string;
}

/** All applications, to be narrowed by chips and by a search field that the host brings. */
export function ExploreApplications({
  title,
  subTitle,
  subTitlePlaceHolders,
  data,
  failure,
  SearchField,
  emptyTestID,
  ...options
}: ExploreApplicationsProps) {
  const { products, categories, selectedCategories, onSelectedCategoriesChange } =
    useProductsCategoriesFilter(data);
  const searchBar = useRef<SearchBarHandle>(null);
  const [searchWord, setSearchWord] = useState('');
  // Case is ignored: "off" finds a card titled "Lipa Office". An empty word is contained in each
  // title, so it keeps all products.
  const matched = useMemo(
    () => products.filter((card) => card.title.toLowerCase().includes(searchWord.toLowerCase())),
    [products, searchWord],
  );

  // The field is cleared through its ref because searchWord is not passed to it; without
  // setSearchWord the old word would go on filtering the new category.
  function onCategoryPress(id?: string) {
    searchBar.current?.resetSearchBarText();
    searchBar.current?.blurSearchBar();
    setSearchWord('');
    onSelectedCategoriesChange(id);
  }

  return (
    <View style={styles.section}>
      <SectionTitle title={title} />
      {failure || (
        <>
          <KRText i18nKey={subTitle} placeHolders={subTitlePlaceHolders} style={styles.text} />
          {categories.length > 0 && (
            <FilterBar
              filterData={categories}
              selectedCategories={selectedCategories}
              setSelectedCategories={onCategoryPress}
            />
          )}
          <View style={styles.search}>
            <SearchField
              ref={searchBar}
              onSearch={setSearchWord}
              hasFoundNothing={searchWord !== '' && matched.length === 0}
            />
          </View>
          <Divider />
          {matched.length > 0 ? (
            <PagedCards cards={matched} {...options} />
          ) : (
            <KRText
              i18nKey="soho_search_empty_view_message"
              placeHolders={[searchWord]}
              style={styles.text}
              testID={emptyTestID}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  text: { marginHorizontal: SIDE, marginTop: 4, marginBottom: 12, fontSize: 16 },
  search: { marginHorizontal: SIDE, marginTop: 10 },
});
