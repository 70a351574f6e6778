export type RouteParams = Record<string, unknown>;

/** What the component packages may ask of the app's navigation. */
export interface NavigationAdapter {
  navigate(name: string, params?: RouteParams): void;
  navigateWithCounter(name: string, params?: RouteParams): void;
  navigateIfNotThere(name: string, compareWith?: string, params?: RouteParams): void;
  goBack(): void;
  navigateWithResetAction(name: string, params?: RouteParams): unknown;
  popToTop(): void;
  reset(index: number, routes: { name: string; params?: RouteParams }[]): void;
  push(name: string, params?: RouteParams): void;
  pop(count?: number): void;
  replace(name: string, params?: RouteParams): void;
}

export class Navigation {
  instance?: NavigationAdapter;
}

/** The app puts its navigation here, since packages know nothing of the app. */
export const navigationHolder = new Navigation();
