import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { useThemeImages } from '@/core/theme';
import { QueryView } from '@/core/ui/QueryView/QueryView';
import { LoadingView } from '@/core/ui/QueryView/stateViews';
import { PlanAccordionList, type PlanSection } from '@/features/purchase/plans';
import {
  mapProductPurchaseListForKRTV,
  mapProductPurchaseListForTariff,
} from '@/graphql/model/purchaseList';
import {
  useProductOfferingQualificationForKRTVQuery,
  useProductOfferingQualificationForOldPurchaseQuery,
} from '@/graphql/offers/productOfferingQualification';

interface OffersProps {
  query: ReturnType<typeof useProductOfferingQualificationForKRTVQuery>;
  toSections: typeof mapProductPurchaseListForKRTV | typeof mapProductPurchaseListForTariff;
  wizard: 'KRTVPurchase3Screen' | 'TariffPurchaseNewCustomer';
}

function Offers({ query, toSections, wizard }: OffersProps) {
  const images = useThemeImages();
  const pickedId = useAppSelector(getSelectedTariffId);
  return (
    <QueryView query={query} loading={<LoadingView testID="krtv-loading" />}>
      {() => (
        <PlanAccordionList<PlanSection>
          sections={toSections(query.productOfferingList, pickedId, images) ?? []}
          screenNavigate={wizard}
          isHorizontal
        />
      )}
    </QueryView>
  );
}

export const TariffOffersList = () => (
  <Offers
    query={useProductOfferingQualificationForOldPurchaseQuery()}
    toSections={mapProductPurchaseListForTariff}
    wizard="TariffPurchaseNewCustomer"
  />
);

export const KRTVOffersList = () => (
  <Offers
    query={useProductOfferingQualificationForKRTVQuery()}
    toSections={mapProductPurchaseListForKRTV}
    wizard="KRTVPurchase3Screen"
  />
);
