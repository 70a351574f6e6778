/*
 * Checks the page of plans and the purchase of extras through what a user sees and presses. Texts
 * are found by translating their catalogue keys, so a change of wording in the catalogue does not
 * break a test. Most tests of the extras begin with `openExtras`, which renders a page with one
 * usage row and presses its button; from there they choose, confirm and go back with the small
 * helpers. The host is played by mocks, or by a component with state where its answer matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { ReactElement } from 'react';
import { Modal } from 'react-native';

import {
  navigationHolder,
  type NavigationAdapter,
} from '@/packages/foundation/navigation/navigationHolder';
import { Translator } from '@/packages/foundation/services/translator';
import { testIds as paymentIds } from '@/packages/payment/testIds';
import { renderWithProviders } from '@/testing/render';
import { addExtraPlanData } from '../sampleData';
import { FrameworkTestKeys } from '../testKeys';
import { MyPlan, type MyPlanProps } from './MyPlan';

const render = (view: ReactElement) => renderWithProviders(view, { language: 'en' });
/**
 * Is also given plain words such as 'More' or '3 GB', and relies on a string without a catalogue
 * entry coming back unchanged.
 */
const text = (key: string, ...values: string[]) => Translator.translate(key, values);
/**
 * `getByText` throws unless exactly one element matches, so each press also checks that its text
 * is there once. The async `act` lets settled promises and the drawing that follows them finish
 * before the test goes on.
 */
const press = (key: string) => act(async () => fireEvent.press(screen.getByText(text(key))));
/**
 * React Native calls `onRequestClose` for the back button of Android, so calling it directly
 * stands for that button. The lookup needs exactly one `Modal` in the tree.
 */
const back = () => act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose());
const confirm = 'add_data_confirm_button_title';
/**
 * A function, because the button has to be looked up again in each state of the extras.
 */
const confirmButton = () => screen.getByRole('button', { name: text(confirm) });
const cards = [
  { cardName: 'Personal', lastFourDigits: '4242' },
  { cardName: 'Family', lastFourDigits: '1881' },
];
/**
 * The least that gives a row with a button; its `key` tells which kind of extras to open.
 */
const row = {
  key: 'data',
  leftText: 'Internet',
  shouldShowAddUsageButton: true,
  addUsageButtonTitle: 'More',
};

/**
 * The props come last, so a test can replace the cards, for instance with an empty list. It
 * returns with the extras already open.
 */
async function openExtras(props: MyPlanProps) {
  render(
    <MyPlan
      planData={{ usageData: [row] }}
      addExtraPlanData={addExtraPlanData}
      paymentCards={cards}
      defaultPayment={cards[0]}
      {...props}
    />,
  );
  await press('More');
}

