/*
 * Initializes the tag manager, registers its two remote commands and makes sure that the store
 * holds a visitor id. Both effects are layout effects and run in the order written, so on mounting
 * the manager is initialized before it is asked for the id.
 */
import { useLayoutEffect } from 'react';

import { adobeAnalyticsCommandHandler } from '@/core/analytics/adobeAnalyticsCommandHandler';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectVisitorId } from '@/core/store/selectors/tealium';
import { setVisitorId, setVisitorIdAecid } from '@/core/store/slices/tealium';
import { EnvironmentEnum } from '@/packages/foundation/analytics/foundationTealiumAdapter';
import { tagManager } from '@/platform/tagManager';
import { telemetryRemoteCommand } from '../telemetry/telemetry';

const ACCOUNT = 'korimo';
const PROFILE = 'cz-zelto';

/**
 * Every build type other than PROD reports to the develop environment.
 */
const getEnvironment = () =>
  getBuildType() === BuildTypes.PROD ? EnvironmentEnum.PRODUCTION : EnvironmentEnum.DEVELOP;

/** Starts the tag manager before anything is shown that could be tracked. */
export function useInitializeTealium() {
  const dispatch = useAppDispatch();
  const hasVisitorId = Boolean(useAppSelector(selectVisitorId));

  useLayoutEffect(() => {
    TealiumHelper.initialize(ACCOUNT, PROFILE, getEnvironment());
    TealiumHelper.addRemoteCommand('quilix', telemetryRemoteCommand);
    // The handler gets a callback, through which an id it comes upon is stored as the visitor's
    // aecid.
    TealiumHelper.addRemoteCommand('tealiumdata', (payload) =>
      adobeAnalyticsCommandHandler(payload, (id) => dispatch(setVisitorIdAecid(id))),
    );
  }, [dispatch]);

  // A logout empties the visitor's data.
  useLayoutEffect(() => {
    // Once the id is gone from the store hasVisitorId turns false, which runs this again and
    // fetches the id anew. While one is stored, nothing is asked.
    if (!hasVisitorId) tagManager.getVisitorId((id) => dispatch(setVisitorId(id)));
  }, [dispatch, hasVisitorId]);
}
