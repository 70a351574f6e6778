/**
 * Maps payment states to English messages, some as a title and body pair, such as
 * message_title_do_not_pay with message_state_do_not_pay. Amounts and dates stay as double-brace
 * placeholders, so those texts are complete only once values are filled in.
 */
const paymentStates = {
  message_state_paid: 'Your invoice has been paid successfully.',
  message_state_overpaid:
    'We will automatically deduct the overpayment amount from your next statement.',
  message_state_processing: 'Thank you for your payment. Our systems are currently processing it.',
  message_state_preparing: 'We are currently preparing your invoice. Please come back later.',
  message_state_over_paid_with_transferredAmount: 'Paid with overpayment {{transferredAmount}}',
  message_title_state_partially_paid: '{{remainingAmount}} left to pay',
  message_state_partially_paid:
    'Please pay the stated amount. The due date of the arrears is {{dueDate}}',
  message_title_do_not_pay: "You don't have to pay now",
  message_state_do_not_pay: "Because the amount is low, we'll transfer it to you next bill.",
  message_title_accumulated: 'Pay',
  message_state_accumulated: 'Contains {{transferredAmount}} transferred from the previous period.',
};

/**
 * With transferredAmount "50 CZK", message_state_accumulated reads "Contains 50 CZK transferred
 * from the previous period." The value has to bring its own currency, since the text names none.
 */
export default paymentStates;
