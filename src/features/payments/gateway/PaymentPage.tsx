import { useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { TextButton } from '@/core/ui/Buttons/Buttons';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { WebView } from '@/packages/framework/WebView/WebView';
import type { TransactionControls } from '../transactions/useTransaction';
import { readGatewayResult } from './gatewayResult';

interface PaymentPageProps {
  transaction: Pick<
    TransactionControls,
    'record' | 'isNew' | 'takeResult' | 'watchPage' | 'noteTouch' | 'notePageFailure'
  >;
  onRestart?: () => void;
}

const HEIGHT =
  Platform.OS === 'android' ? Metrics.modalDefaultHeightAndroid : Metrics.modalDefaultHeight;

const WATCH_INTERVAL = 5_000;

/** The gateway's own pages. Its return page is never shown: the result is read from the address. */
export function PaymentPage({ transaction, onRestart }: PaymentPageProps) {
  const height = useSheetBodyHeight(HEIGHT);

  // Somebody else may pay meanwhile. And a browser doesn't tell how a page of another site ends, or one
  // that breaks off on its way back.
  const watch = useEffectEvent(transaction.watchPage);
  useEffect(() => {
    const timer = setInterval(() => watch(), WATCH_INTERVAL);
    return () => clearInterval(timer);
  }, []);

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
    transaction.takeResult(result);
    return false;
  }

  // Of a page from another site a browser can't tell that it has run out since.
  const mayBeOver = Platform.OS === 'web' && !transaction.isNew;
  return (
    <>
      <View style={[styles.page, { height }]}>
        <WebView
          url={transaction.record?.page?.url ?? ''}
          onShouldStartLoadWithRequest={mayLoad}
          onTouch={transaction.noteTouch}
          onError={transaction.notePageFailure}
          onHttpError={transaction.notePageFailure}
        />
      </View>
      {mayBeOver && onRestart && (
        <TextButton title="card_payment_restart" onPress={onRestart} style={styles.restart} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: Metrics.smallMargin, borderRadius: Metrics.cardRadius, overflow: 'hidden' },
  restart: { marginTop: Metrics.baseMargin },
});
