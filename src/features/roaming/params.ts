import type { ModalEnum } from '@/core/modals/modalEnum';
import type { Country } from './CountryPicker/countries';
import type { RoamingOffer } from './PickedCountryScreen/roamingOffers';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    /** `id` is that of the offering. */
    AddonDetailScreen: { id?: string; serviceNumber?: string };
    CountryPicker: { isEu?: boolean };
    PickedCountryScreen: { country?: Country };
    /** `rootId` is the product of the subscription to which the offer is added. */
    AddOnsBuyActiveScreen: {
      AddOnsProduct?: RoamingOffer;
      rootId?: string;
      countryCode?: string;
    };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT]: {
      addOnsProduct: RoamingOffer;
      rootId: string;
      /** For which it is offered. */
      countryCode: string;
      /** Only for an offer that is sold by the piece. */
      pieces?: number;
    };
  }
}
