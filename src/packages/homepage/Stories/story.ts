import type { ImageSourcePropType } from 'react-native';

import type { Action } from '../action';

export const StoryType = Object.freeze({
  unlocked: 'unlocked',
  locked: 'locked',
  regular: 'regular',
  featured: 'featured',
  pinned: 'pinned',
  countdown: 'countdown',
  viewed: 'viewed',
});

export type Moment = Date | number | string;

export interface StoryPage {
  id: string | number;
  /** Catalogue keys. */
  title: string;
  description?: string;
  imageUrl?: ImageSourcePropType;
  /** Plays in place of the picture. */
  videoUrl?: string;
  /** Milliseconds until the next page. */
  duration?: number;
  action1?: Action;
  action2?: Action;
}

export interface StoryRecord {
  id: string | number;
  type: keyof typeof StoryType;
  /** A catalogue key. */
  title: string;
  imageUrl?: ImageSourcePropType;
  /** Both are set by the section. */
  isViewed?: boolean;
  viewDate?: Moment;
  /** When the offer of a countdown story ends. */
  expireDate?: Moment;
  children: StoryPage[];
}

const order = ['countdown', 'pinned', 'featured', 'unlocked', 'locked', 'regular', 'viewed'];

const keepsPlace = ({ type }: StoryRecord) =>
  type === StoryType.countdown || type === StoryType.pinned;

const groupOf = (story: StoryRecord) =>
  story.isViewed && !keepsPlace(story) ? StoryType.viewed : story.type;

/** Offers that run out and pinned stories first; viewed ones last, in the order of their viewing. */
export function sortStories(stories: readonly StoryRecord[]) {
  const now = Date.now();
  const rank = (story: StoryRecord) => order.indexOf(groupOf(story));
  const viewedAt = (story: StoryRecord) =>
    groupOf(story) === StoryType.viewed ? new Date(story.viewDate ?? now).getTime() : 0;
  return [...stories].sort(
    (one, other) => rank(one) - rank(other) || viewedAt(one) - viewedAt(other),
  );
}

/**
 * Marks the stories at these positions; `nextCount` keeps those of one second in their order. The
 * marks stand in the owner's own records, so that a section which is shown again still has them.
 */
export function markViewed(stories: StoryRecord[], visited: number[], nextCount: () => number) {
  for (const position of visited) {
    const story = stories[position];
    if (!story || story.isViewed) continue;
    story.isViewed = true;
    if (!keepsPlace(story)) story.viewDate = new Date(new Date().setMilliseconds(nextCount()));
  }
}
