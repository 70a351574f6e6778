import { useRef, useState } from 'react';

/** Something that a step waits for: a query, or an attempt. */
export interface Source {
  isLoading: boolean;
  isError: boolean;
  refetch: () => unknown;
}

type Task = () => Promise<unknown>;

/** Runs one task at a time, and the last one again on request. Requests log their own failures. */
export function useAttempt() {
  const [state, setState] = useState<'idle' | 'running' | 'failed'>('idle');
  const last = useRef<{ task?: Task; isRunning?: boolean }>({});

  function run(task = last.current.task) {
    if (!task || last.current.isRunning) return;
    last.current = { task, isRunning: true };
    setState('running');
    const end = (result: typeof state) => () => {
      last.current.isRunning = false;
      setState(result);
    };
    task().then(end('idle'), end('failed'));
  }

  return { run, isLoading: state === 'running', isError: state === 'failed', refetch: () => run() };
}
