import { lazy, type ComponentType } from 'react';

const SHOWN_AFTER = 300;

/**
 * A part of the app whose code is loaded when it is first shown. One that could not be loaded is
 * asked for anew when it is shown again, where React alone would keep the failure for good.
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const ask = () =>
    lazy(() =>
      load().catch((error: unknown) => {
        // Only after React has shown the failure: it would else ask again and again by itself.
        setTimeout(() => (part.current = ask()), SHOWN_AFTER);
        throw error;
      }),
    );
  const part = { current: ask() as ComponentType<any> };
  return function LoadedLater(props: Props) {
    const Part = part.current;
    return <Part {...props} />;
  };
}
