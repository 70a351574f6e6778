/*
 * Shows a loading view while isDataLoading is set, and otherwise a message with a button that
 * calls refetch. The callers in consentRows leave isDataLoading out and so get the message.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { PrimaryButtonSmall } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingView } from '@/core/ui/QueryView';

interface ConsentsNotLoadedProps {
  isDataLoading?: boolean;
  /**
   * The result is discarded, so a function that returns a promise fits as well as one that returns
   * nothing.
   */
  refetch: () => unknown;
}

/** Stands in the place of switches whose position is not known. */
export const ConsentsNotLoaded = ({ isDataLoading, refetch }: ConsentsNotLoadedProps) =>
  isDataLoading ? (
    <LoadingView />
  ) : (
    <View style={styles.failure}>
      <KRGText i18nKey="privacy_settings_consents_error" textAlign="center" />
      <PrimaryButtonSmall
        title="button_try_again"
        onPress={() => void refetch()}
        testKey="retryButton"
      />
    </View>
  );

const styles = StyleSheet.create({ failure: { alignItems: 'center', gap: Metrics.baseMargin } });
