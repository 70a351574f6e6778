import type { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import type { RouteName } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    TariffPurchaseScreen: { onCloseRedirectScreen?: RouteName };
    KRIDCreateAccountQMA12: { purchaseType?: PurchaseTypeEnum };
  }
}
