/*
 * Shows one usage group: a row for each allowance that still has units, a price message for each
 * one used up, and a single message if there is nothing free to show. The state of the prepaid
 * benefit cuts across this: while it isn't earned the allowances are hidden, and while it is
 * active an untouched allowance is told as a sentence instead of a bar. The card keeps no state
 * and reads only the usage threshold from the store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { localizeValue } from '@/core/format/localizeValue';
import type { Quantity } from '@/core/format/quantity';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import type { Bucket } from '@/graphql/model/usage/buckets';
import { getBucketValues } from '@/graphql/model/usage/bucketValues';
import { getProgressBarValues } from '@/graphql/model/usage/progressBar';
import { showAddOnCtaFlag, type USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { ProductCard } from '../ProductCard';
import { ConsumptionRow } from './ConsumptionRow';

/**
 * The caller's props come last, so they can override the defaults.
 */
const Words = (props: KRGTextProps) => <KRGText regular lineHeight={20} {...props} />;

interface FeatureCardProps {
  title: string;
  testID?: string;
  children: ReactNode;
}

const FeatureCard = ({ title, testID = 'feature-card', children }: FeatureCardProps) => (
  <View style={styles.group} testID={testID}>
    <KRGText i18nKey={title} billingBigger bold testKey="feature-card-title" />
    {children}
  </View>
);

/**
 * The children land inside one text, which lets the separately translated pieces of a message run
 * on as one paragraph.
 */
const UsageInfoMessage = ({ children }: { children: ReactNode }) => (
  <ProductCard>
    <Words testKey="no-free-units-feature-addon-message">{children}</Words>
  </ProductCard>
);

/**
 * The no-break space keeps the amount and its unit on one line. Without a known price the customer
 * is referred to the price list instead.
 */
const PriceMessage = ({ text, price }: { text: string; price?: Quantity }) => (
  <UsageInfoMessage>
    <Words i18nKey={text} />
    <Words bold testKey="used-up-feature-addon-price-message">
      {price
        ? `${price.value}\u00a0${price.unit}`
        : Translator.translate('unit_price_by_price_list')}
    </Words>
  </UsageInfoMessage>
);

/** What the daily spend of a prepaid card has earned until midnight. */
function BenefitSentence({ group, bucket }: { group: USAGE_GROUP; bucket?: Bucket }) {
  // The bucket may be missing, namely when the benefit is active but no allowance came with it.
  // The sentence then leaves out the amount and its follow-up, as it does for an unlimited one.
  // With 500 MB it reads "500 MB of data for free".
  const { totalValue, isUnlimited } = getBucketValues(bucket);
  const { value, unit } = localizeValue(totalValue);
  return (
    <Words>
      <Words i18nKey={`paygo30_active_${group}_1`} testKey="paygo30-free-message_1" />
      {totalValue && !isUnlimited && (
        <>
          <Words bold testKey="paygo30-free-message_usage">{`${value} ${unit}`}</Words>
          <Words i18nKey={`paygo30_active_${group}_1_1`} testKey="paygo30-free-message_1_1" />
        </>
      )}
      <Words i18nKey="paygo30_active_free" bold testKey="paygo30-free-message_free" />
      <Words i18nKey={`paygo30_active_${group}_2`} testKey="paygo30-free-message_2" />
    </Words>
  );
}

/**
 * Compares the amounts without their units. Two missing amounts count as equal, so such a bucket
 * is untouched as well.
 */
function isUntouched(bucket: Bucket) {
  const { remainingValue, totalValue } = getBucketValues(bucket);
  return remainingValue?.amount === totalValue?.amount;
}

interface UsageGroupCardProps {
  group: USAGE_GROUP;
  buckets?: { hasData: Bucket[]; usedUp: Bucket[] };
  benefit?: ProductExtendedStatus;
  /** Of one unit beyond the free ones. */
  price?: Quantity;
}

export function UsageGroupCard({ group, buckets, benefit, price }: UsageGroupCardProps) {
  // The rows and the button for more units get the same threshold.
  const threshold = useAppSelector(({ developerSettings }) => developerSettings.minUsageLimits);
  // A group without buckets is handled like one whose two lists are empty.
  const { hasData = [], usedUp = [] } = buckets ?? {};
  const isActive = benefit === ProductExtendedStatus.PAYG30_ACTIVE_BENEFIT;
  const isInactive = benefit === ProductExtendedStatus.PAYG30_NOT_ACTIVE_BENEFIT;
  // An unearned benefit counts as having no units even if a bucket says 500 of 500, because those
  // can't be used yet. The customer sees the price instead of the row.
  const hasNoUnits = isInactive || hasData.length + usedUp.length === 0;

  function row(bucket: Bucket, index: number) {
    // Once something has been used, 250 of 500 for instance, the allowance goes back to being a
    // row with a bar.
    if (isActive && isUntouched(bucket)) {
      return <BenefitSentence key={index} group={group} bucket={bucket} />;
    }
    // The key has to be taken out: spread after key={index}, it would take the place of the index.
    const { key: _, ...values } = getProgressBarValues(bucket, threshold);
    return <ConsumptionRow key={index} {...values} testID="feature-addon-progressbar" />;
  }

  // The three blocks are not exclusive. One used-up bucket alone gives one price message and
  // nothing else, since the count of buckets is then 1 and hasNoUnits is false. No buckets at all
  // gives the last block: the benefit sentence if the benefit is active, otherwise the price of a
  // unit. An unearned benefit with a used-up bucket gives both messages.
  return (
    <FeatureCard title={`usage_type_${group}`} testID={`feature_card_${group}`}>
      {hasData.length > 0 && !isInactive && (
        <ProductCard>
          {hasData.map(row)}
          {showAddOnCtaFlag(group, hasData, threshold) && (
            <SecondaryButton
              title="get_more_units"
              // Meant so: there is no purchase of more units to lead to yet.
              onPress={() => showAlert('TODO: PurchaseExtraData')}
              style={styles.button}
              testKey="renew_bundle"
            />
          )}
        </ProductCard>
      )}
      {usedUp.map((_, index) => (
        <PriceMessage key={index} text={`used_up_${group}_units`} price={price} />
      ))}
      {hasNoUnits &&
        (isActive ? (
          <UsageInfoMessage>
            <BenefitSentence group={group} />
          </UsageInfoMessage>
        ) : (
          <PriceMessage text={`no_free_${group}_units`} price={price} />
        ))}
    </FeatureCard>
  );
}

const styles = StyleSheet.create({
  group: { marginVertical: Metrics.smallMargin },
  button: { width: '100%', marginTop: Metrics.smallMargin },
});
