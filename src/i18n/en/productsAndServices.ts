/**
 * Supplies the English text for listing services, their usage, prepaid credit, bundled
 * applications and add-ons. Many entries are whole labels, but others are fragments that need a
 * price, an amount or an activation code placed next to them. Related keys differ only in the
 * usage type inside the name, as in no_free_voice_units and used_up_voice_units, so a key built
 * from a type must match one of these spellings exactly. Several spellings share one text:
 * usage_type_voice and usage_type_calls both give "Calls". Renaming or merging such keys would
 * break lookups that use the other spelling.
 */
const productsAndServices = {
  product_and_services_title: 'Products and services',
  product_and_services_monthly: 'Monthly',
  product_and_services_yearly: 'Yearly',
  product_and_services_total_monthly: 'Total monthly',
  product_and_services_monthly_header: 'monthly',
  product_and_services_number: 'Number {{serviceNumber}}',
  product_and_services_service_number: 'Service number {{serviceNumber}}',
  product_and_services_refresh: 'refresh',
  product_and_services_overview_title: 'Your service',
  product_and_services_overview_subtitle: 'Basic information about service',
  product_and_services_overview_krtv_title: 'Active services',
  product_and_services_overview_krtv_subtitle: 'Overview of drawing on your tariff',
  product_and_services_subscription_status_active: 'Active',
  product_and_services_no_subscription: "You don't have a subscription",
  product_and_services_no_active_number: 'You don’t have an active number',
  product_and_services_subscription_select: 'Select a subscription',
  usage_type_data: 'Data',
  usage_type_unknown: 'Unknown',
  get_more_units: 'Get More Units',
  usage_type_voice: 'Calls',
  usage_type_calls: 'Calls',
  usage_type_data_: 'Data',
  usage_type_voice_allnet: 'Calls to all networks',
  usage_type_sms_allnet: 'SMS to all networks',
  usage_type_sms_mms: 'SMS and MMS messages',
  usage_type_roaming: 'Roaming and abroad',
  usage_type_limits: 'Limits',
  usage_type_messages: 'Messages',
  product_unlimited: 'Unlimited',
  usage_type_internet_data: 'Internet data',
  usage_last_updated_at: 'Amounts are indicative as of {{date}}',
  product_and_services_remaining_credit: 'remaining credit',
  product_and_services_credit_title: 'Active services',
  product_and_services_credit_subtitle: 'Your prepaid card',
  product_and_services_credit_table_credit_validity: 'Credit validity until',
  product_and_services_credit_table_extra_credit_validity: 'Extra credit validity until',
  product_and_services_credit_table_remaining_credit: 'Remaining credit',
  product_and_services_credit_top_up: 'Top up credit',
  no_free_data__units:
    'You do not have any free data in your plan. Data in the Czech Republic will cost you ',
  no_free_data_units:
    'You do not have any free data in your plan. Data in the Czech Republic will cost you ',
  no_free_sms_mms_units:
    'You do not have any free SMS in your plan. SMS to all networks in the Czech Republic will cost you ',
  no_free_voice_units:
    'You have no free minutes in your plan. Calls to all networks in the Czech Republic will cost you ',
  no_free_calls_units:
    'You have no free minutes in your plan. Calls to all networks in the Czech Republic will cost you ',
  paygo30_active_data_1: 'Thanks to a daily spend of 30 CZK, you get ',
  paygo30_active_data_1_1: ' of data for ',
  paygo30_active_sms_mms_1: 'Thanks to a daily spend of CZK 30, you get ',
  paygo30_active_calls_1: 'Thanks to a daily spend of CZK 30, you get ',
  paygo30_active_data_2: ' until midnight.',
  paygo30_active_sms_mms_2: ' SMS to all networks until midnight.',
  paygo30_active_calls_2: ' until midnight.',
  paygo30_active_free: 'free',
  used_up_data_units: 'Your free data is used up. Data in the Czech Republic will cost you ',
  used_up_sms_mms_units:
    'Your free SMS are used up. SMS to all networks in the Czech Republic will cost you ',
  used_up_messages_units:
    'Your free SMS are used up. SMS to all networks in the Czech Republic will cost you ',
  used_up_voice_units:
    'Your free minutes are used up. Calls to all networks in the Czech Republic will cost you ',
  used_up_calls_units:
    'Your free units are used up. Calls to all networks in the Czech Republic will cost you ',
  product_and_services_applications_krtv_title: 'Korimo TV',
  product_and_services_applications_krtv_subtitle: 'Download the app for your tablet or mobile.',
  product_and_services_applications_krtv_description_1: 'Also watch shows on the go in the ',
  product_and_services_applications_krtv_description_2: 'Korimo TV ',
  product_and_services_applications_krtv_description_3: 'for mobile or tablet.',
  product_and_services_applications_krtv_cta: 'Download application',
  product_and_services_applications_hbo_title: 'HBO Max',
  product_and_services_applications_hbo_subtitle:
    'Activate the HBO Max app for free with your Korimo TV plan.',
  product_and_services_applications_hbo_description:
    'Activate your HBO MAX for free with Korimo TV. Use the activation code ',
  product_and_services_applications_hbo_cta: 'Activate',
  product_and_services_applications_voyo_title: 'Voyo',
  product_and_services_applications_voyo_subtitle:
    'Activate the Voyo app for free with your Korimo TV Rururo package.',
  product_and_services_applications_voyo_description:
    'Activate Voyo for free thanks to Korimo TV. Use activation code ',
  product_and_services_applications_voyo_cta: 'Activate',
  product_and_services_applications_bastionix_tariff_name: 'Bastionix Security',
  product_and_services_applications_bastionix_secure_connection:
    'Secure connection to a public Wi-Fi network',
  product_and_services_applications_bastionix_fraudulent_apps:
    'Detection of fraudulent apps and websites',
  product_and_services_applications_bastionix_malicious_links: 'Check for malicious links in email',
  product_and_services_applications_KRTV_HBO_package: 'HBO package',
  product_and_services_applications_KRTV_daradared_package: 'Daradared package',
  product_and_services_applications_FBB_download: 'download speed',
  product_and_services_applications_FBB_upload: 'upload speed',
  product_and_services_addons_description: 'You have active following addons for your service',
  product_and_services_no_active_addons_title: 'No active addons',
  product_and_services_no_active_addons_description:
    'The addons for you tariff can be activated by selecting them from our offer',
  product_and_services_no_active_addons_cta: 'Addons offer',
};

/**
 * Spaces at the edges of fragments are part of the text and must survive edits, or words run
 * together. The daily-spend pieces for data read in order as "Thanks to a daily spend of 30 CZK,
 * you get " + "500 MB" + " of data for " + "free" + " until midnight." The no_free and used_up
 * texts end in "will cost you " because the price follows, and the HBO and Voyo descriptions end
 * in a space before the code. The wording of no_free_data__units and no_free_data_units is
 * identical, as is that of the voice and calls variants of no_free, so a change to one belongs in
 * the other too.
 */
export default productsAndServices;
