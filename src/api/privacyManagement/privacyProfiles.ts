import { BGWApiCall } from '../gateway/bgwApiCall';
import { callApiOrMock } from '../gateway/callApiOrMock';
import { getEndpointUrl } from '../gateway/url';
import { mockPrivacyManagementProfile } from './mockPrivacyProfile';

interface PrivacyCharacteristic {
  name?: string;
  value?: unknown;
}

/** What somebody allows the operator to do, and the names that other services know them by. */
interface PrivacyProfile {
  id?: string;
  partyPrivacyProfileCharacteristic?: PrivacyCharacteristic[];
}

const privacyProfile = getEndpointUrl('/tmf-api/privacyManagement/v4', '/partyPrivacyProfile');

/** The filters `agreedByParty[?(@.role=='…')].id`, as the gateway takes them. */
const OF_SUBSCRIPTION = '?agreedByParty%5B%3F%28%40.role%3D%3D%27product%27%29%5D.id=';
const OF_PERSON = '?agreedByParty%5B%3F%28%40.role%3D%3D%27personalAccount%27%29%5D.id=';

const readProfiles = (filter: string) => (id: string) =>
  callApiOrMock<PrivacyProfile[]>(
    `${privacyProfile}${filter}${encodeURIComponent(id)}`,
    mockPrivacyManagementProfile,
  );

export const getPrivacyManagementProfile = readProfiles(OF_SUBSCRIPTION);
export const getPrivacyProfilesForPA = readProfiles(OF_PERSON);

interface CharacteristicChange {
  /** The name of the characteristic. */
  key: string;
  value: unknown;
}

export const patchPrivacyManagementProfile = (profileId: string, changes: CharacteristicChange[]) =>
  BGWApiCall.patch<PrivacyProfile>({
    url: `${privacyProfile}/${profileId}`,
    body: changes.map(({ key, value }) => ({
      op: 'replace',
      path: `partyPrivacyProfileCharacteristic[?(@.name == '${key}')].value`,
      value,
    })),
  });
