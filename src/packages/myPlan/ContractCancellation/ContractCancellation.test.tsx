/*
 * Drives the cancellation screen through what a customer sees and presses, with mocks in place of
 * the host. The first tests walk through the reasons and look at what `onNext` receives; the later
 * ones start on the summary, open the confirmation and check which callback each button reaches.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Translator } from '@/packages/foundation/services/translator';
import { renderWithProviders } from '@/testing/render';
import { FrameworkTestKeys } from '../testKeys';
import { ContractCancellation } from './ContractCancellation';
import type { ConfirmationModalProps } from './ContractCancellationConfirmationModal';
import type { ReasonsData } from './ContractCancellationReasons';
import type { MainReason } from './reasons';

// With fake timers the last test can let two seconds pass without waiting for them.
jest.useFakeTimers();

/**
 * Finds the text by its translation; plain titles such as `Quality` go through the same call.
 */
const press = (key: string) => fireEvent.press(screen.getByText(Translator.translate(key)));
const next = 'contract_cancellation_reasons_confirm_button';
const reasonSubActionPress = jest.fn();
const otherReasons = ['Signal', 'Speed'].map((secondaryReasonTitle, id) => ({
  id,
  secondaryReasonTitle,
  isSelected: false,
}));
/**
 * The first id is 0 on purpose of coverage: a check that took a falsy id for a missing one would
 * fail. The empty `otherReasons` of the second reason must count as having none.
 */
const reasons: MainReason[] = [
  { id: 0, reasonTitle: 'Quality', isSelected: false, otherReasons },
  {
    id: 1,
    reasonTitle: 'Moving',
    isSelected: false,
    otherReasons: [],
    isContainExtraInfo: true,
    reasonSubActionButtonTitle: 'New address',
    reasonSubActionDeepLink: 'address',
    reasonSubActionPress,
  },
];

const reasonsStep = (data: ReasonsData) => (
  <ContractCancellation onClose={jest.fn()} ContractCancellationReasonsScreenData={data} />
);

it('takes reasons that come late, and goes on at once from one without secondary reasons', () => {
  const onNext = jest.fn();
  renderWithProviders(reasonsStep({ onNext, isDataLoading: true }));
  // Rerendering keeps the mounted component and its state, so the reasons arrive the way they do
  // after a slow load.
  screen.rerender(reasonsStep({ onNext, contractCancellationMainReasonsData: reasons }));
  expect(
    screen.getByTestId(FrameworkTestKeys.ContractCancellationReasonsConfirmButton),
  ).toBeDisabled();
  press('Moving');
  press('New address');
  expect(reasonSubActionPress).toHaveBeenCalledWith('address');
  press(next);
  // Comparing the whole list of calls proves that there was exactly one, with a single argument.
  expect(onNext.mock.calls).toEqual([[{ ...reasons[1], isSelected: true }]]);
});

it('asks for the secondary reasons and hands over their ticks', () => {
  const onNext = jest.fn();
  renderWithProviders(reasonsStep({ onNext, contractCancellationMainReasonsData: reasons }));
  // Quality is chosen and the page turned, then Signal is ticked, Speed is ticked and Signal is
  // unticked. Only Speed is left ticked when the last press hands the reason over.
  for (const key of ['Quality', next, 'Signal', 'Speed', 'Signal', next]) press(key);
  expect(onNext.mock.calls).toMatchObject([
    [{ id: 0, otherReasons: [{ isSelected: false }, { isSelected: true }] }],
  ]);
});

/**
 * Mounts the screen directly on the summary. The host allows the sheet from the start, yet it must
 * stay absent until the customer presses the confirm button.
 */
function confirmSummary(modal: ConfirmationModalProps) {
  renderWithProviders(
    <ContractCancellation
      onClose={jest.fn()}
      isOnReasonsScreen={false}
      contractCancellationConfirmationModalData={{ isConfirmationModalVisible: true, ...modal }}
    />,
  );
  expect(screen.queryByTestId(FrameworkTestKeys.ContractCancellationConfirmationModal)).toBeNull();
  fireEvent.press(screen.getByTestId(FrameworkTestKeys.ContractCancellationSummaryConfirmButton));
}

// `undefined` stands for a host that names no view, which must show the confirmation. `as const`
// keeps the statuses as literals so that they fit the type of the prop.
it.each([
  [undefined, 'confirmation_menu_primary_button_text', 'confirmationMenuPrimaryButtonAction'],
  ['SUCCESS', 'success_status_primary_button', 'successPrimaryButtonAction'],
  ['SUCCESS', 'success_status_secondary_button', 'successSecondaryButtonAction'],
  ['FAIL', 'fail_status_primary_button', 'failPrimaryButtonAction'],
  ['FAIL', 'fail_status_secondary_button', 'failSecondaryButtonAction'],
] as const)('in the view %s, %s calls the host', async (modelRenderScreen, button, action) => {
  const host = jest.fn();
  confirmSummary({ modelRenderScreen, [action]: host });
  await act(async () => press(`contract_cancellation_${button}`));
  // One call with no arguments: the press event must not leak through to the host.
  expect(host.mock.calls).toEqual([[]]);
});

it('closes the confirmation by itself when the customer keeps the contract', async () => {
  // The summary replaces this handler with its own, so the host's mock has to stay untouched.
  const confirmationMenuSecondaryButtonAction = jest.fn();
  confirmSummary({ confirmationMenuSecondaryButtonAction });
  press('contract_cancellation_confirmation_menu_secondary_button_text');
  // Gives the sheet time to finish closing before the test looks for its content.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByTestId(FrameworkTestKeys.confirmationMenuView)).toBeNull();
  expect(confirmationMenuSecondaryButtonAction).not.toHaveBeenCalled();
});
