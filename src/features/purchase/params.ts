/*
 * Adds the parameters of the purchase screens and modals to the app-wide navigation types by
 * declaration merging, and has no effect at run time.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import type { RouteName } from '@/core/navigation/routeNames';

/** The billing account on which a purchase was begun. */
export interface OfBuyer {
  baNumber?: string;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    TariffPurchaseScreen: OfBuyer & { onCloseRedirectScreen?: RouteName };
    TariffPurchaseNewCustomer: OfBuyer;
    KRTVPurchase3Screen: OfBuyer;
    DocumentFileScreen: OfBuyer & { cartID?: string };
    KRIDCreateAccountQMA12: { purchaseType?: PurchaseTypeEnum };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    /**
     * Here `baNumber` is required, unlike in `OfBuyer`, so a caller coming from a screen has to
     * settle the missing case first.
     */
    [ModalEnum.VERIFICATION_PAYMENT]: { baNumber: string; isNewPurchase?: boolean };
    [ModalEnum.KRTV_ORDER_PAYMENT]: { baNumber: string };
    [ModalEnum.DISCOUNT_VOUCHER_CODE]: { cartId: string };
  }
}