describe('the page', () => {
  it('folds away the contract after its second item', async () => {
    const contractData = ['First', 'Second', 'Third'].map((key) => ({ key, value: 'x' }));
    // The price of 0 serves a second check: it must leave out the price text rather than show a
    // zero.
    render(<MyPlan planData={{ contractData, price: 0 }} />);
    expect(screen.getByText('Second')).toBeTruthy();
    expect(screen.queryByText('Third')).toBeNull();
    expect(screen.queryByTestId(FrameworkTestKeys.MyPlanCardPriceText)).toBeNull();
    await press('my_plan_primary_card_show_more');
    expect(screen.getByText('Third')).toBeTruthy();
  });

  // Two ways to lose the renewal: a `cardRightText` that is given, even as '', takes its place,
  // and a string that is no date is not shown.
  it.each([
    [{ renewalDate: '2027-01-14' }, true],
    [{ renewalDate: '2027-01-14', cardRightText: '' }, false],
    [{ renewalDate: 'soon' }, false],
  ])('given %j shows the renewal: %s', (planData, isShown) => {
    render(<MyPlan planData={planData} />);
    expect(!!screen.queryByTestId(FrameworkTestKeys.MyPlanCardRenewalDateText)).toBe(isShown);
  });

  it('hands its own card properties to a single card and to none of a list', () => {
    // Both places name a status. On a single card the page's wins; in a list, even a list of one,
    // the card keeps its own.
    render(<MyPlan planData={{ status: 'Own' }} status="Page" />);
    expect(screen.getByTestId(FrameworkTestKeys.MyPlanCardStatus)).toHaveTextContent('Page');
    screen.rerender(<MyPlan planData={[{ status: 'Own' }]} status="Page" />);
    expect(screen.getByTestId(FrameworkTestKeys.MyPlanCardStatus)).toHaveTextContent('Own');
  });

  it('shows loading rather than the error, and no plan beside the error', async () => {
    // The error is set in both renderings, so the first proves that loading comes before it.
    const page = { isError: true, subtitle: 'Yours', onTryAgainPress: jest.fn() };
    render(<MyPlan {...page} isMyPlanLoading />);
    expect(screen.getByTestId(FrameworkTestKeys.MyPlanCardLoading)).toBeTruthy();
    screen.rerender(<MyPlan {...page} />);
    expect(screen.queryByText('Yours')).toBeNull();
    await press('button_try_again');
    // Without arguments this also checks that the press event is not handed to the host.
    expect(page.onTryAgainPress).toHaveBeenCalledWith();
  });

  it('unfolds the upcoming plan and leads to the editing of group data', async () => {
    const navigate = jest.fn();
    navigationHolder.instance = { navigate } as unknown as NavigationAdapter;
    // An empty object is enough to bring up the group's card. 'Internet' occurs only in the
    // upcoming plan, so its absence means that the plan is still folded.
    render(<MyPlan upcomingPlan={{ name: 'Next', usageData: [row] }} groupData={{}} />);
    expect(screen.queryByText('Internet')).toBeNull();
    await press('Next');
    expect(screen.getByText('Internet')).toBeTruthy();
    await press('my_plan_group_data_edit_button');
    // Compares the whole list of calls: one navigation, with the route's name and nothing more.
    expect(navigate.mock.calls).toEqual([['GroupDataPlan']]);
  });
});

