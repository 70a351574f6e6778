import type { ModalEnum } from '@/core/modals/modalEnum';
import type { Transaction } from './transactions/journal';
import type { Request } from './transactions/request';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    /** With the request, the thing can be sent anew from there. One that stands has no record. */
    [ModalEnum.UNFINISHED_PAYMENT]: {
      key: string;
      /** The one that it is about, even if it has been told or replaced meanwhile. */
      record?: Transaction;
      request?: Request;
      isStanding?: boolean;
    };
    /** Without them it is the line that a link names, or else the chosen account's. */
    [ModalEnum.CARD_DETAILS]: { billingAccountId?: string; serviceNumber?: string };
    [ModalEnum.REPAY_KRTV_TARVO]: { billingAccountId: string; serviceNumber: string };
  }
}
