/**
 * Test ids shared by the settings views; `as const` keeps each value a literal type, not string.
 */
export const settingsTestIds = {
  appSettingsKRScreen: 'appSettingsKRScreen',
  AppSettingsCloseBtn: 'AppSettingsCloseBtn',
  AppSettingsScroll: 'AppSettingsScroll',
  AppSettingsView: 'AppSettingsView',
  AppSettingsSectionHeader: 'AppSettingsSectionHeader',
  AppSettingsCard: 'AppSettingsCard',
  AppSettingsItem: 'AppSettingsItem',
} as const;
