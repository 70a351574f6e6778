/*
 * Content of the usage tab: splits a product's buckets into groups, shows a card for each and ends
 * with the time of the last update. The groups, the benefit and the prices all come from the same
 * consumption data.
 */
import { View } from 'react-native';

import { getMomentDateWithFormat } from '@/core/language/dates';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView } from '@/core/ui/QueryView';
import { mapGsmSubscriptionPrePaid } from '@/graphql/model/productStatus/productExtendedStatus';
import { mapUsages } from '@/graphql/model/usage/mapUsages';
import { getUsageTypeCategory } from '@/graphql/model/usage/usageGroups';
import type { ProductTabProps } from '../data/productAssetInfo';
import { UsageGroupCard } from './UsageGroupCard';

export function UsageTabContent({ productAssetInfo }: ProductTabProps) {
  // The empty object lets the fields be read before there is any consumption data; all three are
  // undefined then.
  const { subscriptionType, consumptionBuckets, usagePrices } =
    productAssetInfo.productConsumptionData ?? {};
  const { keys, info } = getUsageTypeCategory(subscriptionType, consumptionBuckets);
  // Worked out from the full list rather than per group, as the benefit arrives as a bucket of its
  // own next to the allowances. The cards all get the same result.
  const benefit = mapGsmSubscriptionPrePaid(mapUsages({ buckets: consumptionBuckets ?? [] }));
  // Case matters in the pattern: MM is the month and mm the minutes.
  const date = getMomentDateWithFormat(productAssetInfo.lastUpdatedAt, 'DD. MM. YYYY HH:mm');
  // The empty view appears only when there is no list of buckets. An empty list is truthy, so it
  // leads to cards saying that nothing is free.
  return (
    <View testID="data-usage-content">
      <View testID="addons-values-container">
        {!consumptionBuckets && <EmptyView title="product_detail_no_usage" />}
        {keys.map((group) => (
          <UsageGroupCard
            key={group}
            group={group}
            buckets={info[group]}
            benefit={benefit}
            price={usagePrices?.[group]}
          />
        ))}
        <KRGText
          i18nKey="usage_last_updated_at"
          translateOption={{ date }}
          smaller
          light
          textAlign="center"
          testKey="lastUpdatedAtText"
        />
      </View>
    </View>
  );
}
