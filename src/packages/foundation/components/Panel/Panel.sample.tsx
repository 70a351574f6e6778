/*
 * Shows a panel with all its texts; the subtitle appears because a footnote comes with it.
 */
import { TImages } from '@/packages/foundation/images/typeImages';
import type { Sample } from '@/packages/foundation/sample';
import { Panel } from './Panel';

export const WithFootnote: Sample = ({ report }) => (
  <Panel
    image={TImages.background.tertiary}
    title="A new phone"
    subTitle="From"
    footnote="499 Kč a month"
    onPress={report('onPress')}
  />
);
