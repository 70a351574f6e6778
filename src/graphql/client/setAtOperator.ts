import { hashKey, useMutationState, type QueryKey } from '@tanstack/react-query';

import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
import { takeTurn } from '@/platform/turns';
import { inTurn } from './inTurn';
import { queryClient } from './queryClient';

interface Setting<Held> {
  /** The entry in which the app holds what is set. */
  queryKey: QueryKey;
  /** Reads what the operator holds; left out where it tells nobody. */
  queryFn?: () => Promise<Held>;
  /** Whether it holds what is wished. */
  isSet?: (held: Held) => boolean;
  /** Rejects unless the operator has accepted. */
  send: () => Promise<unknown>;
  /** What `useWishes` shows of it meanwhile. */
  wish?: unknown;
  /** Leaves connections free for what the user taps. */
  isOneOfMany?: boolean;
}

const never = new Promise<never>(() => {});

/**
 * The way of all calls that set something and cost nothing. What is set in one entry goes out one
 * after another, so that the last wish counts. After anything but a success the operator is asked what
 * it holds, and only if that is not the wish does this reject. Once the login has ended it does
 * nothing more, since nobody is left to be told.
 */
export async function setAtOperator<Held>(setting: Setting<Held>) {
  const { queryKey, queryFn, isSet, send, wish, isOneOfMany } = setting;
  const goesOn = watchLogin();

  async function isSetAllTheSame() {
    if (!queryFn || !isSet) return false;
    // An answer from before would count as a new one.
    await queryClient.cancelQueries({ queryKey });
    const reading = queryClient.query({ queryKey, queryFn, staleTime: 0, retry: false });
    const isSoNow = await reading.then(isSet, () => false);
    // A call that was given up may still take effect, so this is read again at the next occasion.
    void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
    return isSoNow;
  }

  async function settle() {
    if (!goesOn()) throw new LoginEndedError();
    try {
      await send();
    } catch (error) {
      // The same customer may be back, and have read it before the call took effect.
      if (!goesOn()) void queryClient.invalidateQueries({ queryKey, refetchType: 'all' });
      else if (!(await isSetAllTheSame())) throw error;
    }
  }

  const mutation = queryClient.getMutationCache().build(queryClient, {
    mutationKey: queryKey,
    gcTime: 0,
    mutationFn: () => takeTurn(hashKey(queryKey), () => (isOneOfMany ? inTurn(settle) : settle())),
  });
  await mutation.execute(wish).finally(() => (goesOn() ? undefined : never));
}

const onItsWayTo = (mutationKey: QueryKey) => ({ mutationKey, status: 'pending' }) as const;

/** What is on its way to an entry, oldest first. */
export const useWishes = <Wish>(queryKey: QueryKey) =>
  useMutationState({
    filters: onItsWayTo(queryKey),
    select: ({ state }) => state.variables as Wish | undefined,
  });

/** What waits for its turn behind a wish, for a call that can take it along. */
export function getLaterWishes<Wish>(queryKey: QueryKey, wish: Wish) {
  const pending = queryClient.getMutationCache().findAll(onItsWayTo(queryKey));
  const wishes = pending.map(({ state }) => state.variables as Wish);
  return wishes.slice(wishes.indexOf(wish) + 1);
}
