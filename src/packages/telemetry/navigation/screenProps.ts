/**
 * Levels out two navigation interfaces for a tracked screen: whether `route` is there decides how
 * the focus events are named, and the page id is taken from whichever of the two has a name.
 */
type Listener = () => void;

/** What the navigation gives a screen; without a route it is the older interface. */
export interface TrackedScreenProps {
  route?: { name: string };
  navigation: {
    isFocused(): boolean;
    addListener(event: string, listener: Listener): (() => void) | { remove(): void };
    state?: { routeName: string; params?: { name?: string } };
  };
}

type FocusEvent = 'Focus' | 'Blur';

export const getPageId = ({ route, navigation: { state } }: TrackedScreenProps) =>
  route?.name ?? state?.params?.name ?? state?.routeName ?? '';

/**
 * With a route `Focus` becomes `focus`, without one `didFocus`.
 */
export const getListenerName = ({ route }: TrackedScreenProps, event: FocusEvent) =>
  route ? event.toLowerCase() : `did${event}`;

export const addNavigationListener =
  (screen: TrackedScreenProps, event: FocusEvent) => (listener: Listener) => {
    const subscription = screen.navigation.addListener(getListenerName(screen, event), listener);
    // `addListener` may hand back a bare function or an object; callers can call `remove` either
    // way.
    return typeof subscription === 'function' ? { remove: subscription } : subscription;
  };
