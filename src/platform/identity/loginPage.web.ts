import { addSheet } from '../browserBack';
import { ServerResponsesEnum } from './contract';
import { getServiceAddress, IdentityRefusal } from './identityService';
import type { openLoginPage as open } from './loginPage';
import { toQuery } from './toQuery';

const NAME = 'Korimo ID';
const PAGE_FAILED = 500;

function createOverlay(address: string) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', NAME);
  dialog.style.cssText =
    'box-sizing:border-box;width:100vw;height:100dvh;max-width:none;max-height:none;padding:0;border:0;color-scheme:light dark';
  const frame = document.createElement('iframe');
  frame.title = NAME;
  frame.src = address;
  frame.style.cssText = 'display:block;width:100%;height:100%;border:0';
  dialog.append(frame);
  document.body.append(dialog);
  dialog.showModal();
  return { dialog, frame };
}

function showPage(address: string, signal: AbortSignal) {
  const { origin } = new URL(address);
  return new Promise<{ accessToken: string }>((resolve, reject) => {
    if (signal.aborted) throw new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED);
    const { dialog, frame } = createOverlay(address);
    const close = () => dialog.close();
    const leaveHistory = addSheet(close, true);
    signal.addEventListener('abort', close);

    const receive = ({ source, origin: sender, data }: MessageEvent) => {
      if (source !== frame.contentWindow || sender !== origin || data?.source !== 'identity')
        return;
      if (data.code === ServerResponsesEnum.AUTH_SUCCESS)
        resolve({ accessToken: data.accessToken });
      else reject(new IdentityRefusal(data.code));
      dialog.close();
    };
    window.addEventListener('message', receive);

    // Also the end of a dialog that Escape or the phone's back button closes.
    dialog.addEventListener('close', () => {
      window.removeEventListener('message', receive);
      signal.removeEventListener('abort', close);
      leaveHistory();
      dialog.remove();
      reject(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED));
    });

    frame.addEventListener('load', () => {
      const page = frame.contentDocument;
      if (page?.contentType !== 'text/html') {
        reject(new IdentityRefusal(PAGE_FAILED));
        dialog.close();
      }
      page?.addEventListener('keydown', ({ key }) => key === 'Escape' && dialog.close());
    });
  });
}

let shown: ReturnType<typeof showPage> | undefined;

/** Opens the page over the whole app. Who asks while it is open waits for the same login. */
export const openLoginPage: typeof open = (parameters, signal) => {
  shown ??= showPage(`${getServiceAddress()}/login?${toQuery(parameters)}`, signal).finally(() => {
    shown = undefined;
  });
  return shown;
};
