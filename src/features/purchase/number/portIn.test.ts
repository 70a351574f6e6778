/*
 * Checks that a transfer survives being written to characteristics and read back, and that it can
 * be replaced or removed without touching the unrelated entry.
 */
import { getCharacteristics, withPortIn } from './portIn';

const line = [{ name: 'serviceNumber', value: '420609100101' }];
const portIn = { phoneNumber: '777 123 456', code: '12345678901234', date: '2024-05-01' };

it('writes a transfer without blanks, and reads it back', () => {
  const written = withPortIn(line, portIn);
  expect(written.map(({ value }) => value)).toEqual([
    '420609100101',
    '12345678901234',
    '420777123456',
    '2024-05-01T00:00:00.000Z',
  ]);
  // Only the phone number differs from the input, because its blanks are gone; the prefix added in
  // writing is stripped again.
  expect(getCharacteristics(written)).toEqual({ ...portIn, phoneNumber: '777123456' });
});

it('replaces a transfer, or takes it away, and leaves the rest', () => {
  const moved = withPortIn(withPortIn(line, portIn), { ...portIn, date: '2024-05-02' });
  expect(getCharacteristics(moved).date).toBe('2024-05-02');
  expect(withPortIn(moved)).toEqual(line);
});
