import { isNetworkConnected, onNetworkChange } from '@/platform/networkState';

let isConnected: Promise<boolean> | undefined;

/** Asks the device once and listens from then on. */
export const ConnectionChecker = {
  checkConnection() {
    if (!isConnected) {
      isConnected = isNetworkConnected();
      onNetworkChange((connected) => {
        isConnected = Promise.resolve(connected);
      });
    }
    return isConnected;
  },
};
