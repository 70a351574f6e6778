/**
 * Describes the automatic, light and dark display modes in English and names four dashboard
 * services; only the automatic mode follows the system settings.
 */
const englishOnly = {
  display_options_mode_auto_description: 'The app uses your system settings.',
  display_options_mode_light_description: 'The app always stays in light mode.',
  display_options_mode_dark_description: 'The app always stays in dark mode.',
  dashboard_service_cashRegister_name: 'Cash register',
  dashboard_service_mos_name: 'Online office',
  dashboard_service_sas_name: 'Office suite',
  dashboard_service_femto_name: '3G zone',
};

export default englishOnly;
