/**
 * Supplies the English wording for a user's first steps in the app: device permissions, consents,
 * cookies, login options, and checking or correcting contact details. It also carries the texts
 * for the introduction screens, number transfer, order summary, payment card check and discount
 * codes. The largest part is two separate sets of terms, under the prefixes qma_terms_ and
 * davivad_krid_terms_, stored clause by clause. Longer sentences are often split over several
 * keys, so a screen has to combine the pieces in the order that their suffixes give.
 */
const onboarding = {
  onboarding_greeting_text: "Let's get started",
  onboarding_welcome_text: 'Welcome to My Korimo. Set up your app.',
  onboarding_start_action_label: 'Start',
  onboarding_device_permissions_step_title: 'Device permissions',
  onboarding_marketing_consents_step_title: 'Marketing consents',
  onboarding_marketing_consents_step_description:
    'Choose which offers you would like to receive from us. You can change your mind at any time in the app settings.',
  onboarding_usage_consents_step_title: 'Usage data consents',
  onboarding_usage_data_step_desc:
    'Your consents apply to all Korimo apps and websites. Whatever you set here will be set everywhere.',
  onboarding_consents_reading: 'Checking what you’ve already set: {{done}} of {{total}} services.',
  onboarding_consents_saving:
    'Saving your settings: {{done}} of {{total}} services. You can carry on, just keep the app open for now.',
  onboarding_congratulations_title: 'Congratulations!',
  onboarding_congratulations_sub_title: 'All is done. Enjoy the app.',
  onboarding_korimo_offers_title: 'Would you like to receive "tailored" offers from Korimo?',
  onboarding_korimo_offers_body:
    'If you agree, we’ll choose offers for you based on the services you have and the way you use them. We’ll send them to you by SMS, email or notification in the app, or we may give you a call. You can withdraw your consent at any time in the app settings.',
  onboarding_services_title: 'Use of services',
  onboarding_services_body:
    'If you agree, we’ll analyse how you use our services: how much you call, text and surf, and where our network serves you best. It helps us plan the network and prepare tariffs that make sense for you. We never look into the content of your calls and messages.',
  onboarding_partners_offers_title:
    'Would you like us to show you offers from our selected partners?',
  onboarding_partners_offers_body:
    'If you agree, we’ll let you know now and then about an interesting offer from our partners, for example a discount at a shop or on a trip. We’ll send it to you ourselves and won’t pass your contact details on to our partners. You can withdraw your consent at any time in the app settings.',
  onboarding_targeted_advertising_title: 'Targeted advertising',
  onboarding_targeted_advertising_body:
    'If you agree, we’ll use information about your services and interests to choose the ads you see in our apps and on other websites. You won’t see more ads, they’ll just suit you better. You can withdraw your consent at any time in the app settings.',
  onboarding_personalisation_title: 'Personalisation',
  onboarding_targeted_personalisation_body:
    'If you agree, we’ll adapt our apps and websites to you. The functions and services you use most will be close at hand, and we’ll only show you tips that may be useful to you. You can withdraw your consent at any time in the app settings.',
  onboarding_marketing_confirm_button: 'Confirm my settings',
  onboarding_permissions_location_title: 'Location',
  onboarding_permissions_location_body:
    'We’ll show you the nearest stores and recognise the country you’re roaming in.',
  onboarding_push_step_title: 'Push notifications',
  onboarding_push_step_description: 'Send notifications directly to your phone.',
  onboarding_contacts_step_title: 'Contacts',
  onboarding_contacts_step_description:
    'You will be able to use whispering of your contacts in some parts of the app.',
  onboarding_permissions_phone_title: 'Phone',
  onboarding_permissions_phone_body: 'Call our customer line straight from the app.',
  onboarding_permissions_camera_title: 'Camera',
  onboarding_permissions_camera_body: 'Scan a code instead of typing it in.',
  onboarding_permissions_network_title: 'Network',
  onboarding_permissions_network_body:
    'Information about your connection helps us improve our network.',
  onboarding_biometrics_step_title: 'Biometric login',
  onboarding_biometrics_step_description: 'Simple login to the app.',
  onboarding_permanent_login_step_title: 'Permanent login',
  onboarding_permanent_login_step_description:
    'Use permanent login to easily access My Korimo with your Phone?',
  onboarding_step_button_skip_permanent_login: 'Not now',
  onboarding_step_intro_title: 'Do we have your correct contact details?',
  onboarding_step_contact_bold_description: 'So that you never miss an important message.',
  onboarding_step_contact_email: 'e-mail: {{email}}',
  onboarding_step_contact_phone: 'phone: {{phone}}',
  onboarding_step_contact_empty: 'not provided',
  onboarding_step_contact_no_contact: 'We don’t have any contact details for you.',
  onboarding_step_fill_out_missing_contacts: 'Please fill in the missing details.',
  onboarding_step_button_fill_out_contacts: 'Fill in details',
  onboarding_step_is_contact_info_correct: 'Are these details correct?',
  onboarding_step_button_contact_info_is_correct: 'Yes, they are correct',
  onboarding_step_button_contact_info_is_not_correct: 'No, change them',
  onboarding_step_contact_edit_phone: 'Change phone number',
  onboarding_step_contact_edit_email: 'Change email',
  onboarding_step_editing_step_nr: 'Step {{step}} of 2',
  onboarding_step_button_confirm_contact: 'Confirm contact',
  onboarding_step_button_edit_contact: 'Edit contact',
  onboarding_step_contact_modal_provide_phone: 'Enter your phone number',
  onboarding_step_contact_modal_number_needs_verification:
    'We’ll send you an SMS with a verification code to this number.',
  onboarding_step_contact_modal_provide_phone_code:
    'Enter the verification code we just sent to your phone number {{phone}}',
  onboarding_step_contact_modal_resend_phone_code: 'Send the code again',
  onboarding_step_contact_modal_phone_is_verified: 'Your phone number is verified.',
  onboarding_step_verify_email_modal_1_title: 'Email verification',
  onboarding_step_contact_modal_provide_email: 'Enter your email address',
  onboarding_step_contact_modal_email_needs_verification:
    'We’ll send you a verification link to this address.',
  onboarding_step_verify_email_modal_2_title: 'Check your inbox',
  onboarding_step_contact_modal_click_link:
    'Please click on the verification link we just sent to your e-mail inbox {{email}}.',
  onboarding_step_verification_code_modal_title: 'Verification code',
  onboarding_step_contact_fill_in_email: 'Fill in your email',
  onboarding_step_contact_fill_in_phone: 'Fill in your phone number',
  onboarding_step_contact_modal_generic_error: 'The code is not correct, please try again.',
  onboarding_step_button_ok: 'OK',
  onboarding_step_button_edit: 'Edit',
  onboarding_step_button_skip: 'Skip',
  onboarding_actualize_contacts_modal_title: 'Update your contact details',
  onboarding_actualize_contacts_title_enter: 'Enter your current contact details',
  onboarding_actualize_contacts_title_confirm: 'Confirm your contact details',
  onboarding_actualize_contacts_button: 'Update',
  onboarding_actualize_contacts_button_again: 'Update again',
  onboarding_cookies_title: 'Cookies',
  onboarding_cookies_button: 'I understand',
  onboarding_cookies_step_title: 'Use of cookies in the My Korimo application',
  onboarding_cookies_text1:
    'Cookies are small files that the app stores on your phone. They remember your settings and help us find out what works well in the app and what doesn’t.',
  onboarding_cookies_text2:
    'The app can’t work without functional cookies. Thanks to them, you can log in and the app remembers the language you’ve chosen.',
  onboarding_cookies_text3:
    'With your consent, we also use analytical cookies. They show us how people use the app, so that we can keep improving it.',
  onboarding_cookies_text4:
    'With your consent, we use marketing cookies too. They help us show you offers that may be useful to you.',
  onboarding_cookies_text5: 'You can change your choice at any time in the app settings.',
  onboarding_cookies_urlsText:
    'You can find more about privacy at Korimo %1$s, including information about %1$s.',
  onboarding_cookies_urlsText_text1: 'here',
  onboarding_cookies_urlsText_link1:
    'https://www.korimo.example/en/about-korimo/privacy-protection/personal-data-protection-declaration/',
  onboarding_cookies_urlsText_text2: 'cookies in general',
  onboarding_cookies_urlsText_link2:
    'https://www.korimo.example/en/about-korimo/privacy-protection/',
  onboarding_optins_step_title: 'Your consents',
  onboarding_optins_step_subtitle: 'Choose what you want to hear about from us',
  onboarding_optins_step_body:
    'Every consent is voluntary and you can withdraw it at any time. Your services will work the same way without it.',
  onboarding_optins_step_info_number: 'Your consents apply to the number you are logged in with.',
  general_disagree_button: 'Disagree',
  general_agree_button: 'Agree',
  onboarding_optins_personal_offers_title: 'Offers made for you',
  onboarding_optins_personal_offers_subtitle: 'Based on the services you have',
  onboarding_optins_personal_offers_text1:
    'I agree that Korimo may use information about my services and the way I use them to prepare offers for me, and that it may send me these offers by SMS, by email or in the app. \nI can withdraw my consent at any time.',
  onboarding_optins_partner_offers_title: 'Offers from our partners',
  onboarding_optins_partner_offers_subtitle: 'Discounts and benefits beyond our services',
  onboarding_optins_partner_offers_text:
    'I agree that Korimo may send me offers from its selected partners by SMS, by email or in the app. Korimo will not pass my contact details on to them. I can withdraw my consent at any time.',
  onboarding_optins_web_title: 'Web and app made for you',
  onboarding_optins_web_text1:
    'I agree that Korimo may adapt the content of the Korimo Tarvo application and the My Korimo web self-service to the way I use them. I can withdraw my consent at any time.',
  onboarding_optins_further_info: 'More information can be found %1$s.',
  onboarding_optins_further_info_text1: 'here',
  onboarding_optins_further_info_link1:
    'https://www.korimo.example/en/about-korimo/privacy-protection/',
  onboarding_link_privacy_policy:
    'https://www.korimo.example/en/about-korimo/privacy-protection/personal-data-protection-declaration/',
  onboarding_link_terms_and_conditions:
    'https://www.korimo.example/en/about-korimo/terms-and-conditions/',
  terms_and_conditions_title: 'Terms of use of the app',
  terms_conditions_content_header: 'Korimo Tarvo Self-Service Terms and Conditions',
  terms_and_conditions_title_with_cookies: 'Terms and Conditions And Cookies',
  terms_and_conditions_description:
    'By using the Korimo Tarvo application, you agree to\u00a0%1$s.',
  terms_and_conditions_description_text1: 'Terms of Use of the application',
  terms_and_conditions_small_description: 'You can also read our updated\u00a0%1$s.',
  terms_and_conditions_small_description_text1: 'privacy policy',
  terms_and_conditions_button: 'Agree and continue',
  terms_and_conditions_with_cookies_desc:
    'Korimo Tarvo application requires the use of functional cookies to function on this device. Cookies are not used for analytical or marketing purposes.',
  qma12_terms_and_conditions_description:
    'By using the <b>{{appName}}</b> application, you agree to <a href="terms">Terms of Use of the application</a>.<br /><br />You can also read our updated <a href="policy">Privacy policy</a>.',
  qma12_terms_and_conditions_with_cookies_desc:
    '<br /><br />{{appName}} application requires the use of functional cookies to function on this device. Cookies are not used for analytical or marketing purposes.',
  cookies_agreement_title: 'Korimo Cookies',
  cookies_agreement_description:
    'In order for our application to work well, we would like to use various types of cookies. By clicking on Allow all you will allow us to use cookies for functional, analytical and marketing purposes on this device. Click Advanced Settings to control what you allow.',
  cookies_agreement_secondary_button: 'Advanced settings',
  cookies_agreement_more_info: 'More about privacy',
  cookies_agreement_accept_all_btn: 'Allow all',
  cookies_agreement_accept_necessary_btn: 'Allow necessary',
  intro_screen_step0_title_part1: 'Welcome to the Korimo Tarvo subscription. ',
  intro_screen_step0_title_part2: 'Be flexible, ',
  intro_screen_step0_title_part3: 'you can do everything from the app wherever you are.',
  intro_screen_step0_subtitle_unbound: 'Without any obligation',
  intro_screen_step0_subtitle_freedom: 'Fully under control',
  intro_screen_step0_description_unbound:
    'You do not have to sign any contract. You can handle everything directly from the application.',
  intro_screen_step0_description_freedom:
    'Do you know that you will not use your subscription? You can suspend your subscription.',
  intro_screen_login_btn_part0: 'Already have Korimo Tarvo tariff, ',
  intro_screen_login_btn_part1: 'login',
  intro_screen_buy_tariff: 'Buy a subscription',
  explanatory_screen_step0_title_part1: 'Get to know Korimo Tarvo. ',
  explanatory_screen_step0_title_part2: 'No contract, ',
  explanatory_screen_step0_title_part3: 'no paperwork, everything in the app.',
  explanatory_screen_step0_subtitle_unbound: 'No obligation',
  explanatory_screen_step0_subtitle_freedom: 'Complete freedom',
  explanatory_screen_step0_description_unbound:
    'You can cancel your subscription whenever you like.',
  explanatory_screen_step0_description_freedom:
    'Going away or taking a break? Just suspend your subscription.',
  existing_credentials_modal_header_part1: 'Please log in to the ',
  existing_credentials_modal_header_part2: 'Korimo Tarvo ',
  existing_credentials_modal_header_part3: 'with the correct email',
  existing_credentials_modal_info:
    'You have entered your login information\nfor the My Korimo application.',
  is_large_account_modal_info:
    'Use the My Korimo web self-service to access your customer account.',
  new_sim_modal_title: 'Phone number',
  new_sim_modal_tabs_title: 'Do you want a new phone number?',
  new_sim_modal_tabs_first_tab: 'Yes',
  new_sim_modal_tabs_second_tab: 'No',
  new_sim_modal_tabs_first_tab_content_title: "You'll get a new number.",
  new_sim_modal_tabs_first_tab_content_sub_title: 'We will send you a SIM card with a new number.',
  new_sim_modal_tabs_second_tab_content_title: 'Your number',
  new_sim_modal_tabs_second_tab_content_sub_title:
    'We will transfer to Korimo automatically and without worries.',
  phone_number_input_label: 'Your current phone number',
  phone_number_helper_text: 'In the format of 777777777',
  code_input_label: 'Transfer code',
  code_number_helper_text: 'You can get the code from your existing operator',
  date_input_label: 'Date of transmission',
  date_helper_text: 'Select the date of transfer of your number',
  phone_number_input_error_text: 'Fill in your phone number in 777777777 format.',
  code_more_14_input_error_text: 'Invalid code. Be sure to enter a 14-digit numeric code.',
  code_input_error_text: 'Invalid code. Make sure you enter the correct code.',
  new_sim_modal_tabs_second_tab_code_tool_tip:
    'The transfer code is a 14-digit number that we need to transfer your number from your existing operator. You’ll get it when you cancel your contract there or ask for your number to be transferred. It usually comes by email or SMS, and you may also find it in your operator’s self-service. If you can’t find it, search your messages for “ČVOP” or “přenos čísla”, or call your existing operator’s customer line.',
  new_sim_modal_btn: 'Continue',
  onboarding_step_button_continue: 'Continue',
  intro_screen_order_recap_title: 'Order summary',
  intro_screen_order_recap_subscription_basic_title: 'Unlimited Basic Tarvo',
  intro_screen_order_recap_subscription_super_title: 'Unlimited Super Tarvo',
  intro_screen_order_recap_subscription_premium_title: 'Unlimited Premium 5G Tarvo',
  intro_screen_order_recap_delivery_way_post: 'Czech post',
  intro_screen_order_recap_delivery_way_messenger: 'Courier service',
  intro_screen_order_recap_new_phone_number: 'New phone number',
  intro_screen_order_recap_existing_phone_number: 'Current phone number',
  intro_screen_order_recap_sub_title: 'We almost have it!',
  intro_screen_order_recap_sub_pdf_title: 'Summary',
  intro_screen_order_price_modal_tile: 'Price',
  intro_screen_order_price_modal_tariff_price_title: 'Monthly payment',
  intro_screen_order_price_modal_tariff_price_alteration_title: 'Monthly payment for',
  intro_screen_order_price_modal_tariff_price_after_alteration_title: 'Monthly payment after',
  intro_screen_order_price_modal_refunded_price_title: 'Refundable verification payment',
  intro_screen_order_price_modal_button_tile: 'Complete order',
  intro_screen_order_price_modal_footer_text:
    'The service will be active automatically when a new SIM card is activated.',
  intro_screen_order_recap_delivery_way_esim: 'eSIM directly to the phone',
  one_czk_confirmation_modal_title: 'Payment info',
  one_czk_confirmation_modal_content_title: 'Enter payment card',
  one_czk_confirmation_modal_first_content:
    'We need to verify the validity of your payment card. Therefore, we will make a  verification payment of CZK 1 , which we will automatically refund.',
  one_czk_confirmation_modal_second_content:
    "We'll automatically deduct {{amount}} each month later.",
  one_czk_confirmation_modal_btn: 'Setup a card',
  discount_voucher_title: 'Add a discount code',
  discount_voucher_label: 'Enter discount code',
  discount_voucher_input: 'Discount code',
  discount_voucher_error_was_apply: 'The discount code has already been applied.',
  discount_voucher_error_wrong_format: 'The discount code is not in the correct format.',
  discount_voucher_applay_button: 'Apply',
  discount_voucher_error_invalid: 'The code is not valid.',
  discount_voucher_is_valid: 'The code is valid.',
  discount_voucher_discount_remove: 'Remove',
  discount_voucher_discount_title: 'Discount',
  discount_voucher_discount_update: 'Change',
  discount_voucher_error_expired: 'The discount code is no longer valid.',
  esim_activation_main_title: 'eSIM is already on the way',
  esim_activation_first_desc:
    'It may take some time for the eSIM to be delivered to your phone. Please wait and then proceed according to the instructions in the sent notification.',
  esim_activation_cta: 'OK',
  CodeInvalidException: 'The code is not correct, please try again.',
  INTERNAL_ERROR: 'Oops…something went wrong! Please try again later.',
  qma_terms_conditions_title: 'Terms and Conditions',
  qma_terms_conditions_content_header: 'Terms of use of self-service My Korimo',
  qma_terms_and_conditions_general: 'I. General',
  qma_terms_and_conditions_general_1:
    '1. These terms explain how you can use the My Korimo self-service, that is, both the web self-service at www.korimo.example and the My Korimo mobile app. We, Korimo, run the self-service as the operator with which you have a contract for electronic communications services. You will find our full identification and contact details in your contract and at www.korimo.example.',
  qma_terms_and_conditions_general_2:
    '2. In the self-service you can see your bills and usage, pay, top up credit, change your services, order new ones and look after your account details. What exactly you will find there depends on the services you have with us, on your access rights and on whether you use the web or the app.',
  qma_terms_and_conditions_general_3:
    '3. You can download the app from Google Play, the App Store and Huawei AppGallery. Please do not install it from anywhere else, as it might not come from us. Keep the app up to date: we can only guarantee that the latest version works properly, and we may ask you to update before you continue.',
  qma_terms_and_conditions_general_4:
    '4. The self-service is free of charge. To use it, you need an internet connection, which we charge according to your tariff, and abroad according to the roaming price list. Services that you order or change in the self-service cost what we show you before you confirm the order.',
  qma_terms_and_conditions_general_5:
    '5. By using the self-service you agree to these terms. If you do not agree with them, please do not use it. We will be happy to help you on our customer line or in any of our stores instead.',
  qma_terms_and_conditions_general_6:
    '6. These terms add to the contract you have with us, to our general terms and conditions and to the price list. If they differ, your contract comes first, then the general terms and conditions and the price list, and only then these terms.',
  qma_terms_and_conditions_access: 'II. Access and passwords',
  qma_terms_and_conditions_access_1:
    '1. What you can see and do in the self-service depends on how you log in:',
  qma_terms_and_conditions_access_1_1:
    '1.1. With your email and password you log in to your Korimo account and manage all the services you have connected to it.',
  qma_terms_and_conditions_access_1_2:
    '1.2. With your service number and password you manage one particular number: its usage, settings and add-ons.',
  qma_terms_and_conditions_access_1_3:
    '1.3. With your payer number and administrator password you manage the whole customer account, including the bills in PDF, contracts and other users.',
  qma_terms_and_conditions_access_1_4:
    '1.4. For some steps, we will ask you to confirm your identity with a code, which we will send to your contact phone number or email. The code works only once and only for a short time.',
  qma_terms_and_conditions_access_1_5:
    '1.5. In the app, you can switch on login with your fingerprint or face. Your phone does the check itself: we never receive your fingerprint or the image of your face. Anyone whose fingerprint or face is stored in your phone can open the app in this way.',
  qma_terms_and_conditions_access_2:
    '2. Look after your login details so that nobody can misuse them:',
  qma_terms_and_conditions_access_2_1:
    '2.1. Choose a password that cannot be guessed easily and that you do not use anywhere else.',
  qma_terms_and_conditions_access_2_2:
    '2.2. Do not tell your password or verification codes to anyone. We will never ask you for your self-service password by phone, SMS or email.',
  qma_terms_and_conditions_access_2_3:
    '2.3. Lock your phone, and log out of the self-service whenever you use a device that is not yours.',
  qma_terms_and_conditions_access_2_4:
    '2.4. If you lose your phone or SIM card, or if you think that somebody else knows your password, change the password and let us know on our customer line straight away. We can then block access to the self-service.',
  qma_terms_and_conditions_access_3:
    '3. We consider everything that is done in the self-service under your login details to be done by you, unless you have already told us about their misuse or the misuse was our fault. After several wrong passwords in a row, we may block the login for safety reasons. You can get your access back with the forgotten password function, on our customer line or in a store.',
  qma_terms_and_conditions_billing: 'III. Bills',
  qma_terms_and_conditions_billing_1:
    '1. In the self-service you will find your current and previous bills and an overview of the payments we have received from you. When a new bill is ready, we will let you know by SMS, by email or in the app, depending on your settings. To see a bill in PDF, you need to log in with the administrator password.',
  qma_terms_and_conditions_billing_2:
    '2. If you think that there is a mistake in your bill, you can make a complaint on our customer line, in writing or in a store. The time limits for complaints are set by law and by our general terms and conditions. Please pay the bill on time even if you have made a complaint; if you are right, we will return the overpaid amount.',
  qma_terms_and_conditions_payments: 'IV. Paying bills',
  qma_terms_and_conditions_payments_1:
    '1. You can pay your bill in the self-service with a payment card, or copy the payment details from it into your internet banking. If you pay by card, you enter the card details on a secure page of the payment gateway. We do not see or store the full number of your card.',
  qma_terms_and_conditions_payments_2:
    '2. A bill is paid once the full amount has reached our account with the right variable symbol. It may take a while before a payment appears in the self-service. If you pay only a part of the amount, we will add the rest to your next bill; until then it remains due.',
  qma_terms_and_conditions_payments_3:
    '3. If you cannot pay on time, the self-service may offer you a later due date. You will see the new date before you confirm it. If you do not pay even by then, we will proceed as we would with any other unpaid bill, according to our general terms and conditions.',
  qma_terms_and_conditions_prepaid: 'V. Payments for prepaid services',
  qma_terms_and_conditions_prepaid_1:
    '1. In the self-service you can top up credit for your own number or for another prepaid number of our network. Before you pay, please check the number and the amount: once the credit has been added, we cannot take it back or move it to another number.',
  qma_terms_and_conditions_prepaid_2:
    '2. If you do not want to keep an eye on your credit, you can set up automatic top-up:',
  qma_terms_and_conditions_prepaid_2_1:
    '2.1. You choose the amount and when we should top up: regularly on a certain day, or whenever your credit falls below a certain limit.',
  qma_terms_and_conditions_prepaid_2_2:
    '2.2. By saving a payment card and confirming the setting, you agree that we may charge the chosen amount to the card repeatedly, without asking you each time.',
  qma_terms_and_conditions_prepaid_2_3:
    '2.3. We will let you know about every top-up. If a payment fails, we will not top up your credit and will let you know about it too.',
  qma_terms_and_conditions_prepaid_2_4:
    '2.4. You can change or switch off automatic top-up in the self-service at any time. The change applies from the next top-up.',
  qma_terms_and_conditions_activation: 'VI. Activating and changing Korimo Tarvo services',
  qma_terms_and_conditions_activation_1:
    '1. Korimo Tarvo is a digital subscription that you order, pay for and manage online. Before you complete your order, we will show you a summary with the tariff, the price, any discount and the way of delivery, together with the contract documents. Please go through it carefully.',
  qma_terms_and_conditions_activation_2:
    '2. During the order you enter a payment card. We will check that it is valid with a verification payment of CZK 1, which we will automatically refund. We will then charge the monthly price of the subscription to the same card until you change the card or cancel the subscription.',
  qma_terms_and_conditions_activation_3:
    '3. The contract is concluded when we confirm your order by email. The service starts when you activate the new SIM card or eSIM. If you are bringing your number from another operator, the service starts on the day of the transfer.',
  qma_terms_and_conditions_activation_4:
    '4. If you are a consumer, you can withdraw from a contract concluded online within 14 days without giving a reason. If you have already started using the service at your own request, you will pay only for the part of it that you have used.',
  qma_terms_and_conditions_activation_5:
    '5. You can change your tariff in the self-service. Before you confirm the change, we will show you the new price and the day from which the new tariff applies. If the change cannot be made, for example because another one is already in progress, we will let you know and your current tariff will stay as it is.',
  qma_terms_and_conditions_activation_6:
    '6. You can suspend or cancel your subscription in the self-service. We will show you the date from which the subscription will be suspended or end, and what will happen to your number. A subscription that you have already paid for remains available to you until the end of the paid period.',
  qma_terms_and_conditions_spending: 'VII. Current spending and usage, bill settings and limits',
  qma_terms_and_conditions_spending_1:
    '1. The current spending and usage shown in the self-service are for your information only. Data about calls, messages and internet use arrives with a delay, which may be several days for services used abroad. The amount on your bill is decisive.',
  qma_terms_and_conditions_spending_2:
    '2. You can set how we should send you your bills and how detailed they should be. The change applies from the next bill. Some options may be charged; if so, you will see the price before you confirm.',
  qma_terms_and_conditions_spending_3:
    '3. With some services you can set a spending limit. When you come close to it or reach it, we will let you know and may restrict paid services. As data about usage arrives with a delay, your spending may end up higher than the limit. You still have to pay for the services you have used.',
  qma_terms_and_conditions_services: 'VIII. Service settings',
  qma_terms_and_conditions_services_1:
    '1. In the self-service you can switch services and add-ons on and off, for example data add-ons, roaming, voicemail or blocking of paid services. With every service you will find its description and price.',
  qma_terms_and_conditions_services_2:
    '2. By confirming an order for a service or its change, you ask us to make the change and agree to its price. We usually make the change within a few minutes; if it takes longer or applies only from a certain day, we will let you know.',
  qma_terms_and_conditions_services_3:
    '3. Some add-ons renew automatically until you switch them off. You will see whether an add-on renews, when and at what price in its details. If you switch it off, you can use what is left of it until the end of the current period.',
  qma_terms_and_conditions_services_4:
    '4. We may be unable to provide some services together, or only to certain tariffs. If a new service replaces one you already have, we will tell you before you confirm the order.',
  qma_terms_and_conditions_services_5:
    '5. If you lose your SIM card or somebody steals it, block it in the self-service or call our customer line straight away. You can also order a replacement SIM card or switch to an eSIM in the self-service. As soon as you activate the new SIM, the old one will stop working.',
  qma_terms_and_conditions_services_6:
    '6. You are responsible for choosing the right settings. If you are not sure what a setting does, ask us on our customer line or in a store before you change it.',
  qma_terms_and_conditions_contract:
    'IX. Contract settings and concluding a contract with preferential terms',
  qma_terms_and_conditions_contract_1:
    '1. In the self-service you can look at your contracts, change them and conclude new ones. That includes contracts with preferential terms, in which you agree to use our services for a certain period and get a discount on the tariff or a phone in return.',
  qma_terms_and_conditions_contract_2:
    '2. Only the customer, or a person authorised by the customer, can conclude and change contracts. By confirming the contract in the self-service, you declare that you have this authorisation.',
  qma_terms_and_conditions_contract_3:
    '3. Before you conclude a contract, we will give you its full text, a summary and the price. You conclude the contract by confirming it in the self-service, and we may ask you for a verification code as well. A contract concluded in this way is as valid as one signed on paper.',
  qma_terms_and_conditions_contract_4:
    '4. We will send the concluded contract to your email, and you will also find it in the self-service. Please save it: if your contract with us ends, you may no longer be able to log in.',
  qma_terms_and_conditions_contract_5:
    '5. If you are a consumer, you can withdraw from a contract concluded in the self-service within 14 days without giving a reason. You will find the withdrawal form at www.korimo.example. If you received a phone or another device with the contract, you will need to return it to us.',
  qma_terms_and_conditions_contract_6:
    '6. If you end a contract with preferential terms early, we may ask you to return a part of the advantage you received. How much it would be is stated in your contract, and we will be happy to work it out for you before you decide.',
  qma_terms_and_conditions_privacy:
    'X. Protecting your privacy in the web self-service and the app',
  qma_terms_and_conditions_privacy_1_1: '1. Who looks after your personal data',
  qma_terms_and_conditions_privacy_1_2:
    'We, Korimo, are the controller of the personal data that we process in the self-service. If you have any questions about them, write to our data protection officer at osobni-udaje@korimo.example.',
  qma_terms_and_conditions_privacy_1_3:
    'This section covers only what is specific to the self-service. You can read about how we handle personal data in general, and about your rights, %1$s.',
  qma_terms_and_conditions_privacy_1_3_text1: 'here',
  qma_terms_and_conditions_privacy_2_1: '2. Which data we process',
  qma_terms_and_conditions_privacy_2_2: 'When you use the self-service, we process:',
  qma_terms_and_conditions_privacy_2_2_a:
    'a) your identification and contact details, such as your name, address, phone number and email, and your login details;',
  qma_terms_and_conditions_privacy_2_2_b:
    'b) data about your services, such as your tariff, usage, bills, payments and orders;',
  qma_terms_and_conditions_privacy_2_2_c:
    'c) data about your device and the use of the self-service, such as the model of your phone, the version of its operating system and of the app, the time of login and any errors that occurred.',
  qma_terms_and_conditions_privacy_3_1: '3. Why we process the data',
  qma_terms_and_conditions_privacy_3_2: 'We use the data:',
  qma_terms_and_conditions_privacy_3_2_a:
    'a) to provide you with the self-service and carry out what you ask for in it, to keep it secure, to fix errors and to meet our legal duties. We do not need your consent for this;',
  qma_terms_and_conditions_privacy_3_2_b:
    'b) to prepare offers made for you, to show you relevant ads and to adapt the content of the self-service to you, if you have given us your consent. You can withdraw it at any time in the app settings.',
  qma_terms_and_conditions_privacy_4_1: '4. Which permissions the app asks for',
  qma_terms_and_conditions_privacy_4_2:
    'The app may ask for your permission to send notifications, to use your contacts, which makes it easier to choose a number to top up, and to use your location, thanks to which it can show you the nearest stores. You can refuse any of these permissions or change it later in your phone settings. The rest of the app will keep working.',
  qma_terms_and_conditions_privacy_5_1: '5. Login by email',
  qma_terms_and_conditions_privacy_5_2:
    'If you log in by email, you use one Korimo account for several of our services. How this account works and which data we process in it is described %1$s.',
  qma_terms_and_conditions_privacy_5_2_text1: 'here',
  qma_terms_and_conditions_privacy_6_1: '6. Who else may see your data',
  qma_terms_and_conditions_privacy_6_2:
    'Companies that help us run the self-service, for example with hosting, payments or sending messages, process data for us under a contract and only according to our instructions. If you use a number on somebody else’s account, the administrator of that account can see data about the number’s services and spending.',
  qma_terms_and_conditions_privacy_7_1: '7. Cookies and similar technologies',
  qma_terms_and_conditions_privacy_7_2:
    'The self-service uses cookies and similar technologies. It cannot do without the functional ones; we use the others only with your consent. You will find their overview and purpose %1$s.',
  qma_terms_and_conditions_privacy_7_2_text1: 'here',
  qma_terms_and_conditions_privacy_7_3:
    'You can change your cookie settings at any time in the app settings or at the bottom of any page of our website.',
  qma_terms_and_conditions_privacy_8_1: '8. How long we keep the data and what your rights are',
  qma_terms_and_conditions_privacy_8_2:
    'We keep the data for as long as you use the self-service, and then only for as long as the law requires or as we need it to settle any claims. You have the right to ask for access to your data, its correction, deletion or transfer, and to object to its processing. If you believe that we are doing something wrong, you can also complain to the Office for Personal Data Protection.',
  qma_terms_and_conditions_multiple_numbers: 'XI. Multiple numbers',
  qma_terms_and_conditions_multiple_numbers_1:
    '1. You can manage several numbers and customer accounts in the self-service under one login. To connect another account, you need to prove that you have access to it, for example with its password or with a code sent to its contact phone number.',
  qma_terms_and_conditions_multiple_numbers_2:
    '2. The administrator of an account decides who can manage its numbers and what they can do with them, and can change or withdraw this access at any time. The administrator is responsible to us for orders placed by the users of the account.',
  qma_terms_and_conditions_multiple_numbers_3:
    '3. If you manage a number that somebody else uses, respect their privacy. Let them know that you can see data about their usage and spending.',
  qma_terms_and_conditions_outages: 'XII. Outages and restrictions',
  qma_terms_and_conditions_outages_1:
    '1. We do our best to keep the self-service available all the time, but we cannot rule out outages. We will let you know about planned maintenance in advance if we can, and we try to carry it out when it bothers you least.',
  qma_terms_and_conditions_outages_2:
    '2. An outage of the self-service does not affect your calls, messages and data. You can arrange anything urgent on our customer line or in a store. Due dates of your bills do not change because of an outage.',
  qma_terms_and_conditions_outages_3:
    '3. We may restrict or block access to the self-service if it is being misused, if its security or somebody else’s data is at risk, or if you seriously break these terms. We will tell you the reason unless the law forbids it.',
  qma_terms_and_conditions_outages_4:
    '4. Please do not interfere with the self-service: do not try to get round its security, overload it, change it or collect data from it automatically.',
  qma_terms_and_conditions_common: 'XIII. Common provisions',
  qma_terms_and_conditions_common_1:
    '1. The self-service, its design, texts and trademarks belong to us or to our partners. You may use them only for managing your own services.',
  qma_terms_and_conditions_common_2:
    '2. We keep developing the self-service, so we may add, change or remove its functions. We may also change these terms, for example because of new functions or a change in the law. We will let you know about the change in the self-service in advance. If you do not agree with it, you can stop using the self-service; your contract for our services stays in force.',
  qma_terms_and_conditions_common_3:
    '3. These terms are governed by Czech law. If we cannot settle a dispute together, consumers can turn to the Czech Telecommunication Office, which settles disputes over electronic communications services. If the Czech and English versions of these terms differ, the Czech one applies.',
  qma_terms_and_conditions_common_4:
    '4. These terms apply from 1 March 2025 and replace the terms of 1 September 2023.',
  davivad_krid_terms_conditions_title: 'Terms and Conditions',
  davivad_krid_terms_conditions_content_header: 'Korimo Tarvo Self Care Terms and Conditions',
  davivad_krid_terms_and_conditions_general: 'I. General',
  davivad_krid_terms_and_conditions_general_1:
    '1. Korimo Tarvo is a digital subscription for your mobile phone. You order it, pay for it and manage it yourself in the Korimo Tarvo self-service, which you open in the app. These terms explain how to use the self-service.',
  davivad_krid_terms_and_conditions_general_2:
    '2. We, Korimo, run the self-service as the operator that provides you with the subscription. You will find our full identification and contact details in your contract and at www.korimo.example.',
  davivad_krid_terms_and_conditions_general_3:
    '3. You can download the app free of charge from Google Play, the App Store and Huawei AppGallery. Please do not install it from anywhere else, and update it regularly. Older versions may stop working, and we may ask you to update before you continue.',
  davivad_krid_terms_and_conditions_general_4:
    '4. To use the self-service, you need an internet connection. If you use mobile data, it counts towards your tariff, and abroad we charge it according to the roaming price list.',
  davivad_krid_terms_and_conditions_general_5:
    '5. By using the self-service you agree to these terms. If you do not agree with them, please do not use it and contact us on our customer line.',
  davivad_krid_terms_and_conditions_general_6:
    '6. These terms add to the subscription contract, to our general terms and conditions and to the price list. If they differ, the contract comes first, then the general terms and conditions and the price list, and only then these terms.',
  davivad_krid_terms_and_conditions_general_7:
    '7. The self-service is meant for managing your own subscription. Please do not order or change a subscription on behalf of somebody else unless they have authorised you to do so.',
  davivad_krid_terms_and_conditions_access: 'II. Access and passwords',
  davivad_krid_terms_and_conditions_access_1:
    '1. You log in to the self-service with the email and password of your Korimo account. You create the account when you order your first subscription, and you confirm your email with the link we send you.',
  davivad_krid_terms_and_conditions_access_2:
    '2. For greater security, we may ask you for a second confirmation with a code, which we will send to your phone number. Please keep this number up to date in the app settings. You can also switch on login with your fingerprint or face; your phone does the check and we never receive this data.',
  davivad_krid_terms_and_conditions_access_3:
    '3. Choose a strong password that you do not use anywhere else, and do not tell it or your verification codes to anyone. We will never ask you for your password by phone, SMS or email.',
  davivad_krid_terms_and_conditions_access_4:
    '4. If you lose your phone or think that somebody else knows your password, change the password and let us know on our customer line straight away. We can then block access to your account.',
  davivad_krid_terms_and_conditions_access_5:
    '5. We consider everything that is done in the self-service after logging in to your account to be done by you, unless you have already told us about misuse of the account or the misuse was our fault.',
  davivad_krid_terms_and_conditions_payments: 'III. Payments',
  davivad_krid_terms_and_conditions_payments_1:
    '1. You pay for the subscription in advance, always for one period, with the payment card that you entered when ordering it. By entering the card and completing the order, you agree that we may charge the price of the subscription to the card automatically every month.',
  davivad_krid_terms_and_conditions_payments_2:
    '2. We will check that a new card is valid with a verification payment of CZK 1, which we will automatically refund. You enter the card details on a secure page of the payment gateway; we do not see or store the full number of the card.',
  davivad_krid_terms_and_conditions_payments_3:
    '3. You can change your payment card in the self-service at any time. Please do so before the old one expires, so that your subscription continues without interruption.',
  davivad_krid_terms_and_conditions_payments_4:
    '4. If a payment fails, we will let you know and try again. If we are still unable to charge the card, we may suspend the subscription until you pay. If you do not pay for a longer time, the subscription may end and you may lose your phone number.',
  davivad_krid_terms_and_conditions_payments_5:
    '5. You will find an overview of your payments and the tax documents in the self-service. If you think that we have charged you the wrong amount, you can make a complaint on our customer line or in writing, within the time limits set by law and by our general terms and conditions.',
  davivad_krid_terms_and_conditions_activating_services:
    'IV. Activating and changing Korimo Tarvo services',
  davivad_krid_terms_and_conditions_activating_services_1:
    '1. Before you complete your order, we will show you a summary with the tariff, the price, any discount and the way of delivery, together with the contract documents. The contract is concluded when we confirm your order by email.',
  davivad_krid_terms_and_conditions_activating_services_2:
    '2. You can have a SIM card delivered or use an eSIM, if your phone supports it. The service starts when you activate the SIM card or eSIM. If you are bringing your number from another operator, it starts on the day of the transfer.',
  davivad_krid_terms_and_conditions_activating_services_3:
    '3. If you are a consumer, you can withdraw from the contract within 14 days without giving a reason. If you have already started using the service at your own request, you will pay only for the part of it that you have used. You will find the withdrawal form at www.korimo.example.',
  davivad_krid_terms_and_conditions_activating_services_4:
    '4. You can change your tariff in the self-service. Before you confirm the change, we will show you the new price and the day from which the new tariff applies.',
  davivad_krid_terms_and_conditions_activating_services_5:
    '5. You can suspend your subscription if you are not going to use it for some time. While it is suspended, you do not pay for it and you cannot call, send messages or use data. You can renew it in the self-service.',
  davivad_krid_terms_and_conditions_activating_services_6:
    '6. You can cancel your subscription in the self-service at any time. It will end with the last day of the period you have already paid for. If you want to keep your number, ask for its transfer to another operator in time.',
  davivad_krid_terms_and_conditions_protecting_privacy:
    'V. Protecting your privacy in the self-service and the app',
  davivad_krid_terms_and_conditions_protecting_privacy_1: '1. Who looks after your personal data',
  davivad_krid_terms_and_conditions_protecting_privacy_1_1:
    'We, Korimo, are the controller of the personal data that we process in the self-service. If you have any questions about them, write to our data protection officer at osobni-udaje@korimo.example.',
  davivad_krid_terms_and_conditions_protecting_privacy_2: '2. Which data we process',
  davivad_krid_terms_and_conditions_protecting_privacy_2_1:
    'We process your identification, contact and login details, data about your subscription, usage, payments and orders, and data about your device and the use of the app, such as the model of your phone, the version of the app, the time of login and any errors that occurred.',
  davivad_krid_terms_and_conditions_protecting_privacy_3: '3. Why we process the data',
  davivad_krid_terms_and_conditions_protecting_privacy_3_1: 'We use the data for two purposes:',
  davivad_krid_terms_and_conditions_protecting_privacy_3_2:
    'a) To provide you with the subscription and the self-service, to keep them secure, to fix errors and to meet our legal duties. We do not need your consent for this.',
  davivad_krid_terms_and_conditions_protecting_privacy_3_3:
    'b) To prepare offers made for you, to show you relevant ads and to adapt the content of the app to you. We do this only with your consent, which you can withdraw at any time in the app settings.',
  davivad_krid_terms_and_conditions_protecting_privacy_4: '4. More about personal data',
  davivad_krid_terms_and_conditions_protecting_privacy_4_1:
    'These terms cover only what is specific to the self-service. You can read about how we handle personal data in general, whom we may pass it on to and what your rights are %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_4_1_text1: 'here',
  davivad_krid_terms_and_conditions_protecting_privacy_5: '5. Login by email',
  davivad_krid_terms_and_conditions_protecting_privacy_5_1:
    'You can use your Korimo account for several of our services. How logging in by email works and which data we process during it is described %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_5_1_text1: 'here',
  davivad_krid_terms_and_conditions_protecting_privacy_6: '6. Which permissions the app asks for',
  davivad_krid_terms_and_conditions_protecting_privacy_6_1:
    'The app may ask for your permission to send notifications, to use your contacts and to use your location. You can refuse any of these permissions or change it later in your phone settings. The rest of the app will keep working.',
  davivad_krid_terms_and_conditions_protecting_privacy_7: '7. Cookies and other tools',
  davivad_krid_terms_and_conditions_protecting_privacy_7_1:
    'The app uses cookies and similar tools. It cannot do without the functional ones; we use the others only with your consent. You will find their overview and purpose %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_7_1_text1: 'here',
  davivad_krid_terms_and_conditions_protecting_privacy_7_2:
    'You can change your choice at any time in the app settings.',
  davivad_krid_terms_and_conditions_protecting_privacy_8:
    '8. How long we keep the data and what your rights are',
  davivad_krid_terms_and_conditions_protecting_privacy_8_1:
    'We keep the data for as long as you have the subscription, and then only for as long as the law requires or as we need it to settle any claims. If you delete the app, your account and subscription remain.',
  davivad_krid_terms_and_conditions_protecting_privacy_8_2:
    'You have the right to ask for access to your data, its correction, deletion or transfer, and to object to its processing. If you believe that we are doing something wrong, you can also complain to the Office for Personal Data Protection.',
  davivad_krid_terms_and_conditions_outages: 'VI. Outages and restrictions',
  davivad_krid_terms_and_conditions_outages_1:
    '1. The self-service may be unavailable for a while because of an outage or maintenance. Your calls, messages and data will keep working. If something cannot wait, contact us on our customer line.',
  davivad_krid_terms_and_conditions_outages_2:
    '2. We may restrict or block access to the self-service if it is being misused, if its security or somebody else’s data is at risk, or if you seriously break these terms. Please do not try to get round its security, overload it, change it or collect data from it automatically.',
  davivad_krid_terms_and_conditions_joint: 'VII. Common provisions',
  davivad_krid_terms_and_conditions_joint_1:
    '1. The self-service, its design, texts and trademarks belong to us or to our partners. You may use them only for managing your own services.',
  davivad_krid_terms_and_conditions_joint_2:
    '2. We may change these terms, for example because of new functions or a change in the law. We will let you know about the change in the app in advance. If you do not agree with it, you can cancel your subscription.',
  davivad_krid_terms_and_conditions_joint_3:
    '3. These terms are governed by Czech law. If we cannot settle a dispute together, consumers can turn to the Czech Telecommunication Office, which settles disputes over electronic communications services. If the Czech and English versions of these terms differ, the Czech one applies.',
  davivad_krid_terms_and_conditions_joint_4:
    '4. These terms apply from 1 March 2025 and replace the terms of 1 September 2023.',
};

/**
 * Sentences with a link keep its label apart: onboarding_optins_further_info with the label "here"
 * in place of %1$s reads "More information can be found here." Pieces ending in _part1, _part2 and
 * so on carry their own trailing spaces, as in "No contract, " before "no paperwork", so trimming
 * them joins words. Clause numbers are part of the terms texts, so inserting a clause means
 * renumbering those after it. Both sets of terms state their own validity dates, in common_4 and
 * joint_4, and need updating separately. In onboarding_step_editing_step_nr the total of 2 is
 * fixed; only the current step is filled in.
 */
export default onboarding;
