/*
 * Shows the login page in a frame within a modal dialog and turns what happens there into one call
 * of `end`, with a token or a refusal. The page to show comes from a shared hook, and the dialog
 * is mounted for as long as there is one. The frame reports its result as a window message, while
 * the cover, Escape and the dialog's closing count as leaving. Until the frame's document has
 * content, the cover is rendered as well.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState, type JSX } from 'react';

import { addSheet } from '../browserBack';
import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';
import type { LoginPageHostProps } from './LoginPageHost';
import { useShownPage, type ShownPage } from './shownPage';

const NAME = 'Korimo ID';
const PAGE_FAILED = 500;

function LoginPage({ address, end, Cover }: ShownPage & LoginPageHostProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const frame = useRef<HTMLIFrameElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const leave = () => end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED));

  // A window hears messages from many senders. Only one from this frame, with the right mark and
  // from the origin of the login address, may end the page.
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || data?.source !== 'identity') return;
    if (origin !== new URL(address).origin) return;
    const hasSucceeded = data.code === ServerResponsesEnum.AUTH_SUCCESS;
    end(hasSucceeded ? data.accessToken : new IdentityRefusal(data.code));
  });
  const close = useEffectEvent(leave);

  useLayoutEffect(() => {
    const element = dialog.current;
    const onClose = () => close();
    const onMessage = (event: MessageEvent) => receive(event);
    element?.showModal();
    const leaveHistory = addSheet(onClose, true);
    // Escape and the phone's back button close it by themselves.
    element?.addEventListener('close', onClose);
    window.addEventListener('message', onMessage);
    return () => {
      window.removeEventListener('message', onMessage);
      // Once this is gone, the `close()` below is not taken for the user's leaving.
      element?.removeEventListener('close', onClose);
      leaveHistory();
      element?.close();
    };
  }, []);

  useLayoutEffect(() => {
    if (isOpen) return;
    // No event tells when a document has come, only when all that belongs to it has.
    const watch = setInterval(() => {
      // A new frame first holds a blank document with an empty body, which must not count as the
      // page. The document can be read only if it has the app's own origin.
      if (!frame.current?.contentDocument?.body?.childElementCount) return;
      setIsOpen(true);
      frame.current.focus();
    }, 50);
    return () => clearInterval(watch);
  }, [isOpen]);

  function checkPage() {
    const page = frame.current?.contentDocument;
    // A document that is not HTML, or that can't be read from here, ends the login as failed.
    if (page?.contentType !== 'text/html') end(new IdentityRefusal(PAGE_FAILED));
    // Keys pressed inside the frame don't reach the dialog. Each load brings a new document, which
    // needs its own listener.
    page?.addEventListener('keydown', ({ key }) => key === 'Escape' && leave());
  }

  return (
    <dialog ref={dialog} aria-label={NAME} style={whole}>
      {/* First, so that it has the focus, and Escape is heard. */}
      {!isOpen && <Cover onClose={leave} />}
      <iframe ref={frame} title={NAME} src={address} onLoad={checkPage} style={page} />
    </dialog>
  );
}

/** Shows the identity service's login page over the app. Mounted once, beside the app's screens. */
export function LoginPageHost(props: LoginPageHostProps): JSX.Element | null {
  const shown = useShownPage();
  // Another address makes a new dialog, which starts covered again.
  return shown ? <LoginPage key={shown.address} {...shown} {...props} /> : null;
}

const whole = {
  boxSizing: 'border-box',
  width: '100vw',
  height: '100dvh',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: 0,
  border: 0,
  colorScheme: 'light dark',
} as const;
const page = { display: 'block', width: '100%', height: '100%', border: 0 } as const;
