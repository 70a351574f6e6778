export enum DeliveryMethodName {
  POST = 'CzechPost',
  /** An eSIM, which comes as a code. */
  TAKEAWAY = 'TakeAway',
  MESSENGER = 'Courier',
}

/** All ways in which a SIM can come, with the keys of their texts. */
export const DELIVERY_METHODS = [
  {
    name: DeliveryMethodName.TAKEAWAY,
    title: 'delivery_method_esim',
    description: 'delivery_method_esim_description',
  },
  {
    name: DeliveryMethodName.POST,
    title: 'delivery_method_czech_post',
    description: 'delivery_method_czech_post_description',
  },
  {
    name: DeliveryMethodName.MESSENGER,
    title: 'delivery_method_courier_service',
    description: 'delivery_method_courier_service_description',
  },
];
