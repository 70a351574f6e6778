/*
 * Adds the two message modals to ModalParamList by declaration merging, which ties each modal name
 * to its own parameter type.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ErrorModalParams } from './ErrorModal';
import type { SuccessModalParams } from './SuccessModal';

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.SUCCESS_MODAL]: SuccessModalParams;
    [ModalEnum.ERROR_MODAL]: ErrorModalParams;
  }
}
