import { PaymentScreenTypes as Screens } from '../../paymentTypes';
import type { Failure } from '../../records';
import type { Change, Flow, FlowState, PaymentHost } from './contract';
import { backToAmount } from './recipientSteps';
import { initialState, startStatus, steps } from './steps';

type Step = (flow: Flow, ...values: unknown[]) => Change;

type Operations = {
  [Name in keyof typeof steps]: (
    ...values: Parameters<(typeof steps)[Name]> extends [Flow, ...infer Values] ? Values : []
  ) => void;
};

interface Listeners {
  onChange: (state: FlowState) => void;
  /** Comes after the host has hidden the flow, when nothing may be left on screen to see it. */
  onClosed?: (flow: Flow) => void;
}

/** These follow the host's properties. All other steps are the user's, ignored during a call. */
const hostSteps: Step[] = [steps.start, steps.showRecipientChoice];

function toFailure(reason: unknown): Failure {
  const { name, message, icon, cause } = (reason ?? {}) as Failure;
  return { name, message, icon, cause };
}

/** Runs the steps of one payment: holds its state, and asks the host one thing at a time. */
export function createFlow(firstHost: PaymentHost, { onChange, onClosed }: Listeners) {
  let host = firstHost;
  let state = initialState(host);
  let isWaiting = false;
  let isShown = true;

  const current = (): Flow => ({ state, host, options: host.paymentOptions ?? {} });

  function apply({ state: changed, options, tell, request }: Change) {
    if (changed) onChange((state = { ...state, ...changed }));
    // The host's options may belong to a later showing by now.
    if (options && isShown) host.setPaymentOptions?.((held) => ({ ...held, ...options }));
    tell?.();
    if (request) void ask(request);
  }

  async function ask({ send, onDone, onRefused }: NonNullable<Change['request']>) {
    isWaiting = true;
    const next = await new Promise((resolve, reject) => {
      const answer = send();
      if (answer) resolve(answer);
      else reject(undefined);
    }).then(onDone, (reason) => onRefused(toFailure(reason)));
    isWaiting = false;
    apply(next);
  }

  async function close() {
    if (state.status === Screens.TOP_UP_SOMEONE_ELSE_ERROR) return apply(backToAmount(current()));
    isWaiting = true;
    // A host that fails to hide the flow leaves it on screen, where it must stay usable.
    await Promise.allSettled([(async () => host.toggleModal?.())()]);
    isWaiting = false;
    const options = { isPaymentDismissed: true, isCardListOpend: false };
    apply({ state: { status: startStatus(state), selectedValue: undefined }, options });
    onClosed?.({ ...current(), options: { ...host.paymentOptions, ...options } });
  }

  const operations = Object.fromEntries(
    Object.entries(steps as Record<string, Step>).map(([name, step]) => [
      name,
      (...values: unknown[]) => {
        if (!isWaiting || hostSteps.includes(step)) apply(step(current(), ...values));
      },
    ]),
  ) as Operations;

  const onClosePayment = () => {
    if (!isWaiting) void close();
  };

  return {
    operations: { ...operations, onClosePayment, onDiscardGift: onClosePayment },
    setHost(latest: PaymentHost) {
      host = latest;
    },
    setShown(shown: boolean) {
      isShown = shown;
    },
  };
}
