import type { ModalEnum } from '@/core/modals/modalEnum';
import type { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import type { RouteName } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    TariffPurchaseScreen: { onCloseRedirectScreen?: RouteName };
    DocumentFileScreen: { cartID?: string };
    KRIDCreateAccountQMA12: { purchaseType?: PurchaseTypeEnum };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.VERIFICATION_PAYMENT]: { baNumber: string; isNewPurchase?: boolean };
    [ModalEnum.DISCOUNT_VOUCHER_CODE]: { cartId: string };
  }
}
