import { StyleSheet, View } from 'react-native';

import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ErrorComponent } from './ErrorComponent';

interface NotLoadedDataProps {
  isLoading: boolean;
  isError: boolean;
}

/** Fills the place of content that is still loading or did not load. */
export const NotLoadedData = ({ isLoading, isError }: NotLoadedDataProps) => (
  <View style={styles.whole}>
    {isLoading && <LottieLoader />}
    {isError && !isLoading && (
      <ErrorComponent title="error_loading_content" description="error_try_it_later" />
    )}
  </View>
);

const styles = StyleSheet.create({ whole: { flex: 1, justifyContent: 'center' } });
