import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { markViewed, sortStories, type StoryRecord } from './story';

const CLOSED = -1;
const none: StoryRecord['id'][] = [];

/**
 * The section's own list, taken from its owner once it is there. It stands still under the open
 * viewer; what was seen or has run out meanwhile takes effect at the closing.
 */
export function useStoryList(
  given: StoryRecord[] | undefined,
  onChange?: (stories: StoryRecord[]) => void,
) {
  const [list, setList] = useState<StoryRecord[]>();
  const [expired, setExpired] = useState(none);
  const [selectedIndex, select] = useState(CLOSED);
  const viewCount = useRef(0);
  if (given && !list) setList(sortStories(given));

  const current = useMemo(() => list?.filter(({ id }) => !expired.includes(id)), [list, expired]);
  const report = useEffectEvent((stories: StoryRecord[]) => onChange?.(stories));
  useEffect(() => {
    if (current) report(current);
  }, [current]);

  const isOpen = selectedIndex !== CLOSED;
  const stories = (isOpen ? list : current) ?? [];
  return {
    stories,
    selectedIndex: isOpen ? selectedIndex : undefined,
    open(position: number) {
      if (current?.length !== list?.length) setList(current);
      select(position);
    },
    close(visited: number[] = []) {
      if (!isOpen) return;
      markViewed(stories, visited, () => (viewCount.current += 1));
      setList(sortStories(stories));
      select(CLOSED);
    },
    expire: (id: StoryRecord['id']) => setExpired((ids) => (ids.includes(id) ? ids : [...ids, id])),
  };
}
