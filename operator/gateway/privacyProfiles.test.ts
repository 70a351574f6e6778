/*
 * Checks who may change which consents, through the REST patch and through GraphQL. Every test
 * runs against an operator started just for it. logIn opens both ways in for the same person and
 * returns helpers, so a change made on one side can be read back on the other.
 */
import { type TestOperator, startForTest } from '../testing';

/**
 * The helpers read this variable when they are called, so logIn works only inside a test, after
 * beforeEach has set it.
 */
let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

const PATH = '/gateway/tmf-api/privacyManagement/v4/partyPrivacyProfile';
/**
 * Has to keep the exact spelling that the route's pattern expects, down to the spaces around the
 * equals signs.
 */
const valuePath = (name: string) =>
  `partyPrivacyProfileCharacteristic[?(@.name == '${name}')].value`;
const replace = (name: string, value: unknown) => ({ op: 'replace', path: valuePath(name), value });

async function logIn(email: string) {
  const { headers } = await operator.logIn(email);
  const ask = await operator.logInToAsk(email);
  return {
    // Takes the profile id with its prefix, such as "SN:420609100701", and returns the bare
    // status, so that refusals can be compared as well.
    patch: async (profileId: string, ...changes: object[]) => {
      const response = await operator.call(`${PATH}/${profileId}`, {
        method: 'PATCH',
        headers: { ...headers, 'Content-Type': 'application/json-patch+json' },
        body: JSON.stringify(changes),
      });
      return response.status;
    },
    // The party is given by either caNumber or serviceNumber. A refusal rejects the promise rather
    // than returning a status.
    change: async (party: object, name: string, value = true) => {
      const { changePrivacyProfileConsents } = await ask(
        `mutation($caNumber: String, $serviceNumber: String, $consents: [TMF644Consent!]!) {
          changePrivacyProfileConsents(
            caNumber: $caNumber, serviceNumber: $serviceNumber, consents: $consents
          ) { status }
        }`,
        { ...party, consents: [{ name, value }] },
      );
      return changePrivacyProfileConsents.status;
    },
    // Takes the id without the prefix, unlike patch.
    consents: async (role: string, id: string) => {
      const { getPartyPrivacyProfiles } = await ask(
        `query($role: String, $id: String) {
          getPartyPrivacyProfiles(query: { relatedParty: { role: $role, id: $id } }) {
            partyPrivacyProfileCharacteristic { name value privacyUsagePurpose }
          }
        }`,
        { role, id },
      );
      const [{ partyPrivacyProfileCharacteristic: list }] = getPartyPrivacyProfiles;
      // Drops the pseudonyms, which have another purpose, and folds the rest into one object, such
      // as { SubTNPS: true }, for toEqual.
      return Object.fromEntries(
        list
          .filter((entry: any) => entry.privacyUsagePurpose === 'consent')
          .map((entry: any) => [entry.name, entry.value]),
      );
    },
  };
}

test('a patch changes all that it names, or nothing when a part of it makes no sense', async () => {
  const { patch, consents } = await logIn('eva.polakova@example.com');
  const line = 'SN:420609100701';
  const sound = replace('SubTNPS', true);
  // In turn: a value that is no boolean, the name of a pseudonym, a consent that belongs to
  // accounts and not to lines, an operation other than replace, and a path that leads to no
  // consent.
  for (const wrong of [
    replace('SubTNPS', 'yes'),
    replace('0', 'another visitor'),
    replace('CAKRCommercialCommunication', true),
    { ...sound, op: 'remove' },
    { op: 'replace', path: 'id', value: true },
  ]) {
    // The sound change goes first, so a patch applied piece by piece would leave SubTNPS behind
    // and fail the comparison below.
    expect(await patch(line, sound, wrong)).toBe(400);
  }
  const before = { SubPersonalIdentification: true };
  expect(await consents('product', '420609100701')).toEqual(before);
  // The consent from before must survive, since a patch merges into what is stored.
  expect(await patch(line, sound, replace('SubKROperData', false))).toBe(200);
  expect(await consents('product', '420609100701')).toEqual({
    ...before,
    SubTNPS: true,
    SubKROperData: false,
  });
});

test('whoever has one line reaches the consents of that line alone', async () => {
  const { patch, change, consents } = await logIn('radek.benda@example.com');
  const offers = 'SubKRCommercialCommunication';
  expect(await change({ serviceNumber: 'SN:420609601005' }, offers)).toBe('Accepted');
  expect(await consents('product', '420609601005')).toEqual({ [offers]: true });

  // The other line and the account above it must look unknown, not forbidden. toThrow looks for
  // this text anywhere in the message.
  const unknown = 'There is no such party';
  await expect(consents('product', '420609601006')).rejects.toThrow(unknown);
  await expect(consents('owningAccount', '1000601')).rejects.toThrow(unknown);
  await expect(change({ serviceNumber: 'SN:420609601006' }, offers)).rejects.toThrow(unknown);
  await expect(change({ caNumber: 'CA:1000601' }, 'CAKRCommercialCommunication')).rejects.toThrow(
    unknown,
  );
  // The REST side must turn the same line away, here with a status.
  expect(await patch('SN:420609601006', replace(offers, true))).toBe(404);
});
