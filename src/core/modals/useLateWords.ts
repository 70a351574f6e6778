/*
 * Queues callbacks and runs them one at a time while `isFree` holds. Each waits until the delay
 * has passed since `isFree` last turned true again or the previous callback ran. A change of the
 * queue or of `isFree` cancels the running timer and starts the count anew from the shared ref.
 */
import { useEffect, useRef, useState } from 'react';

import { MODAL_ACTION_DELAY } from '@/core/config/domainConstants';
import { onLoginEnd } from '@/core/session/loginEnd';
import { modalAdapter } from './modalAdapter';

type Word = () => void;

/** Says what `modalAdapter.sayLater` is given, a while after the last dialog: payments come first. */
export function useLateWords(isFree: boolean) {
  const [words, setWords] = useState<readonly Word[]>([]);
  const lastDialog = useRef(0);

  useEffect(() => {
    modalAdapter.sayLater = (word) => setWords((others) => [...new Set([...others, word])]);
    return onLoginEnd(() => setWords([]));
  }, []);

  useEffect(() => {
    if (isFree) return;
    return () => {
      lastDialog.current = Date.now();
    };
  }, [isFree]);

  useEffect(() => {
    const [word] = words;
    if (!word || !isFree) return;
    const say = () => {
      lastDialog.current = Date.now();
      setWords((all) => all.filter((other) => other !== word));
      word();
    };
    // React runs the cleanup above before this effect, so the ref already holds the end of the
    // dialog. One that ended 400 ms ago leaves the delay less 400; the initial 0 gives a negative
    // wait, raised to 0.
    const wait = lastDialog.current + MODAL_ACTION_DELAY - Date.now();
    const timer = setTimeout(say, Math.max(wait, 0));
    return () => clearTimeout(timer);
  }, [words, isFree]);
}
