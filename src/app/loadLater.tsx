import { lazy, type ComponentType } from 'react';

const failedParts = new Set<() => void>();

/** React keeps the failure of a part for good; whoever offers to try again has to call this first. */
export function forgetFailedParts() {
  failedParts.forEach((renew) => renew());
  failedParts.clear();
}

/** A part of the app whose code is loaded when it is first shown. */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const ask = (): ComponentType<Props> =>
    lazy(() =>
      load().catch((error: unknown) => {
        failedParts.add(() => (part.current = ask()));
        throw error;
      }),
    );
  const part = { current: ask() };
  return function LoadedLater(props: Props) {
    const Part = part.current;
    return <Part {...props} />;
  };
}