describe('the extras', () => {
  it('buys the chosen amount once, and begins afresh the next time', async () => {
    // Replaced by the promise's own `resolve` once `buy` is called, so the test decides when the
    // purchase ends and can look at the time in between.
    let finish = (_: string) => {};
    const buy = jest.fn(() => new Promise((resolve) => (finish = resolve)));
    const onClose = jest.fn();
    await openExtras({ onPressAddConfirmation: buy, onClose });
    await press('1 GB');
    await press('add_data_occurrence_second_option_title');
    // The amount chosen before belonged to the first occurrence, so switching must leave nothing
    // that could be confirmed.
    expect(confirmButton()).toBeDisabled();

    await press('20 GB');
    const button = confirmButton();
    // Both presses share one `act`, so nothing is redrawn between them. A button disabled by state
    // would come too late for the second press; the purchase itself has to refuse it.
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(buy.mock.calls).toEqual([
      [addExtraPlanData.data?.options?.[1], { title: '20 GB', subTitle: '980 Kč' }],
    ]);
    // Going back while the purchase runs must neither hide its progress nor tell the host of a
    // closing.
    await back();
    expect(screen.getByText(text('add_data_quick_action_loading'))).toBeTruthy();
    expect(onClose).not.toHaveBeenCalled();

    await act(async () => finish('20 GB'));
    expect(screen.getByText(text('add_data_payment_success_message', '20 GB'))).toBeTruthy();
    await press('add_data_payment_success_return_button_title');
    expect(onClose).toHaveBeenCalledTimes(1);

    // Opening again shows the amounts of the first occurrence, and nothing is chosen although the
    // last purchase had a choice.
    await press('More');
    expect(screen.getByText('3 GB')).toBeTruthy();
    expect(confirmButton()).toBeDisabled();
  });

  // The words for a refusal that brings none of its own.
  const usual = ['add_data_payment_failure_title', 'add_data_payment_failure_message'];
  it.each([
    [
      'its words',
      () => Promise.reject({ message: 'No credit', description: 'Top up' }),
      ['No credit', 'Top up'],
    ],
    ['nothing', () => Promise.reject(undefined), usual],
    [
      'a throw',
      () => {
        // Thrown before there is any promise, so a handler attached to the result alone would miss
        // it. The error has an empty message, and the usual words must appear.
        throw new Error();
      },
      usual,
    ],
  ])('tells of a refusal with %s and returns to the same choice', async (_, buy, words) => {
    await openExtras({ onPressAddConfirmation: buy });
    await press('3 GB');
    await press(confirm);
    for (const key of words) expect(screen.getByText(text(key))).toBeTruthy();
    await press('add_data_payment_failure_try_again_button_title');
    expect(screen.getByRole('radio', { name: /3 GB/ })).toBeChecked();
  });

  it('tells the host of another card', async () => {
    const onSelectDefaultCard = jest.fn();
    await openExtras({ onSelectDefaultCard });
    fireEvent.press(screen.getByTestId(paymentIds.PaymentMethodEdit));
    await press('Family');
    expect(onSelectDefaultCard).toHaveBeenCalledWith(cards[1]);
    // The default card is still the first, because this host does not act on the call. 'Family'
    // was visible only in the list of cards, so its absence shows that the list has closed.
    expect(screen.queryByText('Family')).toBeNull();
  });

  it('keeps a card that was not saved in its form, and says so', async () => {
    // Refuses once; the second call returns undefined, which the page has to take as saved.
    const onPressSaveCard = jest.fn().mockRejectedValueOnce(undefined);
    await openExtras({ paymentCards: [], onPressSaveCard });
    await press('3 GB');
    expect(confirmButton()).toBeDisabled();

    fireEvent.press(screen.getByTestId(paymentIds.AddCard));
    // The keys are also the names of the fields in `paymentIds`, which lets the loop find each
    // field by the key of its value.
    const typed = {
      CardNo: '4242424242424242',
      NameOnCard: 'Alena',
      ExpiryDate: '1239',
      CvvNo: '123',
      CardName: 'Work',
    } as const;
    for (const [id, value] of Object.entries(typed))
      fireEvent.changeText(screen.getByTestId(paymentIds[id as keyof typeof typed]), value);
    await press('quick_action_add_new_payment_card_done');
    expect(screen.getByText(text('my_plan_extras_card_not_saved'))).toBeTruthy();

    // Nothing is typed again, so equal arguments in both calls prove that the form kept its
    // content. The amount chosen before the detour must survive too.
    await press('quick_action_add_new_payment_card_done');
    expect(onPressSaveCard).toHaveBeenCalledTimes(2);
    expect(onPressSaveCard.mock.calls[1]).toEqual(onPressSaveCard.mock.calls[0]);
    expect(screen.getByRole('radio', { name: /3 GB/ })).toBeChecked();
  });

  it('opens at the wish of its host, and closes by the back action', async () => {
    const onModalVisibilityChange = jest.fn();
    // Ends its `force` on hearing of the closing, as a real host would, which tests that the last
    // report still gets through.
    function Host() {
      const [force, setForce] = useState(true);
      return (
        <MyPlan
          forceOpenModal={{ force, key: 'sms', onModalVisibilityChange }}
          onClose={() => setForce(false)}
        />
      );
    }
    render(<Host />);
    expect(screen.getByText(text('add_sms_title'))).toBeTruthy();
    await back();
    // The first false comes from the first drawing, before the extras open; then they open and
    // close. No fourth call follows, because ending `force` does not change the visibility.
    expect(onModalVisibilityChange.mock.calls).toEqual([[false], [true], [false]]);
  });
});
