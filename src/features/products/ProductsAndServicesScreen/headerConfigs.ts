/** Catalogue keys. */
export interface ProductHeaderConfig {
  serviceNameText: string;
  /** Follows the price. */
  servicePaymentText: string;
  serviceNumberText: string;
}

/**
 * Builds the header of a product that is paid monthly. A header that differs in one label spreads
 * the result and writes its own key after it, since the later key wins.
 */
const service = (serviceNameText: string): ProductHeaderConfig => ({
  serviceNameText,
  servicePaymentText: 'product_and_services_monthly_header',
  serviceNumberText: 'product_and_services_service_number',
});

export const HeaderGSMPrepaid: ProductHeaderConfig = {
  serviceNameText: 'product_and_services_prepayment',
  servicePaymentText: 'product_and_services_remaining_credit',
  serviceNumberText: 'product_and_services_number',
};
/**
 * The number label has to follow the spread, or the shared one would replace it.
 */
export const HeaderGSMPostpaid = {
  ...service('product_and_services_postpaid_mobile_tariff'),
  serviceNumberText: 'product_and_services_number',
};
export const HeaderFixedLine = service('product_and_services_fixed_line');
export const HeaderFMS = HeaderGSMPostpaid;
export const HeaderKRTV = service('product_and_services_applications_krtv_title');
export const HeaderFBB = service('product_and_services_Broadband');
export const HeaderBastionix = {
  ...service('product_and_services_Bastionix'),
  servicePaymentText: 'product_and_services_total_monthly',
};
/**
 * Goes with a subscription type that has no case of its own; such a product gets no tabs either.
 */
export const HeaderDefaultConfig: ProductHeaderConfig = {
  serviceNameText: '',
  servicePaymentText: '',
  serviceNumberText: '',
};
