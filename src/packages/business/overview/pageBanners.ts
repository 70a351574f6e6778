/*
 * Supplies the banner texts above a tab in two layers: those that depend on the tab's key, and
 * defaults shared by all tabs. Nearly all values are catalogue keys, not finished text. Both
 * layers use the singular for exactly one item to review.
 */
import type { KRBannerProps } from '@/packages/foundation/components/KRBanner/KRBanner';
import type { TabFrameProps } from './tabs';

export type PageBannerProps = Partial<KRBannerProps> & { userName?: string };

/**
 * The singular must stand first, since the pair is read by position. Tabs not listed have no title
 * of their own.
 */
const titles: Partial<Record<string, [singular: string, plural: string]>> = {
  PLANS: [
    'soho_business_overview_cvm_page_banner_plans_title_singular',
    'soho_business_overview_cvm_page_banner_plans_title_plural',
  ],
  USAGE: [
    'soho_business_overview_cvm_page_banner_usage_title_singular',
    'soho_business_overview_cvm_page_banner_usage_title_plural',
  ],
  LICENCES: [
    'soho_business_overview_cvm_page_banner_licences_title_singular',
    'soho_business_overview_cvm_page_banner_licences_title_plural',
  ],
  DEVICES: [
    'soho_business_overview_cvm_page_banner_devices_title_singular',
    'soho_business_overview_cvm_page_banner_devices_title_plural',
  ],
};

/** What the banner of one tab says in its own way. */
export function getTabPageBannerProps(
  key: string,
  { numberToReview }: TabFrameProps,
): PageBannerProps {
  // A count of 1 reads place 0; 0, 3 or a missing count reads place 1, the plural.
  const title = titles[key]?.[numberToReview === 1 ? 0 : 1];
  // Without a title the result is an empty object, not `title: undefined`, which would wipe out a
  // default title if spread over it.
  if (key !== 'LICENCES') return title ? { title } : {};
  return {
    title,
    primaryButtonTitle: 'soho_business_overview_cvm_page_banner_licences_primary_button_title',
    secondaryButtonTitle: 'soho_business_overview_cvm_page_banner_licences_secondary_button_title',
  };
}

/** What the banners of all tabs say. */
export const getDefaultBannerProps = ({ numberToReview }: TabFrameProps): KRBannerProps => ({
  title: '',
  description:
    numberToReview === 1
      ? 'soho_business_overview_cvm_page_banner_description_singular'
      : 'soho_business_overview_cvm_page_banner_description_plural',
  withSecondaryButton: true,
  primaryButtonTitle: 'soho_business_overview_cvm_page_banner_primary_button_title',
  secondaryButtonTitle: 'soho_business_overview_cvm_page_banner_secondary_button_title',
  // Unless replaced, the second button just closes the banner.
  onSecondaryButtonPress: (close) => close(),
});
