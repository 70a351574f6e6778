/*
 * Tests the billing components through their public index, by what they show and what they report.
 * Each case renders an element in English, presses or rerenders it, and then checks texts, test
 * ids, callbacks or analytics events. The analytics double is registered once for the whole run,
 * and its calls are cleared before each case, so counts never carry over. Rerendering the same
 * element type keeps component state, which the cases about sheets and panels rely on.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { renderWithProviders } from '@/testing/render';
import {
  AutoPaymentCard,
  BillCard,
  CurrentBillCard,
  NegativeBillQuickAction,
  PaymentInfo,
  SubscriptionsList,
} from '.';
import type { BillStatus } from './core/billStatus';
import { billingTestIds as ids } from './testIds';

// Fake timers keep delays and animations from running on after a case has ended.
jest.useFakeTimers();

const analytics = { trackView: jest.fn(), trackEvent: jest.fn() };
AnalyticsManager.addAnalyticsInstance(analytics);
// Clears recorded calls but keeps the mocks themselves, so the registered analytics instance stays
// in use.
beforeEach(() => jest.clearAllMocks());

/**
 * The language is fixed because the expected texts below are the English ones.
 */
const show = (element: ReactElement) => renderWithProviders(element, { language: 'en' });
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * The period crosses the new year, so taking the wrong end of it shows in the year as well as in
 * the month.
 */
const period = { startDate: '2023-12-05', endDate: '2024-01-04' };

describe('a bill card', () => {
  // By default the end date gives January 2024. With `isStartDateBillDate` the start gives
  // December 2023, unless an issue date is present, which then wins with February 2024. The
  // printed period is the same in each row.
  it.each([
    [{}, 2024, 'January'],
    [{ isStartDateBillDate: true }, 2023, 'December'],
    [{ isStartDateBillDate: true, issueDate: '2024-02-01' }, 2024, 'February'],
  ])('is dated by %j', (dates, year, month) => {
    const onPress = jest.fn();
    show(<BillCard {...period} {...dates} onPress={onPress} />);
    press(ids.BillCard);
    expect(onPress).toHaveBeenCalledWith(
      expect.objectContaining({ year, month, timePeriod: '5 Dec - 4 Jan' }),
    );
  });

  it('shows its state, unless it is given a text for the badge', () => {
    show(<BillCard status="settled" />);
    expect(screen.getByTestId(ids.TagBadge)).toHaveTextContent('Paid');
    // The status is still passed here, which shows that the text wins over it and is not merely a
    // fallback.
    screen.rerender(<BillCard status="settled" tagText="Refunded" />);
    expect(screen.getByTestId(ids.billCardBadge)).toHaveTextContent('Refunded');
    expect(screen.queryByTestId(ids.TagBadge)).toBeNull();
  });

  it('explains a negative amount unless it shows its sign', () => {
    const toggleModal = jest.fn();
    show(<BillCard value={-250} toggleModal={toggleModal} />);
    // The amount appears without its minus, so the note is what tells the reader that it is
    // negative.
    expect(screen.getByText('250')).toBeTruthy();
    press(ids.billCardNegativeBillTO);
    // An empty argument list is part of the check: the press event must not be passed on to the
    // callback.
    expect(toggleModal).toHaveBeenCalledWith();

    screen.rerender(<BillCard value={-250} withBillNegativeAmount />);
    expect(screen.getByText('-250')).toBeTruthy();
    expect(screen.queryByTestId(ids.billCardNegativeBillTO)).toBeNull();
  });

  it('says what remains only of a bill that is partly paid', () => {
    // What remains is worked out from the two values: 1000 - 400 = 600.
    show(<BillCard status="partiallyPaid" value={1000} paidValue={400} />);
    expect(screen.getByText('You have paid 400')).toBeTruthy();
    expect(screen.getByText('(600 remaining)')).toBeTruthy();
    // The paid value is left in place, so only the status can be what hides the text.
    screen.rerender(<BillCard status="settled" value={1000} paidValue={400} />);
    expect(screen.queryByText(/You have paid/)).toBeNull();
  });
});

