/*
 * Two samples of the text field: an empty one that reports typing, and one in error with help
 * below.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRInput } from './KRInput';

export const Empty: Sample = ({ report }) => (
  <KRInput label="E-mail" onChangeText={report('onChangeText')} />
);

export const Wrong: Sample = () => (
  <KRInput
    label="E-mail"
    defaultValue="jana@"
    error
    showHelperText
    helperText="The address is not whole."
  />
);
