/*
 * Runs both calculator functions over one table of cases, so each line shows what the same country
 * and offers give for use abroad and for calls from home.
 */
import {
  mapCalculatorDASDetails,
  mapCalculatorInternationalCallsDetails,
  type CalculatorRow,
} from './calculator';

const day = { name: 'Day', isDASPackage: true };
const calls = { name: 'Calls', isDASPackage: false };
const held = [{ title: 'My days', isDasPackage: true }];

/**
 * Joins the texts of a row and cuts the first catalogue prefix, so the has_das key followed by Day
 * reads "has_das Day".
 */
const valuesOf = (rows: CalculatorRow[]) =>
  rows.map(({ value }) => value.join(' ').replace('picked_country_calculator_', ''));

test.each([
  [true, held, [day, calls], 'eu', 'data_eu', []],
  [false, [], [], 'no_das', 'no_das', ['no_das']],
  [false, [], [day], 'has_das Day', 'has_das Day', ['no_das']],
  [false, [], [day, day], 'has_das Day', 'has_das Day', []],
  [false, [], [calls], 'no_das', 'no_das', ['international_calls_eu Calls']],
  [
    false,
    held,
    [day, calls],
    'has_das My days',
    'has_das My days',
    ['international_calls_eu Calls'],
  ],
])('in the EU: %s, holding %j, offered %j', (isEU, addons, offers, call, data, fromHome) => {
  // Calls out, calls in and texts share one value; only data can differ.
  expect(valuesOf(mapCalculatorDASDetails(isEU, addons, offers))).toEqual([call, call, call, data]);
  expect(valuesOf(mapCalculatorInternationalCallsDetails(isEU, offers))).toEqual(fromHome);
});
