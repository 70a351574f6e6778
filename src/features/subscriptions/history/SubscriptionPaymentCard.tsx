/*
 * Turns the data of one payment into a card: year and status in the header, month and price in the
 * middle, and a footer if one is given and its flag is on. The footer names its action by key,
 * which is looked up in the actions passed beside it.
 */
import { View, type ViewStyle } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { formatCrowns } from '@/core/format/crowns';
import { getMonth, getYear } from '@/core/language/dates';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { ImportanceCard } from '@/core/ui/ImportanceCard/ImportanceCard';
import type { SubscriptionActions } from '../useSubscriptionActions';
import type { NextPaymentCardProps } from './nextPayment';
import { SubscriptionCardFooter } from './SubscriptionCardFooter';

/** The footer reaches the lower edge of the card. */
const flush: ViewStyle = { marginBottom: -16 };

interface SubscriptionPaymentCardProps extends NextPaymentCardProps {
  /**
   * Needed only with a footer; past payments leave it out.
   */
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
  // The hook has to run even without a footer, so it then asks for the default flag; the footer
  // test below still keeps the row away.
  const isFooterOn = useFeatureFlag(footer?.flag ?? FeatureFlagEnum.DEFAULT);
  // An undefined amount leaves the price blank, whereas 0 is formatted as a price.
  return (
    <ImportanceCard
      leftHeaderText={date && getYear(date)}
      rightHeaderText={statusLabel}
      mainLeftText={date && getMonth(date)}
      mainRightText={amount === undefined ? '' : formatCrowns(amount, 0)}
      importance={importance}
      customFooter={() =>
        footer &&
        isFooterOn && (
          <View style={flush}>
            <DividerLine />
            <SubscriptionCardFooter
              footerText={footer.label}
              leftIcon={footer.icon}
              importance={importance}
              onPress={actions?.[footer.action]}
            />
          </View>
        )
      }
      testID={testID}
    />
  );
}
