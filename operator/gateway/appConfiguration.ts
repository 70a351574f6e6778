/*
 * Answers the app's request for its remote configuration from the settings held on the operator,
 * after checking the credential and the requested name.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { json, refuse } from '../http/messages';
import type { Route } from '../http/routes';
import type { Operator } from '../state/operator';
import { readCredential } from './requestHeaders';

const NAME = 'APP_TARVO';

export const appConfigurationRoutes = (operator: Operator, build: BuildConfiguration): Route[] => [
  {
    method: 'GET',
    path: '/gateway/configurationManagement/v1/genericAppConfigs',
    operation: 'appConfiguration',
    answer: (request) => {
      if (readCredential(request, 'Basic') !== build.cmsToken) {
        throw refuse(401, 'invalidCredentials', 'The configuration has credentials of its own.');
      }
      if (request.url.searchParams.get('name') !== NAME) {
        throw refuse(404, 'unknownConfiguration', 'There is no configuration of this name.');
      }
      // The settings are taken out of the record so that they appear only as the content list.
      // Each keyId is the position counted from 1, so it depends on the order of the settings.
      const { settings, ...record } = operator.configuration;
      return json({
        ...record,
        name: NAME,
        content: Object.entries(settings).map(([keyName, value], index) => ({
          keyId: String(index + 1),
          keyName,
          value,
        })),
      });
    },
  },
];
