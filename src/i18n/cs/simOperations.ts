/**
 * Holds the Czech texts for blocking a SIM card, ordering a new one and lifting a block, with the
 * outcome messages of blocking and unblocking. The card type is left open as {{simType}}, which
 * lets one table serve differently named cards: the value "eSIM" turns sim_service_unblock_cta
 * into "Odblokovat eSIM". Several sentences are cut into numbered pieces that read correctly only
 * when joined in order.
 */
const simOperations = {
  sim_service_operations_modal_title: 'Blokace a objednávka nové {{simType}}',
  sim_service_operations_first_content_1: 'Ztratili jste telefon nebo jiné zařízení?\n\n',
  sim_service_operations_first_content_2: 'Zablokujte svoji {{simType}} kartu',
  sim_service_operations_first_content_3:
    ', aby nikdo nemohl zneužít vaše číslo. Pokud víte, že zařízení už nenajdete, můžete si rovnou objednat novou {{simType}} kartu.',
  sim_service_operations_block_only_content: ', aby nikdo nemohl zneužít vaše číslo.',
  sim_service_operations_second_content_1: 'Když si ',
  sim_service_operations_second_content_2: 'objednáte novou {{simType}} kartu do nového zařízení',
  sim_service_operations_second_content_3:
    ', současná {{simType}} karta zůstane funkční až do aktivace nové {{simType}} karty.',
  sim_service_operations_block_only_option: 'Zablokovat {{simType}} kartu',
  sim_service_operations_reorder_sim_option: 'Objednat novou {{simType}} kartu',
  sim_service_operations_cta_block_only_option: 'Zablokovat {{simType}}',
  sim_service_operations_cta_reorder_sim_option: 'Objednat novou {{simType}}',
  sim_service_operations_error_title: 'Ajaj… Něco se nepovedlo!',
  sim_service_operations_sim_data_error_description:
    'Vaši {{simType}} kartu teď nelze zablokovat. Zkuste to znovu.',
  sim_service_operations_block_error_description:
    '{{simType}} kartu se nepodařilo zablokovat. Zkuste to znovu.',
  sim_service_operations_success_title: 'Vaše {{simType}} karta bude zablokována',
  sim_service_operations_success_description:
    '{{simType}} karta bude během několika minut zablokována. {{simType}} kartu můžete kdykoliv odblokovat.',
  sim_service_unblock_modal_title: 'Odblokovat {{simType}} kartu',
  sim_service_unblock_content_1: 'Na vaši žádost jsme {{simType}} kartu zablokovali.',
  sim_service_unblock_content_2:
    'Pokud jste si to rozmysleli, můžete teď {{simType}} kartu odblokovat a používat ji jako dřív.',
  sim_service_unblock_unneeded_content_1: 'Vaše {{simType}} karta teď není zablokovaná.',
  sim_service_unblock_unneeded_content_2:
    'Pokud jste o její zablokování požádali před chvílí, můžete ho tady vzít zpět.',
  sim_service_unblock_cta: 'Odblokovat {{simType}}',
  sim_service_unblock_success_title: 'Vaše {{simType}} bude odblokována',
  sim_service_unblock_success_description:
    'Služby na {{simType}} kartě budou aktivní během několika minut.',
  sim_service_unblock_error_title: 'Ajaj… Něco se nepovedlo!',
  sim_service_unblock_sim_data_error_description:
    'Vaši {{simType}} kartu teď nelze odblokovat. Zkuste to znovu.',
  sim_service_unblock_error_description:
    '{{simType}} kartu se nepodařilo odblokovat. Zkuste to znovu.',
};

/**
 * The pieces carry their own spacing and punctuation: first_content_1 ends in a blank line,
 * second_content_1 in a space, and the third pieces open with a comma, so joining must add
 * nothing. After first_content_2 comes either first_content_3, which also mentions ordering a new
 * card, or the shorter block_only_content. Success texts speak of the future, since blocking and
 * unblocking take effect within minutes.
 */
export default simOperations;
