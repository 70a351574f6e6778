import type { ModalEnum } from '@/core/modals/modalEnum';

/** The subscription to act on; without a number it is the customer's first mobile one. */
interface OfLine {
  serviceNumber?: string;
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.SUSPEND_SUBSCRIPTION]: OfLine;
    [ModalEnum.RENEW_PLAN]: OfLine;
    [ModalEnum.CHANGE_SUBSCRIPTION]: OfLine;
    [ModalEnum.CANCEL_SUBSCRIPTION]: OfLine;
    [ModalEnum.REPAY_SUBSCRIPTION]: OfLine;
  }
}
