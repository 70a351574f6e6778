import { Linking, Platform } from 'react-native';

/** Whether an app that takes such links is installed. A browser cannot tell, and says no. */
export const canOpenApp = async (link: string) =>
  Platform.OS !== 'web' && Linking.canOpenURL(link).catch(() => false);
