/**
 * Czech texts for ordering a new eSIM for another device: the page, the question before the order,
 * and its two results. They tell the user that the present eSIM works until the new one is
 * activated, so the order by itself must not cut the service. Success means only that the eSIM is
 * being prepared; the steps for activating it follow in a notification.
 */
const esimReissue = {
  reissue_esim_screen_page_title: 'Objednat novou eSIM',
  reissue_esim_screen_title: 'Měníte telefon?\n',
  reissue_esim_screen_description:
    'Když si objednáte novou eSIM do nového zařízení, současná eSIM zůstane funkční až do aktivace té nové.',
  eissue_esim_screen_cta: 'Objednat novou eSIM',
  reissue_esim_modal_modal_title: 'Objednávka nové eSIM',
  reissue_esim_modal_title: 'Opravdu chcete objednat novou eSIM?',
  reissue_esim_modal_description:
    'Jakmile novou eSIM aktivujete v novém zařízení, současná eSIM přestane fungovat.',
  reissue_esim_modal_cta_reissue: 'Ano, objednat',
  reissue_esim_modal_cta_cancel: 'Zrušit',
  reissue_esim_modal_success_title: 'Připravujeme vaši novou eSIM',
  reissue_esim_modal_success_description:
    'Vyčkejte několik minut na upozornění s pokyny k aktivaci nové eSIM.',
  reissue_esim_modal_error_title: 'Ajaj… Něco se nepovedlo!',
  reissue_esim_modal_error_description: 'eSIM se nepodařilo objednat. Zkuste to znovu.',
};

export default esimReissue;