describe('the card of the running bill', () => {
  // Reading the number up to the first blank would give 1 instead of 1200. The result is also
  // regrouped with a comma and has the currency in front.
  it('reads a price with blanks between its thousands whole', () => {
    show(
      <CurrentBillCard isCurrencyFirst chargesList={[{ title: 'Roaming', price: '1 200 CZK' }]} />,
    );
    expect(screen.getByText('CZK 1,200')).toBeTruthy();
  });

  it('reports a press on the note of a negative balance', () => {
    const toggleModal = jest.fn();
    show(
      <CurrentBillCard
        value="-25"
        toggleModal={toggleModal}
        getAdditionalTrackingInfo={() => ({ page_name: 'Own' })}
      />,
    );
    // The press goes to the text itself; fireEvent climbs from there to the nearest parent with a
    // handler.
    fireEvent.press(screen.getByText('Negative balance'));
    expect(toggleModal).toHaveBeenCalled();
    // The page name comes from `getAdditionalTrackingInfo`, so this also checks that the caller's
    // fields reach the event.
    expect(analytics.trackEvent).toHaveBeenCalledWith(
      'ui_interaction',
      expect.objectContaining({
        journey_type: 'Billing',
        event_label: 'information',
        page_name: 'Own',
      }),
    );
  });

  it('takes no press while it loads, even after a failure', async () => {
    const onPress = jest.fn();
    // Both flags are set together because loading has to win: neither the press nor the retry text
    // of the error may be offered.
    show(<CurrentBillCard isLoading isError onPress={onPress} />);
    // userEvent plays a whole press with its delay, which is why it is awaited, unlike fireEvent.
    await userEvent.press(screen.getByTestId(ids.CurrentBillCardErrorView));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.queryByText('Try again')).toBeNull();
  });
});

it('tells the state that the switch of automatic payment is to have', () => {
  const onToggle = jest.fn();
  show(
    <AutoPaymentCard title="Auto" description="" buttonTitle="" onToggleActiveStatus={onToggle} />,
  );
  fireEvent.press(screen.getByRole('switch'));
  // The card starts as off by default, so the press asks for true and not for the present state.
  expect(onToggle).toHaveBeenCalledWith(true);
});

it('reports each showing of the negative-balance sheet, and its button', () => {
  const closeModal = jest.fn();
  // A function, so that each rerender gets the same element with nothing but its visibility
  // changed.
  const sheet = (isVisible: boolean) => (
    <NegativeBillQuickAction
      isVisible={isVisible}
      closeModal={closeModal}
      buttonTitle="billing_negative_bill_quick_action_button_text"
    />
  );
  show(sheet(true));
  // After the first showing, the repeated true adds nothing, false adds nothing, and the last true
  // is the second showing, hence two views.
  [true, false, true].forEach((isVisible) => screen.rerender(sheet(isVisible)));
  expect(analytics.trackView).toHaveBeenCalledTimes(2);
  expect(analytics.trackView).toHaveBeenCalledWith(
    'Info pop-up',
    expect.objectContaining({ page_name: 'My Bills', component_version: '3.18.0' }),
  );
  press(ids.negativeBillQAMCloseBTN);
  // Comparing the whole list of calls also proves that no other event was sent, neither on showing
  // nor on the press.
  expect(analytics.trackEvent.mock.calls).toEqual([
    ['ui_interaction', expect.objectContaining({ event_label: 'Close' })],
  ]);
  expect(closeModal).toHaveBeenCalled();
});

