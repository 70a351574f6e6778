/*
 * Shows the app's version and build number, as in "v.1.2.3(45)".
 */
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { appVersion, buildNumber } from '@/platform/appInfo';

export const AppVersionSection = () => (
  <KRGText medium textAlign="center">{`v.${appVersion}(${buildNumber})`}</KRGText>
);
