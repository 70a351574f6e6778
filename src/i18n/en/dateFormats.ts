/**
 * Lists English date patterns; short_date puts the month first, so 5 March becomes 3/5.
 */
const dateFormats = {
  short_date: 'M/D',
  long_date: 'D/M/Y',
  long_date_unified: 'D.M.YYYY',
  long_date_unified_with_spaces: 'D. M. YYYY',
  long_date_with_year: 'Do MMMM YYYY',
  day_of_month: 'MMMM Do',
  long_day_of_month: 'Do MMMM',
};

export default dateFormats;
