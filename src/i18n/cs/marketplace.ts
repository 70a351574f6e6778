/**
 * Czech texts for the marketplace: the dashboard tile, search, licence lists and product details,
 * plus the notices for users who cannot buy or manage licences. Most entries are flat strings, but
 * marketplace_availability is a nested object whose three account cases each hold a header and a
 * description. The caller picks the case and reads both texts from it, so the pair stays matched.
 * Values are filled in through the positional placeholders %1$s and %2$s.
 */
const marketplace = {
  marketplace_availability: {
    show_offer: 'Zobrazit nabídku',
    inactive_for_ca: {
      header: 'Zaregistrujte se na Marketplace',
      description:
        'Chcete nakupovat na Marketplace? Zavolejte nám na\u00a0800 000 000 a naši specialisté vám se vším pomohou.',
    },
    inactive_for_ba_eu: {
      header: 'Ještě nemáte účet na Marketplace',
      description:
        'K nákupu na Marketplace potřebujete aktivní účet. Požádejte správce své firmy, aby vám ho založil.',
    },
    active_not_for_ba_eu: {
      header: 'Nemůžete spravovat licence',
      description:
        'Kupovat a spravovat licence může jen správce firmy. Pokud potřebujete něco změnit, obraťte se na něj.',
    },
  },
  soho_dashboard_applications_card_tile_title: 'Marketplace',
  company_licences: 'Zakoupené produkty',
  soho_dashboard_applications_see_all: 'Zobrazit vše',
  soho_dashboard_applications_view_licence: 'Detail produktu',
  soho_dashboard_applications_licences_badge: '%1$s%2$s produktů',
  soho_dashboard_applications_recommended_for_you: 'Doporučujeme vám',
  soho_dashboard_applications_see_more: 'Zobrazit více',
  soho_dashboard_applications_explore_title: 'Objevte aplikace',
  soho_search_bar_placeholder: 'Hledat',
  soho_dashboard_applications_explore_sub_title: 'Počet dostupných aplikací: %1$s',
  soho_marketplace_company_licences_page_title: 'Marketplace',
  soho_marketplace_company_licences_header_title: 'Přehled licencí',
  soho_marketplace_company_licences_badge: '%1$s%2$s produktů',
  soho_marketplace_applications_list_related_products_section_title: 'Související produkty',
  soho_marketplace_licence_details_title: 'Detail produktu',
  soho_marketplace_licence_details_licence_card_product_id: 'Produkt ID: %1$s',
  soho_marketplace_licence_details_licence_card_purchase: 'Koupit',
  soho_marketplace_licence_details_more_information: 'Více informací',
  soho_marketplace_licence_details_product_information: 'Informace o produktu',
  soho_marketplace_licence_details_related_products_section_title: 'Související produkty',
  soho_marketplace_licence_details_product_information_what_is_different: 'Výhody',
  soho_marketplace_licence_details_product_information_show_features: 'Zobrazit funkce',
  user_per_month: '/uživatel/měsíc',
  pdp_full_features: 'Všechny funkce',
  available_licences: 'Dostupné licence',
  all_licences_for_your_application: 'Všechny licence vašich aplikací',
  no_category_assigned: 'Bez kategorie',
  soho_dashboard_applications_explore_show_more_title: 'Zobrazit více',
  soho_search_empty_view_message: 'Nic jsme nenašli',
};

export default marketplace;
