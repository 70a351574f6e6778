/*
 * Shows a line of text blinking every 500 milliseconds instead of the default 300.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { BlinkView } from './BlinkView';

export const Blinking: Sample = () => (
  <BlinkView blinkRate={500}>
    <KRText>Checking your services…</KRText>
  </BlinkView>
);
