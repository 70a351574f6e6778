/**
 * Czech texts for a payment card that can't be added, for maintenance, for a required update and
 * for a lost connection. Several headings are one sentence in pieces: app_forced_upgrade_title_1
 * to title_3 belong together in that order, and app_read_only_modal_sub_title goes on in small
 * letters after the comma of the title, so the spaces at the ends matter. In the maintenance texts
 * `{{date}}` stands for a time of day: with 14:00 the first reads 'Vše naskočí dnes v 14:00', and
 * the later variant takes the day separately as `{{day}}`.
 */
const errors = {
  quilix_empty_button: '',
  payment_add_form_existing_card_error_title: 'Ajaj… Něco se nepovedlo!',
  payment_add_form_existing_card_error_description:
    'Tuto kartu už máte zadanou. Zkuste prosím jinou.',
  payment_add_form_existing_card_error_action_txt: 'Zkusit znovu',
  payment_add_form_saving_failed_title: 'Ajaj… Něco se nepovedlo!',
  payment_add_form_saving_failed_description:
    'Údaje o platební kartě se nepodařilo uložit. Zkuste prosím jinou kartu.',
  payment_add_form_saving_failed_action_txt: 'Zkusit znovu',
  app_read_only_modal_title: 'Momentálně probíhá údržba systémů, ',
  app_read_only_modal_sub_title: 'omlouváme se za komplikace.',
  app_read_only_modal_button_title: 'Zkuste zatím Pimo',
  app_full_outage_modal_button_title: 'OK',
  app_read_only_modal_first_term_title: 'Vše naskočí dnes v {{date}}',
  app_read_only_modal_first_term_later_title: 'Vše naskočí {{day}} v {{date}}',
  app_read_only_modal_first_term_description:
    'Děláme všechno pro to, aby byl výpadek co nejkratší.',
  app_read_only_modal_second_term_title: 'Vaše služby fungují dál',
  app_read_only_modal_second_term_description:
    'Nemusíte se bát, vašeho předplatného ani služeb na SIM kartě se výpadek netýká.',
  app_forced_upgrade_title_1: 'Aby vše nadále fungovalo perfektně, ',
  app_forced_upgrade_title_2: 'aktualizujte aplikaci ',
  app_forced_upgrade_title_3: 'na nejnovější verzi.',
  app_forced_upgrade_first_item_title: 'Běží plynuleji',
  app_forced_upgrade_first_item_description: 'Aplikaci neustále vylepšujeme, aby byla co nejlepší.',
  app_forced_upgrade_second_item_title: 'Lépe se používá',
  app_forced_upgrade_second_item_description:
    'Pečlivě čteme vaše připomínky a podle nich aplikaci zlepšujeme. Děkujeme vám za ně.',
  app_forced_upgrade_primary_button: 'Aktualizovat',
  app_forced_upgrade_secondary_button: 'Aktualizovat později',
  app_offline_alert_title: 'Jste offline',
  app_offline_alert_message:
    'Abyste se dostali do Korimo Tarvo, musíte být připojeni přes mobilní data nebo Wi-Fi.',
  dropdown_placeholder: 'Vyberte možnost',
};

/**
 * A card that is already stored and a card that could not be saved have separate descriptions but
 * the same title and button, each under its own key.
 */
export default errors;
