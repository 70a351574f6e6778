import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

// A device that cannot tell may well be connected.
const toFlag = ({ isConnected }: NetInfoState) => isConnected !== false;

export const isNetworkConnected = async () => toFlag(await fetch());

/** Returns what ends the subscription. */
export const onNetworkChange = (callback: (isConnected: boolean) => void) =>
  addEventListener((state) => callback(toFlag(state)));
