import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

import { LoggerManager } from './loggerManager';

interface StandIns<Props> {
  /** Until the code is there. */
  waiting?: ReactNode;
  /** When it could not be loaded. A part without this shows nothing, and tries again by itself. */
  failure?: (retry: () => void, props: Props) => ReactNode;
}

const RETRY_AFTER = 5_000;

/**
 * A part of the app whose code is loaded when it is first shown, and which fails in its own place.
 * It does not suspend, because React would then hold the part back for 300 ms however soon its code
 * is there.
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  { waiting = null, failure }: StandIns<NoInfer<Props>> = {},
): ComponentType<Props> {
  const known: { Part?: ComponentType<Props> } = {};

  return function LoadedLater(props: Props) {
    const [{ Part, hasFailed }, setOutcome] = useState<typeof known & { hasFailed?: true }>({
      ...known,
    });
    useEffect(() => {
      if (Part || hasFailed) return;
      load().then(
        ({ default: Loaded }) => {
          known.Part = Loaded;
          setOutcome({ Part: Loaded });
        },
        (error: unknown) => {
          LoggerManager.warn('loadLater', 'A part of the app could not be loaded', error);
          setOutcome({ hasFailed: true });
        },
      );
    }, [Part, hasFailed]);

    useEffect(() => {
      if (!hasFailed || failure) return;
      const timer = setTimeout(() => setOutcome({}), RETRY_AFTER);
      return () => clearTimeout(timer);
    }, [hasFailed]);

    if (Part) return <Part {...props} />;
    return hasFailed && failure ? failure(() => setOutcome({}), props) : waiting;
  };
}
