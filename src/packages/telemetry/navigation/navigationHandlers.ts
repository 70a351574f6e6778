import { analyticsAttachments } from '../analytics/attachments';
import {
  getActiveRouteInfo,
  isPageChange,
  type OlderAction,
  type OlderRoute,
} from './olderNavigation';
import { logLoaded, logSubComponents } from './pageEvents';

interface Navigator {
  getCurrentRoute(): { name: string } | undefined;
}

/** The navigator, or a reference object that holds it. */
type NavigatorOrReference = Navigator | { current: Navigator | null } | null | undefined;

const toNavigator = (value: NavigatorOrReference) =>
  value && 'current' in value ? value.current : value;

function reportPage(page: string, instanceName: string) {
  analyticsAttachments.get(instanceName)?.core.setPageName(page);
  logLoaded(page, undefined, instanceName);
  logSubComponents(instanceName);
}

/** Reports the page that the navigator shows, unless it was the last one seen. */
export function handleOnNavigationReady(
  navigator: NavigatorOrReference,
  instanceName = 'default',
): void {
  const navState = analyticsAttachments.get(instanceName)?.state.navState;
  const page = toNavigator(navigator)?.getCurrentRoute()?.name;
  if (!navState || !page || page === navState.prevNavRefRouteName) return;
  navState.prevNavRefRouteName = page;
  reportPage(page, instanceName);
}

function handleOlderStateChange(state: OlderRoute, action: OlderAction, instanceName: string) {
  const navState = analyticsAttachments.get(instanceName)?.state.navState;
  const page = getActiveRouteInfo(state)?.routeName;
  if (!navState || !page || page === navState.currentRouteName) return;
  if (isPageChange(action)) reportPage(page, instanceName);
}

/** Takes a navigator or, from the older interface, the previous state, the new state and the action. */
export function handleNavigationStateChange(
  first: NavigatorOrReference | OlderRoute,
  second?: OlderRoute,
  third?: OlderAction,
  instanceName = 'default',
): void {
  if (second && third) handleOlderStateChange(second, third, instanceName);
  else handleOnNavigationReady(first as NavigatorOrReference, instanceName);
}
