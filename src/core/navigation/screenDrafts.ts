import type { Draft } from '@/core/session/draft';

const drafts = new Map<string, Draft>();

/** By the key of the screen's route. */
export function draftOf(key: string) {
  const draft = drafts.get(key) ?? new Map();
  drafts.set(key, draft);
  return draft;
}

export const forgetDrafts = () => drafts.clear();
