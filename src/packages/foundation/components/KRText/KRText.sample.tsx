/*
 * Shows one catalogue text in three of the kinds that KRText offers.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRText } from './KRText';

const types = ['primary', 'tertiary', 'textWithIcon'] as const;

export const Kinds: Sample = () =>
  types.map((type) => <KRText key={type} type={type} i18nKey="app_name" />);
