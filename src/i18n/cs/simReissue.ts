/**
 * Words the Czech page for ordering a replacement SIM card, from the delivery address to the
 * result.
 */
const simReissue = {
  reissue_sim_page_title: 'Nová SIM karta',
  delivery_address_title: 'Doručení na adresu',
  delivery_address_sub_title: 'SIM kartu doručíme na vaši adresu.',
  reissue_sim_success_title: 'Nová SIM karta je na cestě k vám…',
  reissue_sim_success_body:
    'Během 2–3 pracovních dnů vám ji doručíme. Současná SIM karta zůstane funkční až do aktivace nové SIM karty.',
  reissue_sim_fail_title: 'Ajaj… Něco se nepovedlo!',
  reissue_sim_fail_body: 'Novou SIM kartu se nepodařilo objednat. Zkuste to znovu.',
  order_button_title: 'Objednat',
};

/**
 * The delivery time of 2–3 working days is fixed inside the success text, not passed in.
 */
export default simReissue;
