/** When an automatic top-up happens. */
export const OccurrenceTypes = Object.freeze({
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
  AMOUNT: 'amount',
});

/**
 * Comes to 'weekly', 'monthly' or 'amount'. A type added above also needs an entry in the
 * `positions` table of `getSelectedIndex`.
 */
type Occurrence = (typeof OccurrenceTypes)[keyof typeof OccurrenceTypes];

export interface OccurrenceOption {
  type: Occurrence;
  /** The texts are catalogue keys. */
  name: string;
  title: string;
  description: string;
  /** Keys of weekdays, days of the month, or amounts. */
  options: (string | number)[];
}

export interface AutoTopUpData {
  occurrence?: Occurrence;
  /**
   * Points into the `options` of the chosen occurrence, and `selectedValue` is the option found
   * there. Both are undefined until there is a value.
   */
  selectedIndex?: number;
  selectedValue?: string | number;
}

/** "01", "02" and so on. */
export const createDays = (count: number) =>
  Array.from({ length: count }, (_, index) => String(index + 1).padStart(2, '0'));

/** The position of today among the options, if it is one of them. */
export function getSelectedIndex(occurrence?: OccurrenceOption, today = new Date()) {
  if (!occurrence) return undefined;
  // `getDay` counts from Sunday as 0, but the weekday options start on Monday: Monday gives (1 +
  // 6) % 7 = 0 and Sunday (0 + 6) % 7 = 6. The 1st of the month gives 0. No amount follows from a
  // date, so -1 stands for no position.
  const positions = { weekly: (today.getDay() + 6) % 7, monthly: today.getDate() - 1, amount: -1 };
  const position = positions[occurrence.type];
  // On an array `in` looks for an index, not a value. With 28 days on offer, the 31st gives 30,
  // which is not there, so nothing is proposed.
  return position in occurrence.options ? position : undefined;
}

/**
 * The weekdays have to stay in this order, since `getSelectedIndex` counts from Monday.
 */
export const buildOccurrenceOptions = (
  monthDays = 1,
  amounts: (string | number)[] = [1, 2, 3, 4, 5, 10, 15],
): OccurrenceOption[] => [
  {
    type: OccurrenceTypes.WEEKLY,
    name: 'auto_top_up_weekly_text',
    title: 'auto_top_up_weekly_subtitle',
    description: 'auto_top_up_weekly_description',
    options: [
      'auto_top_up_days_list_monday',
      'auto_top_up_days_list_tuesday',
      'auto_top_up_days_list_wednesday',
      'auto_top_up_days_list_thursday',
      'auto_top_up_days_list_friday',
      'auto_top_up_days_list_saturday',
      'auto_top_up_days_list_sunday',
    ],
  },
  {
    type: OccurrenceTypes.MONTHLY,
    name: 'auto_top_up_monthly_text',
    title: 'auto_top_up_monthly_subtitle',
    description: 'auto_top_up_monthly_description',
    options: createDays(monthDays),
  },
  {
    type: OccurrenceTypes.AMOUNT,
    name: 'auto_top_up_amount_text',
    title: 'auto_top_up_amount_subtitle',
    description: 'auto_top_up_amount_description',
    options: amounts,
  },
];
