/*
 * Shows what one subscription adds to a bill, collapsed at first and unfolded by a button.
 * ExpansionPanel holds the open state and decides whether a press toggles the panel or asks the
 * caller to load the details. Breakdown draws the rows and the total for either state. Loaded
 * details come back as props, and the fall of isShowMoreLoading is what then opens the panel.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { KRButton, type KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';
import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { billingTestIds as ids } from '../../testIds';
import { HeadLine, type HeadLineProps } from '../HeadLine/HeadLine';
import { KrView } from '../KrView/KrView';
import { PackageCard } from '../shared/PackageCard';
import { ExpansionPanelItem, type ExpansionPanelItemProps } from './ExpansionPanelItem';
import { ExpansionPanelTotal, SumRow, type ExpansionPanelTotalProps } from './ExpansionPanelTotal';
import { paymentBreakDownLoadingConfig } from './paymentBreakDownLoadingConfig';

export interface ExpansionPanelProps<Subscription = unknown> {
  headlineProps?: HeadLineProps;
  summaryItems?: ExpansionPanelItemProps[];
  detailsItems?: ExpansionPanelItemProps[];
  /**
   * Calls and detailsItems count as details: while both are empty or missing, a press on the
   * button may ask for them. Summary rows do not count.
   */
  calls?: ExpansionPanelItemProps[];
  /**
   * Also needed for the two collapsed views that end in a total; without it they show nothing
   * under the headline.
   */
  total?: ExpansionPanelTotalProps;
  /** What a collapsed panel shows in place of its summary; the first wins. */
  showTotalAsSummary?: boolean;
  showTotalWithDetailsItems?: boolean;
  /** Catalogue keys. */
  buttonTitleOpen?: string;
  buttonTitleClose?: string;
  showMoreTestID?: string;
  /** Asks for the calls and details of a panel that has none; it opens once they have loaded. */
  onShowMorePress?: (subscription?: Subscription) => void;
  isShowMoreLoading?: boolean;
  /** Handed back to the callbacks. */
  subscription?: Subscription;
  /**
   * The button stands in the unfolded part only, and ctaProps alone does not bring it up.
   */
  withCTA?: boolean;
  ctaProps?: Omit<KRButtonProps, 'onPress'> & { onPress?: (subscription?: Subscription) => void };
  toggleModal?: ExpansionPanelItemProps['toggleModal'];
  isLoading?: boolean;
  loader?: ReactNode;
}

/**
 * Draws the headline, then either the short view or the folded-out lists in the order summary,
 * calls, details, followed by the totals and the action. The short view is dropped once the panel
 * opens, so summary rows are not shown twice.
 */
function Breakdown<Subscription>(
  props: ExpansionPanelProps<Subscription> & { isCollapsed: boolean },
) {
  const { summaryItems = [], detailsItems = [], calls = [], total, ctaProps, isCollapsed } = props;
  const styles = panelStyles(useTheme());

  // An empty list gives false, so no bare underlined box is left behind. The last row is told to
  // drop its border except among the calls, which are recognised by being the very same array. A
  // row's own fields may override that border setting, but toggleModal and isCollapsed come after
  // the spread and are always the panel's.
  const list = (rows: ExpansionPanelItemProps[], style: ViewStyle, testID: string) =>
    rows.length > 0 && (
      <KrView style={style} testID={testID}>
        {rows.map((row, index) => (
          <ExpansionPanelItem
            key={index}
            removeBorderBottom={rows !== calls && index === rows.length - 1}
            {...row}
            toggleModal={props.toggleModal}
            isCollapsed={isCollapsed}
          />
        ))}
      </KrView>
    );

  function collapsedView() {
    // With neither flag the summary rows appear. With showTotalWithDetailsItems alone the details
    // stand above the total, and as soon as showTotalAsSummary is set the total stands alone, even
    // if both flags are on.
    if (!props.showTotalAsSummary && !props.showTotalWithDetailsItems) {
      return list(summaryItems, styles.underlined, ids.ExpansionPanelSummaryView);
    }
    return (
      total && (
        <>
          {!props.showTotalAsSummary &&
            list(detailsItems, styles.underlined, ids.ExpansionPanelDetailsView)}
          <SumRow
            label="billing_payment_breakdown_total_title"
            value={total.totalValue}
            style={styles.totalRow}
            labelStyle={styles.total}
            valueStyle={[styles.total, total.totalValueStyle]}
            testIDs={[
              ids.ExpansionPanelTotalView,
              ids.expansionPanelBreakdownTotalLabelText,
              ids.expansionPanelBreakdownTotalValueText,
            ]}
          />
        </>
      )
    );
  }

  // The three labels come before the spread of total, so a total can bring its own. For the action
  // it is the other way round: onPress follows ctaProps, so the caller's handler gets the
  // subscription in place of the press event.
  return (
    <KrView xs={11} testID={ids.ExpansionPanelView}>
      <HeadLine {...props.headlineProps} style={styles.headline} />
      {isCollapsed && collapsedView()}
      <Fold isOpen={!isCollapsed}>
        {list(summaryItems, styles.inset, ids.ExpansionPanelSummaryView)}
        {list(calls, styles.inset, ids.ExpansionPanelCallsView)}
        {list(detailsItems, styles.inset, ids.ExpansionPanelDetailsView)}
        <KrView style={styles.underlined} testID={ids.ExpansionPanelBottomView}>
          {total && (
            <ExpansionPanelTotal
              noVatLabel="billing_payment_breakdown_total_before_vat_title"
              vatLabel="billing_payment_breakdown_vat_title"
              totalLabel="billing_payment_breakdown_total_pay_title"
              {...total}
            />
          )}
          {props.withCTA && (
            <KrView style={styles.action} testID={ids.ExpansionPanelCTAView}>
              <KRButton
                type="secondary"
                {...ctaProps}
                onPress={() => ctaProps?.onPress?.(props.subscription)}
                testID={ids.ExpansionPanelCTAButton}
              />
            </KrView>
          )}
        </KrView>
      </Fold>
    </KrView>
  );
}

