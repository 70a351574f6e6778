export { useContinueOnboarding } from './account/useContinueOnboarding';
export { deliveryFormAdaptor } from './contact/contactValues';
export { DeliveryContactForm } from './contact/DeliveryContactForm';
export { useContactForm } from './contact/useContactForm';
export { DeliveryMethodsSelector } from './delivery/DeliveryMethodsSelector';
export { PurchaseStepperView } from './shell/PurchaseStepperView';
