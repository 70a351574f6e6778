import type { ComponentType, Ref } from 'react';

/** Members by which React knows a component; the wrapper has its own. */
const ownMembers = new Set([
  ...Object.getOwnPropertyNames(function () {}),
  ...['$$typeof', 'render', 'type', 'compare', '_init', '_payload'],
  ...['displayName', 'defaultProps', 'propTypes', 'contextType'],
  ...['getDerivedStateFromProps', 'getDerivedStateFromError'],
]);

function copyStatics(from: object, to: object) {
  for (const name of Object.getOwnPropertyNames(from)) {
    const member = Object.getOwnPropertyDescriptor(from, name);
    if (member && !ownMembers.has(name)) Object.defineProperty(to, name, member);
  }
}

/** A component that may ask for the reference given to its wrapper. */
export type TrackableComponent<Props, Handle = unknown> = ComponentType<
  Props & { _trackerForwardedRef?: Ref<Handle> }
>;

/** The same component, which also runs the hook. A reference reaches it as `_trackerForwardedRef`. */
export function withHook<Props extends object, Handle>(
  Component: TrackableComponent<Props, Handle>,
  useHook: (props: Props) => void,
) {
  function Tracked({ ref, ...rest }: Props & { ref?: Ref<Handle> }) {
    const props = rest as unknown as Props;
    useHook(props);
    return <Component {...props} _trackerForwardedRef={ref} />;
  }
  copyStatics(Component, Tracked);
  return Tracked;
}
