/**
 * Supplies the English wording for the marketplace: the dashboard tile, search, licence lists and
 * product details. Most keys are flat, but marketplace_availability is a nested object whose
 * header and description pairs cover users who cannot buy. The three cases differ in the way out
 * they offer: call a specialist, ask the administrator to set up an account, or ask the
 * administrator to make the change.
 */
const marketplace = {
  marketplace_availability: {
    show_offer: 'Show offer',
    inactive_for_ca: {
      header: 'Register to Marketplace',
      description:
        'To purchase Marketplace products call 800 000 000 and ask one of our specialists to help you with this.',
    },
    inactive_for_ba_eu: {
      header: 'Marketplace not available for you',
      description:
        'To purchase products on Marketplace, you need an active account. Ask your company administrator to set one up.',
    },
    active_not_for_ba_eu: {
      header: 'You cannot manage licenses',
      description:
        'Only the company administrator can purchase and manage licenses. To make changes, ask your administrator.',
    },
  },
  soho_dashboard_applications_card_tile_title: 'Marketplace',
  company_licences: 'Purchased products',
  soho_dashboard_applications_see_all: 'See all',
  soho_dashboard_applications_view_licence: 'Product detail',
  soho_dashboard_applications_licences_badge: '%1$s%2$s products',
  soho_dashboard_applications_recommended_for_you: 'Recommended for you',
  soho_dashboard_applications_see_more: 'See more',
  soho_dashboard_applications_explore_title: 'Explore applications',
  soho_search_bar_placeholder: 'Search',
  soho_dashboard_applications_explore_sub_title: 'There are %1$s available applications',
  soho_marketplace_company_licences_page_title: 'Marketplace',
  soho_marketplace_company_licences_header_title: 'Licences overview',
  soho_marketplace_company_licences_badge: '%1$s%2$s products',
  soho_marketplace_applications_list_related_products_section_title: 'Related products',
  soho_marketplace_licence_details_title: 'Product details',
  soho_marketplace_licence_details_licence_card_product_id: 'Product ID: %1$s',
  soho_marketplace_licence_details_licence_card_purchase: 'Purchase',
  soho_marketplace_licence_details_more_information: 'More information',
  soho_marketplace_licence_details_product_information: 'Product info',
  soho_marketplace_licence_details_related_products_section_title: 'Related products',
  soho_marketplace_licence_details_product_information_what_is_different: 'Benefits',
  soho_marketplace_licence_details_product_information_show_features: 'Show features',
  user_per_month: '/user/month',
  pdp_full_features: 'Full features',
  available_licences: 'Available licences',
  all_licences_for_your_application: 'All licences for your applications',
  no_category_assigned: 'No category',
  soho_dashboard_applications_explore_show_more_title: 'Show more',
  soho_search_empty_view_message: 'No results found',
};

/**
 * Values are inserted through numbered markers, so their order matters. In the two badge texts
 * %1$s and %2$s touch, so the second value must bring its own separator: 3 and "/10" give "3/10
 * products", while 3 and 10 would give "310 products". The text user_per_month starts with a slash
 * because it reads on directly from a price.
 */
export default marketplace;
