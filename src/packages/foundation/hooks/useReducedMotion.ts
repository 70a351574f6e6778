/*
 * Keeps one motion setting for all components, fed by a single system listener that the first
 * subscriber starts and that stays on.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Until the system answers, components render as if motion were allowed.
 */
let isReduced = false;
const watchers = new Set<() => void>();

function keep(value: boolean) {
  // Set before notifying, because React reads the value again when told.
  isReduced = value;
  watchers.forEach((notify) => notify());
}

function startWatching() {
  AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
  void AccessibilityInfo.isReduceMotionEnabled()?.then(keep);
}

let isWatching = false;

function subscribe(notify: () => void) {
  watchers.add(notify);
  if (!isWatching) {
    isWatching = true;
    startWatching();
  }
  return () => {
    watchers.delete(notify);
  };
}

const isMotionReduced = () => isReduced;

/** Whether the user asked the system for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(subscribe, isMotionReduced, isMotionReduced);
