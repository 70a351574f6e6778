import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import {
  navigationHolder,
  type NavigationAdapter,
  type RouteParams,
} from '@/packages/foundation/navigation/navigationHolder';
import type { RouteName } from './routeNames';
import { ROUTE_ACTION_ID } from './routeParams';

type Navigator = NavigationContainerRef<ParamListBase>;

interface ScreenWithRoute {
  props?: { route?: { params?: RouteParams } };
}

let actionCounter = 0;

/** Turns calls from outside the screens into actions on the one navigation container. */
export class NavigationAdapterImpl implements NavigationAdapter {
  private navigatorRef: Navigator | null = null;

  get navigator() {
    return this.navigatorRef;
  }

  set navigator(navigator: Navigator | null) {
    this.navigatorRef = navigator;
  }

  private get mounted() {
    if (!this.navigatorRef) throw new Error('The navigation container is not mounted yet.');
    return this.navigatorRef;
  }

  /** Goes back to the route if the stack holds it, and adds it otherwise. */
  navigate(name: RouteName, params?: RouteParams) {
    this.navigatorRef?.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** A screen that is reached again by name sees a new "navigationActionId" every time. */
  navigateWithCounter(name: RouteName, params?: RouteParams) {
    actionCounter += 1;
    this.navigate(name, { [ROUTE_ACTION_ID]: actionCounter, ...params });
  }

  navigateIfNotThere(name: RouteName, compareWith: string = name, params?: RouteParams) {
    if (this.mounted.getCurrentRoute()?.name !== compareWith) this.navigate(name, params);
  }

  goBack() {
    this.mounted.dispatch(CommonActions.goBack());
  }

  navigateWithResetAction(name: RouteName, params: RouteParams = {}) {
    const action = CommonActions.reset({ index: 0, routes: [{ name, params }] });
    this.mounted.dispatch(action);
    return action;
  }

  popToTop() {
    this.mounted.dispatch(StackActions.popToTop());
  }

  reset(index: number, routes: { name: RouteName; params?: RouteParams }[]) {
    this.mounted.dispatch(CommonActions.reset({ index, routes }));
  }

  push(name: RouteName, params?: RouteParams) {
    this.mounted.dispatch(StackActions.push(name, params));
  }

  pop(count = 1) {
    this.mounted.dispatch(StackActions.pop(count));
  }

  replace(name: RouteName, params?: RouteParams) {
    this.mounted.dispatch(StackActions.replace(name, params));
  }

  getParam<Value>(screen: ScreenWithRoute, name: string, fallback: Value): Value {
    const value = screen.props?.route?.params?.[name];
    return value === undefined ? fallback : (value as Value);
  }
}

export const navigationAdapter = new NavigationAdapterImpl();
navigationHolder.instance = navigationAdapter as NavigationAdapter;
