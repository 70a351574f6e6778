/*
 * Shows a link in the middle of a sentence, reporting its presses.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { InlineLink } from './InlineLink';

export const InText: Sample = ({ report }) => (
  <KRText>
    Read <InlineLink onPress={report('onPress')}>the terms</InlineLink> first.
  </KRText>
);
