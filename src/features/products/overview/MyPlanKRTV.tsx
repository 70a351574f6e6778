/*
 * Shows a TV tariff as a summary card with its own title and one row for each addon.
 */
import { Images } from '@/core/theme';
import type { ProductTabProps, SubProduct } from '../data/productAssetInfo';
import { SpecificationCard } from './SpecificationCard';
import { summaryOf, TariffSummaryCard } from './TariffSummaryCard';

/**
 * Takes the first price only. A null value becomes undefined, which SpecificationCard needs to
 * leave the price out.
 */
const mapAddonsDataToSpecificationCard = ({ productOffering, productPrice }: SubProduct) => ({
  icon: Images.icKRTV,
  text: productOffering?.name ?? '',
  price: productPrice?.[0]?.price?.taxIncludedAmount?.value ?? undefined,
});

/**
 * The props after the spread win over whatever summaryOf returns under the same names.
 */
export const MyPlanKRTV = ({ productAssetInfo: { productConsumptionData } }: ProductTabProps) => (
  <TariffSummaryCard
    {...summaryOf(productConsumptionData)}
    title="product_and_services_overview_krtv_title"
    subtitle="product_and_services_overview_krtv_subtitle"
    tariffRenewTimeText="product_and_services_total_monthly"
  >
    {productConsumptionData?.addons?.map((addon, index) => (
      <SpecificationCard key={index} {...mapAddonsDataToSpecificationCard(addon)} />
    ))}
  </TariffSummaryCard>
);
