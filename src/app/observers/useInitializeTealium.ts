import { useLayoutEffect } from 'react';

import { adobeAnalyticsCommandHandler } from '@/core/analytics/adobeAnalyticsCommandHandler';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { useAppDispatch } from '@/core/store/hooks';
import { setVisitorId, setVisitorIdAecid } from '@/core/store/slices/tealium';
import { EnvironmentEnum } from '@/packages/foundation/analytics/foundationTealiumAdapter';
import { tagManager } from '@/platform/tagManager';
import { telemetryRemoteCommand } from '../telemetry/telemetry';

const ACCOUNT = 'korimo';
const PROFILE = 'cz-zelto';

const getEnvironment = () =>
  getBuildType() === BuildTypes.PROD ? EnvironmentEnum.PRODUCTION : EnvironmentEnum.DEVELOP;

/** Starts the tag manager before anything is shown that could be tracked. */
export function useInitializeTealium() {
  const dispatch = useAppDispatch();

  useLayoutEffect(() => {
    TealiumHelper.initialize(ACCOUNT, PROFILE, getEnvironment());
    TealiumHelper.addRemoteCommand('quilix', telemetryRemoteCommand);
    TealiumHelper.addRemoteCommand('tealiumdata', (payload) =>
      adobeAnalyticsCommandHandler(payload, (id) => dispatch(setVisitorIdAecid(id))),
    );
    tagManager.getVisitorId((id) => dispatch(setVisitorId(id)));
  }, [dispatch]);
}
