import {
  createContext,
  createElement,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { Platform, type ModalProps } from 'react-native';

/** iOS would only write this to the system's log. */
// eslint-disable-next-line no-console
const refuse = (reason: string) => console.error(`iOS refuses ${reason}.`);

/** What iOS knows of the screen or of a modal. */
class Controller {
  private presented?: Controller;
  private isMoving = false;

  present(modal: Controller, duration: number, onEnd: () => void) {
    if (this.presented) return refuse('two modals at once');
    if (this.isMoving) return refuse('a modal over one that is on its way');
    this.presented = modal;
    modal.move(duration, onEnd);
  }

  dismiss(modal: Controller, duration: number, onEnd: () => void) {
    if (this.presented !== modal) return;
    if (modal.isMoving) return refuse('to take a modal away before it has come');
    if (modal.presented) return refuse('to take a modal away from under another');
    modal.move(duration, () => {
      this.presented = undefined;
      onEnd();
    });
  }

  private move(duration: number, onEnd: () => void) {
    this.isMoving = true;
    setTimeout(() => {
      this.isMoving = false;
      onEnd();
    }, duration);
  }
}

const Presenter = createContext(new Controller());

/**
 * Stands in for the native view inside `Modal`. It reports as the phones do, and logs an error for
 * what iOS would not do; Android lays any number of modals over each other.
 */
export default function NativeModal({ children, ...props }: ModalProps) {
  const presenter = useContext(Presenter);
  const [controller] = useState(() => new Controller());
  const [isOnScreen, setOnScreen] = useState(false);
  const duration = props.animationType === 'none' ? 20 : 400;

  const report = useEffectEvent((isShown: boolean) => {
    setOnScreen(isShown);
    if (isShown) props.onShow?.(undefined as never);
    else props.onDismiss?.();
  });

  const present = useEffectEvent(() => {
    if (Platform.OS !== 'ios') return void setTimeout(() => report(true));
    presenter.present(controller, duration, () => report(true));
    return () => presenter.dismiss(controller, duration, () => report(false));
  });
  useLayoutEffect(() => (props.visible ? present() : undefined), [props.visible]);

  // Tests find nothing in a modal that is not on screen.
  return createElement(
    'RCTModalHostView',
    { ...props, 'aria-hidden': !isOnScreen },
    <Presenter.Provider value={controller}>{children}</Presenter.Provider>,
  );
}
