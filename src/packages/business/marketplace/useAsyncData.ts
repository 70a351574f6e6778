/*
 * Keeps a single outcome whose absence means loading, so clearing it is what starts the next load.
 */
import { useEffect, useEffectEvent, useState } from 'react';

interface Outcome<Item> {
  data: Item[];
  error?: { message?: string };
}

/** Loads a list when its holder is first shown, and again on `executeGetData`. */
export function useAsyncData<Item>(loader: () => Promise<Item[]>) {
  const [outcome, setOutcome] = useState<Outcome<Item>>();
  const isLoading = !outcome;
  const load = useEffectEvent(loader);

  useEffect(() => {
    if (!isLoading) return;
    load().then(
      (data) => setOutcome({ data }),
      (failure?: Partial<Error>) => setOutcome({ data: [], error: { message: failure?.message } }),
    );
  }, [isLoading]);

  return {
    isLoading,
    error: outcome?.error,
    data: outcome?.data ?? [],
    // During a load the outcome is already undefined, so this changes nothing and starts no second
    // request.
    executeGetData: () => setOutcome(undefined),
  };
}
