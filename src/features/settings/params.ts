import type { PrivacySections } from './privacy/privacySections';

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    QMA12PrivacySettings: {
      scrollTo?: PrivacySections;
      /** The service whose consents are shown. */
      serviceNumber?: string;
    };
  }
}
