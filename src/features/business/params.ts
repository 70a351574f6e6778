/*
 * Adds the parameters of the business screens and the props of one modal to the app-wide parameter
 * maps by declaration merging, so nothing here exists at run time. The top-level fields written
 * out below are optional, so a screen must cope with a route that carries none of them.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { BasicModalViewProps } from '@/core/ui/BasicModalView/BasicModalView';
import type { PlanCardData, PlanSectionKey } from '@/graphql/model/businessPlans';
import type { ApplicationsListParams } from '@/packages/business/marketplace/ApplicationsList';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    /** With a billing account, the overview is of that one alone. */
    BusinessOverview: { billingAccountId?: string; billingAccountName?: string };
    UsersAndGroupsScreen: { tab?: 'Users' | 'Groups' };
    LicencesDetailsScreen: { id?: string };
    ProductInfoScreen: { data?: { id: string } };
    ApplicationPDPPurchase: { data?: { id: string } };
    ApplicationsList: ApplicationsListParams;
    /**
     * The screen draws a plan only when both planCardData and sectionKey arrive; with either one
     * missing it shows its empty view.
     */
    BusinessOverview3rdLevel: {
      planCardData?: PlanCardData;
      sectionKey?: PlanSectionKey;
      /** Going back shows the bottom bar again. */
      fromDashboard?: boolean;
    };
  }
}

declare module '@/core/modals/modalParams' {
  interface ModalParamList {
    [ModalEnum.MARKETPLACE_AVAILABILITY]: Partial<BasicModalViewProps>;
  }
}
