/*
 * Checks the state in which each dot is drawn and the index that a press on a title reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { HorizontalStepper } from './HorizontalStepper';

const steps = ['Tariff', 'Delivery', 'Summary'].map((i18nKey) => ({ i18nKey }));

// The second case has the first step active, yet edit mode turns both later dots to done.
it.each([
  [1, false, ['done', 'current', 'later']],
  [0, true, ['current', 'done', 'done']],
])('draws step %i with edit mode %s as %j, and tells a press', (index, isEditMode, dots) => {
  const onStepPress = jest.fn();
  renderWithProviders(
    <HorizontalStepper
      steps={steps}
      activeStepIndex={index}
      isEditMode={isEditMode}
      onStepPress={onStepPress}
    />,
  );
  // The state of a dot is the last part of its test id.
  expect(
    screen.getAllByTestId(/^stepper-dot-/).map(({ props }) => props.testID.split('-').pop()),
  ).toEqual(dots);
  fireEvent.press(screen.getByText('Summary'));
  expect(onStepPress.mock.calls).toEqual([[2]]);
});
