import { useState } from 'react';

/** Returns the value of an earlier render for as long as the new one is the same. */
export function useKept<Value>(value: Value, isSame: (kept: Value, value: Value) => boolean) {
  const [kept, keep] = useState({ value });
  if (isSame(kept.value, value)) {
    return kept.value;
  }
  keep({ value });
  return value;
}
