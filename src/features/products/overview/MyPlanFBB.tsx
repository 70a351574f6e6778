/*
 * Shows a broadband tariff as a summary card with rows for download speed, upload speed and fair
 * usage, fed from broadbandSpeed.
 */
import { Images } from '@/core/theme';
import type { ProductTabProps } from '../data/productAssetInfo';
import { SpecificationCard } from './SpecificationCard';
import { summaryOf, TariffSummaryCard } from './TariffSummaryCard';

export function MyPlanFBB({ productAssetInfo: { productConsumptionData } }: ProductTabProps) {
  // Without speeds the three are undefined: the download and upload rows vanish, while the last
  // row stays and reads just (FUP).
  const { download, upload, fairUsagePolicy } = productConsumptionData?.broadbandSpeed ?? {};
  return (
    <TariffSummaryCard {...summaryOf(productConsumptionData)}>
      {download && (
        <SpecificationCard
          icon={Images.download}
          preText={download}
          text="product_and_services_applications_FBB_download"
        />
      )}
      {upload && (
        <SpecificationCard
          icon={Images.upload}
          preText={upload}
          text="product_and_services_applications_FBB_upload"
        />
      )}
      <SpecificationCard icon={Images.unlimited} preText={fairUsagePolicy} text="(FUP)" />
    </TariffSummaryCard>
  );
}
