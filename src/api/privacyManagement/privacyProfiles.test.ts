import { sendRequest } from '../gateway/httpClient';
import { getPrivacyManagementProfile, getPrivacyProfilesForPA } from './privacyProfiles';

jest.mock('../gateway/httpClient', () => ({ sendRequest: jest.fn() }));

it.each([
  ['a subscription', getPrivacyManagementProfile, 'product', '420777000111'],
  ['a person, whatever their address', getPrivacyProfilesForPA, 'personalAccount', 'eva+a&b@x.cz'],
])('asks for the profile of %s', async (_, read, role, id) => {
  await read(id);
  const [, query] = jest.mocked(sendRequest).mock.lastCall![0].url!.split('?');
  expect([...new URLSearchParams(query)]).toEqual([[`agreedByParty[?(@.role=='${role}')].id`, id]]);
});
