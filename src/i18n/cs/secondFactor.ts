/**
 * Words two Czech dialogs about two-factor login. The first demands a phone number and says that
 * the step can't be skipped, so it has a single button; the second lets the user switch to a newly
 * activated number or keep the old one.
 */
const secondFactor = {
  missing_MSISDN_modal_title: 'Dvoufaktorové ověřování',
  missing_MSISDN_modal_header: 'Nastavte si dvoufaktorové ověřování',
  missing_MSISDN_modal_description:
    'Teď je potřeba přidat vaše telefonní číslo. Při každém obnovení hesla nebo přihlášení vám na něj pošleme SMS kód. Tento krok nejde přeskočit.',
  missing_MSISDN_modal_button: 'Přidat telefonní číslo',
  second_FA_not_match_MSISDN_modal_title: 'Dvoufaktorové ověřování',
  second_FA_not_match_MSISDN_modal_header: 'Nastavení ověřovacího čísla',
  second_FA_not_match_MSISDN_modal_paragraph_1:
    'Vámi zaregistrované telefonní číslo {{secondFA}} pro dvoufaktorové ověřování je odlišné od nově aktivovaného čísla {{MSISDN}} Korimo Tarvo.',
  second_FA_not_match_MSISDN_modal_paragraph_2:
    'Doporučujeme vám změnit číslo pro dvoufaktorové ověřování na nové číslo Korimo Tarvo.',
  second_FA_not_match_MSISDN_modal_paragraph_3:
    'Předejdete tak možným problémům s přihlašováním a obnovením hesla.',
  second_FA_not_match_MSISDN_modal_primary_button: 'Nastavit nové číslo',
  second_FA_not_match_MSISDN_modal_secondary_button: 'Ponechat původní číslo',
};

/**
 * In paragraph_1, secondFA is the number registered for verification and MSISDN the newly
 * activated one; swapping the values would tell the user the opposite.
 */
export default secondFactor;
