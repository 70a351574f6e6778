import {
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { useIsAppInFront } from '@/core/hooks/useAppActive';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalStackContext } from '@/core/modals/modalManagerContext';
import { useModalOpener } from '@/core/modals/useModal';
import { useSentDraft } from '@/core/session/draft';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { GatewayResult } from '../gateway/gatewayResult';
import { gateOf, type Progress } from './gate';
import { isBlocking, isSameIntent, keyOf, type Intent } from './intent';
import type { Transaction } from './journal';
import type { Request } from './request';
import type { Verdict } from './verdict';

type Shown<Answer> = Omit<Progress<Answer>, 'stage'> & {
  stage: Verdict | 'idle' | 'busy';
  intent?: Intent;
  isHandedOver?: boolean;
};

interface Visit<Answer> {
  key: string;
  request?: Request<Answer>;
  /** The transaction that was begun or paid here, by its time. */
  own?: number;
  isClosed?: boolean;
  isGone?: boolean;
  /** There while nobody can see the view: what comes then is kept until somebody can. */
  missed?: (() => void)[];
  release?: () => void;
}

const sent: Shown<unknown>['stage'][] = ['page', 'unknown', 'unset', 'done'];

const WATCH_INTERVAL = 5_000;

/** What a screen has no words for. */
const forDialogs: Verdict[] = ['page', 'unknown', 'standing'];

/**
 * One view's way to the gate. What the view cannot show goes to the dialog of unfinished payments:
 * an earlier success, and for a view that is no dialog, all that needs an answer.
 */
export function useTransaction<Answer = unknown>(place: 'dialog' | 'screen' = 'dialog') {
  const gate = gateOf(useAppSelector(selectUserId));
  const { openModal } = useModalOpener();
  const [shown, setShown] = useState<Shown<Answer>>({ stage: 'idle' });
  const visit = useRef<Visit<Answer>>({ key: '' });
  const { stage } = shown;
  useSentDraft(
    useCallback(
      // The gate asks much before it sends anything.
      () => (stage === 'busy' ? gate.isNoted(visit.current.key) : sent.includes(stage)),
      [gate, stage],
    ),
  );

  useEffect(() => {
    const current = visit.current;
    current.isGone = false;
    return () => {
      current.isGone = true;
      current.release?.();
    };
  }, []);

  const hasSheet = useContext(ModalStackContext).length > 0;
  const [isInSheet] = useState(hasSheet && place === 'dialog');
  // A sheet that slides away may come back.
  const isLeaving = isInSheet && !hasSheet;
  const isInFront = useIsAppInFront() && !isLeaving;
  useLayoutEffect(() => {
    const { missed } = visit.current;
    visit.current.missed = isInFront ? undefined : [];
    missed?.forEach((catchUp) => catchUp());
  }, [isInFront]);

  // What is drawn has the customer before it, so that its outcome counts as told.
  const end = useEffectEvent((record: Transaction) => {
    // A mutation that is answered has what it changes read anew by itself.
    const byMutation = shown.answer ? () => undefined : undefined;
    void gate.end(record, visit.current.request?.refresh ?? byMutation);
  });
  useEffect(() => {
    if (!shown.record || shown.stage === 'standing') return;
    if (shown.record.outcome) end(shown.record);
    else if (shown.stage === 'unset') void gate.answer(shown.record);
  }, [shown, gate]);

  // A SIM takes some minutes to be blocked, and what is said of that must not outlast them.
  const watchBlock = useEffectEvent(async () => {
    const progress = shown.record && (await gate.resume(shown.record.key, shown.record));
    if (progress && progress.stage !== stage && !visit.current.isClosed) show(progress);
  });
  const isInDoubt = stage === 'unset' || stage === 'unknown';
  const isWatched = isInDoubt && shown.intent && isBlocking(shown.intent);
  useEffect(() => {
    if (!isWatched) return undefined;
    const timer = setInterval(() => void watchBlock(), WATCH_INTERVAL);
    return () => clearInterval(timer);
  }, [isWatched]);

  function isWanted(record?: Transaction) {
    const { request } = visit.current;
    return Boolean(record && request && isSameIntent(record.intent, request.intent));
  }

  function show(progress: Progress<Answer>, intent?: Intent) {
    const current = visit.current;
    const { stage, record } = progress;
    if (current.isGone) return;
    if (current.missed) return void current.missed.push(() => show(progress, intent));
    // The page of the same wish is this view's, whoever has opened it.
    const isOwn = progress.isNew || !current.request || (stage === 'page' && isWanted(record));
    if (record && isOwn) current.own = record.since;
    const isEarlier = Boolean(record) && record?.since !== current.own;
    const cannotShow =
      (isEarlier && ['done', 'page'].includes(stage)) ||
      (place === 'screen' && forDialogs.includes(stage));
    current.isClosed = stage === 'done' && !isEarlier;
    if (!cannotShow) return setShown({ ...progress, intent: record?.intent ?? intent });

    const { key, request } = current;
    const isStanding = stage === 'standing';
    openModal(ModalEnum.UNFINISHED_PAYMENT, { key, record, request, isStanding });
    current.release?.();
    setShown({ stage: place === 'screen' ? 'idle' : 'busy', isHandedOver: true });
  }

  /** One step at a time, and none after a success. */
  function take(key: string, step: () => Promise<Progress<Answer>>, intent?: Intent) {
    const current = visit.current;
    if (current.isClosed) return;
    const release = gate.hold(key);
    current.release?.();
    Object.assign(current, { key, release, isClosed: true });
    setShown({ stage: 'busy' });
    void step().then((progress) => show(progress, intent));
  }

  function begin(request: Request<Answer>, asked?: Progress) {
    if (!visit.current.isClosed) visit.current.request = request;
    take(keyOf(request.intent), () => gate.begin(request, asked), request.intent);
  }

  function resume(key = visit.current.key, about?: Transaction, result?: GatewayResult) {
    const record = about ?? (key === visit.current.key ? shown.record : undefined);
    take(key, () => gate.resume(key, record, result), shown.intent);
  }

  return {
    ...shown,
    twin: stage === 'done' && shown.record ? gate.findTwin(shown.record) : undefined,
    begin,
    /** Finds out how it stands, and sends nothing. */
    resume,
    /** Safe at any time: the gate finds out first. */
    tryAgain() {
      if (visit.current.request) begin(visit.current.request);
    },
    /** The customer knows what speaks against another one, and wants it. */
    insist(request = visit.current.request) {
      const { stage, record } = shown;
      if (request && stage !== 'idle' && stage !== 'busy') begin(request, { stage, record });
    },
    /** The customer knows it, and wants none. */
    leaveIt() {
      if (shown.record) void gate.answer(shown.record);
    },
    takeResult: (result: GatewayResult) => resume(undefined, undefined, result),
    /** The page may have ended unseen, or somebody has paid elsewhere. */
    async watchPage() {
      const progress = shown.record && (await gate.watchPage(shown.record));
      if (progress && progress.stage !== 'page' && !visit.current.isClosed) show(progress);
    },
    noteTouch() {
      if (shown.record) void gate.touch(shown.record);
    },
    notePageFailure() {
      if (!visit.current.isClosed && stage === 'page') resume();
    },
  };
}

export type TransactionControls<Answer = unknown> = ReturnType<typeof useTransaction<Answer>>;
