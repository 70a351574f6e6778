/*
 * Shows the main card and the payment card side by side in code and one above the other on screen,
 * fed with the same made-up subscription. The samples vary only the subscription and SIM status,
 * so each shows how the two cards answer to the same state; the last one shows the error card
 * instead.
 */
import { View } from 'react-native';

import { SampleProviders } from '@/core/ui/SampleProviders';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import type { Sample } from '@/packages/foundation/sample';
import { COMPONENT_NAMES } from '@/packages/dashboard/cards/componentNames';
import { DashboardCard } from '@/packages/dashboard/cards/DashboardCard';
import { NextPaymentCard } from './NextPaymentCard';
import { SubscriptionMainCard } from './SubscriptionMainCard';

function Cards({
  status,
  sim = SimCardStatus.SIM_ACTIVE,
}: {
  status: Status;
  /**
   * An active SIM card has no row of its own in either card, so by default the subscription's
   * status decides.
   */
  sim?: SimCardStatus;
}) {
  const data = {
    simCardData: [{ status: sim }],
    subscriptionData: {
      status,
      tariffName: 'Korimo Tarvo Super',
      speed: '50 Mb/s',
      renewalDate: '2030-03-10',
      nextPaymentPrice: 360,
    },
  };
  return (
    <SampleProviders>
      <View style={{ gap: 10, alignItems: 'center' }}>
        <DashboardCard type="main" componentName={COMPONENT_NAMES.MAIN}>
          <SubscriptionMainCard {...data} />
        </DashboardCard>
        <DashboardCard type="main" componentName={COMPONENT_NAMES.SECONDARY}>
          <NextPaymentCard {...data} />
        </DashboardCard>
      </View>
    </SampleProviders>
  );
}

export const Active: Sample = () => <Cards status={Status.ACTIVE} />;

export const PaymentFailed: Sample = () => <Cards status={Status.PAYMENT_FAILED} />;

/**
 * Here the cards part ways: the main card shows the blocked SIM, which goes before the
 * subscription, while the payment card still speaks of the renewal.
 */
export const RenewedWithBlockedSim: Sample = () => (
  <Cards status={Status.RENEW_PROCESSING} sim={SimCardStatus.SIM_BLOCKED} />
);

export const Failed: Sample = ({ report }) => (
  <DashboardCard
    type="main"
    error
    errorCardProps={{ errorText: 'error_message_short', errorHandler: report('errorHandler') }}
  />
);
