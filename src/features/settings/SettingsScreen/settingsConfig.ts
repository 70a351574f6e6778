/*
 * Describes the settings screen as data: two complete layouts, each an ordered array of sections,
 * between which SettingsScreen chooses. Items are component types and not elements, so nothing is
 * rendered here. Parts that both layouts use are constants, and a change to one of them reaches
 * both.
 */
import type { SettingsSection } from '../section/SettingsSectionView';
import { AccountSettingsSection } from './AccountSettingsSection';
import { AppVersionSection } from './AppVersionSection';
import { BiometricsToggle } from './BiometricsToggle';
import { DisplayOptions } from './DisplayOptions';
import { LanguageSettings } from './LanguageSettings';
import { MoreSettings, MoreSettingsQMA } from './MoreSettings';
import { NotificationToggle } from './NotificationToggle';
import { PrivacyCookiesSection } from './PrivacyCookiesSection';

/**
 * Has no items and is spread into a section that adds its own: DisplayOptions alone in one layout,
 * BiometricsToggle before it in the other.
 */
const general = {
  title: 'settings_general_settings_title',
  description: 'settings_general_settings_subtitle',
  withCard: true,
};
const language = {
  title: 'settings_language_settings_title',
  description: 'settings_language_settings_subtitle',
  items: [LanguageSettings],
};
const more = { title: 'settings_more_title', description: 'settings_more_subtitle' };
const version = { items: [AppVersionSection] };

/**
 * Has no sections for account, notifications or privacy and no biometrics switch; MoreSettingsQMA
 * links to a privacy screen instead.
 */
export const settingsConfigQMA: SettingsSection[] = [
  { ...general, items: [DisplayOptions] },
  language,
  { ...more, items: [MoreSettingsQMA] },
  version,
];

/** The older layout has no account page, so more of it stands here. */
export const settingsConfig: SettingsSection[] = [
  {
    title: 'settings_account_settings_title',
    description: 'settings_account_settings_subtitle',
    items: [AccountSettingsSection],
  },
  { ...general, items: [BiometricsToggle, DisplayOptions] },
  language,
  {
    title: 'settings_notification_settings_title',
    description: 'settings_notification_settings_subtitle',
    withCard: true,
    items: [NotificationToggle],
  },
  { title: 'settings_privacy_title', items: [PrivacyCookiesSection] },
  { ...more, items: [MoreSettings] },
  version,
];
