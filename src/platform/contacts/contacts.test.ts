/*
 * Checks the vCard parser and the contact searches together, through the functions the app itself
 * calls. Only the address book's read is replaced, so each search parses the file below anew.
 */
import { getAllContacts, getContactsByPhoneNumber, getContactsMatchingString } from '.';
import { addressBook } from './addressBook';
import { readVCards } from './vCard';

/**
 * The first card has a folded line, which must join to "+420 777 111 222". The second breaks a
 * quoted-printable name in the middle, and the last has no number, so it must not come out.
 */
const file = [
  ['N:Nováková;Jana;;;', 'item1.TEL;type=CELL:+420 777', '  111 222', 'TEL:tel:602333444'],
  ['N;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:;=C4=8Cen=', '=C4=9Bk;;;', 'TEL;CELL:603 555 666'],
  ['FN:Pizza\\, rozvoz', 'TEL:800100100'],
  ['FN:Bez čísla', 'EMAIL:a@example.com'],
]
  .flatMap((lines) => ['BEGIN:VCARD', ...lines, 'END:VCARD'])
  .join('\r\n');

beforeAll(() => jest.spyOn(addressBook, 'read').mockImplementation(async () => readVCards(file)));

it('reads the files that phones export', async () => {
  const read = (await getAllContacts()).map(({ givenName, familyName, phoneNumbers }) => [
    givenName,
    familyName,
    ...phoneNumbers.map(({ number }) => number),
  ]);
  expect(read).toEqual([
    ['Jana', 'Nováková', '+420 777 111 222', '602333444'],
    ['Čeněk', '', '603 555 666'],
    ['Pizza, rozvoz', '', '800100100'],
  ]);
});

// "7711 12" is reduced to 771112, which lies inside 420777111222 across the gaps of the written
// number.
it.each([
  ['cenek', getContactsMatchingString, ['Čeněk']],
  ['jana nová', getContactsMatchingString, ['Jana']],
  ['7711 12', getContactsByPhoneNumber, ['Jana']],
  ['999', getContactsByPhoneNumber, []],
])('searches for "%s"', async (text, search, names) => {
  expect((await search(text)).map(({ givenName }) => givenName)).toEqual(names);
});
