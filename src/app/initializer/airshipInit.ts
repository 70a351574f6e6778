import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getBuildValue } from '@/platform/buildConfiguration';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { pushService } from '@/platform/pushService';
import { getAsyncStorageItem } from './getAsyncStorageItem';

const configuration = {
  default: {
    appKey: getBuildValue('airshipAppKey'),
    appSecret: getBuildValue('airshipAppSecret'),
  },
  site: 'us',
  urlAllowList: ['*'],
  android: { notificationConfig: { icon: 'ic_notification', accentColor: '#00ff00' } },
};

async function applyUserChoice() {
  const isWanted = Boolean(await getAsyncStorageItem('isCheckedNotification', true));
  await pushService.setUserNotificationsEnabled(isWanted);
  await pushService.setEnabledFeatures(isWanted ? 'all' : 'none');
}

/** The start runs again when the user retries after a crash; the listeners have outlived that. */
let isListening = false;

function listen() {
  if (isListening) return;
  isListening = true;
  pushService.addListener('pushTokenReceived', ({ pushToken }) =>
    LoggerManager.info('Registration token: ', pushToken),
  );
  pushService.addListener('channelCreated', ({ channelId }) =>
    LoggerManager.info('Channel registration updated: ', channelId),
  );
  pushService.addListener('deepLinkReceived', ({ deepLink }) => {
    LoggerManager.info('Opening deeplink from airship: ', deepLink);
    // It comes back as a link that reaches the running app.
    void openLinkingURL(deepLink);
  });
}

/** Starts the push service. Whatever of it fails, the rest is still set up. */
export async function airshipInit() {
  const isQMA12 = isFeatureAllowed(UnleashFF.BPU_230_QMA12);
  await pushService
    .takeOff(configuration)
    .catch((error: unknown) => LoggerManager.error('Airship initialization error:', error));

  // The newer layout has its own switches for notifications.
  if (!isQMA12) {
    applyUserChoice().catch((error: unknown) =>
      LoggerManager.warn('Airship notification switch error:', error),
    );
  }
  pushService.getChannelId().then(
    (channelId) => LoggerManager.info('Airship channel ID:', channelId),
    (error: unknown) => LoggerManager.warn('Airship getting channel id error:', error),
  );
  listen();
}
