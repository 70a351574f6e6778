import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';

export const RETURN_ADDRESS = 'tarvo://identity';

export interface ShownPage {
  address: string;
  /** Ends the page, with the address at which it arrived or the reason why it did not. */
  end: (result: string | IdentityRefusal) => void;
}

let show: ((page?: ShownPage) => void) | undefined;

/** The view that shows login pages hands itself in while it is mounted. */
export function setPageHost(host?: typeof show) {
  show = host;
}

export function showPage(address: string, signal: AbortSignal) {
  return new Promise<string>((resolve, reject) => {
    if (!show) throw new Error('Nothing is mounted that could show the login page');
    const cancel = () => end(new IdentityRefusal(ServerResponsesEnum.AUTH_CANCELED));
    const end: ShownPage['end'] = (result) => {
      signal.removeEventListener('abort', cancel);
      show?.();
      if (typeof result === 'string') resolve(result);
      else reject(result);
    };
    signal.addEventListener('abort', cancel);
    if (signal.aborted) cancel();
    else show({ address, end });
  });
}
