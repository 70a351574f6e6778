import type { ModalEnum } from '@/core/modals/modalEnum';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.Payment]: { id: string };
  }
}
