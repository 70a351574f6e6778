/*
 * Walks through adding usage to a plan: opening the sheet, choosing an amount, confirming, and
 * then success, refusal or an offer that did not load. Texts are looked up by catalogue key
 * through the translator, so a change of wording does not break the tests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { Translator } from '@/packages/foundation/services/translator';
import { renderWithProviders } from '@/testing/render';
import { plan, sellingExtras, usageData } from '../sampleData';
import { PlanWithExtrasModal, type PlanWithExtrasOptions } from './PlanWithExtrasModal';

const render = (view: ReactElement) => renderWithProviders(view, { language: 'en' });
const text = (key: string, ...values: string[]) => Translator.translate(key, values);
/**
 * The async `act` lets promises started by the press settle before the next lookup.
 */
const press = (key: string) => act(async () => fireEvent.press(screen.getByText(text(key))));

/**
 * Renders a plan with a single usage row, so that just one button matches /data/, and presses it
 * to open the sheet. `props` comes last and can replace the sample offer or its handlers.
 */
function open(props: PlanWithExtrasOptions) {
  render(
    <PlanWithExtrasModal
      name={plan.name}
      usageData={usageData.slice(0, 1)}
      shouldShowAddUsageButton
      {...sellingExtras()}
      {...props}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: /data/i }));
}

/**
 * The amount must be chosen before it is confirmed; both presses are awaited in turn.
 */
async function buy() {
  await press('3 GB');
  await press('soho_plans_add_usage_confirm_button_title');
}

it.each([
  [false, 'soho_plans_add_usage_result_success_message_with_plan'],
  [true, 'soho_plans_add_usage_user_result_success_message'],
])('needs no card and tells what was done (a user: %s)', async (isUser, message) => {
  // The handler answers with the title of the chosen amount, here "3 GB", without a promise.
  open({ isUser, onAddUsageConfirmationPress: (_, amount) => amount.title });
  await buy();
  expect(screen.getByText(text(message, '3 GB', '', plan.name))).toBeTruthy();
});

it('tries the same choice again after a refusal, or gives up', async () => {
  // Every attempt is refused, so the sheet is still on its failure screen after the second one.
  const confirm = jest.fn().mockRejectedValue(new Error('Locked'));
  const onAddUsageClose = jest.fn();
  open({ onAddUsageConfirmationPress: confirm, onAddUsageClose });
  await buy();
  await press('soho_plans_add_usage_result_failure_try_again_button_title');
  // Comparing with the first call listed twice proves two things: there were exactly two calls,
  // and the retry passed the same arguments.
  expect(confirm.mock.calls).toEqual([confirm.mock.calls[0], confirm.mock.calls[0]]);
  expect(screen.getByText('Locked')).toBeTruthy();
  await press('soho_plans_add_usage_cancel_button_title');
  expect(onAddUsageClose).toHaveBeenCalledTimes(1);
});

it('lets an offer that did not load be tried again', async () => {
  const onExtrasErrorPrimaryButtonPress = jest.fn();
  open({ plansExtrasError: { message: 'Offline' }, onExtrasErrorPrimaryButtonPress });
  await press('soho_extras_modal_error_screen_primary_button_title');
  expect(onExtrasErrorPrimaryButtonPress).toHaveBeenCalledTimes(1);
});
