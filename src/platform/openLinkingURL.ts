import { Linking } from 'react-native';

/** Opens an address outside the app, in the store or the browser. Tells whether that worked. */
export const openLinkingURL = (address: string) =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
