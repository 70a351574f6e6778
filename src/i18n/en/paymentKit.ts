/** Texts of the payment package that no other table holds. */
const paymentKit = {
  payment_card_masked_number: '**** **** **** %1$s',
};

export default paymentKit;
