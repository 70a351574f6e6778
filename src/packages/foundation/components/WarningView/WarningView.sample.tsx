/*
 * Shows the view with both texts, so that the second line renders.
 */
import type { Sample } from '@/packages/foundation/sample';
import { WarningView } from './WarningView';

export const TwoLines: Sample = () => (
  <WarningView errorMessage="The payment failed" subErrorMessage="Check your card and try again." />
);
