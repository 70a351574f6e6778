/*
 * Renders the two tiles in English and checks what a user would see and press: the status wording
 * and reported id of a plan, and the bar, texts and extra button of an allowance.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { renderWithProviders } from '@/testing/render';
import { Images } from '../images';
import { DashboardPlansInfoCard } from './DashboardPlansInfoCard';
import { DashboardUsageInfoCard } from './DashboardUsageInfoCard';

// The capital in "Active" proves that case is ignored. The press is fired on the status text and
// has to reach the tile around it.
it.each([
  ['Active', 'Active'],
  ['suspended', 'Inactive'],
])('calls a plan that is "%s" %s', (status, text) => {
  const onPress = jest.fn();
  renderWithProviders(
    <DashboardPlansInfoCard id="p1" name="Red" description="" status={status} onPress={onPress} />,
    { language: 'en' },
  );
  fireEvent.press(screen.getByText(text));
  expect(onPress).toHaveBeenCalledWith('p1');
});

// Each row gives the props, the bar width, a text that must appear and whether the button is
// offered. In the second, 0 / 0 is NaN, yet the bar must be 0% wide.
it.each([
  [{ remainingAmount: 2.5, totalValue: 10, remainingUnits: 'GB' }, '25%', 'GB', false],
  [{ remainingAmount: 0, totalValue: 0, remainingDays: 1 }, '0%', 'Resets in 1 day', true],
  [{ isUnlimited: true }, '100%', 'Unlimited', false],
])('fills the bar of %j to %s', (allowance, width, text, offersMore) => {
  renderWithProviders(
    <DashboardUsageInfoCard
      usageType="Data"
      icon={Images.ic_admin}
      isUnlimited={false}
      {...allowance}
    />,
    { language: 'en' },
  );
  expect(screen.getByTestId(testIds.percentageIndicatorShare)).toHaveStyle({
    width: width as `${number}%`,
  });
  expect(screen.getByText(text)).toBeTruthy();
  // `queryByText` returns null where `getByText` would throw, which the rows without a button
  // need.
  expect(screen.queryByText('Get data') !== null).toBe(offersMore);
});
