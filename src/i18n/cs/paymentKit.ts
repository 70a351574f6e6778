/** Texts of the payment package that no other table holds. */
const paymentKit = {
  top_up_quick_action_payment_method_subtitle: '%1$s **** %2$s',
  payment_card_masked_number: '**** **** **** %1$s',
  quick_action_add_new_payment_temp_card_name: 'Dočasná karta',
};

export default paymentKit;
