/*
 * Checks how contacts become sorted rows, how a name yields initials, and how the list copes with
 * overlapping searches. The platform's contacts are mocked with access granted, so the list and
 * its hook run for real on scripted answers. The last test holds back the first search's answer
 * until the second has been shown.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { getAllContacts, getContactsMatchingString, type Contact } from '@/platform/contacts';
import { renderWithProviders } from '@/testing/render';
import { ContactList } from './ContactList';
import { contactsMapping, getAvatarInitials } from './contactRows';

jest.mock('@/platform/contacts', () => ({
  getContactsAccess: async () => 'granted',
  getAllContacts: jest.fn(),
  getContactsMatchingString: jest.fn(),
}));

const contact = (givenName: string, ...numbers: string[]): Contact => ({
  recordID: givenName,
  givenName,
  familyName: '',
  phoneNumbers: numbers.map((number) => ({ label: '', number })),
});

it('sorts a row for each number: letters, digits, the rest', () => {
  const contacts = ['bob', '  zoe', '123', 'Čeněk', '#x', ''].map((name) => contact(name, '1'));
  // Adam has two numbers and gives two rows, while Nobody has none and gives no row. The empty
  // name lands after the digits but before '#x', and Čeněk lands among the rest.
  const rows = contactsMapping([...contacts, contact('Adam', '1', '2'), contact('Nobody')]);
  expect(rows.map(({ recordID }) => recordID)).toEqual([
    'Adam-#0',
    'Adam-#1',
    'bob-#0',
    '  zoe-#0',
    '123-#0',
    '-#0',
    '#x-#0',
    'Čeněk-#0',
  ]);
});

it.each([
  ['ab  cd', 'ac'],
  ['ab', 'a'],
  ['', '#'],
  ['  ', ''],
])('gives "%s" the initials "%s"', (name, initials) =>
  expect(getAvatarInitials(name)).toBe(initials),
);

it('shows the answer to the last search, and the recent ones only without a search', async () => {
  const onPressContact = jest.fn();
  let answerLate = (_: Contact[]) => {};
  jest.mocked(getAllContacts).mockResolvedValue([contact('Adam', '777'), contact('Alena', '608')]);
  // The first search gets a promise that stays pending until answerLate is called; later ones
  // resolve at once.
  jest
    .mocked(getContactsMatchingString)
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValue([contact('Alena', '608')]);
  renderWithProviders(
    <ContactList
      onPressContact={onPressContact}
      recentContacts={[{ name: 'Granny', id: '602' }]}
    />,
    { language: 'en' },
  );
  expect(await screen.findByText('Granny')).toBeOnTheScreen();

  for (const text of ['A', 'Al'])
    await act(async () => fireEvent.changeText(screen.getByTestId('ContactSearchBar'), text));
  await act(async () => answerLate([contact('Adam', '777')]));
  // getByTestId throws on several matches, so this also proves that a single row is left.
  fireEvent.press(screen.getByTestId('ContactItemView'));
  expect(onPressContact).toHaveBeenCalledWith({ name: 'Alena', phone: '608' });
});
