import { configure, setLanguageHeader } from '../gateway/credentials';
import { sendRequest } from '../gateway/httpClient';
import { fetchCMSConfig } from './fetchCMSConfig';

jest.mock('../gateway/httpClient', () => ({ sendRequest: jest.fn() }));
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildValue: (key: string) => (key === 'cmsToken' ? 'configuration' : undefined),
  getBuildUrl: () => 'https://gateway.example',
}));

it('reads the configuration with its own credentials, whoever is logged in', async () => {
  configure('user', 'Bearer');
  setLanguageHeader('cs');
  await fetchCMSConfig();
  expect(sendRequest).toHaveBeenCalledWith(
    expect.objectContaining({
      url: 'https://gateway.example/configurationManagement/v1/genericAppConfigs?name=APP_TARVO',
      headers: expect.objectContaining({
        Authorization: 'Basic configuration',
        'Accept-Language': 'en',
        'kr-country-code': 'CZ',
      }),
    }),
  );
});
