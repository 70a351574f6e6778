/*
 * Drives the list with presses and new props, and reads back which contents are mounted.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { Collapsible } from './Collapsible';

jest.useFakeTimers();

const items = ['A', 'B', 'C'].map((title) => ({
  title,
  content: <Text>in {title}</Text>,
  disabled: title === 'C',
}));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Lets the folding run out first, so that closed contents are gone, then returns the titles in
 * list order. The text `in {title}` has two children, 'in ' and the title, hence the index 1.
 */
function mounted() {
  act(() => jest.advanceTimersByTime(500));
  return screen
    .queryAllByText(/^in /, { includeHiddenElements: true })
    .map(({ props }) => props.children[1]);
}

it('opens and closes each section by itself, but for a disabled one', () => {
  renderWithProviders(<Collapsible items={items} activeSections={[2]} />);
  press('A');
  press('C');
  expect(mounted()).toEqual(['A', 'B']);
  press('B');
  expect(mounted()).toEqual(['A']);
});

it('follows a new list of its owner, and not the same one again', () => {
  const given = [3];
  renderWithProviders(<Collapsible items={items} activeSections={given} />);
  press('A');
  screen.rerender(<Collapsible items={items} activeSections={given} />);
  // C is open although it is disabled: presses on it are refused, but not the owner's list.
  expect(mounted()).toEqual(['A', 'C']);
  screen.rerender(<Collapsible items={items} activeSections={[3]} />);
  expect(mounted()).toEqual(['C']);
});
