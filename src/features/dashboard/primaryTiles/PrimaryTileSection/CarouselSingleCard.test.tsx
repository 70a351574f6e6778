/*
 * Renders a card whose countdown ends in two seconds and moves a fake clock past that, reading the
 * text on the way.
 */
import { act, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { CarouselSingleCard } from './CarouselSingleCard';

it('counts down to the end of a speed booster, and no further', () => {
  // Must come before the end is computed, since Jest's fake clock also drives Date.
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const until = new Date(Date.now() + 2000).toISOString();
  const footerText = 'primary_tile_active_speed_booster_footer';
  renderWithProviders(
    <CarouselSingleCard index={0} footerText={footerText} countdown={{ until, onEnd }} />,
    { language: 'en' },
  );
  screen.getByText(/00:00:02/);
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText(/00:00:01/);
  // Ten seconds in all, eight past the end, so a count below zero or a second onEnd would show.
  act(() => jest.advanceTimersByTime(9000));
  screen.getByText(/00:00:00/);
  expect(onEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
