import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages } from '@/core/theme';
import { USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductTabProps } from '../data/productAssetInfo';
import { ConsumptionRow } from '../usage/ConsumptionRow';
import { summaryOf, TariffSummaryCard } from './TariffSummaryCard';
import { describeTotal, getUsageTypeCategoryAll } from './usageTotals';

const icons = {
  [USAGE_GROUP.DATA]: 'icDataSharing',
  [USAGE_GROUP.CALLS]: 'icCallLog',
  [USAGE_GROUP.SMS_MMS]: 'icSmsText',
} as const;

export function MyPlanPayM({ productAssetInfo: { productConsumptionData } }: ProductTabProps) {
  const images = useThemeImages();
  const threshold = useAppSelector(({ developerSettings }) => developerSettings.minUsageLimits);
  return (
    <TariffSummaryCard {...summaryOf(productConsumptionData)}>
      {getUsageTypeCategoryAll(productConsumptionData?.consumptionBuckets).map((total) => (
        <ConsumptionRow
          key={total.type}
          icon={images[icons[total.type]]}
          leftText={Translator.translate(`usage_type_${total.type}`)}
          minUsageLimits={threshold}
          {...describeTotal(total)}
        />
      ))}
    </TariffSummaryCard>
  );
}