/** What one subscription adds to a bill: in short, and in full behind a button. */
export function ExpansionPanel<Subscription>(props: ExpansionPanelProps<Subscription>) {
  const { calls, detailsItems, onShowMorePress, isShowMoreLoading = false } = props;
  const styles = panelStyles(useTheme());
  const [isCollapsed, setIsCollapsed] = useState(true);
  // Holds the loading flag of the previous render, so that a change can be noticed while
  // rendering.
  const [wasLoading, setWasLoading] = useState(isShowMoreLoading);
  const hasDetails = Boolean(calls?.length || detailsItems?.length);

  // Setting state during render makes React render again at once, before the children; updating
  // wasLoading here is what ends the loop. When loading goes from false to true, only the flag is
  // stored. When it goes back to false, the panel opens if it has details and otherwise stays as
  // it is. The details must therefore arrive no later than the render in which the flag falls.
  if (wasLoading !== isShowMoreLoading) {
    setWasLoading(isShowMoreLoading);
    if (wasLoading && hasDetails) setIsCollapsed(false);
  }

  // Asks for details only when the panel is collapsed, has none and has a callback; it stays
  // collapsed meanwhile. If the load brings nothing, the next press asks again. Without a callback
  // the panel simply opens on what it has.
  function toggle() {
    if (isCollapsed && !hasDetails && onShowMorePress) onShowMorePress(props.subscription);
    else setIsCollapsed(!isCollapsed);
  }

  // The spinner takes the button's place while details load, so a second press cannot send another
  // request. The open state lives out here and not in Breakdown, so it survives a spell of
  // isLoading.
  return (
    <PackageCard testID={ids.expansionPanelCard}>
      {props.isLoading ? (
        (props.loader ?? (
          <ShimmerWrapper
            isLoading
            loadingConfig={paymentBreakDownLoadingConfig}
            containerStyle={styles.loader}
          />
        ))
      ) : (
        <KrView alignItems="center" testID={ids.ExpansionPanelMainView}>
          <Breakdown {...props} isCollapsed={isCollapsed} />
          {isShowMoreLoading ? (
            <ThemedLottie
              type="smallSpinner"
              autoPlay
              loop
              lottieViewTestID={ids.ExpansionPanelLottieView}
            />
          ) : (
            <KRButton
              type="secondary"
              title={isCollapsed ? props.buttonTitleOpen : props.buttonTitleClose}
              expanded={!isCollapsed}
              onPress={toggle}
              style={styles.toggle}
              textStyle={styles.toggleTitle}
              slop={11}
              testKey={props.showMoreTestID}
            />
          )}
        </KrView>
      )}
    </PackageCard>
  );
}

const panelStyles = themedStyles(({ colors }: Theme) => {
  // Shared by the short view, the inset lists and the total row, so their dividing lines follow
  // the theme together.
  const underlined = { borderBottomWidth: 1, borderBottomColor: colors.fillColor };
  return StyleSheet.create({
    underlined,
    // In line with the title beside the headline's logo.
    inset: { ...underlined, marginLeft: 48, marginBottom: 10, paddingBottom: 10 },
    headline: { paddingBottom: 10 },
    totalRow: { ...underlined, paddingVertical: 16.5 },
    total: { ...Fonts.type.bold, color: colors.textColorThree },
    action: { marginVertical: 25 },
    toggle: { height: 22, marginTop: 12, borderWidth: 0, backgroundColor: Colors.transparent },
    toggleTitle: { color: colors.showMoreColor },
    loader: { width: '100%', paddingHorizontal: 10, overflow: 'hidden' },
  });
});
