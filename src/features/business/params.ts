import type { ModalEnum } from '@/core/modals/modalEnum';
import type { BasicModalViewProps } from '@/core/ui/BasicModalView/BasicModalView';
import type { PlanCardData, PlanSectionKey } from '@/graphql/model/businessPlans';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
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
