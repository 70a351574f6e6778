import type { ComponentType } from 'react';

import { EntityTypes } from '@/core/session/userModel';
import type { SettingsSection } from '../section/SettingsSectionView';
import {
  CookiesConsents,
  MarketingProfiles,
  PersonalisedTargeting,
  PrivacyMarketingConsents,
} from './consentRows';
import { PrivacySections } from './privacySections';

interface PrivacySection extends SettingsSection {
  id: PrivacySections;
  /** For whom the section shows; without them, for everybody. */
  entityTypes?: string[];
  /** They follow the other items where there is a product to which they can apply. */
  productItems: ComponentType[];
}

const withoutPayers = [EntityTypes.OWNING_ACCOUNT, EntityTypes.PRODUCT];

const privacySettingsConfig: PrivacySection[] = [
  {
    id: PrivacySections.MARKETING,
    title: 'privacy_settings_marketing_profiles_title',
    description: 'privacy_settings_marketing_profiles_subtitle',
    entityTypes: withoutPayers,
    items: [],
    productItems: [MarketingProfiles],
  },
  {
    id: PrivacySections.THIRD_PARTY_OFFERS,
    title: 'privacy_settings_third_party_offers_title',
    description: 'privacy_settings_third_party_offers_description',
    entityTypes: withoutPayers,
    items: [PrivacyMarketingConsents],
    productItems: [],
  },
  {
    id: PrivacySections.COOKIES,
    title: 'privacy_settings_cookies_title',
    items: [CookiesConsents],
    productItems: [PersonalisedTargeting],
  },
];

/** Somebody without any account has only the cookies to decide on. */
export const getPrivacySections = (entityType: string | undefined, hasProduct: boolean) =>
  privacySettingsConfig
    .filter(({ entityTypes }) => !entityTypes || entityTypes.includes(entityType ?? ''))
    .map((section) => ({
      ...section,
      withCard: true,
      items: hasProduct ? [...section.items, ...section.productItems] : section.items,
    }))
    .filter(({ items }) => items.length > 0);
