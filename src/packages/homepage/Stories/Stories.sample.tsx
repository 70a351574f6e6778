/*
 * Sample states of the stories row: filled, with an offer about to expire, loading and failed.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { getBuildUrl } from '@/platform/buildConfiguration';
import { Stories } from './Stories';
import { sampleStories } from './sampleStories';

export const Row: Sample = ({ report }) => {
  // The initialiser runs once per mount, so later renders keep the same records and do not call
  // sampleStories again.
  const [stories] = useState(() =>
    sampleStories({ report }, 2 * 3600, `${getBuildUrl('videoPlayerUrl')}/clip.mp4`),
  );
  // Only the ids are reported, which is enough to read the new order.
  return (
    <Stories
      stories={stories}
      withDissmissOnPress
      onStoriesChange={(list) => report('onStoriesChange')(list.map(({ id }) => id))}
    />
  );
};

export const OfferRunningOut: Sample = ({ report }) => {
  const [stories] = useState(() => sampleStories({ report }, 6));
  return <Stories stories={stories} />;
};

export const Loading: Sample = () => <Stories stories={[]} isLoading />;

/**
 * The list may be empty here, since the error card takes the row's place.
 */
export const Failed: Sample = ({ report }) => (
  <Stories
    stories={[]}
    error={{ message: 'error_general_title', withCardShadow: true, onPress: report('onPress') }}
  />
);
