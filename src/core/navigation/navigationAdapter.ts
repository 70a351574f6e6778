/*
 * Dispatches React Navigation actions on one container ref, which is set from outside through
 * `navigator`. Until then `navigate` and the methods that merely pass through it dispatch nothing,
 * while those that use `mounted` throw. The single instance is also stored in `navigationHolder`
 * when the module loads, so that callers on either way share the same ref.
 */
import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import {
  navigationHolder,
  type NavigationAdapter,
} from '@/packages/foundation/navigation/navigationHolder';
import type { RouteName } from './routeNames';
import {
  getRouteParam,
  ROUTE_ACTION_ID,
  type Destination,
  type RouteArguments,
  type RouteParams,
} from './routeParams';

type Navigator = NavigationContainerRef<ParamListBase>;

let actionCounter = 0;

/** Turns calls from outside the screens into actions on the one navigation container. */
export class NavigationAdapterImpl {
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
  navigate<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.navigatorRef?.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** A screen that is reached again by name sees a new "navigationActionId" every time. */
  navigateWithCounter<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    // Counted for the whole module, not per route: the first call sends 1, the next 2, whichever
    // screens they name. So 0 stays free as the fallback of `getNavigationActionId`. The caller's
    // `params` are spread last, and an id among them would win over the counter.
    actionCounter += 1;
    this.navigateTo({
      name,
      params: { [ROUTE_ACTION_ID]: actionCounter, ...params },
    } as Destination);
  }

  /** As `navigate`, for a destination that was chosen elsewhere. */
  navigateTo({ name, params }: Destination) {
    this.navigate<RouteName>(name, params as RouteParams<RouteName>);
  }

  /**
   * Passing `undefined` as `compareWith` compares with `name` itself, which is how a caller
   * reaches `params` without naming another route. With a different name, the call does nothing
   * while that other route is the current one.
   */
  navigateIfNotThere<Name extends RouteName>(
    name: Name,
    compareWith: RouteName = name,
    ...params: RouteArguments<Name>
  ) {
    if (this.mounted.getCurrentRoute()?.name !== compareWith) this.navigate(name, ...params);
  }

  goBack() {
    this.mounted.dispatch(CommonActions.goBack());
  }

  /**
   * Puts one route in place of the whole root state, so nothing is left beneath it to go back to.
   * The dispatched action is returned as well.
   */
  navigateWithResetAction<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    const action = CommonActions.reset({ index: 0, routes: [{ name, params: params ?? {} }] });
    this.mounted.dispatch(action);
    return action;
  }

  popToTop() {
    this.mounted.dispatch(StackActions.popToTop());
  }

  /**
   * `index` counts from 0 and picks the route that is shown: 1 with two routes shows the second
   * and keeps the first beneath it.
   */
  reset(index: number, routes: Destination[]) {
    this.mounted.dispatch(CommonActions.reset({ index, routes }));
  }

  push<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.mounted.dispatch(StackActions.push(name, params));
  }

  pop(count = 1) {
    this.mounted.dispatch(StackActions.pop(count));
  }

  replace<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.mounted.dispatch(StackActions.replace(name, params));
  }

  getParam<Params extends object, Key extends keyof Params>(
    screen: { props?: { route?: { params?: Params } } },
    name: Key,
    fallback: Exclude<Params[Key], undefined>,
  ) {
    return getRouteParam(screen.props?.route, name, fallback);
  }
}

export const navigationAdapter = new NavigationAdapterImpl();
navigationHolder.instance = navigationAdapter as NavigationAdapter;
