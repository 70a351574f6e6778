/**
 * Czech date patterns in the token style of Moment: for 5 March, `D.M.` gives '5.3.' and `D. M.
 * YYYY` puts spaces between the parts.
 */
const dateFormats = {
  short_date: 'D.M.',
  long_date: 'D.M.Y',
  long_date_unified: 'D.M.YYYY',
  long_date_unified_with_spaces: 'D. M. YYYY',
  long_date_with_year: 'D. MMMM YYYY',
  day_of_month: 'D. MMMM',
  long_day_of_month: 'Do MMMM',
};

export default dateFormats;
