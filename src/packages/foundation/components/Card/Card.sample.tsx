/*
 * Draws a main card that reports its press, and a card framed as an add button, which has no press
 * handler.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { Card } from './Card';

export const Main: Sample = ({ report }) => (
  <Card type="main" componentName="usage" onPressCard={report('onPressCard')}>
    <KRText style={{ margin: 16 }}>Your usage</KRText>
  </Card>
);

export const AddMore: Sample = () => (
  <Card type="addMore" showAction>
    <KRText>Add a card</KRText>
  </Card>
);
