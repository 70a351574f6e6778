import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { queryClient } from '@/graphql/client/queryClient';
import { SettlementRefused, useSettlePayment } from '@/graphql/payments/settlePayment';
import type { GatewayResult } from './gatewayResult';
import {
  forgetPayment,
  keepPayment,
  readUnfinishedPayment,
  reportLeftPayment,
  type UnfinishedPayment,
} from './unfinishedPayment';

/** What `PaymentGatewayView` is driven by. */
export interface PaymentProps {
  redirectUrl: string;
  isProcessing: boolean;
  isError: boolean;
  isOnPayment: boolean;
  isSuccess: boolean;
  /** Left out where the payment was established beforehand. */
  onEstablishPayment?: () => void;
  onSettlePayment: (result: GatewayResult) => void;
}

/** A payment that the operator has made ready, and the page on which it is paid. */
export interface EstablishedPayment {
  id?: string | null;
  href?: string | null;
}

interface CardPayment {
  establish?: () => Promise<EstablishedPayment | null | undefined>;
  /** A payment that was established elsewhere. */
  given?: EstablishedPayment;
  afterResume?: UnknownAction[];
  /** The payment's own modal has gone, and nobody knows any more what it has changed. */
  isResumed?: boolean;
}

type Stage = 'idle' | 'processing' | 'onPage' | 'failed' | 'settled';

/** Takes one card payment from its beginning to its settlement, and never pays for a thing twice. */
export function useCardPayment({ establish, given, afterResume, isResumed }: CardPayment) {
  const userId = useAppSelector(selectUserId) ?? '';
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const settlement = useSettlePayment();
  const [stage, setStage] = useState<Stage>('idle');
  const [established, setEstablished] = useState<EstablishedPayment>();
  const run = useRef({ isBusy: false, isGone: false, chargedId: '' });

  const id = given?.id || established?.id || '';
  const url = given?.href || established?.href || '';
  const payment: UnfinishedPayment = { id, url, afterResume };

  useEffect(() => {
    const state = run.current;
    state.isGone = false;
    return () => {
      state.isGone = true;
    };
  }, []);

  // Who closes the payment page has given up; only a restart leaves its record behind.
  const leave = useEffectEvent(() => reportLeftPayment(payment));
  useEffect(() => {
    const state = run.current;
    return () => {
      if (!id || state.chargedId === id) return;
      void forgetPayment(userId, id);
      if (state.isGone) leave();
    };
  }, [userId, id]);

  /** One step at a time. Requests log their own failures. */
  function take(step: () => Promise<Stage>) {
    const state = run.current;
    if (state.isBusy) return;
    state.isBusy = true;
    setStage('processing');
    void step()
      .catch((): Stage => 'failed')
      .then((next) => {
        state.isBusy = next === 'settled';
        setStage(next);
      });
  }

  async function begin(): Promise<Stage> {
    const earlier = await readUnfinishedPayment(userId);
    if (run.current.isGone) return 'idle';
    if (earlier?.result) {
      openModal(ModalEnum.UNFINISHED_PAYMENT, earlier);
      return 'idle';
    }
    const answer = await establish?.();
    if (!answer?.id || !answer.href) return 'failed';
    if (run.current.isGone) return 'idle';
    setEstablished(answer);
    void keepPayment(userId, { id: answer.id, url: answer.href, afterResume });
    return 'onPage';
  }

  async function settle(result: GatewayResult): Promise<Stage> {
    run.current.chargedId = id;
    await keepPayment(userId, { ...payment, result });
    const { dttm, ...fields } = result;
    try {
      await settlement.mutateAsync({ ...fields, pgwDttm: dttm, paymentId: id });
    } catch (error) {
      // What the operator has turned down must not stand in the way of later payments.
      if (error instanceof SettlementRefused) await forgetPayment(userId, id);
      return 'failed';
    }
    await forgetPayment(userId, id);
    if (isResumed || run.current.isGone) {
      afterResume?.forEach((action) => dispatch(action));
      void queryClient.invalidateQueries();
    }
    return 'settled';
  }

  return {
    redirectUrl: url,
    isProcessing: stage === 'processing',
    isError: stage === 'failed',
    isOnPayment: stage === 'onPage' || (stage === 'idle' && Boolean(given?.href)),
    isSuccess: stage === 'settled',
    onEstablishPayment: () => take(begin),
    onSettlePayment: (result: GatewayResult) => take(() => settle(result)),
  } satisfies PaymentProps;
}
