import { StyleSheet } from 'react-native';

import {
  ErrorScreen,
  type ErrorScreenProps,
} from '@/packages/foundation/components/ErrorScreen/ErrorScreen';

/** A host's error; beside its message it may dress the error view. */
export type HostError = Partial<Omit<ErrorScreenProps, 'onPress'>> & { message?: string };

/** Here an empty record is no error; a thrown one is, although its message can't be enumerated. */
export const presentError = (error?: HostError | null) =>
  error && (error.message || Object.keys(error).length > 0) ? error : undefined;

/** What every view that waits for its host's data is told. */
export interface LoadState {
  isLoading?: boolean;
  error?: HostError | null;
  onTryAgainPress?: () => void;
}

interface TabErrorProps extends Pick<ErrorScreenProps, 'textButton' | 'testID'> {
  error: HostError;
  onPress?: () => void;
}

/** Stands under the title of a tab whose content did not load. */
export function TabError({ error: { message, ...look }, onPress, ...fixed }: TabErrorProps) {
  return (
    <ErrorScreen
      text={message || undefined}
      backgroundStyle={styles.panel}
      iconStyle={styles.icon}
      {...look}
      {...fixed}
      onPress={() => onPress?.()}
    />
  );
}

const styles = StyleSheet.create({
  panel: { height: 'auto', paddingBottom: 48, backgroundColor: 'transparent' },
  icon: { marginTop: 48 },
});
