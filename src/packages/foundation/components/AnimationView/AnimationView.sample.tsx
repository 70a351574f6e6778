/*
 * Fades a line of text in from the default start of 0, beginning at once.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { AnimationView } from './AnimationView';

export const FadingIn: Sample = () => (
  <AnimationView run effect="opacity" to={1} duration={800}>
    <KRText>Here I am.</KRText>
  </AnimationView>
);
