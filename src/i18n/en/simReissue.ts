/**
 * English text for ordering a replacement SIM card, covering the delivery address, the order
 * button and the success or failure result.
 */
const simReissue = {
  reissue_sim_page_title: 'New SIM card',
  delivery_address_title: 'Delivery to address',
  delivery_address_sub_title: "We'll deliver the SIM card to your address.",
  reissue_sim_success_title: 'A new SIM is on its way to you…',
  reissue_sim_success_body:
    "We'll deliver it to you within 2-3 working days. The current SIM card will remain functional until the new SIM card is activated.",
  reissue_sim_fail_title: 'Oops…something went wrong!',
  reissue_sim_fail_body: 'New SIM card order failed. Try again.',
  order_button_title: 'Order',
};

/**
 * No entry has a placeholder, so each can be shown as it is, and the card is named "SIM" in the
 * text itself.
 */
export default simReissue;
