import type { ModalEnum } from '@/core/modals/modalEnum';

/** The subscription to act on; without a number it is the chosen account's first mobile one. */
interface OfLine {
  serviceNumber?: string;
}

/** Where a new SIM card is sent, how, and to whom. */
interface Delivery {
  selectedMethod: string;
  givenName: string;
  familyName: string;
  phone: string;
  streetName: string;
  streetNr: string;
  streetNrLast: string;
  city: string;
  postcode: string;
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.SUSPEND_SUBSCRIPTION]: OfLine;
    [ModalEnum.RENEW_PLAN]: OfLine;
    [ModalEnum.CHANGE_SUBSCRIPTION]: OfLine;
    [ModalEnum.CANCEL_SUBSCRIPTION]: OfLine;
    [ModalEnum.REPAY_SUBSCRIPTION]: OfLine;
    [ModalEnum.SIM_SERVICE_OPERATIONS]: OfLine;
    [ModalEnum.SIM_SERVICE_UNBLOCK]: OfLine;
    /** Its parameters tell one opening from the next, so they cannot be left out. */
    [ModalEnum.ACTIVATE_SIM]: { serviceNumber: string | undefined };
    [ModalEnum.REISSUE_ESIM]: OfLine;
    [ModalEnum.REISSUE_SIM]: OfLine & Delivery;
  }
}

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    /** The tray gives the number of the product whose card was pressed. */
    Subscription: { id?: string };
    SubscriptionHistory: OfLine;
    MySIMScreen: OfLine;
    ReissueSimScreen: OfLine;
    ReissueESimScreen: OfLine;
    ESimSwapOnboardingScreen: OfLine;
    ESimSwapWizardScreen: OfLine;
  }
}
