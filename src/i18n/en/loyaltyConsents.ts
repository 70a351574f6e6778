/**
 * Supplies the English wording for agreeing to commercial offers, accepting the programme
 * conditions and sharing a gift. It also has the message shown when no active service is selected,
 * which sends the user to the Dashboard to choose one.
 */
const loyaltyConsents = {
  jubil_consents_title: 'Commercial offers',
  jubil_consents_header: 'Do you want to receive Korimo Jubil offers?',
  jubil_consents_primary_button: 'Continue',
  jubil_consents_offers_title: 'Commercial offers',
  jubil_consents_offers_description: 'I agree to receive commercial offers from Korimo',
  jubil_consents_third_party_title: 'Third party offers',
  jubil_consents_third_party_description: 'I agree to receive commercial offers from third parties',
  korimo_jubil_offers_section_header: 'Korimo Jubil',
  missing_service_number_error:
    'You cannot proceed without a selected active service. Please choose a service on Dashboard to continue.',
  jubil_terms_and_conditions_heading: 'Korimo Jubil conditions',
  jubil_terms_and_conditions_description:
    'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum. Sed ut perspiciatis unde.',
  jubil_terms_conditions_primary_button: 'I agree',
  jubil_share_dialog_title: 'Select the platform you would like to share your gift',
};

/**
 * First-party offers and third-party offers have separate title and description keys. One consent
 * can thus be reworded without altering what the user agrees to in the other, and the two
 * descriptions should stay distinct in meaning.
 */
export default loyaltyConsents;
