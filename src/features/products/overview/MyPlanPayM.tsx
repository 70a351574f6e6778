/*
 * Shows a tariff as a summary card with one row for each usage total. getUsageTypeCategoryAll
 * makes the totals from the buckets, and each is drawn by a ConsumptionRow with an icon and name
 * looked up by its type.
 */
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages } from '@/core/theme';
import { USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductTabProps } from '../data/productAssetInfo';
import { ConsumptionRow } from '../usage/ConsumptionRow';
import { summaryOf, TariffSummaryCard } from './TariffSummaryCard';
import { describeTotal, getUsageTypeCategoryAll, type UsageTotal } from './usageTotals';

/**
 * The const assertion keeps the icon names as literals, so that they can index the theme's images
 * under type checking.
 */
const usageMapOverview = {
  [USAGE_GROUP.DATA]: { icon: 'icDataSharing', name: 'usage_type_data' },
  [USAGE_GROUP.CALLS]: { icon: 'icCallLog', name: 'usage_type_calls' },
  [USAGE_GROUP.SMS_MMS]: { icon: 'icSmsText', name: 'usage_type_sms_mms' },
} as const;

/**
 * What describeTotal returns is spread last, so it would override an icon, text or limit of the
 * same name.
 */
function RemainingDataRenderer({ total }: { total: UsageTotal }) {
  const { icon, name } = usageMapOverview[total.type];
  const images = useThemeImages();
  const threshold = useAppSelector(({ developerSettings }) => developerSettings.minUsageLimits);
  return (
    <ConsumptionRow
      icon={images[icon]}
      leftText={Translator.translate(name)}
      minUsageLimits={threshold}
      {...describeTotal(total)}
    />
  );
}

export const MyPlanPayM = ({ productAssetInfo: { productConsumptionData } }: ProductTabProps) => (
  <TariffSummaryCard {...summaryOf(productConsumptionData)}>
    {getUsageTypeCategoryAll(productConsumptionData?.consumptionBuckets).map((total) => (
      <RemainingDataRenderer key={total.type} total={total} />
    ))}
  </TariffSummaryCard>
);
