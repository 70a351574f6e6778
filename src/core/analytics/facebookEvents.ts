/** What the advertising network is told of a purchase. */
export enum FB_EVENTS {
  COMPLETE_REGISTRATION = 'CompleteRegistration',
  REACH_ORDER_RECAP = 'InitiateCheckout',
  PAYMENT_SUCCESS = 'Purchase',
}
