import { useRef } from 'react';

/** Runs a task unless the one before still runs. Unlike a state, it holds before the next render. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  return async (task: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await task();
    } finally {
      isRunning.current = false;
    }
  };
}
