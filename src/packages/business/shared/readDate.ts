import { dayjs } from '@/packages/foundation/services/dateLibrary';

/** The start of a day written as DD/MM/YYYY; nothing for any other text. */
export function readDate(text = '') {
  const day = dayjs(text.split('/').reverse().join('-'));
  return day.isValid() && day.format('DD/MM/YYYY') === text ? day : undefined;
}
