/*
 * Checks the row's text and the width of its bar together, since the two treat the same percentage
 * in different ways.
 */
import { screen } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { renderWithProviders } from '@/testing/render';
import { UsageItem } from './UsageItem';

// 140 stays in the text but fills the bar only to 100%, NaN empties it, and an unlimited row
// disregards its 35.
it.each([
  [{ usagePercentageValue: '35' }, 'Data7 GB(35%)', '35%'],
  [{ usagePercentageValue: 140 }, 'Data7 GB(140%)', '100%'],
  [{ usagePercentageValue: NaN, withUsagePercentage: false }, 'Data7 GB', '0%'],
  [{ usagePercentageValue: 35, isUnlimitedUsage: true }, 'DataUnlimited', '100%'],
] as const)('shows %j as "%s" over a bar of %s', (props, text, width) => {
  renderWithProviders(
    <UsageItem
      usageItemLabel="Data"
      usageValuesText="7 GB"
      unlimitedUsageText="Unlimited"
      {...props}
    />,
  );
  expect(screen.root).toHaveTextContent(text);
  expect(screen.getByTestId(testIds.percentageIndicatorShare)).toHaveStyle({ width });
});
