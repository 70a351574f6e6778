import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { WebView } from '@/packages/framework/WebView/WebView';
import type { TransactionControls } from '../transactions/useTransaction';
import { readGatewayResult } from './gatewayResult';

interface PaymentPageProps {
  transaction: Pick<
    TransactionControls,
    'record' | 'takeResult' | 'notePageUse' | 'notePageFailure'
  >;
}

const HEIGHT =
  Platform.OS === 'android' ? Metrics.modalDefaultHeightAndroid : Metrics.modalDefaultHeight;

/** The gateway's own pages. Its return page is never shown: the result is read from the address. */
export function PaymentPage({ transaction }: PaymentPageProps) {
  const height = useSheetBodyHeight(HEIGHT);
  const loads = useRef({ begun: 0, ended: 0 });
  const fail = () =>
    transaction.notePageFailure(loads.current.ended > 0 || loads.current.begun > 1);

  function move() {
    if (loads.current.ended > 0) transaction.notePageUse();
  }

  function mayLoad(request: { url: string }) {
    const result = readGatewayResult(request.url);
    LoggerManager.info('onShouldStartLoadWithRequest', {
      page: request.url.split(/[?#]/)[0],
      isReturnPage: Boolean(result),
    });
    if (!result) {
      move();
      return true;
    }
    const { paymentStatus, resultCode, resultMessage } = result;
    LoggerManager.info('onShouldStartLoadWithRequest parsedUrl', {
      paymentStatus,
      resultCode,
      resultMessage,
    });
    transaction.takeResult(result);
    return false;
  }

  return (
    // Android tells of a sent form only when its answer comes.
    <View style={[styles.page, { height }]} onTouchEnd={move}>
      <WebView
        url={transaction.record?.page?.url ?? ''}
        onShouldStartLoadWithRequest={mayLoad}
        onLoadStart={() => {
          loads.current.begun += 1;
          move();
        }}
        // Of a page from another site, a browser tells only that it has come.
        onLoadEnd={() => {
          move();
          loads.current.ended += 1;
        }}
        onError={fail}
        onHttpError={fail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: Metrics.smallMargin, borderRadius: Metrics.cardRadius, overflow: 'hidden' },
});
