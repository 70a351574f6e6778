/*
 * Checks how ImportanceCard colours its amount and its state, and when it offers a button. The
 * expected colours are written out as hex values, so a change to the palette shows up here too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ContentImportance } from '@/packages/framework/contentImportance';
import { createProviders } from '@/testing/render';
import { ImportanceCard } from './ImportanceCard';

const { Critical, Neutral } = ContentImportance;
const wrapper = createProviders();
/**
 * Styles arrive as nested arrays with skipped entries; flattening leaves the values that win.
 */
const styleOf = (testId: string) => StyleSheet.flatten(screen.getByTestId(testId).props.style);

it.each([
  ['its importance', undefined, '#E60000'],
  ['an importance of its own', Neutral, '#909090'],
])('colours the amount by %s', (_, mainRightTextImportance, color) => {
  render(
    <ImportanceCard
      testID="bill"
      importance={Critical}
      mainRightText="900"
      mainRightTextImportance={mainRightTextImportance}
    />,
    { wrapper },
  );
  // The state keeps the Critical colour in both cases, because `mainRightTextImportance` reaches
  // the amount alone. Passing `undefined` lets the default, `importance`, apply.
  expect(styleOf('bill_Middle_Right_Text')).toMatchObject({ color });
  expect(styleOf('Sticker_Container')).toMatchObject({ backgroundColor: '#E60000' });
});

it('leads to more through its footer, if it has one', () => {
  const onPress = jest.fn();
  render(<ImportanceCard onPress={onPress} />, { wrapper });
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // A `customFooter` that returns null still counts as given, so the default footer goes, and the
  // button with it.
  screen.rerender(<ImportanceCard onPress={onPress} customFooter={() => null} />);
  expect(screen.queryByRole('button')).toBeNull();
});
