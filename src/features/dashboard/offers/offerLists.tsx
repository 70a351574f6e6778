/*
 * Draws the offers for a tariff or for television as a horizontal list of plans, both through one
 * shared body. Each exported list runs its own query and passes it on with the mapper, selector
 * and wizard that belong to it. The shared body leaves loading and empty states to QueryView and
 * maps the offering list into sections once there is something to show.
 */
import { useAppSelector } from '@/core/store/hooks';
import { getSelectedKRTVId } from '@/core/store/selectors/krtvPurchase';
import { getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { useThemeImages } from '@/core/theme';
import { QueryView } from '@/core/ui/QueryView/QueryView';
import { EmptyView, LoadingView } from '@/core/ui/QueryView/stateViews';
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
  /**
   * Typed after the television query, so the tariff query's result has to stay assignable to this
   * shape.
   */
  query: ReturnType<typeof useProductOfferingQualificationForKRTVQuery>;
  toSections: typeof mapProductPurchaseListForKRTV | typeof mapProductPurchaseListForTariff;
  selectPickedId: typeof getSelectedTariffId | typeof getSelectedKRTVId;
  wizard: 'KRTVPurchase3Screen' | 'TariffPurchaseNewCustomer';
}

function Offers({ query, toSections, selectPickedId, wizard }: OffersProps) {
  const images = useThemeImages();
  // Read from the store and handed to the mapper, so a new pick renders this again and rebuilds
  // the sections.
  const pickedId = useAppSelector(selectPickedId);
  // A missing offering list counts as empty just like one without entries. A mapper that returns
  // nothing leaves the accordion with no sections.
  return (
    <QueryView
      query={query}
      loading={<LoadingView testID="krtv-loading" />}
      isEmpty={() => !query.productOfferingList?.length}
      empty={<EmptyView title="offers_none" />}
    >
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

/**
 * The query hook runs while the props are built, which keeps the rules of hooks because it is
 * called on each render without a condition.
 */
export const TariffOffersList = () => (
  <Offers
    query={useProductOfferingQualificationForOldPurchaseQuery()}
    toSections={mapProductPurchaseListForTariff}
    selectPickedId={getSelectedTariffId}
    wizard="TariffPurchaseNewCustomer"
  />
);

export const KRTVOffersList = () => (
  <Offers
    query={useProductOfferingQualificationForKRTVQuery()}
    toSections={mapProductPurchaseListForKRTV}
    selectPickedId={getSelectedKRTVId}
    wizard="KRTVPurchase3Screen"
  />
);
