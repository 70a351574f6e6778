import { useEffect, useState } from 'react';

import { afterInteractions } from './afterInteractions';
import {
  checkBackground,
  checkForeground,
  logLoadTime,
  logStayTime,
  logSubComponents,
  logUnloaded,
  resetUIHangMonitor,
} from './pageEvents';
import { addNavigationListener, getPageId, type TrackedScreenProps } from './screenProps';
import { withHook, type TrackableComponent } from './withHook';

/** Follows a screen from its first render until it is gone. */
function trackPage(screen: TrackedScreenProps, renderedAt: number, instanceName?: string) {
  const page = getPageId(screen);
  const mountedAt = Date.now();
  let stayStart: number | undefined;
  let isStaying = false;

  const beginStay = () => {
    stayStart = Date.now();
    isStaying = true;
  };
  const logStay = () => {
    if (stayStart !== undefined) logStayTime(page, stayStart, instanceName);
  };
  const endStay = () => {
    if (isStaying) logStay();
    isStaying = false;
  };

  checkForeground(page, instanceName);
  logLoadTime(page, (mountedAt - renderedAt) / 1000, instanceName);
  logSubComponents(instanceName);
  if (screen.navigation.isFocused()) beginStay();

  const focus = addNavigationListener(
    screen,
    'Focus',
  )(() => {
    // A stay that ends before the screen has come to rest must not count from an earlier visit.
    beginStay();
    afterInteractions(() => {
      stayStart = Date.now();
      resetUIHangMonitor(instanceName);
    });
  });
  const blur = addNavigationListener(screen, 'Blur')(endStay);

  return () => {
    focus.remove();
    blur.remove();
    endStay();
    if (!screen.route) logStay();
    logUnloaded(page, instanceName);
    checkBackground(instanceName);
  };
}

/** Reports how long a screen took to load, how long the user stays on it, and when it goes. */
export function usePageTracker(screen: TrackedScreenProps, instanceName?: string) {
  const [renderedAt] = useState(Date.now);
  // A screen keeps its route and its navigation for life.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => trackPage(screen, renderedAt, instanceName), []);
}

export const withPageTracker = <Props extends TrackedScreenProps, Handle>(
  Screen: TrackableComponent<Props, Handle>,
  instanceName?: string,
) => withHook(Screen, (props) => usePageTracker(props, instanceName));
