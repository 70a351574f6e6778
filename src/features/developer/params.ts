export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    DeveloperSettingsScreen: { fromLogin?: boolean; visibleTray?: boolean };
    /** Without a path, the app's own log. */
    LoggerScreen: { filePath?: string };
  }
}
