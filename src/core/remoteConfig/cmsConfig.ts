import { useQuery, type QueryClient } from '@tanstack/react-query';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { isAppConfiguration, type AppConfiguration } from './appConfiguration';

export const CMS_QUERY_KEY = ['cmsConfig'];
const FRESH_FOR = 300_000;

interface Source {
  queryClient: QueryClient;
  fetchConfiguration: () => Promise<{ data: unknown }>;
}

let source: Source | undefined;

/** The cache of server data and the gateway lie above; the shell hands them in. */
export function connectRemoteConfig(connected: Source) {
  source = connected;
}

async function loadConfiguration() {
  const answer = await source?.fetchConfiguration();
  if (!isAppConfiguration(answer?.data)) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Unreadable remote app configuration');
    throw new Error('Unreadable remote app configuration');
  }
  return answer.data;
}

/** Loads the remote configuration, and again when a screen opens more than five minutes later. */
export const useCmsConfig = <Selected = AppConfiguration>(
  select?: (configuration: AppConfiguration) => Selected,
) =>
  useQuery({
    queryKey: CMS_QUERY_KEY,
    queryFn: loadConfiguration,
    enabled: source !== undefined,
    staleTime: FRESH_FOR,
    refetchOnMount: true,
    select,
  }).data;

/** What has been loaded so far. */
export const cachedCMSResponse = () =>
  source?.queryClient.getQueryData<AppConfiguration>(CMS_QUERY_KEY);
