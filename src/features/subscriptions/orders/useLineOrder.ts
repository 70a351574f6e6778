import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { DraftContext, takePress } from '@/core/session/draft';
import { useAppSelector } from '@/core/store/hooks';
import { selectISReadOnlyOutage } from '@/core/store/selectors/systemOutage';
import {
  readOrderReply,
  useTransaction,
  type Intent,
  type OrderAnswer,
  type Reply,
  type Request,
  type TransactionControls,
} from '@/features/payments';
import type { Readiness } from '@/graphql/client/mergeStates';

interface Order<Variables, Answer> {
  intent: Pick<Intent, 'kind' | 'caNumber' | 'offeringId' | 'name' | 'terms'>;
  isAsShown: Request['isAsShown'];
  mutation: { mutateAsync: (variables: Variables) => Promise<Answer> };
  /** Without them it fails unsent. */
  variables?: NoInfer<Variables> & Record<'baNumber' | 'serviceNumber', string>;
  place?: Parameters<typeof useTransaction>[0];
}

/** A service order has no state and no price: an answer is its success. */
const readReply = <Answer extends object>(answer: Answer): Reply<Answer> =>
  'createServiceOrder' in answer
    ? { stage: 'done', answer }
    : readOrderReply(answer as Answer & OrderAnswer);

/** Nothing, unless every id is there. */
export const ifComplete = <Ids extends Record<string, string>>(ids: Ids) =>
  Object.values(ids).every(Boolean) ? ids : undefined;

/** An order on a subscription or its SIM card, on its way through the gate. */
export function useLineOrder<Variables, Answer extends object>({
  intent,
  isAsShown,
  mutation,
  variables,
  place,
}: Order<Variables, Answer>) {
  const transaction = useTransaction<Answer>(place);
  const [isIncomplete, setIsIncomplete] = useState(false);
  const { stage } = transaction;

  return {
    place() {
      setIsIncomplete(!variables);
      if (!variables) return;
      const { baNumber, serviceNumber } = variables;
      transaction.begin({
        intent: { ...intent, baNumber, serviceNumber },
        isAsShown,
        send: async () => readReply(await mutation.mutateAsync(variables)),
      });
    },
    transaction,
    isIdle: (stage === 'idle' || stage === 'changed') && !isIncomplete,
    isError: stage === 'failed' || isIncomplete,
    isIncomplete,
    isSuccess: stage === 'done',
    answer: transaction.answer,
  };
}

export interface OrderState {
  transaction: Omit<TransactionControls, 'begin' | 'insist'> & { insist: () => void };
  isError: boolean;
}

/** Acts by itself as soon as the data is there, and never a second time. */
export function useOnceReady({ isLoading, isError }: Readiness, act: () => void) {
  const isDone = useRef(false);
  const run = useEffectEvent(act);
  useEffect(() => {
    if (isLoading || isError || isDone.current) return;
    isDone.current = true;
    run();
  }, [isLoading, isError]);
}

/** Acts without a question, once. A modal that is drawn anew only leaves. */
export function useOncePerOpening(closeModal: () => void, data: Readiness, act: () => void) {
  const draft = useContext(DraftContext);
  useOnceReady(data, () => (takePress(draft) ? act() : closeModal()));
}

/** While the operator's systems can only be read, an action leads to the notice that says so. */
export function useOutageGuard(closeModal: () => void) {
  const isReadOnly = useAppSelector(selectISReadOnlyOutage);
  return (action: () => void) => () => {
    if (!isReadOnly) return action();
    closeModal();
    navigationAdapter.navigate('OutageScreen');
  };
}
