/*
 * Leads a modal through an order. The stage of the transaction decides first: success, waiting,
 * payment page or setback. Only when none of these applies does the readiness of the data decide
 * between waiting, a failure and the question itself.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { ChangedNotice } from '@/core/ui/ChangedNotice/ChangedNotice';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { LoadingView } from '@/core/ui/QueryView/stateViews';
import { isSetback, PaymentPage, Setback } from '@/features/payments';
import type { Readiness } from '@/graphql/client/mergeStates';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { useOutageGuard, type OrderState } from './useLineOrder';

/** Catalogue keys or finished texts. */
interface Message {
  title: string;
  description: string;
}

/**
 * Also stands in when OrderSteps passes on an undefined dataFailure, since a default applies to
 * undefined.
 */
const generalFailure = { title: 'error_general_title', description: 'general_error_message' };
const room: ViewStyle = { minHeight: 260 };

export const Waiting = () => (
  <View style={room}>
    <LoadingView />
  </View>
);

interface WhenReadyProps {
  data: Readiness;
  failure?: Message;
  children: ReactNode;
}

/** Holds back what must not be offered, or begin, without its data. */
export function WhenReady({ data, failure = generalFailure, children }: WhenReadyProps) {
  // Loading is checked before failure, so a retry that reports loading shows the spinner again.
  if (data.isLoading) return <Waiting />;
  if (!data.isError) return children;
  return <ModalResultView isError {...failure} onTryAgain={retryFailedQueries} />;
}

interface OrderStepsProps {
  data: Readiness;
  order: OrderState;
  /**
   * Serves the failure message of the order; a setback retries through the transaction instead.
   */
  onTryAgain: () => void;
  onClose: () => void;
  success: ReactNode;
  failure: Message;
  /** When the data cannot be read. */
  dataFailure?: Message;
  /** The question; an order that goes out by itself has none. */
  children?: ReactNode;
}

/** A modal from its question to the operator's answer. No later reading takes an answer away. */
export function OrderSteps({
  data,
  order,
  onTryAgain,
  onClose,
  success,
  failure,
  dataFailure,
  children = <Waiting />,
}: OrderStepsProps) {
  const guard = useOutageGuard(onClose);

  // The order of these checks matters: 'done' and 'busy' return before the data is looked at, so a
  // query that reloads or fails later cannot replace them.
  function draw() {
    const { transaction } = order;
    if (transaction.stage === 'done') return success;
    if (transaction.stage === 'busy') return <Waiting />;
    // During a read-only outage the press closes the modal and opens the outage notice instead of
    // insisting.
    const insist = guard(() => transaction.insist());
    if (transaction.stage === 'page')
      return <PaymentPage transaction={transaction} onRestart={insist} />;
    // A changed offer is no dead end: the question is asked again, under a notice.
    const hasChanged = transaction.stage === 'changed';
    if (isSetback(transaction.stage) && !hasChanged) {
      return (
        <Setback
          transaction={transaction}
          onTryAgain={guard(transaction.tryAgain)}
          onInsist={insist}
          onClose={onClose}
        />
      );
    }
    return (
      <WhenReady data={data} failure={dataFailure}>
        {hasChanged && <ChangedNotice />}
        {order.isError ? (
          <ModalResultView isError {...failure} onTryAgain={onTryAgain} />
        ) : (
          children
        )}
      </WhenReady>
    );
  }
  return <View aria-live="polite">{draw()}</View>;
}
