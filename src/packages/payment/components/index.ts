export { BankAccountCard } from './BankAccount/BankAccountCard';
export { EditBankAccountForm } from './BankAccount/EditBankAccountForm';
export { DeleteCard, PaymentError } from './CardManagement/warningSheets';
export { PaymentBody } from './PaymentBody/PaymentBody';
export { PaymentCenterView } from './PaymentBody/PaymentCenterView';
export { PaymentValues } from './PaymentBody/PaymentValues';
export { AddCard } from './PaymentFooter/AddCard';
export { PaymentCard } from './PaymentFooter/PaymentCard';
export { PaymentCardList } from './PaymentFooter/PaymentCardList';
export { PaymentFooter } from './PaymentFooter/PaymentFooter';
export { PaymentMethod } from './PaymentFooter/PaymentMethod';
export { PaymentLottie } from './PaymentLottie/PaymentLottie';
export { PaymentMethodOptions } from './PaymentMethodOptions/PaymentMethodOptions';
export { PaymentMethodCard } from './PaymentMethods/PaymentMethodCard';
export {
  PaymentMethodsList,
  PreferredPaymentMethod,
  SectionTitle,
} from './PaymentMethods/sections';
