export enum DeliveryMethodName {
  POST = 'CzechPost',
  /** An eSIM, which comes as a code. */
  TAKEAWAY = 'TakeAway',
  MESSENGER = 'Courier',
}

const MOCK_ESIM = {
  name: DeliveryMethodName.TAKEAWAY,
  title: 'delivery_method_esim',
  description: 'delivery_method_esim_description',
};

const MOCK_CZECH_POST = {
  name: DeliveryMethodName.POST,
  title: 'delivery_method_czech_post',
  description: 'delivery_method_czech_post_description',
};

const MOCK_COURIER_SERVICE = {
  name: DeliveryMethodName.MESSENGER,
  title: 'delivery_method_courier_service',
  description: 'delivery_method_courier_service_description',
};

/** All ways in which a SIM can come, with the keys of their texts. Every build uses this list. */
export const MOCK_DELIVERY_METHODS_DATA = [MOCK_ESIM, MOCK_CZECH_POST, MOCK_COURIER_SERVICE];
