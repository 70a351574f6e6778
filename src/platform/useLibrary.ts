import { useEffect, useEffectEvent, useState } from 'react';

/** Loads a heavy library when its view is first shown; nothing until it is there. */
export function useLibrary<Library>(
  load: () => Promise<Library>,
  onError?: (error: unknown) => void,
) {
  const [loaded, setLoaded] = useState<{ library: Library }>();
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    load().then(
      (library) => setLoaded({ library }),
      (error: unknown) => fail(error),
    );
  }, [load]);

  return loaded?.library;
}
