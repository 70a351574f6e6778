import { callApiOrMock } from '../gateway/callApiOrMock';
import { getEndpointUrl } from '../gateway/url';

export interface PrivacyCharacteristic {
  name?: string;
  value?: unknown;
}

/** What somebody allows the operator to do, and the names that other services know them by. */
export interface PrivacyProfile {
  id?: string;
  partyPrivacyProfileCharacteristic?: PrivacyCharacteristic[];
}

const privacyProfile = getEndpointUrl('/tmf-api/privacyManagement/v4', '/partyPrivacyProfile');

/** The filter `agreedByParty[?(@.role=='personalAccount')].id`, as the gateway takes it. */
const OF_PERSON = '?agreedByParty%5B%3F%28%40.role%3D%3D%27personalAccount%27%29%5D.id=';

export const getPrivacyProfilesForPA = (personId: string) =>
  callApiOrMock<PrivacyProfile[]>(`${privacyProfile}${OF_PERSON}${encodeURIComponent(personId)}`);
