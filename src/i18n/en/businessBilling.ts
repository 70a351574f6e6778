/**
 * Holds the English texts of the business dashboard: billing, menus, account items, service types
 * and the tray. Unlike a flat table, it nests objects, so a text is reached by a path such as
 * dashboard_menus, need_help, items, stores_map. Each dashboard menu has a title and an items
 * object, whose keys identify the entries. Counted texts offer one and other forms that include
 * the number through {{count}}: 1 gives "1 subscription" and 3 gives "3 subscriptions".
 */
const businessBilling = {
  billing_card: {
    title: 'Billing',
    subtitle: 'for the current period',
    error: 'Error',
    date_error: 'Date loading has failed',
    months: {
      0: 'January',
      1: 'February',
      2: 'March',
      3: 'April',
      4: 'May',
      5: 'June',
      6: 'July',
      7: 'August',
      8: 'September',
      9: 'October',
      10: 'November',
      11: 'December',
    },
  },
  discover: {
    title: 'Discover',
  },
  dashboard_menus: {
    other_functions: {
      title: 'Other functions',
      items: {
        e_shop: 'eShop',
        recharge_credit: 'Recharge credit',
        change_password: 'Change password',
        ask_us: 'Ask us',
        my_device: 'My device',
        book_an_appointment: 'Book an appointment',
        what_is_new: 'What is new',
        terms_and_conditions: 'Terms and conditions',
        other_korimo_apps: 'Other Korimo apps',
      },
    },
    need_help: {
      title: 'Need help?',
      items: {
        internet_and_data: 'Internet and data',
        stores_map: 'Stores map',
        care_center: 'Care center',
      },
    },
    offers_and_rewards: {
      title: 'Offers and rewards',
      items: {
        korimo_offers: 'Korimo offers',
        partner_offers: 'Partner offers',
      },
    },
    our_site: {
      title: 'Our site',
      items: {
        coverage_map: 'Coverage map',
        speed_measurement: 'Speed measurement',
      },
    },
  },
  elapsed_time_since_update: 'min since last update',
  business_dashboard_discover: 'Discover',
  business_dashboard_users: ' users',
  business_dashboard_subscription_count: {
    one: '{{count}} subscription',
    other: '{{count}} subscriptions',
  },
  business_dashboard_active: 'Active',
  business_dashboard_in_active: 'Active',
  business_dashboard_inactive: 'Inactive',
  business_tray: {
    my_account: 'My Account',
    my_services: 'My services',
    choose_service: 'Choose service',
    products_and_services: 'Products & services',
    all_products: 'All products',
    products: 'products',
    business_overview: 'Business overview',
    my_business: 'My business',
  },
  business_tray_products_and_services: 'Products & services',
  business_dashboard_my_account_items: {
    messages: {
      title: 'Messages',
      sub_title: 'Messages from Korimo',
    },
    my_e_sim: {
      title: 'My eSIM',
      sub_title: 'About you eSIM',
    },
    personal_data: {
      title: 'Personal data',
      sub_title: 'Contact information',
    },
    my_users: {
      title: 'My users',
      sub_title: {
        one: '{{count}} user',
        other: '{{count}} users',
      },
    },
    user_requests: {
      title: 'User requests',
      sub_title: '',
    },
    claims: {
      title: 'Claims',
      sub_title: 'Claims and complaints',
    },
    contract: {
      title: 'Contract',
      sub_title: 'Contract and installments',
    },
    settings: {
      title: 'Settings',
      sub_title: 'Application',
    },
    my_profile: {
      title: 'My profile',
      sub_title: '',
    },
    my_requests: {
      title: 'My requests',
      sub_title: '',
    },
  },
  aggregated_card_show_more: 'SHOW MORE',
  summary_card_type: {
    gsm: 'Mobile Plan',
    fms: 'Wireless connection',
    fix: 'Calling',
    fbb: 'Broadband',
    krttv: 'Korimo TV',
    vttv: 'Korimo TV',
    sec: 'Antivirus protection',
  },
  my_plan_tile_title: 'My plan',
};

/**
 * Month keys run from 0 to 11, as JavaScript's getMonth() counts: 2 is March, and a calendar month
 * number would give the following month. In the account items, sub_title is a plain string except
 * under my_users, where it holds plural forms and needs a count. The text " users" starts with a
 * space because a number goes directly before it, and "min since last update" likewise expects the
 * minutes in front. In summary_card_type, two codes, krttv and vttv, share one label, so the label
 * can't be turned back into a code.
 */
export default businessBilling;
