import { Platform, StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { WebView } from '@/packages/framework/WebView/WebView';
import { readGatewayResult, type GatewayResult } from './gatewayResult';

interface PaymentPageProps {
  url: string;
  onResult: (result: GatewayResult) => void;
  onError: () => void;
}

const HEIGHT =
  Platform.OS === 'android' ? Metrics.modalDefaultHeightAndroid : Metrics.modalDefaultHeight;

/** The gateway's own pages. Its return page is never shown: the result is read from the address. */
export function PaymentPage({ url, onResult, onError }: PaymentPageProps) {
  const height = useSheetBodyHeight(HEIGHT);

  function mayLoad(request: { url: string }) {
    const result = readGatewayResult(request.url);
    LoggerManager.info('onShouldStartLoadWithRequest', {
      page: request.url.split(/[?#]/)[0],
      isReturnPage: Boolean(result),
    });
    if (!result) return true;
    const { paymentStatus, resultCode, resultMessage } = result;
    LoggerManager.info('onShouldStartLoadWithRequest parsedUrl', {
      paymentStatus,
      resultCode,
      resultMessage,
    });
    onResult(result);
    return false;
  }

  return (
    <View style={[styles.page, { height }]}>
      <WebView
        url={url}
        onShouldStartLoadWithRequest={mayLoad}
        onError={onError}
        onHttpError={onError}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: Metrics.smallMargin, borderRadius: Metrics.cardRadius, overflow: 'hidden' },
});
