import { useEffect, useState } from 'react';

import type { Moment } from './story';

/** The time left until a moment, read once a second; it counts as over only at a tick. */
export function useCountDown(expireDate: Moment) {
  const end = new Date(expireDate).getTime();
  const [{ now, hasTicked }, setClock] = useState(() => ({ now: Date.now(), hasTicked: false }));
  const left = Math.max(end - now, 0) || 0;
  const isTimerFinished = hasTicked && now >= end;

  useEffect(() => {
    if (isTimerFinished) return undefined;
    const timer = setInterval(() => setClock({ now: Date.now(), hasTicked: true }), 1000);
    return () => clearInterval(timer);
  }, [isTimerFinished]);

  const remainingTime = {
    hours: Math.floor(left / 3_600_000),
    minutes: Math.floor(left / 60_000) % 60,
    seconds: Math.floor(left / 1000) % 60,
  };
  return { remainingTime, isTimerFinished };
}
