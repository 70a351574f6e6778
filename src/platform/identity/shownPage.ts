import { useEffect, useState } from 'react';

import { ServerResponsesEnum } from './contract';
import { IdentityRefusal } from './identityService';

export const RETURN_ADDRESS = 'tarvo://identity';

export interface ShownPage {
  address: string;
  /** Ends the page, with the address at which it arrived or the reason why it did not. */
  end: (result: string | IdentityRefusal) => void;
}

let show: ((page?: ShownPage) => void) | undefined;

/** For the view that shows login pages. */
export function useShownPage() {
  const [page, setPage] = useState<ShownPage>();
  useEffect(() => {
    show = setPage;
    return () => {
      show = undefined;
    };
  }, []);
  return page;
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
