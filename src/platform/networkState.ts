import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

// A device that cannot tell may well be connected.
const toFlag = ({ isConnected }: NetInfoState) => isConnected !== false;

let wasConnected = true;

/** What the device said last, for whoever cannot wait for its answer; the app listens all the time. */
export const isOffline = () => !wasConnected;

export const isNetworkConnected = async () => toFlag(await fetch());

/** Returns what ends the subscription. */
export const onNetworkChange = (callback: (isConnected: boolean) => void) =>
  addEventListener((state) => {
    wasConnected = toFlag(state);
    callback(wasConnected);
  });
