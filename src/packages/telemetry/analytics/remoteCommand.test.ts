/*
 * Feeds tag manager payloads to a remote command and compares the library calls that come out. The
 * clock is fixed at 5000, which is therefore the time of any timer call without a timestamp.
 */
import { telemetryRecord } from '@/platform/telemetryStandIn';
import { QuilixAnalytics, QuilixCore } from '..';

const packages = { analytics: QuilixAnalytics.createConfigObject({}) };

beforeAll(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(5000);
  await QuilixCore.init({ packages });
});

/**
 * Each run makes a new command, so its numbering starts at 1001 again, while the payloads of one
 * run share their timers. The native name, last in each call, is cut off.
 */
const run = (...payloads: Record<string, unknown>[]) => {
  telemetryRecord.length = 0;
  const command = QuilixAnalytics.getRemoteCommand('default');
  payloads.forEach(command);
  return telemetryRecord.map(({ call, values }) => [call, ...values.slice(0, -1)]);
};

const timer_name = 'login';

// In the event case "dance" and "start" do nothing for want of a timer name. The senseless
// payloads fail in turn on a missing or non-text command, a missing name, a timer neither started
// nor numbered, a time that isn't a number, and a payload that isn't an object.
it.each([
  [
    'numbers its timers',
    [{ command: 'start, stop', timer_name }],
    [
      ['startTimer', 'login', 1001, 5000],
      ['stopTimer', 1001, 5000],
    ],
  ],
  [
    'takes the number and the time that it is given',
    [
      { command: 'start', timer_name, timer_id: '7', timestamp: '100' },
      { command: 'stop', timer_name, timestamp: '200' },
    ],
    [
      ['startTimer', 'login', 7, 100],
      ['stopTimer', 7, 200],
    ],
  ],
  [
    'stops a timer that something else started',
    [{ command: 'stop', timer_name, timer_id: 7 }],
    [['stopTimer', 7, 5000]],
  ],
  [
    'reports the launch at the end of its timer',
    [{ command: 'start,stop', timer_name: 'applaunch', timestamp: '100' }],
    [['appDidLaunch', 100]],
  ],
  [
    'logs an event, whatever else it is told',
    [{ command: 'dance,logEvent,start', event_payload: { step: 1, password: 'abc' } }],
    [['logCustomEvent', 'NA', 'NA', 'NA', 'NA', { step: 1, password: '***' }]],
  ],
  [
    'ignores what makes no sense',
    [
      {},
      { command: 7 },
      { command: 'start' },
      { command: 'stop', timer_name },
      { command: 'start,stop', timer_name, timestamp: 'noon' },
      { command: 'logEvent', event_payload: 'text' },
    ],
    [],
  ],
])('%s', (_, payloads, calls) => {
  expect(run(...payloads)).toEqual(calls);
});

// A command can be made for an instance that doesn't exist; it looks for it only when run.
it('does nothing before the telemetry is set up', () => {
  telemetryRecord.length = 0;
  QuilixAnalytics.getRemoteCommand('other')({ command: 'start', timer_name });
  expect(telemetryRecord).toEqual([]);
});
