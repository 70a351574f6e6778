/**
 * Czech texts for changing a payment card, for the payment that goes with a new number, and for
 * the summary of a prepaid plan. Two kinds of payment have their own results: the full amount, and
 * a verification of 1 Kč that the texts promise to return. Placeholders come in two spellings,
 * `%{name}` and `{{amount}}`, and each has to keep its own, since whatever fills it in looks for
 * that form. The ' \n \n ' inside the failure texts leaves an empty line between paragraphs.
 */
const cardChange = {
  change_card_details_success_title: 'Číslo karty bude změněno',
  change_card_details_success_message:
    'Nové číslo platební karty nastavíme během několika minut. Ověřovací platbu 1 Kč vám automaticky vrátíme na kartu.',
  something_went_wrong: 'Ajaj… Něco se nepovedlo!',
  change_card_details_fail_message:
    'Ověřovací platba se nezdařila a karta zůstala beze změny. \n \n Zkontrolujte její limity pro elektronické platby nebo zkuste jinou kartu.',
  new_phone_number_full_amount_success_title: 'Úspěšně zaplaceno',
  new_phone_number_full_amount_success_body:
    'Své předplatné %{name} můžete začít používat ihned po vložení nové SIM karty do svého zařízení.',
  one_czk_verification_success_title: 'Ověřovací platba proběhla úspěšně',
  one_czk_verification_success_body:
    '1 Kč vám vrátíme na kartu zpět. Pravidelné platby %{amount} budou z vaší karty strhávány automaticky po aktivaci nové SIM karty.',
  new_phone_number_full_amount_fail_body:
    'Platba se nezdařila. \n \n Zkontrolujte zůstatek na kartě a její limity pro elektronické platby. \n \n Můžete také zkusit zaplatit jinou kartou.',
  one_czk_verification_fail_body:
    'Ověřovací platba se nezdařila. \n \n Zkontrolujte zůstatek na kartě a její limity pro elektronické platby. \n \n Můžete také zkusit zaplatit jinou kartou.',
  payment_suspended: 'Platby jsou pozastavené',
  payment_next_place_automatically: 'Proběhne automaticky',
  payment_pay_till: 'Zaplaťte do',
  payment_first_payment: 'První platba',
  payment_will_take_place: 'Proběhne po aktivaci služby',
  payment_will_take_place_upon_activation: 'Proběhne po aktivaci služby',
  payment_will_be_suspended: 'Platby budou pozastaveny',
  payment_will_be_changed: 'Bude změněna',
  payment_will_be_renewed: 'Bude obnovena',
  payment_processed_in_few_minutes: 'Proběhne během několika minut',
  secondary_card_first_payment_failed_footer: 'Uhraďte první platbu',
  secondary_card_first_payment_failed_title: 'První platba',
  payment_summary_title: 'Předplatné',
  payment_summary_next_payment_title: 'Příští platba',
  payment_summary_card_service: 'Služba',
  payment_summary_card_payment: 'Platba',
  payment_summary_card_number: 'Platební karta',
  payment_summary_card_date: 'Datum platby',
  payment_summary_button_pay: 'Zaplatit {{amount}}',
  payment_summary_button_planned: 'Naplánováno',
  payment_summary_history_title: 'Historie plateb',
  payment_by_card_modal_title: 'Platba kartou',
};

/**
 * payment_will_take_place and payment_will_take_place_upon_activation hold the same words under
 * two keys, so a new wording has to be entered in both.
 */
export default cardChange;
