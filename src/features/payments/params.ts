import type { ModalEnum } from '@/core/modals/modalEnum';
import type { UnfinishedPayment } from './gateway/unfinishedPayment';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.UNFINISHED_PAYMENT]: UnfinishedPayment;
    /** Without them it is the line that a link names, or else the chosen account's. */
    [ModalEnum.CARD_DETAILS]: { billingAccountId?: string; serviceNumber?: string };
    [ModalEnum.REPAY_KRTV_TARVO]: {
      billingAccountId: string;
      serviceNumber: string;
      amount?: { value?: number | string | null; currencyID?: string | null };
    };
  }
}
