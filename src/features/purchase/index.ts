export { useContinueOnboarding } from './account/useContinueOnboarding';
export { deliveryFormAdaptor, type ContactValues } from './contact/contactValues';
export { DeliveryContactForm } from './contact/DeliveryContactForm';
export { useContactForm } from './contact/useContactForm';
export { DeliveryMethodCard } from './delivery/DeliveryMethodCard';
export { DeliveryMethodsSelector, isDeliveryCompleted } from './delivery/DeliveryMethodsSelector';
export { TariffListing } from './plans/TariffListing';
export { PurchaseStepperView } from './shell/PurchaseStepperView';
