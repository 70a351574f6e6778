/*
 * Two buttons run an action of 1.5 seconds through withAsyncAction, one to success and one to
 * failure, which leaves time to see the spinner.
 */
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { withAsyncAction, type AsyncActionProps } from './withAsyncAction';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const fail = () => wait().then(() => Promise.reject(new Error('Refused')));

function Buttons({ report, onAsyncActionPressed }: SampleProps & AsyncActionProps) {
  // Builds a press handler; `void` drops the promise, since the outcome arrives through the two
  // callbacks.
  const run = (action: () => unknown) => () =>
    void onAsyncActionPressed(action, report('onSuccess'), report('onError'));
  return (
    <>
      <KRButton title="Succeed" onPress={run(wait)} />
      <KRButton title="Fail" type="secondary" onPress={run(fail)} />
    </>
  );
}

const Form = withAsyncAction(Buttons);

export const BehindASpinner: Sample = ({ report }) => <Form report={report} />;
