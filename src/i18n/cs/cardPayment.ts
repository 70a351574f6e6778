/**
 * Czech texts for the ways a card payment can end, for picking up an interrupted one, and for
 * bills and top-ups. The wording says what has happened to the money, so the entries can't stand
 * in for one another: after a refusal or a cancellation nothing was charged, while `unsettled`
 * means that the card was charged but the payment is not yet credited. The `unsettled` and
 * `unreachable` texts also promise that a retry won't charge twice, which holds only if the retry
 * continues the same payment.
 */
const cardPayment = {
  card_payment_refused_title: 'Karta byla zamítnuta',
  card_payment_refused_text:
    'Nic jsme vám nestrhli. Zkontrolujte zůstatek a limity karty, nebo zkuste jinou.',
  card_payment_cancelled_title: 'Platba neproběhla',
  card_payment_cancelled_text: 'Nic jsme vám nestrhli. Zaplatit můžete kdykoli později.',
  card_payment_unsettled_title: 'Platba ještě není dokončená',
  card_payment_unsettled_text:
    'Částka z karty odešla, ale platbu se nám nepodařilo připsat. Zkuste to znovu, podruhé platit nebudete.',
  card_payment_unreachable_title: 'Platební brána neodpovídá',
  card_payment_unreachable_text:
    'Zkuste to znovu. Otevřeme stejnou platbu, takže nezaplatíte dvakrát.',
  card_payment_leave: 'Teď ne',
  card_payment_done: 'Hotovo',
  card_payment_resumed_title: 'Dokončení platby',
  card_payment_resumed_hint: 'Platba se přerušila. Můžete pokračovat, kde jste skončili.',
  card_payment_resumed_success_title: 'Vaše předchozí platba prošla',
  card_payment_resumed_success_text: 'Právě jsme ji připsali. Znovu už platit nemusíte.',
  topup_change_number: 'Změnit číslo {{number}}',
  payment_summary_under_construction: 'Připravujeme',
  payment_summary_history_empty: 'Zatím tu nejsou žádné platby',
  billing_nothing_to_pay_title: 'Není co platit',
  billing_nothing_to_pay_text: 'Na tomto účtu nemáte žádné nezaplacené vyúčtování.',
  billing_custom_payment_invalid_amount: 'Zadejte částku, například 150 nebo 150,50',
  billing_copy_value: 'Zkopírovat: {{label}} {{value}}',
  billing_postpone_payment_not_sent: 'Žádost se nepodařilo odeslat. Zkuste to prosím znovu.',
};

/**
 * The hint for an invalid amount names 150 and 150,50 as valid, so the field has to accept a
 * decimal comma.
 */
export default cardPayment;
