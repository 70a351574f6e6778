/*
 * Turns tag manager payloads into library calls. A payload may hold several words separated by
 * commas, which run from left to right with the same name, id and time. Each command made here has
 * its own timers and counter, so a later payload can stop by name what an earlier one started.
 */
import type { TagData } from '@/platform/tagManager';
import { telemetryAnalytics } from '@/platform/telemetryCore';
import { getInstance } from '../core/init';
import { quietly } from '../core/quietly';
import { AtomicInteger } from './atomicInteger';
import { withoutSecrets } from './withoutSecrets';

interface TimerCommand {
  name: string;
  id?: number;
  time: number;
  nativeName: string | null;
}

/**
 * Ids given out here begin at 1001, apart from those up to 1000.
 */
const LAST_RESERVED_ID = 1000;

const isAppLaunch = (timerName: string) => timerName.toUpperCase() === 'APPLAUNCH';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

function toTimerId(value: unknown) {
  // Blank text is caught separately because `Number('')` is 0, which would pass for an id.
  const text = String(value ?? '').trim();
  return text && Number.isFinite(Number(text)) ? Number(text) : undefined;
}

/** Lets the tag manager start and stop timers, and log events of its own. */
export function createRemoteCommand(instanceName: string) {
  const timers = new Map<string, number>();
  const counter = new AtomicInteger(LAST_RESERVED_ID);

  // The counter moves only when no id is given, as a default value is worked out only then.
  function start({ name, id = counter.incrementAndGet(), time, nativeName }: TimerCommand) {
    timers.set(name, id);
    quietly(() => telemetryAnalytics.startTimer(name, id, time, nativeName));
  }

  function stop({ name, id, time, nativeName }: TimerCommand) {
    // The id from the start wins over the one in the payload, which serves for timers started
    // elsewhere.
    const startedId = timers.get(name) ?? id;
    if (startedId === undefined) return;
    quietly(() => telemetryAnalytics.stopTimer(startedId, time, nativeName));
  }

  // For the app launch "start" is ignored and "stop" reports the launch itself, with no timer
  // involved.
  function runTimer(word: string, timer: TimerCommand) {
    if (!isAppLaunch(timer.name)) {
      if (word === 'start') start(timer);
      if (word === 'stop') stop(timer);
    } else if (word === 'stop') {
      quietly(() => telemetryAnalytics.appDidLaunch(timer.time, timer.nativeName));
    }
  }

  return ({ command, timer_name, timer_id, timestamp, event_payload }: TagData) => {
    // Looked up on each run, so the command may be created before the telemetry is set up.
    const core = getInstance(instanceName);
    if (!core || !isText(command)) return;
    const nativeName = core.getNativeInstanceName();
    // The text "100" becomes 100, while "noon" becomes NaN, which keeps timers from running but
    // doesn't hold back an event.
    const time = timestamp ? parseInt(String(timestamp), 10) : Date.now();

    for (const word of command.split(',').map((part) => part.trim())) {
      if (word === 'logEvent' && event_payload && typeof event_payload === 'object') {
        const [payload] = withoutSecrets(event_payload);
        quietly(() =>
          telemetryAnalytics.logCustomEvent('NA', 'NA', 'NA', 'NA', payload, nativeName),
        );
      } else if (isText(timer_name) && !Number.isNaN(time)) {
        // Words other than "start" and "stop" end up here too and have no effect.
        runTimer(word, { name: timer_name, id: toTimerId(timer_id), time, nativeName });
      }
    }
  };
}
