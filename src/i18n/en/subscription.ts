/**
 * Provides the English text for a subscription's status, its card payments and history, and the
 * dialogs that suspend, renew or repay it. Status texts come as a short label plus a longer
 * description under a related key. Many descriptions are cut into part1, part2 and part3, which
 * form one sentence only when joined in that order; spaces and punctuation at the joins are inside
 * the strings. For example, "Your subscription " + "is suspended" + ". You can renew it anytime."
 * Trimming a part, or dropping one, breaks the sentence. Some texts also carry line breaks that
 * separate paragraphs.
 */
const subscription = {
  subscription_title: 'Subscription',
  card_payments_title: 'Card payments',
  subscription_history: 'Payment history',
  subscription_history_title: 'Payments',
  subscription_history_next_payment: 'Next payment',
  your_subscription_title: 'Your subscription',
  download_invoice: 'Download bill',
  payments_overview: 'Payment overview',
  subscription_more_options: 'More options',
  subscription_more_information: 'Payment card details',
  subscription_next_payment: 'Next payment',
  your_payments_title: 'Your payments',
  activate_sim_card: 'Activate SIM card',
  subscription_not_purchased_title: "You don't have a subscription",
  subscription_not_purchased_description:
    "You currently don't have an active subscription.\nGet it now.",
  subscription_not_purchased_description_PROD: "Currently you don't have a subscription.",
  subscription_not_purchased_btn_label: 'Get a subscription',
  subscription_status_box_active: 'Is active',
  subscription_status_box_billing_period_monthly: ' monthly',
  subscription_status_box_suspended: 'Is suspended',
  subscription_status_box_suspended_order: 'Will be suspended',
  subscription_status_box_tier_up_order: 'Will be changed',
  subscription_status_box_tier_down_order: 'Will be changed',
  subscription_status_box_renew_processing_order: 'Will be renewed',
  subscription_status_box_not_active: 'Is not active',
  subscription_status_box_sim_on_the_way: 'Is ready',
  subscription_status_box_esim_profile_not_ready: 'Is ready',
  subscription_status_box_other: 'Status not available',
  subscription_status_box_cancel_raised_title: 'Will be canceled',
  subscription_status_box_other_description:
    'You have a subscription, but we can’t show what state it is in right now.',
  subscription_status_box_active_description_part1: 'Your subscription is paid by ',
  subscription_status_box_active_description_part2: 'automatically deducting ',
  subscription_status_box_active_description_part3: 'the amount from your credit card each month.',
  subscription_status_box_suspend_description_part1: 'Your subscription ',
  subscription_status_box_suspend_description_part2: 'is suspended',
  subscription_status_box_suspend_description_part3: '. You can renew it anytime.',
  subscription_status_box_suspended_order_description_part1: 'Your ',
  subscription_status_box_suspended_order_description_part2:
    'subscription will be suspended {{date}}. ',
  subscription_status_box_suspended_order_description_part3:
    'You can renew it anytime after the above date.',
  subscription_status_box_tier_up_order_description_part1: 'Your subscription ',
  subscription_status_box_tier_up_order_description_part2: 'will be changed within a few minutes.',
  subscription_status_box_tier_down_order_description_part1: 'Your subscription ',
  subscription_status_box_tier_down_order_description_part2: 'will be changed %{date}. ',
  subscription_status_box_tier_down_order_description_part3:
    'Until then, enjoy your current speed.',
  subscription_status_box_renew_processing_order_description_part1: 'Your subscription ',
  subscription_status_box_renew_processing_order_description_part2:
    'will be renewed within a few minutes.',
  subscription_status_box_notActive_description_part1: 'Your subscription ',
  subscription_status_box_notActive_description_part2:
    'has been canceled. Your services will stop working on %{renewal}',
  subscription_status_box_notActive_description_part3: '. You can get a new one at any time.',
  subscription_status_box_sim_on_the_way_description:
    'Your SIM card is on its way. Once it arrives, insert it into your phone and activate it.',
  subscription_status_box_esim_profile_not_ready_description_part1:
    'Follow the instructions in the notification message to ',
  subscription_status_box_esim_profile_not_ready_description_part2:
    'complete activation of the eSIM card.',
  subscription_status_box_payment_failed_description:
    'Your payment didn’t go through and your services may stop working.\n\nPlease pay now to keep your subscription running.',
  subscription_status_box_cancel_raised_description_part1: 'Your subscription ',
  subscription_status_box_cancel_raised_description_part2:
    'will be cancelled and services will stop working on {{date}}.',
  subscription_status_box_cancel_raised_description_part3:
    '\n\nYou can renew it at any time after this date.\n',
  subscription_status_box_first_payment_failed_description:
    'The first payment for your subscription didn’t go through.\n\nPlease pay now so that you can use all your services.',
  subscription_KRTV_Tarvo_status_box_payment_failed_description_part1:
    'Your payment for Korimo TV ',
  subscription_KRTV_Tarvo_status_box_payment_failed_description_part2: 'didn’t go through ',
  subscription_KRTV_Tarvo_status_box_payment_failed_description_part3:
    'and the service may stop working.\n\nPlease pay now so that you can keep watching.',
  subscription_krtv_tarvo_status_box_cancel_raised_description_part1:
    'Your Korimo TV subscription ',
  subscription_krtv_tarvo_status_box_cancel_raised_description_part2: 'will be cancelled ',
  subscription_krtv_tarvo_status_box_cancel_raised_description_part3:
    'and services will cease on {{date}}.',
  subscription_status_box_change_subscription_button: 'Change subscription',
  subscription_status_box_renew_subscription_button: 'Renew subscription',
  subscription_status_box_cancel_footer_link: 'Cancel subscription',
  subscription_status_box_new_subscription_button: 'New subscription',
  subscription_status_box_suspend_footer_link: 'Suspend subscription',
  subscription_status_pay: 'Pay',
  subscription_status_box_payment_failed_button: 'Pay',
  subscription_status_active: 'Active',
  subscription_you_don_not_pay: 'You don’t pay anything',
  subscription_monthly_amount: '%{amount} %{unit}',
  subscription_end_of_paid_period: 'the day your paid period ends',
  subscription_suspend_modal_body1: 'Your calls and mobile data ',
  subscription_suspend_modal_body2: 'will stop working on {{terminationDate}}.',
  subscription_suspended: 'Your subscription will be suspended',
  subscription_suspended_body:
    'Your calls and mobile data will stop working from {{terminationDate}}. You can also renew your subscription at any time.',
  subscription_suspended_error_title: 'Oops…something went wrong!',
  subscription_suspended_error_body: "The subscription isn't suspended. Try again.",
  subscription_suspended_try_again: 'Try again',
  subscription_renew_modal_title: 'Renew subscription',
  subscription_renew_modal_body_1: 'Your subscription will be renewed ',
  subscription_renew_modal_body_2: 'within a few minutes ',
  subscription_renew_modal_body_3:
    'and your services will work again. Just choose how fast you want your data to be. \n\nWe’ll then deduct the payments from your card automatically.',
  subscription_renew_modal_question_how_fast: 'How fast do you want your data to be?',
  subscription_renew_modal_renewed: 'Your subscription will be renewed',
  subscription_renew_modal_renewed_success_msg_body:
    'New subscription %{planName} will be set in a few minutes. Enjoy your new data speed.',
  subscription_renew_modal_error_title: 'Oops…something went wrong!',
  subscription_renew_modal_error_body: "The subscription hasn't been renewed. Try again.",
  subscription_renew_modal_error_button_title: 'Try again',
  subscription_payment_card_scheduled_for: 'Scheduled for',
  subscription_payment_card_paid: 'Paid',
  subscription_payment_card_not_paid: 'Unpaid',
  subscription_payment_card_suspended: 'Payments suspended',
  subscription_payment_card_suspend_order: 'Payments will be suspended from',
  subscription_payment_card_change_order: 'Payments will be changed from',
  subscription_payment_card_footer_payment_card_info: 'Payment card details',
  subscription_payment_card_footer_pay_now: 'Pay now',
  subscription_payment_card_footer_renew_subscription: 'Renew subscription',
  subscription_payment_card_footer_change_subscription: 'Change subscription',
  subscription_payment_card_payments_will_be_changed: 'Payments will be changed',
  subscription_payment_card_payments_will_be_renewed: 'Payments will be renewed',
  subscription_payment_card_payment_inprogress: 'Processing',
  subscription_scheduled_payment_date: 'Scheduled for {{date}}',
  subscription_KRTV_Tarvo_status_cancel_raised: 'Payment will be canceled on {{date}}',
  subscription_more_options_block_sim: 'Block SIM card',
  subscription_more_options_unblock_sim: 'Unblock SIM card',
  subscription_more_options_activate_esim_cart: 'Activate eSIM',
  subscription_repay_modal_error_body:
    'Your payment didn’t go through.\n\nCheck your card balance and its limits for electronic payments.\n\nYou can also try paying with a different card.',
  subscription_repay_modal_renewed_success_msg_body:
    'Your subscription is paid for the next month.',
  subscription_repay_modal_renewed_title: 'Successfully paid',
  subscription_KRTV_repay_modal_renewed_success_msg_body:
    'The subscription for {{subscription}} service is paid for the next month.',
};

/**
 * Values are marked in two notations, {{date}} and %{date}, and the placeholder name must match
 * what is passed for that key. The surrounding words decide what a date value must contain. The
 * cancel_raised text already says "on {{date}}", so it takes a plain date, whereas "will be
 * suspended {{date}}. " and "will be changed %{date}. " have no preposition: "on 1 May" gives
 * "will be changed on 1 May. " The phrase in subscription_end_of_paid_period fits after "on" where
 * a date would stand. With amount 299 and unit "CZK", subscription_monthly_amount gives "299 CZK".
 */
export default subscription;
