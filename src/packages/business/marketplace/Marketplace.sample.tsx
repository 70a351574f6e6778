/*
 * Shows the marketplace list and sections with three fixed applications. The full list gets the
 * raw applications together with a formatter, whereas the recommended and explore sections get
 * cards that are already formatted. Handlers come from report, called with the name of the handler
 * it stands in for, and the related products resolve at once from the same array.
 */
import type { Sample } from '@/packages/foundation/sample';
import {
  APPLICATIONS_SECTION_TYPES,
  formatExploreAndRelatedAppsData,
  formatRecommendedAppsData,
  type MarketplaceApplication,
} from './applicationCards';
import { ApplicationsList } from './ApplicationsList';
import { ApplicationsSection, ApplicationsSectionLoading } from './ApplicationsSection';
import { ExploreApplicationsSection } from './ExploreApplicationsSection';

/**
 * The category string serves as both id and name, so two applications given the same string share
 * a category id.
 */
const application = (
  id: string,
  name: string,
  category: string,
  badge = '',
): MarketplaceApplication => ({
  id,
  name,
  image: { uri: `/web/pictures/app-${id}.png` },
  icon: { uri: `/web/pictures/app-${id}-logo.png` },
  category: [{ id: category, name: category }],
  badgeInfo: { title: badge, type: 'Offers' },
});

/**
 * Two share Collaboration and one has Security, which gives category filtering something to
 * separate; only the first passes a badge title.
 */
const applications = [
  application('kancelar', 'Lipa Office', 'Collaboration', '-16%'),
  application('stit', 'Bastionix Endpoint', 'Security'),
  application('porady', 'Porada', 'Collaboration'),
];

export const List: Sample = ({ report }) => (
  <ApplicationsList
    navigation={{ goBack: report('goBack'), popToTop: report('popToTop') }}
    route={{
      params: {
        krScreenTitle: 'soho_marketplace_company_licences_page_title',
        subHeaderTitle: 'soho_marketplace_company_licences_header_title',
        subHeaderSubTitle: 'soho_dashboard_applications_explore_sub_title',
        subHeaderSubTitlePlaceholders: [applications.length],
        title: 'company_licences',
        showMoreLabel: 'soho_dashboard_applications_explore_show_more_title',
        applications,
        formatData: formatExploreAndRelatedAppsData,
        withTray: false,
        onCardPress: report('onCardPress'),
        relatedProductsProps: { getRelatedProductsData: () => Promise.resolve(applications) },
      },
    }}
  />
);
List.fillsScreen = true;

export const Section: Sample = ({ report }) => (
  <ApplicationsSection
    title="soho_dashboard_applications_recommended_for_you"
    data={formatRecommendedAppsData(applications)}
    onSeeAllPress={report('onSeeAllPress')}
    onCardPress={report('onCardPress')}
  />
);

export const SectionLoading: Sample = () => (
  <ApplicationsSectionLoading applicationSectionType={APPLICATIONS_SECTION_TYPES.LICENCES} />
);

/**
 * Formatted once when the module loads, so Explore passes the same array on each render; its
 * length, 3, is turned into a string because the placeholders are typed as strings.
 */
const cards = formatExploreAndRelatedAppsData(applications);

export const Explore: Sample = ({ report }) => (
  <ExploreApplicationsSection
    title="soho_dashboard_applications_explore_title"
    subTitle="soho_dashboard_applications_explore_sub_title"
    subTitlePlaceHolders={[String(cards.length)]}
    data={cards}
    scrollTo={report('scrollTo')}
    onCardPress={report('onCardPress')}
  />
);
