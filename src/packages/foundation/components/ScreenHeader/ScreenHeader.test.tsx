/*
 * Renders the screen header and checks which texts its sub-header shows in each state, that its
 * two pressable lines call their handlers, and that the spoken button names follow the language.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createProviders } from '@/testing/render';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

/**
 * Fills every line of the sub-header, so a text missing from a result was left out by the props of
 * that case.
 */
const full: ScreenHeaderProps = {
  withSubHeader: true,
  subHeaderTitle: 'Bills',
  subHeaderBeforeSubTitle: 'Total',
  subHeaderSubTitle: '1 240',
  subHeaderAfterSubTitle: 'CZK',
  subHeaderDescription: 'Last month',
};

it.each<[string, ScreenHeaderProps, string[]]>([
  ['every line', {}, ['Bills', 'Total', '1 240', 'CZK', 'Last month']],
  ['placeholders while it loads', { isHeaderLoading: true }, []],
  ['one while the subtitle loads', { isSubHeaderLoading: true }, ['Bills', 'Last month']],
  [
    'what failed in place of the subtitle',
    { isSubHeaderError: true, showSubHeaderTryAgain: false },
    ['Bills', 'subHeader_Error_Title', 'Last month'],
  ],
  [
    'what a screen draws itself',
    { renderSubHeaderTitle: () => <Text>own</Text>, renderSubHeaderSubTitle: () => null },
    ['own', 'Last month'],
  ],
  ['nothing under content of its own', { customHeaderContent: <Text>own</Text> }, ['own']],
])('shows in the sub-header %s', (_, props, texts) => {
  // The props of the case come last, so they win over the full set.
  render(<ScreenHeader showClose={false} {...full} {...props} />);
  // The pattern matches any text that is not empty; the list is compared in drawing order.
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(texts);
  // No button may remain: the close button is off, the description has no handler, and the error
  // case turns trying again off.
  expect(screen.queryByRole('button')).toBeNull();
});

it('lets the user try again and open the description', async () => {
  const onErrorTryAgainPress = jest.fn();
  const onSubHeaderDescriptionPress = jest.fn();
  const actions = { onErrorTryAgainPress, onSubHeaderDescriptionPress };
  render(<ScreenHeader showClose={false} {...full} {...actions} isSubHeaderError />);
  // The press lands on a text, while the handler sits on the touchable around it.
  await userEvent.press(screen.getByText('subHeader_Error_SubTitle'));
  await userEvent.press(screen.getByText('Last month'));
  expect(onErrorTryAgainPress).toHaveBeenCalledTimes(1);
  expect(onSubHeaderDescriptionPress).toHaveBeenCalledTimes(1);
});

it('names its buttons in a language that is chosen while it shows', () => {
  render(<ScreenHeader />, { wrapper: createProviders({ language: 'cs' }) });
  expect(screen.getByRole('button', { name: 'Zavřít' })).toBeTruthy();
  // Called for its switch of language alone; the wrapper it returns is dropped, and the mounted
  // header must update by itself.
  act(() => void createProviders({ language: 'en' }));
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
});
