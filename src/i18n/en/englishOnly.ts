const englishOnly = {
  display_options_mode_auto_description:
    'The display switches between light and dark with your phone.',
  display_options_mode_light_description: 'The display stays light.',
  display_options_mode_dark_description: 'The display stays dark.',
  dashboard_service_cashRegister_name: 'Cash register',
  dashboard_service_mos_name: 'Online office',
  dashboard_service_sas_name: 'Office suite',
  dashboard_service_femto_name: '3G zone',
};

export default englishOnly;
