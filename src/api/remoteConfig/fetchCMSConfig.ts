import { CMS_ENDPOINT, type AppConfiguration } from '@/core/remoteConfig/appConfiguration';
import { getBuildValue } from '@/platform/buildConfiguration';
import { callApiOrMock } from '../gateway/callApiOrMock';
import { getEndpointUrl } from '../gateway/url';
import { mockVersion } from './mockVersion';

/** Reads the app's configuration, with credentials of its own whoever is logged in. */
export const fetchCMSConfig = () =>
  callApiOrMock<AppConfiguration>(
    getEndpointUrl(CMS_ENDPOINT, '/genericAppConfigs?name=APP_TARVO'),
    mockVersion,
    undefined,
    {
      Authorization: `Basic ${getBuildValue('cmsToken') ?? ''}`,
      'kr-country-code': 'CZ',
      'Accept-Language': 'en',
    },
  );
