import type { ModalEnum } from '@/core/modals/modalEnum';
import type { UnfinishedPayment } from './gateway/unfinishedPayment';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.UNFINISHED_PAYMENT]: UnfinishedPayment;
    /** Without an account it is the customer's first. */
    [ModalEnum.CARD_DETAILS]: { billingAccountId?: string };
    [ModalEnum.REPAY_KRTV_TARVO]: {
      billingAccountId: string;
      serviceNumber: string;
      amount?: { value?: number | string | null; currencyID?: string | null };
    };
  }
}
