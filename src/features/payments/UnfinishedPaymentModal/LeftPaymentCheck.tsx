import { useEffect, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { WebView } from '@/platform/webView';
import { isPaid, readGatewayResult } from '../gateway/gatewayResult';
import { onLeftPayment, type UnfinishedPayment } from '../gateway/unfinishedPayment';

/** Time for a charge that was on its way to reach the gateway. */
const WAIT = 2_000;
const GIVE_UP_AFTER = 15_000;

const unseen: ViewStyle =
  Platform.OS === 'web'
    ? { display: 'none' }
    : { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' };

/**
 * The card may be charged in the instant in which the payment page is closed, and only that page
 * can tell. So it is opened once more, unseen: a payment that has ended leads to the return page.
 */
export function LeftPaymentCheck() {
  const { openModal } = useModalOpener();
  const [payment, setPayment] = useState<UnfinishedPayment>();

  useEffect(() => onLeftPayment((left) => setTimeout(() => setPayment(left), WAIT)), []);
  useEffect(() => {
    if (!payment) return;
    const timer = setTimeout(() => setPayment(undefined), GIVE_UP_AFTER);
    return () => clearTimeout(timer);
  }, [payment]);

  if (!payment) return null;

  const mayLoad = ({ url }: { url: string }) => {
    const result = readGatewayResult(url);
    if (!result) return true;
    setPayment(undefined);
    if (isPaid(result)) openModal(ModalEnum.UNFINISHED_PAYMENT, { ...payment, result });
    return false;
  };

  return (
    <View style={unseen} aria-hidden>
      <WebView key={payment.id} uri={payment.url} onShouldStartLoadWithRequest={mayLoad} />
    </View>
  );
}
