/**
 * Supplies the Czech sentences for the states of a bill, from being prepared to paid, overpaid or
 * carried over. Amounts and dates come in through {{...}} placeholders, so a value must be passed
 * under exactly the name written there.
 */
const paymentStates = {
  message_state_paid: 'Vyúčtování jste úspěšně zaplatili.',
  message_state_overpaid: 'Přeplatek automaticky odečteme z příštího vyúčtování.',
  message_state_processing: 'Děkujeme za platbu. Naše systémy ji právě zpracovávají.',
  message_state_preparing: 'Vyúčtování pro vás právě připravujeme. Vraťte se prosím později.',
  message_state_over_paid_with_transferredAmount: 'Zaplaceno s přeplatkem {{transferredAmount}}',
  message_title_state_partially_paid: 'Zbývá doplatit {{remainingAmount}}',
  message_state_partially_paid:
    'Uhraďte prosím uvedenou částku. Splatnost nedoplatku je {{dueDate}}.',
  message_title_do_not_pay: 'Teď nemusíte platit',
  message_state_do_not_pay: 'Částka je nízká, proto ji převedeme do dalšího vyúčtování.',
  message_title_accumulated: 'Zaplaťte',
  message_state_accumulated: 'Obsahuje převedenou částku {{transferredAmount}} z minulého období.',
};

/**
 * A partly paid bill needs two values: remainingAmount goes into its title and dueDate into the
 * message below.
 */
export default paymentStates;
