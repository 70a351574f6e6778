/**
 * Supplies the English wording for getting a new SIM or moving to a subscription. It covers the
 * choice between transferring a number and taking a new one, the headings for new and existing
 * users, plan selection, and the order summary with its payment explanations. Those explanations
 * come in variants: the SIM texts announce a verification payment before the monthly charge, the
 * eSIM text mentions only the monthly charge, and the PAYG and PAYM texts explain how remaining
 * credit or a billing overpayment is used up.
 */
const newSim = {
  QMA12_new_sim_tabs_title: 'Purchase method',
  QMA12_new_sim_tabs_sub_title: 'Keep your current number or get a new one.',
  QMA12_new_sim_tabs_first_tab: 'Transfer to',
  QMA12_new_sim_tabs_first_tab_sub: 'Korimo number',
  QMA12_new_sim_tabs_second_tab_sub: 'SIM or eSIM',
  QMA12_new_sim_tabs_second_tab: 'New number',
  QMA12_have_sim_form_title: 'Transfer number to Korimo',
  QMA12_have_sim_form_sub_title:
    'Enter the phone number you want to transfer to Korimo. The transfer is free from any network and you do not need to inform your current operator.',
  QMA12_user_Data_form_title: 'Delivery address',
  QMA12_user_Data_form_edit_title: 'Edit',
  header_title_monthly_label: 'Monthly',
  migration_header_new_user: 'New subscription',
  migration_header_main_title_new_user: 'Mobile plan as a subscription',
  migration_header_main_sub_title_new_user: 'Korimo Tarvo',
  migration_header_existing_user: 'Change of service',
  migration_header_main_title_existing_user: 'Mobile plan as a subscription',
  migration_header_main_sub_title_existing_user: 'Korimo Tarvo',
  migration_existing_product_title: 'Now you have',
  migration_existing_product_sub_title: 'Your current service',
  migration_existing_product_remaining_credit: 'Remaining Credit',
  migration_tariff_listing_title: 'Select your subscription',
  migration_tariff_listing_sub_title: 'You can change subscription at any time in the app',
  device_upgrade_plan_screen_plan_card_why_this_plan_title: 'Why this plan is perfect for me?',
  device_upgrade_plan_step_cta_button_title: 'Choose this plan',
  device_upgrade_recommended_title: 'Recommended for you',
  qma12_purchase_horizontal_stepper_one: 'Service',
  qma12_purchase_horizontal_stepper_two: 'Data',
  qma12_purchase_horizontal_stepper_three: 'Summary',
  qma12_migration_intro_screen_order_recap_title: 'Summary',
  qma12_migration_intro_screen_order_recap_subTitle: 'Chosen tariff',
  qma12_migration_intro_screen_order_recap_sim_price_content:
    'The first payment will be made once the SIM card is activated.',
  qma12_migration_intro_screen_order_recap_esim_price_content:
    'The first payment will be made once the eSIM is activated.',
  qma12_migration_intro_screen_order_recap_price_period: 'monthly',
  qma12_migration_intro_screen_order_recap_price_number_transfer: 'Number transfer',
  qma12_migration_intro_screen_order_recap_price_payment: 'Payment',
  qma12_migration_intro_screen_order_recap_price_remaining_credit: 'Remaining credit',
  qma12_migration_intro_screen_order_recap_price_billing_overpayment: 'Billing overpayment',
  qma12_migration_intro_screen_order_recap_price_card_payment_type: 'by card every month',
  qma12_migration_intro_screen_order_recap_price_afterwards: 'Monthly price afterwards',
  qma12_migration_intro_screen_order_recap_monthly_price: 'Monthly price',
  qma12_migration_intro_screen_order_recap_verification_payment: 'Verification payment',
  qma12_migration_intro_screen_order_recap_reason: 'Reason for the payment',
  qma12_migration_intro_screen_order_recap_details_SIM:
    'We need to verify the validity of your credit card.\nTherefore, we will make a verification payment of 1 CZK, which we will automatically refund. Later on, we will automatically charge {{amount}} each month.',
  qma12_migration_intro_screen_order_recap_details_eSIM:
    'We will automatically deduct the amount of {{amount}} each month.',
  qma12_migration_intro_screen_order_recap_details_SIM_discount:
    'We need to verify the validity of your credit card.\nTherefore, we will make a verification payment of 1 CZK, which we will automatically refund. Later on, we will automatically charge {{amount}} monthly during',
  qma12_migration_intro_screen_order_recap_details_SIM_before_discount:
    'After that you will pay {{amount}} per month.',
  qma12_migration_intro_screen_order_recap_details_PAYG:
    'The credit of {{amount}} will be used to cover the payment in the following months.',
  qma12_migration_intro_screen_order_recap_details_PAYM:
    'Billing overpayment of {{amount}} will be used to cover the payment in the following months.',
  migration_own_number_tab: 'My number',
  migration_own_number_sub_title: 'Keep your number, or transfer another one in its place.',
  migration_transferred_number: 'The number you are transferring',
  purchase_summary_Card: 'Your current number',
  purchase_summary_footer_Terms_condition:
    'Stisknutím tlačítka ‘Dokončit objednávku’ souhlasíte s <a href="https://www.korimo.example/o-korimo/ke-stazeni/predsmluvni-informace/">obchodními podmínkami</a> a <a href="https://www.korimo.example/o-korimo/ke-stazeni/reklamacni-rad/">reklamačním řádem</a> společnosti Korimo.',
  promo_unit: {
    one: 'the first month',
    other: 'the first {{count}} months',
  },
};

/**
 * The discount explanation is made of pieces. The text ending in "monthly during" reads on into
 * promo_unit, whose one and other entries are plural forms chosen by count: 1 gives "the first
 * month" and 3 gives "the first 3 months". The SIM_before_discount text then states the later
 * price. No currency stands beside {{amount}}, so the value passed must already include it, as in
 * "199 CZK"; the verification payment of 1 CZK, by contrast, is fixed in the sentence and has to
 * be edited by hand.
 */
export default newSim;
