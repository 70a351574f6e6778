/*
 * Turns request records into the labels and rows that the cards show. The label getters look a
 * code up in a table and fall back to a word made of the code itself. The row builder joins these
 * labels with the date that fits the state, leaving a `%1$s` in the text and the date in a
 * separate list of placeholders.
 */
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import {
  OCCURRENCE_TYPES,
  REQUEST_STATUS,
  REQUEST_TYPES,
  TABS_LABELS,
  type RequestsTab,
  type UserRequest,
} from './requestRecords';

/**
 * `Partial` makes a lookup possibly undefined, so the type checker sees the need for the `??`
 * fallbacks.
 */
type Labels = Partial<Record<string, string>>;

/** Makes a word of a code that has no text. */
const capitalise = (code: string) => code.charAt(0).toUpperCase() + code.slice(1).toLowerCase();

/**
 * `PENDING` has no entry, so its badge becomes "Pending" by way of `capitalise`.
 */
const statusLabels: Labels = {
  [REQUEST_STATUS.COMPLETED]: 'soho_requests_status_completed',
  [REQUEST_STATUS.CANCELLED]: 'soho_requests_status_cancelled',
  [REQUEST_STATUS.REJECTED]: 'soho_requests_status_rejected',
};

const typeLabels: Labels = {
  [REQUEST_TYPES.LICENCE]: 'soho_requests_filter_licences',
  [REQUEST_TYPES.ADDON]: 'soho_requests_filter_addons',
  [REQUEST_TYPES.DEVICE]: 'soho_requests_filter_devices',
};

export const occurrenceLabels: Labels = {
  [OCCURRENCE_TYPES.ONE_OFF]: 'soho_requests_occurrence_type_one_off',
  [OCCURRENCE_TYPES.RECURRING]: 'soho_requests_occurrence_type_recurrig',
};

/**
 * Gives a catalogue key or a ready word, so the result still has to go through the translator.
 */
export const getBadgeLabel = (status = '') => statusLabels[status] ?? capitalise(status);

/**
 * The match is by exact code: "addon" gives a key, while an unlisted "sim" becomes "Sims".
 */
export const getFilterBarTypeLabel = (type: string) => typeLabels[type] ?? `${capitalise(type)}s`;

export const getPriceTypeLabel = (type: string) => occurrenceLabels[type] ?? capitalise(type);

/** Of a request's dates, the one on which it came to its status. */
export function getRequestSubtitlePlaceHolder(
  status: string | undefined,
  cancelled: string,
  approved: string,
  requested: string,
) {
  // A list of one, because the rows take it as their placeholders.
  if (status === REQUEST_STATUS.REJECTED || status === REQUEST_STATUS.CANCELLED) return [cancelled];
  return [status === REQUEST_STATUS.COMPLETED ? approved : requested];
}

/**
 * Turns "2025-03-02" into "02/03/2025". The check for a missing date comes first because
 * `dayjs(undefined)` is the current time and would show as today.
 */
const dayText = (date?: string) =>
  date && dayjs(date).isValid() ? dayjs(date).format('DD/MM/YYYY') : '';

/** The rows of a request card. `subtitle` is the line of a request that is still pending. */
export const formatAndInjectSubtitleToUserObject = (
  requests: (UserRequest | null | undefined)[] | undefined,
  subtitle: string,
  type: string,
  tabKey: RequestsTab,
  hidesPriceType = false,
) =>
  requests?.map((request) => {
    // A null request is not dropped: it keeps its place as a row without name or id. A missing
    // list gives undefined, for which the card has a default.
    const { user, state, price, cancellationDate, requestedApprovedDate, requestedDate } =
      request ?? {};
    // The price type is told only for add-ons on the pending tab; other rows get a single space.
    const hasPriceType =
      !hidesPriceType && tabKey === TABS_LABELS.PENDING && type === REQUEST_TYPES.ADDON;
    // A completed request in English gets "Approved %1$s" with ["02/03/2025"]. The label is
    // capitalised after translation, which also lowers the letters after the first.
    return {
      name: user?.name,
      id: user?.id,
      icon: user?.icon,
      subtitle:
        state === REQUEST_STATUS.PENDING
          ? subtitle
          : `${capitalise(Translator.translate(getBadgeLabel(state)))} %1$s`,
      requestStatus: state,
      subtitlePlaceHolders: getRequestSubtitlePlaceHolder(
        state,
        dayText(cancellationDate),
        dayText(requestedApprovedDate),
        dayText(requestedDate),
      ),
      priceType: hasPriceType ? price?.priceType : ' ',
    };
  });
