/*
 * Turns each subscription into an expansion panel, or into whatever the caller's render function
 * gives for it. The list holds no state; keys are positions, so React matches panels by place when
 * entries change.
 */
import { Fragment, type ReactNode } from 'react';

import { billingTestIds as ids } from '../../testIds';
import { ExpansionPanel, type ExpansionPanelProps } from '../ExpansionPanel/ExpansionPanel';
import { KrView } from '../KrView/KrView';

/**
 * These apply to the list as a whole and are passed to each panel.
 */
type Shared<Entry> = Pick<
  ExpansionPanelProps<Entry>,
  'withCTA' | 'ctaProps' | 'onShowMorePress' | 'toggleModal'
>;

interface SubscriptionsListProps<Entry> extends Shared<Entry> {
  /** Each holds the properties of its panel, and is handed back to the callbacks. */
  subscriptions?: Entry[];
  /** Takes the place of every panel. */
  renderBreakDownItem?: (subscription: Entry, index: number) => ReactNode;
  /** Catalogue keys. */
  showMoreText?: string;
  showLessText?: string;
}

/** The breakdown of a bill, a panel for each subscription. */
export function SubscriptionsList<Entry extends Omit<ExpansionPanelProps<Entry>, 'subscription'>>({
  subscriptions = [],
  renderBreakDownItem,
  withCTA,
  ctaProps,
  onShowMorePress,
  toggleModal,
  showMoreText = 'billing_payment_breakdown_btn_more',
  showLessText = 'billing_payment_breakdown_btn_less',
}: SubscriptionsListProps<Entry>) {
  // The order of the properties matters. An entry is spread after the button titles and the CTA,
  // so it can override them for its own panel. The two callbacks come after the entry, so the
  // list's own win even when they are undefined.
  return subscriptions.map((entry, index) =>
    renderBreakDownItem ? (
      <Fragment key={index}>{renderBreakDownItem(entry, index)}</Fragment>
    ) : (
      <KrView key={index} style={spaced} testID={ids.SubscriptionsListView}>
        <ExpansionPanel
          buttonTitleOpen={showMoreText}
          buttonTitleClose={showLessText}
          withCTA={withCTA}
          ctaProps={ctaProps}
          subscription={entry}
          {...entry}
          onShowMorePress={onShowMorePress}
          toggleModal={toggleModal}
          showMoreTestID={ids.billDetailsSubscriptionsListShowmoreBtn}
        />
      </KrView>
    ),
  );
}

const spaced = { marginTop: 16 };
