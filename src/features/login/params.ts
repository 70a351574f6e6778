/*
 * Adds entries to the parameter lists of screens and modals by merging into interfaces declared
 * elsewhere, so the compiler checks what is passed on opening them. It consists of types and does
 * nothing at run time.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { FlowType } from '@/platform/identity/contract';
import type { LoginPurpose } from './LoginScreen/useLoginCallback';
import type { OnAuthenticate } from './useKRIDAuthenticate';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    LoginByEmailScreen: LoginPurpose & {
      /** Replaces what otherwise follows a login. */
      onAuthenticate?: OnAuthenticate;
      flowType?: FlowType;
      prefilledEmail?: string;
    };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    /**
     * Optional: without it the modal shows the store buttons.
     */
    [ModalEnum.EXISTING_CREDENTIALS]: { isLargeAccount?: boolean };
  }
}
