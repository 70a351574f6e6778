import type { ModalEnum } from '@/core/modals/modalEnum';
import type { LineIds } from '@/core/session/line';
import type { Country } from './CountryPicker/countries';
import type { RoamingOffer } from './PickedCountryScreen/roamingOffers';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    /** The line that packs are wanted for. */
    RoamingScreen: Partial<LineIds>;
    /** `id` is that of the offering. */
    AddonDetailScreen: { id?: string; serviceNumber?: string };
    /** From here on, a customer without a digital subscription has no line. */
    CountryPicker: { isEu?: boolean; line?: LineIds };
    PickedCountryScreen: { country?: Country; line?: LineIds };
    /** `rootId` is the product of the subscription to which the offer is added. */
    AddOnsBuyActiveScreen: {
      AddOnsProduct?: RoamingOffer;
      rootId?: string;
      countryCode?: string;
      line?: LineIds;
    };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT]: {
      addOnsProduct: RoamingOffer;
      line: LineIds;
      rootId: string;
      /** For which it is offered. */
      countryCode: string;
      /** Only for an offer that is sold by the piece. */
      pieces?: number;
    };
  }
}
