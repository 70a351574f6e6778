/*
 * Shows a marketplace screen with two lists that do not depend on each other. The upper one gets
 * its applications and texts through the route: chips filter them, the caller's `formatData` turns
 * the rest into cards, and these are shown in pages. The lower one loads related applications by
 * itself and has its own loading and error views, so its failure leaves the upper list usable.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { ErrorScreen } from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { useProductsCategoriesFilter } from '../shared/categoryFilter';
import {
  APPLICATIONS_SECTION_TYPES,
  formatExploreAndRelatedAppsData,
  type ApplicationCardData,
  type MarketplaceApplication,
} from './applicationCards';
import { ApplicationsSection, ApplicationsSectionLoading } from './ApplicationsSection';
import { Divider, PagedCards, SectionTitle, type CardOptions } from './listPieces';
import { useAsyncData } from './useAsyncData';

/**
 * The caller supplies the request, so this screen knows nothing of where related applications come
 * from. A rejected promise becomes the error view with its message.
 */
interface RelatedProductsProps extends Pick<CardOptions, 'onCardPress'> {
  getRelatedProductsData: () => Promise<MarketplaceApplication[]>;
}

/** The texts are catalogue keys. */
export interface ApplicationsListParams extends Pick<CardOptions, 'onCardPress'> {
  krScreenTitle: string;
  subHeaderTitle: string;
  subHeaderSubTitle: string;
  subHeaderSubTitlePlaceholders: (string | number)[];
  title: string;
  showMoreLabel: string;
  applications: MarketplaceApplication[];
  /**
   * Receives just the applications that the chips let through, and runs again each time the screen
   * renders.
   */
  formatData: (applications: MarketplaceApplication[]) => ApplicationCardData[];
  withTray: boolean;
  relatedProductsProps: RelatedProductsProps;
}

interface ApplicationsListProps {
  navigation: { goBack: () => void; popToTop: () => void };
  /**
   * The params hold functions as well as data, so they cannot be stored as JSON and read back.
   */
  route: { params: ApplicationsListParams };
}

/** A text whose numbers stand out. */
function SubTitle({ text }: { text: string }) {
  const color = useTheme().colors.headerColor;
  return (
    <KRText style={[styles.subTitle, { color }]}>
      {text.split(/(\d+)/).map((piece, index) =>
        index % 2 ? (
          <KRText key={index} style={[styles.number, { color }]}>
            {piece}
          </KRText>
        ) : (
          piece
        ),
      )}
    </KRText>
  );
}

/**
 * The section keeps its title when the request fails, and the error view takes the place of the
 * cards. Its button runs the same request again. There is no link to see more, because all related
 * applications are already in the row.
 */
function RelatedProducts({ getRelatedProductsData, onCardPress }: RelatedProductsProps) {
  const { isLoading, error, data, executeGetData } = useAsyncData(getRelatedProductsData);
  if (isLoading)
    return (
      <ApplicationsSectionLoading applicationSectionType={APPLICATIONS_SECTION_TYPES.RELATED} />
    );
  return (
    <ApplicationsSection
      title="soho_marketplace_applications_list_related_products_section_title"
      data={formatExploreAndRelatedAppsData(data)}
      withSeeAll={false}
      error={error}
      renderError={() => <ErrorScreen text={error?.message} onPress={executeGetData} />}
      onCardPress={onCardPress}
    />
  );
}

/** A screen of applications with chips for their categories, and related ones below. */
export function ApplicationsList({ navigation, route: { params } }: ApplicationsListProps) {
  // The chips are made from the upper list's applications and act on that list alone.
  const { products, categories, selectedCategories, onSelectedCategoriesChange } =
    useProductsCategoriesFilter(params.applications);
  // The subtitle is translated here and not by `KRText`, because `SubTitle` needs the finished
  // text, with its numbers filled in, before it can split it.
  return (
    <KRScreen
      title={params.krScreenTitle}
      showBack
      onBack={() => navigation.goBack()}
      onClose={() => navigation.popToTop()}
      withSubHeader
      subHeaderTitle={params.subHeaderTitle}
      renderSubHeaderSubTitle={() => (
        <SubTitle
          text={ContentManager.translate(
            params.subHeaderSubTitle,
            params.subHeaderSubTitlePlaceholders,
          )}
        />
      )}
    >
      <ScrollView
        contentContainerStyle={{ paddingTop: 24, paddingBottom: params.withTray ? 180 : 110 }}
      >
        <SectionTitle title={params.title} />
        <FilterBar
          filterData={categories}
          selectedCategories={selectedCategories}
          setSelectedCategories={onSelectedCategoriesChange}
          style={styles.chips}
        />
        <Divider />
        <PagedCards
          cards={params.formatData(products)}
          showMoreLabel={params.showMoreLabel}
          onCardPress={params.onCardPress}
        />
        <RelatedProducts {...params.relatedProductsProps} />
      </ScrollView>
    </KRScreen>
  );
}

/** The package's marketplace screens, for a host's table of routes. */
export const SohoMarketplaceScreens = { ApplicationsList: { screen: ApplicationsList } };

/**
 * The larger numbers keep the line height of 28 that the text around them has, so they do not make
 * their line taller.
 */
const styles = StyleSheet.create({
  subTitle: { fontSize: 18, lineHeight: 28 },
  number: { ...Fonts.type.bold, fontSize: 24, lineHeight: 28 },
  chips: { marginTop: 12 },
});
