import { onlineManager } from '@tanstack/react-query';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';

import { MODAL_ACTION_DELAY } from '@/core/config/domainConstants';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalStackContext } from '@/core/modals/modalManagerContext';
import { useModalOpener } from '@/core/modals/useModal';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { gateOf, type Gate } from './gate';
import type { Transaction } from './journal';
import { PageProbe } from './PageProbe';

/** Time for a charge that was on its way to reach the gateway. */
const SHORTEST_WAIT = 2_000;
const LONGEST_WAIT = 5 * 60_000;

interface InquiryProps {
  gate: Gate;
  recordKey: string;
}

/** Asks after one transaction, the more seldom the longer it has been asking since there is a network. */
function Inquiry({ gate, recordKey }: InquiryProps) {
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
  useEffect(() => {
    const begun = Date.now();
    let isOver = false;
    let timer = setTimeout(ask, SHORTEST_WAIT);
    async function ask() {
      await gate.lookAfter(recordKey);
      const wait = Math.min(SHORTEST_WAIT + (Date.now() - begun) / 4, LONGEST_WAIT);
      if (!isOver) timer = setTimeout(ask, wait);
    }
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [gate, recordKey, isOnline]);
  return null;
}

const nameState = ({ key, since, outcome }: Transaction) => `${key} ${since} ${outcome}`;

/** Sees to the end what no dialog shows any more, and tells of it once no other is in the way. */
export function TransactionObserver() {
  const gate = gateOf(useAppSelector(selectUserId));
  const records = useSyncExternalStore(gate.subscribe, gate.getUnattended);
  const { openModal } = useModalOpener();
  const isFree = useContext(ModalStackContext).length === 0;

  // Once until a dialog has shown it, also where the dialog could not be loaded.
  const [announced] = useState(() => new Set<string>());

  useEffect(() => {
    const names = records.map(nameState);
    [...announced]
      .filter((name) => !names.includes(name))
      .forEach((name) => announced.delete(name));
    const news = records.find(
      (one) => (one.outcome || !one.isLeft) && !announced.has(nameState(one)),
    );
    if (!news || !isFree) return;
    const timer = setTimeout(() => {
      announced.add(nameState(news));
      openModal(ModalEnum.UNFINISHED_PAYMENT, { key: news.key });
    }, MODAL_ACTION_DELAY / 2);
    return () => clearTimeout(timer);
  }, [records, isFree, announced, openModal]);

  return (
    <>
      <PageProbe />
      {records
        .filter(({ outcome, isFollowed }) => outcome !== 'failed' && !isFollowed)
        .map(({ key, since }) => (
          <Inquiry key={`${key} ${since}`} gate={gate} recordKey={key} />
        ))}
    </>
  );
}
