import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { Translator } from '@/packages/foundation/services/translator';

/** The day on which a subscription ends or changes, for a sentence; in words where it is not known. */
export const getEndDayText = (date?: string) =>
  getShortDateWithFullYearUnified(date) || Translator.translate('subscription_end_of_paid_period');
