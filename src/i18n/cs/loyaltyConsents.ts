/**
 * Czech texts for the loyalty programme's consent, terms and gift-sharing steps. The operator's
 * own offers and third-party offers have separate titles and consent sentences, so each can be
 * agreed to on its own and neither sentence covers the other. missing_service_number_error
 * explains that the user cannot go on without an active service selected, and tells them to
 * activate or choose one. None of these texts has a placeholder, so they can be shown without
 * passing any values.
 */
const loyaltyConsents = {
  jubil_consents_title: 'Obchodní nabídky',
  jubil_consents_header: 'Chcete dostávat nabídky Korimo Jubil?',
  jubil_consents_primary_button: 'Pokračovat',
  jubil_consents_offers_title: 'Obchodní nabídky',
  jubil_consents_offers_description: 'Souhlasím se zasíláním obchodních nabídek od Korimo',
  jubil_consents_third_party_title: 'Nabídky třetích stran',
  jubil_consents_third_party_description: 'Souhlasím se zasíláním obchodních nabídek třetích stran',
  korimo_jubil_offers_section_header: 'Korimo Jubil',
  missing_service_number_error:
    'Nemůžete pokračovat, pokud nemáte vybranou aktivní službu. Aktivujte nebo vyberte službu a zkuste to znovu.',
  jubil_terms_and_conditions_heading: 'Podmínky Korimo Jubil',
  jubil_terms_and_conditions_description:
    'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum. Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.',
  jubil_terms_conditions_primary_button: 'Souhlasím',
  jubil_share_dialog_title: 'Vyberte, kde chcete svůj dárek sdílet',
};

export default loyaltyConsents;