describe('the payment info', () => {
  const {
    paymentInfoCreditCardBillDateBtn: notice,
    PaymentInfoPayBtn: pay,
    paymentInfoBillPaidBtn: paid,
  } = ids;

  // A negative value adds the notice to a sent or settled bill, but for a new one it takes the
  // place of the pay button. A validated bill, or one without a status, has the notice even at a
  // positive value.
  it.each<[BillStatus | undefined, number, string[]]>([
    ['sent', 20, [pay]],
    ['sent', -20, [notice, pay]],
    ['new', 20, [pay]],
    ['new', -20, [notice]],
    ['partiallyPaid', 20, [pay]],
    ['settled', 20, [paid]],
    ['settled', -20, [notice, paid]],
    ['validated', 20, [notice]],
    [undefined, 20, [notice]],
  ])('has for a %s bill of %d the buttons %j', (status, value, buttons) => {
    show(<PaymentInfo status={status} value={value} />);
    // The ids are filtered in a fixed order, so the expected lists in the table must name notice,
    // pay and paid in that order.
    expect([notice, pay, paid].filter((id) => screen.queryByTestId(id))).toEqual(buttons);
  });

  it('reports a payment under the usual title of its button', () => {
    const onPaymentPress = jest.fn();
    show(
      <PaymentInfo
        status="partiallyPaid"
        value={300}
        billEndDate="2024-03-05"
        primaryButtonTitle="Go"
        onPaymentPress={onPaymentPress}
      />,
    );
    fireEvent.press(screen.getByText('Go'));
    expect(onPaymentPress).toHaveBeenCalledWith('partiallyPaid');
    // The event carries the usual title although the button reads "Go", so reports stay comparable
    // when callers rename it. The due date loses its dashes, from 2024-03-05 to 20240305.
    expect(analytics.trackEvent.mock.calls[0][1]).toMatchObject({
      event_label: 'Pay amount left',
      visitor_bill_amount_current_active: 300,
      visitor_bill_date_due_current_active: '20240305',
      transaction_status: 'Partially paid',
    });
  });

  // The method label brings a section with its own separator, so the count rises from one to two.
  it.each([
    [undefined, 1],
    ['Method', 2],
  ])('with the method label %s has %d separators', (paymentMethodLabel, count) => {
    show(<PaymentInfo paymentMethodLabel={paymentMethodLabel} />);
    expect(screen.getAllByTestId(ids.PaymentInfoBottomLine)).toHaveLength(count);
  });
});

describe('the list of subscriptions', () => {
  it('asks for the details of a panel, and opens it once they have come', () => {
    const onShowMorePress = jest.fn();
    const entry = { showTotalAsSummary: true, total: { totalValue: '599 CZK' } };
    // Builds a new entry object each time, so the panel has to follow the contents and not the
    // identity of the entry.
    const list = (changes = {}) => (
      <SubscriptionsList
        subscriptions={[{ ...entry, ...changes }]}
        onShowMorePress={onShowMorePress}
      />
    );
    show(list());
    fireEvent.press(screen.getByRole('button', { name: 'Show more', expanded: false }));
    // The press hands over the entry as the caller gave it, and the caller uses it to fetch the
    // details.
    expect(onShowMorePress).toHaveBeenCalledWith(entry);

    // First round: loading ends without any details, as after a failed request, and the panel has
    // to stay closed.
    screen.rerender(list({ isShowMoreLoading: true }));
    screen.rerender(list());
    expect(screen.queryByText('Total to pay')).toBeNull();

    // Second round: loading ends with calls present, and the panel opens without another press.
    screen.rerender(list({ isShowMoreLoading: true }));
    screen.rerender(list({ calls: [{ title: 'Calls', items: ['5 March'] }] }));
    expect(screen.getByText('Total to pay')).toBeTruthy();
    expect(screen.getByRole('button', { expanded: true })).toBeTruthy();
    // A group inside the panel starts closed and needs a press of its own before its items show.
    fireEvent.press(screen.getByText('Calls'));
    expect(screen.getByText('5 March')).toBeTruthy();
  });

  it('offers the information of a row only in an open panel', () => {
    const toggleModal = jest.fn();
    const additionalInfo = {
      modalHeadline: 'A',
      additionalInfoTitle: 'B',
      additionalInfoContent: 'C',
      withCloseButton: true,
    };
    show(
      <SubscriptionsList
        subscriptions={[{ summaryItems: [{ title: 'Plan', additionalInfo }] }]}
        toggleModal={toggleModal}
      />,
    );
    // The icon must be missing while the panel is closed, or a hidden row could still be pressed.
    expect(screen.queryByTestId(ids.additionalInfoIconTO)).toBeNull();
    // This entry already has summary items, so the panel opens on the press with nothing to wait
    // for.
    fireEvent.press(screen.getByText('Show more'));
    press(ids.additionalInfoIconTO);
    // The fields are passed as separate arguments, so their order is part of what callers depend
    // on.
    expect(toggleModal).toHaveBeenCalledWith('A', 'B', 'C', true);
  });
});
