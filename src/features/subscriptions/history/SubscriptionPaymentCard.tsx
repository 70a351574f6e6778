import { StyleSheet } from 'react-native';

import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { simpleFormat } from '@/core/format/money';
import { getMonth, getYear } from '@/core/language/dates';
import { findPicture, Fonts, useThemeColors, useThemeImages } from '@/core/theme';
import { ImportanceCard } from '@/core/ui/ImportanceCard/ImportanceCard';
import { OptionRow } from '@/core/ui/OptionRow/OptionRow';
import { ContentImportance } from '@/packages/framework/contentImportance';
import type { SubscriptionActions } from '../useSubscriptionActions';
import type { PaymentSummary } from './nextPayment';

interface SubscriptionPaymentCardProps extends PaymentSummary {
  actions?: SubscriptionActions;
  testID?: string;
}

export function SubscriptionPaymentCard({
  amount,
  date,
  statusLabel,
  importance,
  footer,
  actions,
  testID = 'Subscription_Payment_Card',
}: SubscriptionPaymentCardProps) {
  const images = useThemeImages();
  const { alert, textColorThree } = useThemeColors();
  const isFooterOn = useFeatureFlag(footer?.flag ?? FeatureFlagEnum.DEFAULT);
  const color = importance === ContentImportance.Critical ? alert.critical : textColorThree;
  return (
    <ImportanceCard
      leftHeaderText={date && getYear(date)}
      rightHeaderText={statusLabel}
      mainLeftText={date && getMonth(date)}
      mainRightText={
        amount === undefined ? '' : simpleFormat({ value: amount, unit: DEFAULT_MONEY_UNIT }, 0)
      }
      importance={importance}
      customFooter={() =>
        footer &&
        isFooterOn && (
          <OptionRow
            title={footer.label}
            onPress={actions?.[footer.action]}
            leftIcon={findPicture(images, footer.icon)}
            rightIcon={images.ic_chevron_right}
            containerStyle={styles.footer}
            textStyle={[styles.footerText, { color }]}
            testID="Subscription_Card_Footer"
          />
        )
      }
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 0, marginBottom: -16 },
  footerText: { fontSize: Fonts.size.regular },
});
