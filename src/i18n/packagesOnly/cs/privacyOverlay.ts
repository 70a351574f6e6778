/**
 * Czech texts for accepting, rejecting or adjusting the privacy settings, from the first choice
 * through the saving state to the success messages and the error screen. The values are finished
 * sentences without slots, so they can be shown as they stand. The English side of `packagesOnly`
 * merges no table of this name: a key counts as bilingual when English has it in either the app's
 * tables or the packages' tables.
 */
const privacyOverlay = {
  privacy_permissions_accept_all_settings: 'Přijmout vše',
  privacy_permissions_accept_all_success_description:
    'Přijali jste všechna nastavení soukromí. Kdykoliv je můžete změnit.',
  privacy_permissions_dashboard_button: 'Přejít na přehled',
  privacy_permissions_happy_with_this: 'Takhle mi to vyhovuje',
  privacy_permissions_learn_more: 'Zjistit více',
  privacy_permissions_manage_button: 'Upravit nastavení',
  privacy_permissions_overlay_reject_all_success_modal_description:
    'Odmítli jste všechna volitelná nastavení soukromí. Kdykoliv je můžete změnit.',
  privacy_permissions_overlay_reject_all_success_modal_primary_button: 'Přejít na přehled',
  privacy_permissions_overlay_reject_all_success_modal_secondary_button: 'Upravit nastavení',
  privacy_permissions_overlay_reject_all_success_modal_title: 'Nastavení soukromí je uloženo',
  privacy_permissions_privacy_policy: 'Zásady ochrany soukromí',
  privacy_permissions_processing: 'Ukládáme vaše nastavení…',
  privacy_permissions_read_privacy_policy: 'Přečíst zásady ochrany soukromí',
  privacy_permissions_reject_all_settings: 'Odmítnout vše',
  privacy_permissions_set_settings: 'Nastavit soukromí',
  privacy_permissions_show_less: 'Zobrazit méně',
  privacy_settings_accept_all_error_screen_button: 'Zkusit znovu',
  privacy_settings_accept_all_error_screen_message:
    'Váš požadavek se nám bohužel nepodařilo zpracovat.',
  privacy_settings_accept_all_error_screen_title: 'Něco se nepovedlo!',
  privacy_settings_quick_action_title: 'Nastavení soukromí je uloženo',
};

/**
 * A key from here that the app's own code starts to name has to leave `packagesOnly`, or the test
 * on texts kept for the packages fails.
 */
export default privacyOverlay;
