/*
 * Pushes frames of one target and checks which of them reach a subscriber.
 */
import { PositionsProvider } from './PositionsProvider';

it('tells of a frame only when it has changed, and keeps whether its target loads', () => {
  const subscriber = jest.fn();
  const push = (y: number) =>
    PositionsProvider.pushPosition({ id: 'target', value: { x: 0, y, width: 10, height: 10 } });
  PositionsProvider.subscribe(subscriber);
  push(1);
  // Equal in every field to the push before it, so it adds no call.
  push(1);
  PositionsProvider.setLoading('target', false);
  push(2);
  expect(subscriber.mock.calls.map(([{ target }]) => [target.y, target.isLoading])).toEqual([
    [1, true],
    [1, false],
    [2, false],
  ]);
});
