/*
 * Reads and patches the privacy profile of one party. Both routes search only the parties that the
 * caller reaches, so a profile beyond that reach gets the same 404 as one that does not exist. A
 * patch is reduced to pairs of name and value, and changeConsents then takes all of them or none.
 */
import { type Request, json, readJson, refuse } from '../http/messages';
import type { Route } from '../http/routes';
import type { Operator } from '../state/operator';
import { readCaller } from './caller';
import { type Party, changeConsents, describeProfile, partiesOf } from './privacyProfiles';

const PATH = '/gateway/tmf-api/privacyManagement/v4/partyPrivacyProfile';

/**
 * Captures the name of the consent from the filter in the path. The anchors keep out paths to
 * other fields, such as "id".
 */
const CONSENT = /^partyPrivacyProfileCharacteristic\[\?\(@\.name == '(\w+)'\)\]\.value$/;

/** The consents that a patch replaces; what it cannot mean has no name. */
function readChanges(request: Request) {
  // Without a body readJson returns an object, which the next line refuses because it is not a
  // list.
  const patch = readJson(request, 'application/json-patch+json');
  if (!Array.isArray(patch)) throw refuse(400, 'invalidPatch', 'A list of changes is expected.');
  return patch.map((change) => ({
    name: (change?.op === 'replace' && CONSENT.exec(change.path)?.[1]) || '',
    value: change?.value,
  }));
}

export const privacyManagementRoutes = (operator: Operator): Route[] => {
  const findParty = (request: Request, isWanted: (party: Party) => boolean) => {
    const party = partiesOf(readCaller(operator, request)).find(isWanted);
    if (!party) throw refuse(404, 'unknownParty', 'There is no such party for this login.');
    return party;
  };

  return [
    {
      method: 'GET',
      path: PATH,
      operation: 'getPrivacyProfile',
      answer: (request) => {
        const { searchParams } = request.url;
        // The role is part of the parameter's name, so the name is built anew for each party, and
        // both role and id must fit.
        const party = findParty(
          request,
          ({ role, id }) => searchParams.get(`agreedByParty[?(@.role=='${role}')].id`) === id,
        );
        return json([describeProfile(party, '@type')]);
      },
    },
    {
      method: 'PATCH',
      path: `${PATH}/:id`,
      operation: 'patchPrivacyProfile',
      answer: (request) => {
        const party = findParty(request, ({ profileId }) => profileId === request.params.id);
        // The party is looked up first, so an unknown id gives 404 whatever the body holds. An
        // empty list of changes passes and alters nothing.
        if (!changeConsents(party, readChanges(request))) {
          throw refuse(400, 'invalidPatch', 'Only the consents of this party can be changed.');
        }
        return json(describeProfile(party, '@type'));
      },
    },
  ];
};
