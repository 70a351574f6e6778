/*
 * Queues a component's descriptor in the state of an analytics instance when the component mounts.
 * Nothing is sent here: the queue waits there until a page is reported.
 */
import { useEffect } from 'react';

import { analyticsAttachments } from '../analytics/attachments';
import type { ComponentDescriptor } from '../core/telemetryState';
import { withHook, type TrackableComponent } from './withHook';

/** Reports the component with the next page. */
export function useTracker(
  _props: object,
  descriptor: ComponentDescriptor,
  instanceName = 'default',
) {
  useEffect(() => {
    // Without an attached instance the descriptor is dropped, not kept for later.
    analyticsAttachments.get(instanceName)?.state.subComponents.push(descriptor);
    // Once, when it first appears.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}

export const withTracker = <Props extends object, Handle>(
  Component: TrackableComponent<Props, Handle>,
  descriptor: ComponentDescriptor,
  instanceName?: string,
) => withHook(Component, (props) => useTracker(props, descriptor, instanceName));
