/**
 * Labels the Czech screen where a company looks through its services and payers, with tabs,
 * search, counts and empty results. Keys that speak of users show the word for services, and keys
 * that speak of groups show the word for payers, so a text must be looked up by its key, not by
 * its wording.
 */
const usersAndGroups = {
  soho_my_users_and_groups_screen_title: 'Účet',
  soho_my_users_and_groups_title: 'Moje služby',
  soho_my_users_and_groups_subtitle: 'Vyhledejte službu a přejděte rovnou na profil uživatele',
  soho_my_users_and_groups_users_tab_title: 'Služby',
  soho_my_users_and_groups_groups_tab_title: 'Plátci',
  soho_my_users_and_groups_users_title: 'Služby',
  soho_my_users_and_groups_groups_title: 'Plátci',
  soho_my_users_and_groups_users_subtitle: 'Služby vaší firmy',
  soho_my_users_and_groups_search_placeholder: 'Hledat jméno nebo číslo služby',
  soho_my_users_and_groups_users_standard: 'Služby',
  soho_my_users_and_groups_users_administrators: 'Správci',
  soho_my_users_and_groups_add_group_text: '',
  soho_my_users_and_groups_users_search_placeholder: 'Hledat',
  soho_my_users_and_groups_your_groups_text: 'Vaši plátci',
  soho_my_users_and_groups_your_groups_users_count_text: '%1$s služeb',
  soho_my_users_and_groups_users_show_more: 'Zobrazit více',
  soho_my_users_and_groups_empty_groups_title: 'Nemáte nastavené žádné plátce',
  soho_my_users_and_groups_empty_users_title_text: 'Nemáte k dispozici žádné služby',
  soho_my_users_and_groups_see_all: 'Zobrazit vše',
  soho_profile_management_no_results_found: 'Nic jsme nenašli',
};

/**
 * The count text uses the positional %1$s, so it needs a formatter for that style: 12 gives "12
 * služeb".
 */
export default usersAndGroups;
