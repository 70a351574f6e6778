/*
 * Puts the title of a tab above a failure view and passes the retry on to the host; it holds no
 * state and starts no request itself.
 */
import { StyleSheet, View } from 'react-native';

import { FailureView } from '@/core/ui/QueryView';
import { Heading } from '../shared/Heading';

interface ErrorWrapperProps {
  /** Catalogue key. */
  title: string;
  onTryAgainPress: () => unknown;
}

/** A tab that did not load, under its title. */
export const ErrorWrapper = ({ title, onTryAgainPress }: ErrorWrapperProps) => (
  <View testID="error_screen">
    <Heading title={title} style={styles.title} />
    <FailureView onRetry={onTryAgainPress} />
  </View>
);

const styles = StyleSheet.create({ title: { marginHorizontal: 16, marginVertical: 12 } });
