/*
 * Checks that the banner hides itself and tells its parent, and that its loading shape has no
 * buttons.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { KRBanner } from './KRBanner';

const texts = {
  title: 'Bill',
  description: 'March',
  primaryButtonTitle: 'Pay',
  secondaryButtonTitle: 'Later',
};

// The cross closes directly; "Pay" does so because its handler calls the function it receives.
// Both ways must tell the parent false exactly once.
it.each(['spoken_close', 'Pay'])('goes away by "%s" and says so once', (name) => {
  const told = jest.fn();
  renderWithProviders(
    <KRBanner {...texts} onPrimaryButtonPress={(close) => close()} setIsPageBannerVisible={told} />,
  );
  expect(screen.queryByText('Later')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.queryByText('Bill')).toBeNull();
  expect(told.mock.calls).toEqual([[false]]);
});

it('offers nothing to press while it loads', () => {
  renderWithProviders(<KRBanner {...texts} withSecondaryButton isLoading />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<KRBanner {...texts} withSecondaryButton />);
  // The cross, the primary and the secondary button.
  expect(screen.getAllByRole('button')).toHaveLength(3);
});
