/*
 * Subscribes to network changes while mounted and alerts only on the step from connected to
 * disconnected, so repeated reports of being offline stay silent.
 */
import { useEffect } from 'react';

import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { onNetworkChange } from '@/platform/networkState';

/** Tells the user once each time that the connection is lost. */
export function useCheckInternetConnection() {
  useEffect(() => {
    // Assumes a connection at the start, so a first report of being offline alerts too.
    let wasConnected = true;
    return onNetworkChange((isConnected) => {
      if (wasConnected && !isConnected) {
        showAlert(
          Translator.translate('app_offline_alert_title'),
          Translator.translate('app_offline_alert_message'),
        );
      }
      wasConnected = isConnected;
    });
  }, []);
}
