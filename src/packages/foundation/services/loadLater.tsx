import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * A part of the app whose code is loaded when it is first shown. A failure goes to the nearest error
 * boundary, and the next mount tries again. It does not suspend, because React would then hold the
 * part back for 300 ms however soon its code is there.
 *
 * @param waiting stands in its place until then
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  waiting: ReactNode = null,
): ComponentType<Props> {
  const known: { Part?: ComponentType<Props> } = {};

  return function LoadedLater(props: Props) {
    const [{ Part, failure }, setOutcome] = useState<typeof known & { failure?: unknown }>({
      ...known,
    });
    useEffect(() => {
      if (Part) return;
      load().then(
        ({ default: Loaded }) => {
          known.Part = Loaded;
          setOutcome({ Part: Loaded });
        },
        (error: unknown) => setOutcome({ failure: error }),
      );
    }, [Part]);

    if (failure) throw failure;
    return Part ? <Part {...props} /> : waiting;
  };
}
