import type { ModalEnum } from '@/core/modals/modalEnum';
import type { NavigationItems } from '@/core/navigation/navigationItems';
import type { LinkedDevice } from './devices/extractDeviceInfo';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    ProductsAndServicesScreen: {
      serviceNumber?: string;
      /** The index of the tab that is open at first; a link gives it as a text. */
      activeTab?: number | string;
      /** The item of the bottom bar that has opened it, unless that is the one for services. */
      barItem?: NavigationItems;
    };
    BusinessEUProfileManagementScreen: {
      subscriberId?: string;
      subscriberName?: string;
      activeTab?: number | string;
    };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    /** Without a number it is about the customer's first TV service. */
    [ModalEnum.RESET_PASSWORD]: { serviceNumber?: string };
    [ModalEnum.KRTV_REMOVE_LINKED_DEVICE]: {
      serviceNumber: string;
      linkedDeviceInfo: LinkedDevice;
    };
  }
}
