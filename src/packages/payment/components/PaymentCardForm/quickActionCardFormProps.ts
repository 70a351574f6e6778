import type { PaymentCardFormProps } from './PaymentCardForm';

/** The card form as it reads and looks inside a quick action. */
export const quickActionCardFormProps = {
  cardNumberLabel: 'quick_action_add_new_payment_card_field_card_number',
  nameOnCardLabel: 'quick_action_add_new_payment_card_field_name_on_card',
  expirationDateLabel: 'quick_action_add_new_payment_card_field_expire_date',
  expirationDateFormatLabel: 'quick_action_add_new_payment_card_expiration_date_hint_message',
  cvvNumberLabel: 'quick_action_add_new_payment_card_field_cvv',
  cardNameLabel: 'quick_action_add_new_payment_card_field_card_name',
  saveCardText: 'quick_action_add_new_payment_card_save_this_card',
  secureText: 'quick_action_add_new_payment_card_encryption_hint',
  primaryButtonText: 'quick_action_add_new_payment_card_done',
  isSecureIcon: false,
  isSecureContainerBottomBorder: true,
} satisfies PaymentCardFormProps;
