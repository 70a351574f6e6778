/**
 * Czech texts for general failure messages, shown as they stand except error_id, where the caller
 * fills {{id}}: an id of 42 reads "ID instance: 42". The \n in error_loading_content forces a line
 * break, so the view has to keep newlines.
 */
const genericErrors = {
  error_message_long: 'Ajaj… Něco se nepovedlo!',
  error_message_short: 'Došlo k chybě',
  error_general_title: 'Ajaj… Něco se nepovedlo!',
  error_general_message: 'Ajaj… Něco se nepovedlo!',
  error_general_button: 'OK',
  error_id: 'ID instance: {{id}}',
  error_loading_content: 'Omlouváme se,\n obsah se nepodařilo načíst',
  error_check_connection: 'Zkontrolujte připojení k internetu a zkuste to znovu.',
  error_try_it_later: 'Zkuste to prosím znovu později.',
  error_try_again: 'Zkusit znovu',
  error_skip: 'Přeskočit',
};

export default genericErrors;
