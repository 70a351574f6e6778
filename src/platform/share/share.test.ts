/*
 * Checks sharePdf up to the point where it hands a file to the sheet, which is mocked together
 * with the alert.
 */
import { showAlert } from '../alert';
import { sharePdf } from '.';
import { sheet } from './sheet';

jest.mock('../alert');
jest.mock('./sheet', () => ({ sheet: { offerFile: jest.fn() } }));

const offerFile = jest.mocked(sheet.offerFile);
const base64 = btoa('%PDF');

afterEach(() => jest.resetAllMocks());

// In the second row each slash becomes a hyphen, giving "..-..-Documents-log", and then the
// leading dots and hyphens are cut off.
it.each([
  ['2026/001', '2026-001.pdf'],
  ['../../Documents/log', 'Documents-log.pdf'],
  ['Smlouva č. 7.PDF', 'Smlouva č. 7.pdf'],
  ['', 'Korimo.pdf'],
])('offers the document "%s" as %s', async (name, fileName) => {
  await sharePdf({ base64, name });
  expect(offerFile.mock.calls[0]?.[0].name).toBe(fileName);
});

it('opens one sheet for a double press, and another one later', async () => {
  const press = () => sharePdf({ base64, name: 'bill' });
  // The second press comes while the first is still under way and is dropped; the awaited third
  // brings the count to two.
  await Promise.all([press(), press()]);
  await press();
  expect(offerFile).toHaveBeenCalledTimes(2);
});

it.each(['', '<not base64>'])('tells the user that "%s" cannot be shared', async (content) => {
  await sharePdf({ base64: content, name: 'bill' });
  expect(offerFile).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
