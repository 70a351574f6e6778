import type { ModalEnum } from '@/core/modals/modalEnum';
import type { LineIds } from '@/core/session/line';

/** The line to act on; without a number it is the chosen account's first mobile one. */
type OfLine = Partial<LineIds>;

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
    [ModalEnum.ACTIVATE_SIM]: OfLine & { serviceNumber: string | undefined };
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
    ReissueSimScreen: LineIds;
    ReissueESimScreen: LineIds;
    ESimSwapOnboardingScreen: LineIds;
    ESimSwapWizardScreen: LineIds;
  }
}
