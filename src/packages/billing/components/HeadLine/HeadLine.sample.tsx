/*
 * Shows the headline as a plain row with a logo for the current theme, as a card that can be
 * pressed, and as a loading card.
 */
import type { Sample } from '@/packages/foundation/sample';
import { useTheme } from '@/packages/foundation/themes';
import { Images, visibleInTheme } from '../../theme';
import { HeadLine } from './HeadLine';

export const Plain: Sample = () => (
  <HeadLine
    title="Korimo Plus"
    subtitle="609 100 202"
    logo={visibleInTheme(Images.mobileDark, useTheme().name)}
  />
);

export const AsCard: Sample = ({ report }) => (
  <HeadLine isCard title="Korimo TV" onPress={report('onPress')} />
);

export const Loading: Sample = () => <HeadLine isCard isLoading />;
