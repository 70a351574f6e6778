/*
 * Checks the licence list through what it renders: counts, chips, search, the loading, error and
 * empty views, and scrolling for the keyboard. The last test calls the mapping of inventory
 * products directly. The tests rely on the names and categories in the shared sample applications,
 * so a change there can break them.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { renderWithProviders } from '@/testing/render';
import { applications } from '../sampleData';
import { mapApplications } from './applications';
import { Licences, type LicencesProps } from './Licences';

// The keyboard is closed by default, so a test that needs it open sets a height itself.
jest.mock('@/packages/foundation/hooks/useKeyboardHeight', () => ({
  useKeyboardHeight: jest.fn(() => 0),
}));

// The chips are a list that goes on drawing by a timer.
jest.useFakeTimers();

/**
 * The props come after the sample applications, so a case can replace those too. English is fixed
 * because the tests look for translated texts.
 */
const show = (props?: LicencesProps) =>
  renderWithProviders(<Licences applications={applications} {...props} />, { language: 'en' });
/**
 * Reads the names of the visible cards in the order in which they are drawn. The pattern must
 * match a whole text, which keeps titles and chips out, and an empty list comes back when no card
 * is left.
 */
const shown = () =>
  screen
    .queryAllByText(/^(Team Mail|Safe Desk|Notebook|Vault)$/)
    .map(({ props }) => props.children as string);
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
const press = (text: string) => fireEvent.press(screen.getByText(text));

it('counts active licences however their status is capitalised', () => {
  show();
  for (const text of ['3/4', '(75%)', '2/3 licences used'])
    expect(screen.getByText(text)).toBeTruthy();
  press('Unused licences');
  expect(shown()).toEqual(['Team Mail']);
});

// Two chips widen the list: "Other" and "Security" together show the applications of both. Typing
// "A" clears them and matches "Team Mail" and "Safe Desk" by a small "a". Pressing "Other" then
// narrows those two to nothing, since the search word stays.
it('combines chips, drops them on typing, and narrows a search by them', () => {
  show();
  press('Other');
  press('Security');
  expect(shown()).toEqual(['Safe Desk', 'Notebook']);
  type('A');
  expect(shown()).toEqual(['Team Mail', 'Safe Desk']);
  press('Other');
  expect(screen.getByText('No results found')).toBeTruthy();
});

// "Vault" copies the second application and with it the category, so the chosen chip lets it
// through at once. With the first application alone the "Security" chip is gone, and its choice
// must go too, or the list would stay empty.
it('keeps the chosen chips for new data, except those that it takes away', () => {
  show();
  press('Security');
  screen.rerender(
    <Licences applications={[...applications, { ...applications[1]!, id: 'v', name: 'Vault' }]} />,
  );
  expect(shown()).toEqual(['Safe Desk', 'Vault']);
  screen.rerender(<Licences applications={applications.slice(0, 1)} />);
  expect(shown()).toEqual(['Team Mail']);
});

// The first two cases also fulfil a later condition, which fixes the order of the checks: loading
// comes before an error, and an error before the empty view.
it.each<[LicencesProps, string]>([
  [{ isLoading: true, error: {} }, 'BOLicencesLoading'],
  [{ error: {}, applications: [] }, 'BOLicencesError'],
  [{ applications: [] }, 'empty_license_case_image'],
])('shows for %j the view %s', (props, testID) => {
  show(props);
  expect(screen.getByTestId(testID)).toBeTruthy();
});

// Layout events do not happen by themselves in a test, so they are fired by hand. The second one
// has the same target of 200 and must not scroll again; the search without a match changes the
// target to 10000.
it('scrolls clear of the keyboard once, and to the end when nothing is found', () => {
  jest.mocked(useKeyboardHeight).mockReturnValue(300);
  const scrollToOffset = jest.fn();
  show({ scrollToOffset });
  const layOut = () => fireEvent(screen.getByText('Your licences'), 'layout');
  layOut();
  layOut();
  type('zzz');
  layOut();
  expect(scrollToOffset.mock.calls).toEqual([
    [200, true],
    [10_000, true],
  ]);
});

// `toEqual` overlooks keys that are undefined, so fields such as the name and the unit need no
// mention in the expected objects.
it('makes applications of inventory products, with no price where they have none', () => {
  const [priced, bare] = mapApplications([
    {
      id: 'a',
      productPrice: [
        {
          recurringChargePeriod: 'month',
          price: { taxIncludedAmount: { unit: 'CZK', value: '9.5' } },
        },
      ],
      productCharacteristic: [{ name: 'Number', value: 'A1' }],
      product: [{ id: 'l', productCharacteristic: [{ name: 'LicenseKey', value: 'K' }] }],
    },
    { id: 'b' },
  ]);
  expect(priced).toEqual({
    id: 'a',
    number: 'A1',
    price: { value: '9.50', currency: 'CZK', recurringPeriod: 'month' },
    licences: [{ id: 'l', licenseKey: 'K' }],
  });
  expect(bare).toEqual({ id: 'b', price: {}, licences: [] });
});
