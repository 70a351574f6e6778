import { dateCurrencyFormatter } from '@/packages/foundation/services/dateCurrencyFormatter';
import { dayjs } from '@/packages/foundation/services/dateLibrary';

const isoDate =
  /^(\d{4})(?:-(\d\d)|-?(\d\d)-?(\d\d)(?:[T ](\d\d):?(\d\d)(?::?\d\d(?:\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?)?$/;

/** An ISO 8601 date in the app's form, and anything else as it stands. */
export function shownValue(value: string) {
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
  if (!year || dayjs(day).format('YYYY-MM-DD') !== day) return value;

  const moment = dayjs(`${day}T${hour}:${minute}:00${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}`);
  const { dateTransformer, dateFormats } = dateCurrencyFormatter;
  return moment.isValid() ? dateTransformer(moment, dateFormats.default) : value;
}
