export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    AccountAssociationSuccessScreen: {
      /** Catalogue keys. */
      title?: string;
      description?: string;
      buttonText?: string;
      /** Where the button leads; home by default. */
      path?: 'Dashboard' | 'QMA12MyAccountScreen' | 'LoginByEmailScreen' | 'QMA12PreLoginScreen';
    };
  }
}
