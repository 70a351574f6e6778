import { useEffect, useState } from 'react';

/** What takes longer may move the rest of the screen, which is better than no rest at all. */
const PATIENCE = 5_000;

/**
 * Whether there may be something that what is not known yet would move or change under the finger. It
 * stays so when answers are read anew, and begins again with another subject.
 */
export function useSettled(isKnown: boolean, subject: string | number = 0) {
  const [settledFor, settle] = useState<string | number>();
  if (isKnown && settledFor !== subject) settle(subject);
  useEffect(() => {
    const timer = setTimeout(() => settle(subject), PATIENCE);
    return () => clearTimeout(timer);
  }, [subject]);
  return isKnown || settledFor === subject;
}
