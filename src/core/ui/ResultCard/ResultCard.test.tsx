/*
 * Checks two rules of the card: a button needs its callback, whatever its title says, and a new
 * render is not a new view. One card is rendered twice, so the view count covers both renders.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { ResultCard, type ResultCardProps } from './ResultCard';

it('shows a button only with its action and reports its view once', async () => {
  const onTrackView = jest.fn();
  const onPressSecondaryBtn = jest.fn();
  const card = (props?: Partial<ResultCardProps>) => (
    <ResultCard
      type="failure"
      title="Refused"
      primaryBtnTitle="Again"
      secondaryBtnTitle="Home"
      onTrackView={onTrackView}
      {...props}
    />
  );
  render(card());
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(card({ onPressSecondaryBtn }));
  await userEvent.press(screen.getByRole('button', { name: 'Home' }));
  expect(onPressSecondaryBtn).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Again')).toBeNull();
  expect(onTrackView).toHaveBeenCalledTimes(1);
});
