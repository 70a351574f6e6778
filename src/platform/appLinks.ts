import { Linking } from 'react-native';

import { openLinkingURL } from './openLinkingURL';

/** The system hands it back to the app, as it does with a link from anywhere else. */
export function followAppLink(link: string) {
  void openLinkingURL(link);
}

/** The link that started the app, if one did. */
export const getOpeningLink = () => Linking.getInitialURL();

/** Calls back with every link that reaches the running app; returns how to stop that. */
export function onAppLink(callback: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => callback(url));
  return () => subscription.remove();
}
