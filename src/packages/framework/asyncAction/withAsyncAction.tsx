/*
 * Wraps a component so that the screen stays covered until an action it hands over has settled.
 * The wrapper owns the pending flag; the wrapped component only calls the injected function, which
 * raises the flag, runs the action and a callback, and lowers it again.
 */
import { useCallback, useState, type ComponentType } from 'react';

import { SpinnerOverlayModal } from '../SpinnerOverlayModal/SpinnerOverlayModal';
import { testIds } from '../testIds';

export interface AsyncActionProps {
  onAsyncActionPressed: (
    action: () => unknown,
    onSuccess: () => void,
    onError: (error: unknown) => void,
  ) => Promise<void>;
}

/** Runs an action and tells how it went. A failure inside `onSuccess` reaches `onError` too. */
export async function onAsyncActionPressed(
  action: () => unknown,
  onSuccess: () => void,
  onError: (error: unknown) => void,
  setPending: (isPending: boolean) => void,
) {
  setPending(true);
  try {
    await action();
    // Not awaited: a throw here lands in the catch below, but a promise it returns is left to
    // itself.
    onSuccess();
  } catch (error) {
    onError(error);
  } finally {
    // Runs even if `onError` throws, so a failing handler does not leave the spinner up.
    setPending(false);
  }
}

const spinner = { width: 156, height: 156 };

/** Gives a component `onAsyncActionPressed`, and covers the screen with a spinner while it runs. */
export function withAsyncAction<Props extends AsyncActionProps>(Wrapped: ComponentType<Props>) {
  // A caller may pass its own `onAsyncActionPressed`; spread after `run`, it replaces that, and
  // this spinner then stays hidden.
  return function WithAsyncAction(
    props: Omit<Props, keyof AsyncActionProps> & Partial<AsyncActionProps>,
  ) {
    const [isPending, setPending] = useState(false);
    // The setter never changes, so the empty list is enough and the function stays the same
    // between renders.
    const run = useCallback<AsyncActionProps['onAsyncActionPressed']>(
      (action, onSuccess, onError) => onAsyncActionPressed(action, onSuccess, onError, setPending),
      [],
    );

    return (
      <>
        <SpinnerOverlayModal
          isVisible={isPending}
          autoPlay={isPending}
          loop
          lottieStyle={spinner}
          testID={testIds.asyncSpinnerOverlay}
        />
        <Wrapped {...({ onAsyncActionPressed: run, ...props } as Props)} />
      </>
    );
  };
}
