import type { ModalEnum } from '@/core/modals/modalEnum';
import type { UnfinishedPayment } from './gateway/unfinishedPayment';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.UNFINISHED_PAYMENT]: UnfinishedPayment;
    /** Without them it is the customer's first account and line. */
    [ModalEnum.CARD_DETAILS]: { billingAccountId?: string; serviceNumber?: string };
    [ModalEnum.REPAY_KRTV_TARVO]: {
      billingAccountId: string;
      serviceNumber: string;
      amount?: { value?: number | string | null; currencyID?: string | null };
    };
  }
}
