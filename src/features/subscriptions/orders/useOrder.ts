import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppSelector } from '@/core/store/hooks';
import { selectISReadOnlyOutage } from '@/core/store/selectors/systemOutage';
import type { Readiness } from '@/graphql/client/mergeStates';

interface Mutation<Variables, Answer> {
  mutate: (variables: Variables, handlers: { onError: () => void }) => void;
  isLoading: boolean;
  isError: boolean;
  isSuccess: boolean;
  data?: Answer;
}

export interface OrderState extends Readiness {
  isSuccess: boolean;
}

/** Nothing, unless every id is there. */
export const ifComplete = <Ids extends Record<string, string>>(ids: Ids) =>
  Object.values(ids).every(Boolean) ? ids : undefined;

/** An order that goes out again only after it has failed. Without variables it fails unsent. */
export function useOrder<Variables, Answer>(
  { mutate, isLoading, isError, isSuccess, data }: Mutation<Variables, Answer>,
  variables: NoInfer<Variables> | undefined,
) {
  const isSent = useRef(false);
  const [isIncomplete, setIsIncomplete] = useState(false);

  function place() {
    if (isSent.current) return;
    setIsIncomplete(!variables);
    if (!variables) return;
    isSent.current = true;
    mutate(variables, { onError: () => void (isSent.current = false) });
  }

  return {
    place,
    isLoading,
    isError: isError || isIncomplete,
    isIncomplete,
    isSuccess,
    answer: data,
  };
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

const openingsThatActed = new WeakSet<object>();

/** A modal that another has covered is drawn anew. If it has acted by then, it only leaves. */
export function useOncePerOpening(
  { openModalParams, closeModal }: Pick<ModalBodyProps, 'openModalParams' | 'closeModal'>,
  data: Readiness,
  act: () => void,
) {
  useOnceReady(data, () => {
    if (openingsThatActed.has(openModalParams)) return closeModal();
    openingsThatActed.add(openModalParams);
    act();
  });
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
