import type { ModalEnum } from '@/core/modals/modalEnum';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    /** Of the billing account, and of the bill if one is meant. */
    [ModalEnum.Payment]: { id: string; billId?: string | null };
  }
}
