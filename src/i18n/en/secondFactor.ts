/**
 * Holds the English text of two dialogs about 2-step verification: one asks for a phone number
 * that is missing, the other offers to replace a verification number that differs from a newly
 * activated one. The second dialog's body is split into three numbered paragraphs.
 */
const secondFactor = {
  missing_MSISDN_modal_title: '2-step verification',
  missing_MSISDN_modal_header: 'Set up 2-step verification',
  missing_MSISDN_modal_description:
    'Now you have to add your phone number. We will send you a code via SMS every time you reset your password or try to log in. This step cannot be skipped.',
  missing_MSISDN_modal_button: 'Add a phone number',
  second_FA_not_match_MSISDN_modal_title: '2-step verification',
  second_FA_not_match_MSISDN_modal_header: 'Setting your verification number',
  second_FA_not_match_MSISDN_modal_paragraph_1:
    'The phone number {{secondFA}} registered by you for two-factor verification is different from the newly activated Korimo Tarvo number {{MSISDN}}.',
  second_FA_not_match_MSISDN_modal_paragraph_2:
    'We recommend that you change your two-factor verification number to your new Korimo Tarvo phone number.',
  second_FA_not_match_MSISDN_modal_paragraph_3:
    'You will prevent possible problems with logging and resetting your password in the future.',
  second_FA_not_match_MSISDN_modal_primary_button: 'Set up Korimo Tarvo number',
  second_FA_not_match_MSISDN_modal_secondary_button: 'Keep the original number',
};

/**
 * The first mismatch paragraph needs both values: secondFA is the number already registered for
 * verification and MSISDN the newly activated one. Swapping them would reverse the meaning of the
 * sentence.
 */
export default secondFactor;
