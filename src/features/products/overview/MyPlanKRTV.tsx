import { Images } from '@/core/theme';
import type { ProductTabProps } from '../data/productAssetInfo';
import { SpecificationCard } from './SpecificationCard';
import { summaryOf, TariffSummaryCard } from './TariffSummaryCard';

export const MyPlanKRTV = ({ productAssetInfo: { productConsumptionData } }: ProductTabProps) => (
  <TariffSummaryCard
    {...summaryOf(productConsumptionData)}
    title="product_and_services_overview_krtv_title"
    subtitle="product_and_services_overview_krtv_subtitle"
    tariffRenewTimeText="product_and_services_total_monthly"
  >
    {productConsumptionData?.addons?.map(({ productOffering, productPrice }, index) => (
      <SpecificationCard
        key={index}
        icon={Images.icKRTV}
        text={productOffering?.name ?? ''}
        price={productPrice?.[0]?.price?.taxIncludedAmount?.value ?? undefined}
      />
    ))}
  </TariffSummaryCard>
);
