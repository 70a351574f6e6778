/*
 * Adds the promise-to-pay modal, with its billing account id, to the shared modal parameter types.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.PROMISE_TO_PAY]: { billingAccountId: string };
  }
}
