/*
 * Chooses a greeting key by comparing the current time with a table of upper bounds.
 */
import { getCurrentTimeInMins, toMinutes } from '@/core/language/clock';

/**
 * Keep this in ascending order, since find takes the first bound above the time. Bounds are
 * exclusive: 08:30 is no longer below its own bound and gets the 1200 key.
 */
const greetings = [
  { until: toMinutes(5, 0), key: 'dashboard_salut_till_0500' },
  { until: toMinutes(8, 30), key: 'dashboard_salut_till_0830' },
  { until: toMinutes(12, 0), key: 'dashboard_salut_till_1200' },
  { until: toMinutes(13, 0), key: 'dashboard_salut_till_1300' },
  { until: toMinutes(18, 0), key: 'dashboard_salut_till_1800' },
  { until: toMinutes(22, 0), key: 'dashboard_salut_till_2200' },
];

/** The catalogue key of the greeting for this time of day. */
export function getSalutation() {
  const time = getCurrentTimeInMins();
  return greetings.find(({ until }) => time < until)?.key ?? 'dashboard_salut_till_2400';
}
