/*
 * Shows the header with a catalogue key above a finished amount, and loading.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Header } from './Header';

export const Lines: Sample = () => (
  <Header title="billing_current_bill_title" subTitle="1 248 Kč" />
);

export const Loading: Sample = () => <Header isLoading />;
