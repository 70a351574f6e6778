/**
 * Czech texts for getting a new SIM, transferring a number, moving an existing service to a
 * subscription, and the order summary with its payment explanations. Values are filled through
 * named placeholders, {{amount}} and {{count}}. The payment explanation comes in variants for SIM,
 * eSIM, discount, remaining credit and billing overpayment, and the caller chooses the one that
 * fits the order.
 */
const newSim = {
  QMA12_new_sim_tabs_title: 'Způsob nákupu',
  QMA12_new_sim_tabs_sub_title: 'Nechte si své číslo, nebo si pořiďte nové.',
  QMA12_new_sim_tabs_first_tab: 'Přenést číslo',
  QMA12_new_sim_tabs_first_tab_sub: 'do Korimo',
  QMA12_new_sim_tabs_second_tab: 'Nové číslo',
  QMA12_new_sim_tabs_second_tab_sub: 'SIM nebo eSIM',
  QMA12_have_sim_form_title: 'Přenos čísla do Korimo',
  QMA12_have_sim_form_sub_title:
    'Zadejte telefonní číslo, které chcete přenést do Korimo. Přenos je zdarma z jakékoliv sítě a svému současnému operátorovi nemusíte nic hlásit.',
  QMA12_user_Data_form_title: 'Doručovací adresa',
  QMA12_user_Data_form_edit_title: 'Upravit',
  header_title_monthly_label: 'měsíčně',
  migration_header_new_user: 'Nové předplatné',
  migration_header_main_title_new_user: 'Mobilní tarif jako předplatné',
  migration_header_main_sub_title_new_user: 'Korimo Tarvo',
  migration_header_existing_user: 'Změna služby',
  migration_header_main_title_existing_user: 'Mobilní tarif jako předplatné',
  migration_header_main_sub_title_existing_user: 'Korimo Tarvo',
  migration_existing_product_title: 'Teď máte',
  migration_existing_product_sub_title: 'Vaše současná služba',
  migration_existing_product_remaining_credit: 'Zbývající kredit',
  migration_tariff_listing_title: 'Vyberte si předplatné',
  migration_tariff_listing_sub_title: 'Předplatné můžete v aplikaci kdykoliv změnit',
  qma12_purchase_horizontal_stepper_one: 'Služba',
  qma12_purchase_horizontal_stepper_two: 'Údaje',
  qma12_purchase_horizontal_stepper_three: 'Souhrn',
  qma12_migration_intro_screen_order_recap_title: 'Souhrn',
  qma12_migration_intro_screen_order_recap_subTitle: 'Vybraný tarif',
  qma12_migration_intro_screen_order_recap_sim_price_content:
    'První platba proběhne po aktivaci SIM karty.',
  qma12_migration_intro_screen_order_recap_esim_price_content:
    'První platba proběhne po aktivaci eSIM.',
  qma12_migration_intro_screen_order_recap_price_period: 'měsíčně',
  qma12_migration_intro_screen_order_recap_price_number_transfer: 'Přenos čísla',
  qma12_migration_intro_screen_order_recap_price_payment: 'Platba',
  qma12_migration_intro_screen_order_recap_price_remaining_credit: 'Zbývající kredit',
  qma12_migration_intro_screen_order_recap_price_billing_overpayment: 'Přeplatek z vyúčtování',
  qma12_migration_intro_screen_order_recap_price_card_payment_type: 'každý měsíc kartou',
  device_upgrade_plan_step_cta_button_title: 'Vybrat tento tarif',
  device_upgrade_plan_screen_plan_card_why_this_plan_title: 'Proč je tento tarif pro mě ten pravý?',
  device_upgrade_recommended_title: 'Doporučujeme vám',
  promo_unit: {
    one: 'první měsic',
    few: 'první {{count}} měsíce',
    other: 'prvních {{count}} měsíců',
  },
  qma12_migration_intro_screen_order_recap_price_afterwards: 'Měsíční cena poté',
  qma12_migration_intro_screen_order_recap_monthly_price: 'Měsíční cena na',
  qma12_migration_intro_screen_order_recap_verification_payment: 'Ověřovací platba',
  qma12_migration_intro_screen_order_recap_reason: 'Důvod platby',
  qma12_migration_intro_screen_order_recap_details_SIM:
    'Potřebujeme ověřit platnost vaší platební karty.\nProto provedeme ověřovací platbu 1 Kč, kterou automaticky vrátíme. Později budeme každý měsíc automaticky strhávat částku {{amount}}.',
  qma12_migration_intro_screen_order_recap_details_eSIM:
    'Každý měsíc automaticky strhneme částku {{amount}}.',
  qma12_migration_intro_screen_order_recap_details_SIM_discount:
    'Potřebujeme ověřit platnost vaší platební karty.\nProto provedeme ověřovací platbu 1 Kč, kterou automaticky vrátíme. Později automaticky strhneme částku {{amount}} měsíčně, ',
  qma12_migration_intro_screen_order_recap_details_SIM_before_discount:
    'Poté budete měsíčně platit {{amount}} .',
  qma12_migration_intro_screen_order_recap_details_PAYG:
    'Kredit {{amount}} Kč bude použit na úhradu platby v následujících měsících.',
  qma12_migration_intro_screen_order_recap_details_PAYM:
    'Přeplatek z vyúčtování {{amount}} Kč bude použit na úhradu platby v následujících měsících.',
  migration_own_number_tab: 'Moje číslo',
  migration_own_number_sub_title: 'Nechte si své číslo, nebo si místo něj přeneste jiné.',
  migration_transferred_number: 'Přenášené číslo',
  purchase_summary_Card: 'Vaše současné číslo',
  purchase_summary_footer_Terms_condition:
    'Stisknutím tlačítka ‘Dokončit objednávku’ souhlasíte s <a href="https://www.korimo.example/o-korimo/ke-stazeni/predsmluvni-informace/">obchodními podmínkami</a> a <a href="https://www.korimo.example/o-korimo/ke-stazeni/reklamacni-rad/">reklamačním řádem</a> společnosti Korimo.',
};

export default newSim;
