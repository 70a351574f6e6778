/**
 * Carries the Czech texts of a prepaid credit top-up: choosing an amount and a number, confirming,
 * and the result.
 */
const topUp = {
  topup_modal_title: 'Dobití kreditu',
  topup_choose_amount: 'Vyberte částku',
  topup_continue_button: 'Pokračovat',
  topup_confirm_button: 'Potvrdit',
  topup_choose_number: 'Vyberte číslo',
  topup_another_number: 'Jiné číslo',
  topup_mobile_number: 'Číslo mobilního telefonu',
  topup_input_hint: 'Zadané číslo musí využívat předplacenou kartu',
  topup_input_error_hint:
    'Neplatné číslo. Ujistěte se, že zadané číslo využívá předplacenou kartu Korimo.',
  topup_failure_title: 'Ajaj… Něco se nepovedlo!',
  topup_failure_text:
    'Kredit se nám bohužel nepodařilo dobít. Zkontrolujte prosím platební údaje. Částka by vám neměla být stržena.',
  topup_success_title: 'Váš kredit se navýší',
  topup_success_text: 'Platba proběhla úspěšně',
  topup_success_button: 'Přejít na úvod',
};

/**
 * The success title says the credit will rise while the text says the payment went through, so
 * success means paid, not yet credited.
 */
export default topUp;
