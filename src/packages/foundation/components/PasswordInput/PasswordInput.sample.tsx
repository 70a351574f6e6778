/*
 * Shows an empty password field that reports changes of its text.
 */
import type { Sample } from '@/packages/foundation/sample';
import { PasswordInput } from './PasswordInput';

export const Empty: Sample = ({ report }) => (
  <PasswordInput label="Password" onChangeText={report('onChangeText')} />
);
