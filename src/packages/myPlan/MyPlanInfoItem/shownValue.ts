import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { dayjs, readDay } from '@/packages/foundation/services/dateLibrary';

const isoDate =
  /^(\d{4})(?:-(\d\d)|-?(\d\d)-?(\d\d)(?:[T ](\d\d):?(\d\d)(?::?\d\d(?:\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?)?$/;

/** The day that a text names, if it is an ISO 8601 date. */
export function readIsoDate(value: string) {
  const [
    ,
    year,
    monthAlone,
    month = monthAlone ?? '01',
    date = '01',
    hour = '00',
    minute = '00',
    zone = '',
  ] = isoDate.exec(value) ?? [];
  const day = `${year}-${month}-${date}`;
  // The library reads a 56th month as a later year, where we see a number that is no date.
  if (!year || dayjs(day).format('YYYY-MM-DD') !== day) return undefined;

  const named = readDay(`${day}T${hour}:${minute}:00${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}`);
  return named.isValid() ? named : undefined;
}

/** An ISO 8601 date in the app's form, and anything else as it stands. */
export function shownValue(value: string) {
  const day = readIsoDate(value);
  const { dateTransformer, dateFormats } = dateCurrencyFromatter;
  return day ? dateTransformer(day, dateFormats.default) : value;
}
