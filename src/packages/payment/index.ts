export { BankAccountMethodScreen } from './components/BankAccount/BankAccountMethodScreen';
export { AddPayment } from './components/CardManagement/AddPayment';
export { EditPayment } from './components/CardManagement/EditPayment';
export {
  AddPaymentScreen,
  EditPaymentScreen,
  PaymentMethodsScreen,
} from './components/CardManagement/screens';
export { PaymentBody } from './components/PaymentBody/PaymentBody';
export { PaymentFooter } from './components/PaymentFooter/PaymentFooter';
export { PaymentLottie } from './components/PaymentLottie/PaymentLottie';
export { PaymentMethods } from './components/PaymentMethods/PaymentMethods';
export { PaymentTypes } from './paymentTypes';
export { Payment } from './quickAction/Payment';
export { PaymentQuickAction as default } from './quickAction/PaymentQuickAction';
