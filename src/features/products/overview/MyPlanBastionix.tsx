/*
 * Shows the plan of the Bastionix product: a tariff card with a fixed name and three fixed
 * features, into which only the active state, price and billing period come from the product.
 */
import { Images } from '@/core/theme';
import type { ProductTabProps } from '../data/productAssetInfo';
import { SpecificationCard } from './SpecificationCard';
import { TariffSummaryCard } from './TariffSummaryCard';

const features = [
  ['icPublicWifi', 'product_and_services_applications_bastionix_secure_connection'],
  ['icFraudulentApps', 'product_and_services_applications_bastionix_fraudulent_apps'],
  ['icMaliciousLinks', 'product_and_services_applications_bastionix_malicious_links'],
] as const;

/**
 * Any period but Year, a missing one included, reads as monthly; before the product loads, state
 * and price are undefined.
 */
export const MyPlanBastionix = ({
  productAssetInfo: { productConsumptionData: product },
}: ProductTabProps) => (
  <TariffSummaryCard
    tariffName="product_and_services_applications_bastionix_tariff_name"
    isActive={product?.productDetails.isProductActive}
    tariffPrice={product?.productPrice}
    tariffRenewTimeText={
      product?.billingPeriod === 'Year'
        ? 'product_and_services_yearly'
        : 'product_and_services_monthly'
    }
  >
    {features.map(([icon, text]) => (
      <SpecificationCard key={text} icon={Images[icon]} text={text} />
    ))}
  </TariffSummaryCard>
);
