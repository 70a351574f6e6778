/*
 * Draws the shop screen in a loading, failed or filled state inside one KRScreen. The add-ons go
 * through the category filter hook, which supplies both the chips and the products to list, so the
 * cards follow the selected categories. A pressed card goes to the host through onItemPress.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { SectionHeader } from '@/packages/foundation/components/SectionHeader/SectionHeader';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { useProductsCategoriesFilter } from '../shared/categoryFilter';
import { LoadingCards } from '../shared/LoadingCards';
import { chipsRow } from '../shared/shimmerShapes';
import { TabError, type LoadState } from '../shared/TabError';
import { flatHeader, sharedStyles } from '../styles';
import type { AddOn } from './addOnRecords';
import { AddOnsList } from './AddOnsList';
import { addOnsCardLoadingConfig } from './AddOnsLoading';

export interface AddOnsShopProps extends LoadState {
  addOns?: AddOn[];
  onItemPress?: (addOn: AddOn) => void;
  /** Catalogue key. */
  title?: string;
  images?: object;
  isCurrencyFirst?: boolean;
  krScreenProps?: KRScreenProps;
}

export const titlesLoadingConfig = [
  { left: [bar(181, 25, { marginTop: 14 }), bar(83, 17, { marginTop: 10, marginBottom: 27 })] },
];
/**
 * The right margin of -16 offsets the 16 of padding that styles.body has on that side.
 */
export const tabsLoadingConfig = [chipsRow(5, { marginBottom: 32, marginRight: -16 })];

/** Stands for the shop while it loads. */
export const AddOnsShopLoading = () => (
  <View style={styles.body}>
    <Shimmer config={[...titlesLoadingConfig, ...tabsLoadingConfig]} />
    <LoadingCards count={5} config={addOnsCardLoadingConfig()} />
  </View>
);

/** The screen of the add-ons that can be bought, by categories. */
export function AddOnsShop({
  addOns,
  isLoading,
  error,
  title = 'soho_addons_shop_addons_title_shop_addons',
  ...props
}: AddOnsShopProps) {
  const { chipText } = sharedStyles(useTheme());
  // Called ahead of the branches in content, as hooks must run in every render; addOns may still
  // be undefined at this point.
  const filter = useProductsCategoriesFilter(addOns);

  // A plain function called for its elements and not used as a component, since a component
  // defined here would be a new type on each render and remount its children. Loading wins over an
  // error, and an error over the list.
  function content() {
    if (isLoading) return <AddOnsShopLoading />;
    if (error)
      return (
        <TabError
          error={error}
          onPress={props.onTryAgainPress}
          textButton="soho_addons_shop_addons_error_try_again"
        />
      );
    return (
      <ScrollView contentContainerStyle={styles.body}>
        <SectionHeader title={title} subtitle="soho_addons_shop_addons_subtitle_add_more_addons" />
        <FilterBar
          filterData={filter.categories}
          selectedCategories={filter.selectedCategories}
          setSelectedCategories={filter.onSelectedCategoriesChange}
          style={styles.chips}
          itemTextStyle={chipText}
        />
        <AddOnsList
          data={filter.products}
          images={props.images}
          isCurrencyFirst={props.isCurrencyFirst}
          onAddOnPress={props.onItemPress}
        />
      </ScrollView>
    );
  }

  // The title can be replaced through krScreenProps, but headerStyle cannot, as it follows the
  // spread. The flat header goes with the error view only, so it needs an error and no loading,
  // the same order as in content.
  return (
    <KRScreen
      title="soho_addons_shop_addons_screen_title"
      {...props.krScreenProps}
      headerStyle={!!error && !isLoading && flatHeader}
    >
      {content()}
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 10, paddingHorizontal: 16 },
  chips: { marginHorizontal: -16, marginBottom: 20 },
});
