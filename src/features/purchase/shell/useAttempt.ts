import { useRef, useState } from 'react';

import { useIsGone } from '@/core/hooks/useIsGone';

/** Something that a step waits for: a query, or an attempt. */
export interface Source {
  isLoading: boolean;
  isError: boolean;
  refetch: () => unknown;
}

interface Attempt {
  task: () => Promise<unknown>;
  /** What follows a success, unless the customer has left by then. */
  goOn?: () => void;
}

/** Runs one task at a time, and the last one again on request. Requests log their own failures. */
export function useAttempt() {
  const [state, setState] = useState<'idle' | 'running' | 'failed'>('idle');
  const last = useRef<Partial<Attempt> & { isRunning?: boolean }>({});
  const isGone = useIsGone();

  function begin({ task, goOn }: Partial<Attempt>) {
    if (!task || last.current.isRunning) return;
    last.current = { task, goOn, isRunning: true };
    setState('running');
    const end = (result: typeof state) => {
      last.current.isRunning = false;
      setState(result);
    };
    task().then(
      () => {
        end('idle');
        if (!isGone.current) goOn?.();
      },
      () => end('failed'),
    );
  }

  return {
    run: (task?: Attempt['task'], goOn?: Attempt['goOn']) => begin({ task, goOn }),
    isLoading: state === 'running',
    isError: state === 'failed',
    refetch: () => begin(last.current),
  };
}
