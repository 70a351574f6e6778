/*
 * Shows the list with three kinds of entry: a full breakdown, a total that serves as summary, and
 * a panel still loading.
 */
import type { Sample } from '@/packages/foundation/sample';
import { SubscriptionsList } from './SubscriptionsList';

/**
 * Both filled panels share this total, so it has to match the first one's items: 599 + 99 = 698,
 * and likewise 577 + 121 = 698.
 */
const total = { noVatValue: '577 Kč', vatValue: '121 Kč', totalValue: '698 Kč' };

const subscriptions = [
  {
    headlineProps: { title: 'Korimo Plus', subtitle: '609 100 202' },
    summaryItems: [
      { title: 'Tarif', price: '599 Kč' },
      {
        title: 'Roaming',
        price: '99 Kč',
        additionalInfo: { modalHeadline: 'Roaming', isShownOutside: true },
      },
    ],
    calls: [
      { beforeTitleLabel: 'Volání', title: '12 min', price: '0 Kč', items: ['5. 3. – 12 min'] },
    ],
    total,
  },
  { headlineProps: { title: 'Korimo TV' }, showTotalAsSummary: true, total },
  { isLoading: true },
];

export const Panels: Sample = ({ report }) => (
  <SubscriptionsList
    subscriptions={subscriptions}
    withCTA
    ctaProps={{ title: 'Změnit tarif', onPress: report('ctaProps.onPress') }}
    onShowMorePress={report('onShowMorePress')}
    toggleModal={report('toggleModal')}
  />
);
