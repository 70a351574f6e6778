/*
 * Tests the arithmetic of `placeCard` by itself, then walks through a whole tour by its buttons
 * and by the request to close that Android's back button sends. `start` gives both targets their
 * boxes and opens the tour.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Modal } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { placeCard } from './placement';
import { ToolTips, type ToolTipsHandle } from './ToolTips';

const target = { x: 20, y: 100, width: 200, height: 40, isLoading: false };

// The window is 800 high, and half of the 40 point pointer, 20, reaches into the target. At 100
// there is more room below, so the top is 100 + 40 - 20 = 120; at 700 the card goes above, at 700
// - 150 + 20 = 570. Height 0 means not measured yet, hence 2 * 800 = 1600.
it.each([
  ['AUTO', 100, 150, 120],
  ['AUTO', 700, 150, 570],
  ['DOWN', 700, 150, 720],
  ['UP', 200, 150, 70],
  ['AUTO', 100, 0, 1600],
] as const)('puts a card going %s from %i, %i high, at %i', (direction, y, height, top) => {
  expect(
    placeCard({ id: 'a', content: '', direction }, { ...target, y }, height, 800),
  ).toMatchObject({ top, pointerLeft: 100 });
});

const steps = ['first', 'second'].map((id) => ({
  id,
  content: id,
  onNext: jest.fn(),
  onBack: jest.fn(),
}));
const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

function start(isLoading: boolean) {
  const tour = createRef<ToolTipsHandle>();
  renderWithProviders(
    <ToolTips ref={tour} steps={steps} title="New" buttonTitle="Next" finishButtonTitle="Done" />,
  );
  act(() => {
    tour.current?.updatePositions({ first: { ...target, isLoading }, second: target });
    tour.current?.toggleModal();
  });
  return tour;
}

it('goes forth and back, and starts over once it was finished', () => {
  const tour = start(false);
  goBack();
  fireEvent.press(screen.getByText('Next'));
  goBack();
  // The first request came on step one, which has nothing before it, so only the second step was
  // told.
  expect(steps.map(({ onBack }) => onBack.mock.calls.length)).toEqual([0, 1]);
  fireEvent.press(screen.getByText('Next'));
  fireEvent.press(screen.getByText('Done'));
  expect(steps.map(({ onNext }) => onNext.mock.calls.length)).toEqual([2, 1]);
  expect(screen.queryByText('New')).toBeNull();
  act(() => tour.current?.toggleModal());
  expect(screen.getByText('1/2')).toBeOnTheScreen();
});

it('can be left while its target is still loading', () => {
  start(true);
  expect(screen.queryByText('New')).toBeNull();
  goBack();
  expect(screen.UNSAFE_getByType(Modal).props.visible).toBe(false);
});
