/**
 * Flat table of the English texts for buying a Korimo TV subscription: the offer and its benefits,
 * the choice of plan, the address and contact forms, the order summary with its payment result,
 * and the removal of a linked device. Code reaches a text by its key alone, so a key is shared
 * with the Czech wording and with the places that name it, and has to be renamed in all of them
 * together. The object carries no type annotation on purpose of use: `keyof typeof` then yields
 * the exact key names, which a `Record<string, string>` would widen to plain `string`.
 */
const tvPurchase = {
  krtv_purchase_header: 'Purchase Korimo TV',
  krtv_purchase_header_title: 'Korimo TV as a subscription',
  krtv_purchase_header_subtitle: 'Korimo Tarvo',
  krtv_purchase_header_benefits_header: 'Korimo Tarvo',
  krtv_purchase_header_benefits_sub_header: 'Tariff as a subscription. What is it?',
  krtv_purchase_header_title_monthly_label: 'monthly',
  krtv_purchase_header_for_next_steps: 'Purchase Korimo TV',
  krtv_purchase_benefit_page_main_header: 'Everything in one app',
  krtv_purchase_benefit_page_main_sub_header:
    "You don't have to go to the store or call the Customer Service line. There are no extra payments waiting\n              for you. Everything is available to you 24/7 in the app.",
  krtv_purchase_benefit_page_back_btn_title: 'Back to purchase',
  krtv_purchase_benefit_page_back_sec_header_1: 'Stay as long as you like',
  krtv_purchase_benefit_page_back_sec_sub_header_1:
    'You can cancel your subscription in the app at any time.',
  krtv_purchase_benefit_page_back_sec_header_2: 'Easy payments by card',
  krtv_purchase_benefit_page_back_sec_sub_header_2:
    'We’ll deduct the payment from your card automatically each month.',
  krtv_purchase_benefit_page_back_sec_header_3: 'Everything under control',
  krtv_purchase_benefit_page_back_sec_sub_header_3:
    'You can see your subscription and all your payments in the app.',
  krtv_listing_title: 'Choose your Korimo TV',
  krtv_listing_sub_title: 'You can cancel your subscription in the app at any time',
  krtv_plan_button: 'Choose',
  krtv_plan_recommended_title: 'Recommended',
  krtv_listing_footer_title: 'Your choice',
  krtv_listing_footer_sub_title: 'Monthly price',
  krtv_listing_footer_button: 'Continue',
  krtv_listing_header_payment_period: 'monthly',
  krtv_purchase_checkbox_text:
    'I agree to the <a href="https://www.korimo.example/en/about-korimo/pre-contract-information/">terms of service</a>. I declare that I am a resident of the Czech Republic.',
  residence_address_form_title: 'Home address',
  residence_address_form_description: 'Please fill in the address where you live.',
  residence_contact_data_form_title: 'Contact details',
  residence_contact_data_form_description: 'Please fill in a phone number where we can reach you.',
  krtv_order_recap_header_headline: 'Summary',
  krtv_order_recap_header_sub_headline: 'Chosen service',
  krtv_order_recap_header_sub_pdf: 'Summary',
  krtv_order_recap_price_monthly: 'monthly',
  krtv_purchase_horizontal_stepper_one: 'Service',
  krtv_purchase_horizontal_stepper_two: 'Packages',
  krtv_purchase_horizontal_stepper_three: 'Data',
  krtv_purchase_horizontal_stepper_four: 'Summary',
  krtv_purchase_order_recap_price_title: 'Price',
  krtv_purchase_order_recap_price_payment_content: 'We’ll deduct the payment from your saved card.',
  krtv_purchase_order_recap_price_payment_modal_cancel_btn_content: 'Pay {{amount}}',
  krtv_purchase_order_recap_price_content:
    'You’ll pay for the first month when you complete the order.',
  krtv_purchase_order_recap_payment_title: 'Payment',
  krtv_purchase_order_recap_payment_description: 'by card every month',
  krtv_purchase_order_recap_monthly_price: 'Monthly price',
  krtv_purchase_order_recap_payment_price_after: 'Monthly price for',
  krtv_purchase_order_recap_payment_price_before: 'Monthly price thereafter',
  krtv_purchase_order_recap_payment_details_title: 'Details',
  krtv_purchase_order_recap_payment_details_with_discount:
    'We will automatically deduct the amount of {{amount}} each month for',
  krtv_purchase_order_recap_payment_details_before_discount:
    ',After that you will pay {{amount}} per month.',
  krtv_purchase_order_recap_payment_details:
    'We will automatically deduct the amount of {{amount}} each month.',
  krtv_purchase_order_recap_success_order_completion_description:
    'Thank you for your purchase. Enjoy Korimo TV!',
  krtv_purchase_order_recap_success_order_completion_title: 'Order completed',
  krtv_purchase_order_recap_success_order_completion_btn_content: 'Done',
  krtv_purchase_order_recap_failure_order_completion_description:
    'Check your credit card balance and limit settings for electronic payments.\n\nYou can also try paying with a different card.',
  krtv_purchase_order_recap_failure_order_completion_title: 'Payment failed',
  krtv_purchase_order_recap_failure_order_completion_btn_content: 'Try again',
  krtv_remove_linked_device_title: 'Remove device',
  krtv_remove_linked_device_description: 'Do you really want to remove this device?',
  krtv_remove_linked_device_btn_content: 'Remove device',
  krtv_remove_linked_device_success_title: 'Device removed',
  krtv_remove_linked_device_success_description:
    'You can add a device at any time by logging into the Korimo TV app service on that device.',
  krtv_remove_linked_device_failure_description: 'The device was not removed. Please try again.',
  krtv_remove_linked_device_failure_title: 'Oops.... something went wrong!',
  krtv_remove_linked_device_failure_btn_content: 'Try again',
};

/**
 * Some values are more than plain sentences. `{{amount}}` is a slot filled at run time: with 199
 * CZK, the pay button reads "Pay 199 CZK". The slot's name has to be the same in the Czech text,
 * since the test of both languages compares the names. The checkbox text holds an HTML link, so it
 * needs a component that renders markup, or the tags would show as text. The details with a
 * discount are fragments: the first ends in "each month for" and needs a duration after it. The
 * blank line in the payment failure text comes from its two newlines.
 */
export default tvPurchase;
