import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { dayjs } from '@/packages/foundation/services/dateLibrary';

/** Catalogue keys in the place of the label's own. */
export interface RefreshTitleStatusKeys {
  updating?: string;
  updatedNow?: string;
  sinceLastUpdate?: string;
}

/** How long ago the data was updated: in minutes at first, later by the time, and by the date too. */
export function getUpdateTextProps(
  updatedAt: number,
  now: number,
  keys: RefreshTitleStatusKeys = {},
) {
  const minutes = Math.trunc((now - updatedAt) / 60_000);
  if (minutes < 1) return { i18nKey: keys.updatedNow ?? 'lastupdatedlabel_justupdated' };
  if (minutes < 15)
    return { i18nKey: keys.sinceLastUpdate ?? 'lastupdatedlabel_minute', placeHolders: [minutes] };

  const { dateTransformer, dateFormats } = dateCurrencyFromatter;
  const format = dayjs(updatedAt).isSame(now, 'day')
    ? dateFormats.timeStamp
    : dateFormats.timeStampWithDate;
  return {
    i18nKey: 'lastupdatedlabel_timestamp',
    placeHolders: [dateTransformer(updatedAt, format)],
  };
}
