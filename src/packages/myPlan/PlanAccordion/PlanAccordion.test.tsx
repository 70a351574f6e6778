/*
 * Renders the accordion with two plans and checks what it reports on a press, how it writes a
 * price and when it shows the activation date.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { FrameworkTestKeys } from '../testKeys';
import { PlanAccordion } from './PlanAccordion';

const sections = [
  { name: 'Basic', price: 299, currency: 'Kč' },
  { name: 'Super', price: 449, currency: 'Kč', features: [{ name: 'Calls', icon: 'unknown' }] },
];

// Super, at position 1, starts open. Pressing Basic adds position 0 behind it, or replaces it when
// expandMultiple is false.
it.each([
  [{}, [1, 0]],
  [{ expandMultiple: false }, [0]],
])('with %j reports the open sections %j and the chosen plan', (options, open) => {
  const [onChange, onSelectPlanPress] = [jest.fn(), jest.fn()];
  renderWithProviders(
    <PlanAccordion
      {...{ sections, onChange, onSelectPlanPress, ...options }}
      activeSections={[1]}
      choosePlanKey="Choose"
    />,
  );
  fireEvent.press(screen.getByText('Basic'));
  expect(onChange).toHaveBeenCalledWith(open);
  // The mock onChange leaves activeSections at [1], so Super is still the open plan and its button
  // reports sections[1].
  fireEvent.press(screen.getByRole('button', { name: 'Choose' }));
  expect(onSelectPlanPress).toHaveBeenCalledWith(sections[1]);
});

// The first case relies on the accordion's default of two fraction digits. English is set so that
// the decimal mark is a point.
it.each([
  [{}, '299.00Kč'],
  [{ isCurrencyFirst: true, minimumFractionDigits: 0 }, 'Kč299'],
])('with %j writes the price as %s', (options, price) => {
  renderWithProviders(<PlanAccordion sections={sections} {...options} />, { language: 'en' });
  expect(screen.getByText(price)).toBeOnTheScreen();
});

// The line belongs to each header, so two plans show it twice; a text that does not parse as a
// date shows it nowhere.
it.each([
  ['2027-02-01', 2],
  ['soon', 0],
])('shows the activation date "%s" %i times', (activationDate, times) => {
  renderWithProviders(<PlanAccordion {...{ sections, activationDate }} />);
  expect(screen.queryAllByTestId(FrameworkTestKeys.PlanHeaderActivationDate)).toHaveLength(times);
});
