/*
 * Builds made-up story records for trying out the viewer. An inner helper fills each record from
 * its type, title, first picture and number of pages, and button presses go to the `report` of the
 * sample. End times are counted from the moment of the call.
 */
import type { SampleProps } from '@/packages/foundation/sample';
import type { StoryRecord } from './story';

const pictures = [
  require('@/assets/images/Dashboard/discovery_cards_qma12_1.png'),
  require('@/assets/images/KRTV/KRTV_benefits_1.png'),
  require('@/assets/images/Dashboard/discovery_cards_qma12_3.png'),
  require('@/assets/images/KRTV/KRTV_benefits_2.png'),
  require('@/assets/images/Dashboard/dashboardBanner.png'),
];

/** A story of each type for the workshop; the offer ends after that many seconds. */
export function sampleStories({ report }: SampleProps, seconds: number, videoUrl?: string) {
  // The type doubles as the id, so each type may be used only once. Pages take successive pictures
  // and wrap round: three pages from picture 2 show 2, 3 and 4, and a fourth would show 0. Only
  // the first page's second button has a handler.
  const story = (
    type: StoryRecord['type'],
    title: string,
    picture: number,
    pages = 1,
  ): StoryRecord => ({
    id: type,
    type,
    title,
    imageUrl: pictures[picture],
    expireDate: Date.now() + 1000 * seconds,
    children: Array.from({ length: pages }, (_, page) => ({
      id: `${type}${page}`,
      title,
      description: 'Jen pro vás',
      imageUrl: pictures[(picture + page) % pictures.length],
      videoUrl: type === 'featured' ? videoUrl : undefined,
      duration: 8000,
      action1: { title: 'Chci to', onPress: report('action1') },
      action2: { title: 'Více informací', onPress: page === 0 ? report('action2') : undefined },
    })),
  });
  return [
    story('regular', 'Novinky', 0),
    story('featured', 'Korimo TV', 1),
    story('pinned', 'Tipy na cesty', 2, 3),
    story('countdown', 'Data navíc', 4),
    story('locked', 'Odměna', 3),
    story('unlocked', 'Dárek', 0),
  ];
}
