/*
 * Turns marketplace applications into the flat properties that a card takes. Both formatters run
 * each application through toCard and keep the order; the explore one adds the full category list
 * for filtering, and the recommended one spreads extra last, so its values replace those of the
 * card.
 */
import type { ImageURISource } from 'react-native';

import { BadgeTypes, type BadgeType } from '@/packages/foundation/components/Badge/Badge';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

/**
 * Numeric members starting at 0, so LICENCES is falsy: compare with === rather than testing for
 * truth.
 */
export enum APPLICATIONS_SECTION_TYPES {
  LICENCES,
  RECOMMENDED,
  EXPLORE,
  RELATED,
}

export enum APPLICATION_BADGE_TYPES {
  POPULARITY = 'Popularity',
  OFFERS = 'Offers',
}

/** An application of the marketplace, as a host hands it over. */
export interface MarketplaceApplication {
  id: string;
  name: string;
  description?: string;
  image?: ImageURISource;
  icon?: PictureSource;
  category: { id: string; name: string }[];
  badgeInfo: { title: string; type: string };
}

const badgeStatuses = new Map<string, BadgeType>([
  [APPLICATION_BADGE_TYPES.POPULARITY, BadgeTypes.NEUTRAL],
  [APPLICATION_BADGE_TYPES.OFFERS, BadgeTypes.POSITIVE],
]);

/**
 * Types outside the map give undefined; the match is exact, so "offers" finds nothing.
 */
export const getBadgeStatus = (type: string) => badgeStatuses.get(type);

/**
 * Only the first category becomes the header, undefined when there is none. A name "Porada" with
 * description "Advice" gives the title "Porada - Advice"; without a description it is "Porada".
 */
const toCard = ({
  id,
  name,
  description,
  image,
  icon,
  category,
  badgeInfo,
}: MarketplaceApplication) => ({
  id,
  headerText: category[0]?.name,
  title: description ? `${name} - ${description}` : name,
  footerText: 'soho_dashboard_applications_see_more',
  image,
  icon,
  badgeTitle: badgeInfo.title,
  badgeStatus: getBadgeStatus(badgeInfo.type),
});

/** The properties of one application's card. */
export type ApplicationCardData = ReturnType<typeof toCard>;

/** With the categories by which chips filter it. */
export type ExploreCardData = ApplicationCardData & Pick<MarketplaceApplication, 'category'>;

export const formatExploreAndRelatedAppsData = (
  applications: readonly MarketplaceApplication[],
): ExploreCardData[] =>
  applications.map((application) => ({ ...toCard(application), category: application.category }));

/** Cards that all have the same extra properties. */
export const formatRecommendedAppsData = (
  applications: readonly MarketplaceApplication[],
  extra: Partial<ApplicationCardData> = {},
): ApplicationCardData[] =>
  applications.map((application) => ({ ...toCard(application), ...extra }));
