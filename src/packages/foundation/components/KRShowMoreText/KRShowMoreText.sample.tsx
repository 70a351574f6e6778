/*
 * Shows the folding text once with more than it can show and once with a text that fits.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRShowMoreText } from './KRShowMoreText';

const links = { showMoreText: 'Show more', showLessText: 'Show less', numberOfLines: 2 };

export const Long: Sample = ({ report }) => (
  <KRShowMoreText
    {...links}
    text={'Watch as much as you like, and keep your data for other things. '.repeat(4)}
    onShowMoreToggle={report('onShowMoreToggle')}
  />
);

/**
 * Loses its link once both heights are measured, as they are equal.
 */
export const Short: Sample = () => <KRShowMoreText {...links} text="Renews every month." />;
