import { StyleSheet } from 'react-native';

import {
  KRInput as KitInput,
  type KRInputProps as KitInputProps,
} from '@/packages/foundation/components/KRInput/KRInput';

export type KRInputProps = Omit<KitInputProps, 'labelTextStyle' | 'accessible'>;

/** The text field of the app's forms; its label takes the colours of the field. */
export const KRInput = (props: KRInputProps) => (
  <KitInput {...props} labelTextStyle={styles.label} accessible />
);

const styles = StyleSheet.create({
  // Room for the accents of capitals, which Android would cut off.
  label: { paddingTop: 3, top: -3 },
});
