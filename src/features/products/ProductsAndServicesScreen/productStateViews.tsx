/*
 * Provides the two views that stand in for a product while it loads and after loading has failed.
 * The loading view presents itself to screen readers as a progress bar with a translated label,
 * and the error view hands a press on its retry button to the caller's callback.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { Translator } from '@/packages/foundation/services/translator';

export const ProductLoadingView = () => (
  <View
    style={styles.loading}
    role="progressbar"
    aria-label={Translator.translate('query_loading')}
    testID="loadingView"
  >
    <LottieLoader />
  </View>
);

export const ProductErrorView = ({ onReloadData }: { onReloadData: () => void }) => (
  <View style={styles.error} testID="productsScreenErrorView">
    <ModalResultView
      isError
      title="something_went_wrong"
      description="general_error_message"
      onTryAgain={onReloadData}
    />
  </View>
);

/**
 * May stand below the components because they read it only when they render, after the module has
 * been evaluated.
 */
const styles = StyleSheet.create({
  loading: { flex: 1 },
  error: { flex: 1, justifyContent: 'center', padding: Metrics.mainContentPadding },
});
