/**
 * Czech texts of a business dashboard: its billing card, menus, tray, account items and service
 * types. Many entries are nested objects, and a name inside one has to be unique only there, which
 * is why `title` can recur. The months are numbered from 0, as Date.getMonth counts them: 0 is
 * 'leden' and 11 is 'prosinec', so a month counted from 1 would show the name of the next one, and
 * 12 would find nothing. The space at the start of business_dashboard_users parts the word from
 * what is put before it.
 */
const businessBilling = {
  billing_card: {
    title: 'Vyúčtování',
    subtitle: 'za aktuální období',
    error: 'Chyba',
    date_error: 'Datum se nepodařilo načíst',
    months: {
      0: 'leden',
      1: 'únor',
      2: 'březen',
      3: 'duben',
      4: 'květen',
      5: 'červen',
      6: 'červenec',
      7: 'srpen',
      8: 'září',
      9: 'říjen',
      10: 'listopad',
      11: 'prosinec',
    },
  },
  discover: {
    title: 'Objevujte',
  },
  dashboard_menus: {
    other_functions: {
      title: 'Další funkce',
      items: {
        e_shop: 'E-shop',
        recharge_credit: 'Dobít kredit',
        change_password: 'Změnit heslo',
        ask_us: 'Zeptejte se nás',
        my_device: 'Moje zařízení',
        book_an_appointment: 'Domluvit schůzku',
        what_is_new: 'Co je nového',
        terms_and_conditions: 'Obchodní podmínky ',
        other_korimo_apps: 'Další aplikace Korimo',
      },
    },
    need_help: {
      title: 'Potřebujete poradit?',
      items: {
        internet_and_data: 'Internet and data',
        stores_map: 'Mapa prodejen',
        care_center: 'Péče o zákazníky',
      },
    },
    offers_and_rewards: {
      title: 'Nabídky a odměny',
      items: {
        korimo_offers: 'Nabídky od Korimo',
        partner_offers: 'Nabídky partnerů',
      },
    },
    our_site: {
      title: 'Naše síť',
      items: {
        coverage_map: 'Mapa pokrytí',
        speed_measurement: 'Měření rychlosti',
      },
    },
  },
  elapsed_time_since_update: 'min od poslední aktualizace',
  business_dashboard_discover: 'Objevujte',
  business_dashboard_users: ' uživatelů',
  business_dashboard_subscription_count: {
    one: '{{count}} uživatel',
    few: '{{count}} uživatelé',
    other: '{{count}} uživatelů',
  },
  business_dashboard_active: 'Aktivní',
  business_dashboard_inactive: 'Neaktivní',
  business_tray: {
    my_account: 'Můj účet',
    my_services: 'Moje služby',
    choose_service: 'Vyberte službu',
    products_and_services: 'Produkty a služby',
    all_products: 'Všechny produkty',
    products: 'produkty',
    business_overview: 'Přehled firmy',
    my_business: 'Moje firma',
  },
  business_dashboard_my_account_items: {
    messages: {
      title: 'Zprávy',
      sub_title: 'Zprávy od Korimo',
    },
    my_e_sim: {
      title: 'Moje eSIM',
      sub_title: 'Vše o vaší eSIM',
    },
    personal_data: {
      title: 'Osobní údaje',
      sub_title: 'Kontaktní údaje',
    },
    my_users: {
      title: 'Moji uživatelé',
      sub_title: {
        one: '{{count}} uživatele',
        few: '{{count}} uživatele',
        other: '{{count}} uživatelů',
      },
    },
    user_requests: {
      title: 'Požadavky uživatelů',
      sub_title: 'Přehled požadavků',
    },
    claims: {
      title: 'Reklamace',
      sub_title: 'Reklamace a stížnosti',
    },
    contract: {
      title: 'Smlouva',
      sub_title: 'Smlouva a splátky',
    },
    settings: {
      title: 'Nastavení',
      sub_title: 'Aplikace',
    },
    my_profile: {
      title: 'Můj profil',
      sub_title: 'Vaše údaje a služby',
    },
    my_requests: {
      title: 'Moje požadavky',
      sub_title: 'Přehled požadavků',
    },
  },
  aggregated_card_show_more: 'ZOBRAZIT VÍCE',
  summary_card_type: {
    gsm: 'Mobilní tarif',
    fms: 'Bezdrátové připojení',
    fix: 'Volání',
    fbb: 'Pevný internet',
    vttv: 'Korimo TV',
    sec: 'Antivirová ochrana',
  },
  my_plan_tile_title: 'Piehled sluzeb',
};

/**
 * Entries with `one`, `few` and `other` follow the Czech plural:
 * business_dashboard_subscription_count gives '1 uživatel', '3 uživatelé' and '5 uživatelů', and 0
 * takes `other` as well. All three forms are needed, since 2 to 4 differ from 5 and up. `discover`
 * has no underscore, and the catalogue test accepts it because it holds an object; turned into a
 * plain string, it would fail there.
 */
export default businessBilling;
