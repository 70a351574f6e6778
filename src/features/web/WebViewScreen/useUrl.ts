import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { fetchShareCode } from '@/api/identity/useShareCode';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { parseWebAddress } from '../addresses';
import { consumers } from '../consumers';
import type { WebViewScreenParams } from '../params';

type Wanted = Pick<WebViewScreenParams, 'route' | 'serviceNumber' | 'url' | 'urlParams'>;

/** A share code is good once, so every address gets its own. */
async function buildUrl(
  name: ShareCodeConsumer,
  { route = KRWebRoutes.BLANK, urlParams, serviceNumber }: Wanted,
) {
  const consumer = consumers[name];
  if (!consumer) throw new Error(`Consumer ${name} is not supported`);
  const login = consumer.needsAuthorization(route) && { shareCode: await fetchShareCode(name) };
  const url = await consumer.getUrl(route, { ...urlParams, ...login }, serviceNumber);
  if (!url) throw new Error('The address is empty');
  return url;
}

/** The address to show, built anew each time the screen comes to the front. */
export function useUrl(consumer: ShareCodeConsumer, wanted: Wanted) {
  const isFocused = useIsFocused();
  const [built, setBuilt] = useState<{ url?: string; isError?: boolean }>({});
  const build = useEffectEvent(() => buildUrl(consumer, wanted));
  const readyUrl = wanted.url;

  useEffect(() => {
    if (readyUrl || !isFocused) return;
    let isWanted = true;
    build().then(
      (url) => isWanted && setBuilt({ url }),
      (error: unknown) => {
        LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'asyncGetUrl', error);
        if (isWanted) setBuilt({ isError: true });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [readyUrl, isFocused]);

  if (!readyUrl) return built;
  // A ready address may come from a chat or an offer, and a web view would also run a script.
  return parseWebAddress(readyUrl) ? { url: readyUrl } : { isError: true };
}
