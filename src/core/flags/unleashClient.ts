import { EVENTS, UnleashClient } from 'unleash-proxy-client';

import { channel, channelVersionHeader } from '@/platform/appInfo';
import { getBuildUrl, getBuildValue } from '@/platform/buildConfiguration';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { getBootstrapValue } from './featureFlagDefaults';
import { UnleashFF } from './featureFlags';
import { fetchFlags } from './fetchFlags';
import { getCorrectUnleashToken } from './unleashToken';

const bootstrap = Object.values(UnleashFF).map((name) => ({
  name,
  enabled: getBootstrapValue(name) ?? false,
  variant: { name: `variant${name}`, enabled: true },
  impressionData: true,
}));

/** The client is not ready before its storage has answered, so a failure counts as an empty one. */
const storageProvider = {
  save: (name: string, data: unknown) =>
    keyValueStorage.setItem(name, JSON.stringify(data)).catch(() => {}),
  async get(name: string) {
    try {
      return JSON.parse((await keyValueStorage.getItem(name)) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  },
};

/** What the clients of all environments share. */
export const unleashConfig = {
  url: getBuildUrl('unleashUrl'),
  refreshInterval: Number.parseInt(getBuildValue('unleashRefreshInterval') ?? '15', 10),
  appName: channel,
  storageProvider,
  context: { properties: { appVersion: channelVersionHeader } },
  bootstrap,
  fetch: fetchFlags,
};

let current: UnleashClient | undefined;
const listeners = new Set<() => void>();

const tellListeners = () => listeners.forEach((listener) => listener());

/** Nothing before the first start, and in a build without a flag service: flags take their defaults. */
export const getUnleashClient = () => current;

export function setUnleashClient(client?: UnleashClient) {
  current?.off(EVENTS.UPDATE, tellListeners);
  current = client?.on(EVENTS.UPDATE, tellListeners);
  tellListeners();
}

/** Calls back whenever the service may have switched a flag. */
export function subscribeToFlags(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Reads a flag without counting as a use of it. */
export const getServedFlag = (flag: string) =>
  current?.getAllToggles().find(({ name }) => name === flag)?.enabled;

function createUnleashClient() {
  const { url } = unleashConfig;
  const clientKey = getCorrectUnleashToken();
  if (!url || !clientKey) {
    return undefined;
  }
  const context = current?.getContext() ?? unleashConfig.context;
  return new UnleashClient({ ...unleashConfig, url, clientKey, context });
}

/**
 * Connects to the flag service of the chosen environment, and tells when flags can be asked for,
 * which does not take the network. Returns what disconnects.
 */
export function connectToFlagService(onReady: () => void) {
  const client = createUnleashClient();
  setUnleashClient(client);
  if (!client) {
    onReady();
    return undefined;
  }
  let isConnected = true;
  client.once(EVENTS.READY, () => isConnected && onReady());
  // Stopping a client that is still waiting for its first answer does not keep it from going on.
  void client.start().then(() => isConnected || client.stop());
  return () => {
    isConnected = false;
    client.stop();
  };
}
