/*
 * Adds the params of two onboarding screens and three modals to the app's route and modal lists
 * through module augmentation. Nothing here exists at run time.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { TrackingStatus } from '@/platform/tracking';

export interface ConsentModalParams {
  /** The consent is for one service, not for the customer account. */
  isEuUser?: boolean;
  serviceNumber?: string;
  onConfirmButtonPress?: () => void;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    OnBoardingScreen: { animateSplash?: boolean };
    QMA12TermsConditions: { onClose?: () => void };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.TERMS_AND_CONDITIONS]: { trackingStatus?: TrackingStatus };
    /**
     * Both consent modals share one shape, so a change to ConsentModalParams reaches both.
     */
    [ModalEnum.KR_OFFERS_CONSENT]: ConsentModalParams;
    [ModalEnum.THIRD_PARTY_CONSENT]: ConsentModalParams;
  }
}
