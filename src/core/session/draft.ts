import {
  createContext,
  useContext,
  useEffect,
  useState,
  type Dispatch,
  type SetStateAction,
} from 'react';

/** What the customer has filled in on one screen or in one dialog. The lock brings it back with them. */
export type Draft = Map<string, unknown>;

export const DraftContext = createContext<Draft | undefined>(undefined);

type State<Value> = [Value, Dispatch<SetStateAction<Value>>];

/** As `useState`, for what the customer chooses or types. Never for a password. */
export function useDraft<Value>(name: string, start: Value): State<Value>;
export function useDraft<Value>(name: string): State<Value | undefined>;
export function useDraft(name: string, start?: unknown) {
  const draft = useContext(DraftContext);
  const [value, setValue] = useState(() => (draft?.has(name) ? draft.get(name) : start));
  useEffect(() => void draft?.set(name, value), [draft, name, value]);
  return [value, setValue];
}

const SENT = 'isSent';
const ACTED = 'hasActed';

/**
 * For a dialog that acts without a question, since the press was the one that opened it: true once. The
 * lock does not bring such a dialog back, and one that another has covered is drawn anew.
 */
export function takePress(draft?: Draft) {
  const isFirst = !draft?.has(ACTED);
  draft?.set(ACTED, true);
  return isFirst;
}

/**
 * What has been sent is no draft: whoever follows it tells of it instead. That holds also once the
 * view that sent it has made way for a success.
 *
 * @param check asked as the login ends, as a draw may lag behind what has become of a call
 */
export function useSentDraft(check: () => boolean) {
  const draft = useContext(DraftContext);
  useEffect(() => void draft?.set(SENT, check), [draft, check]);
}

export const isSent = (draft: Draft) =>
  draft.has(ACTED) || Boolean((draft.get(SENT) as (() => boolean) | undefined)?.());
