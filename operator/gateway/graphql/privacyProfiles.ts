/*
 * Shows the privacy profile of one of the caller's parties and changes its consents. Both go
 * through findParty, which searches only the parties derived from the caller, so a foreign id
 * looks the same as one that doesn't exist.
 */
import { GraphQLError } from 'graphql';

import type {
  MutationchangePrivacyProfileConsentsArgs,
  QuerygetPartyPrivacyProfilesArgs,
} from '../../../src/graphql/generated/schema';
import { type Party, changeConsents, describeProfile, partiesOf } from '../privacyProfiles';
import { type Context, requireCaller } from './context';

function findParty(context: Context, isWanted: (party: Party) => boolean) {
  const party = partiesOf(requireCaller(context)).find(isWanted);
  if (!party) throw new GraphQLError('There is no such party for this login.');
  return party;
}

export const privacyQueries = {
  getPartyPrivacyProfiles: (
    _: unknown,
    { query: { relatedParty } }: QuerygetPartyPrivacyProfilesArgs,
    context: Context,
  ) => {
    // Role and id must both match, as an id alone doesn't tell which kind of party is meant.
    const party = findParty(
      context,
      ({ role, id }) => role === relatedParty.role && id === relatedParty.id,
    );
    return [describeProfile(party, 'atType')];
  },
};

export const privacyMutations = {
  changePrivacyProfileConsents: (
    _: unknown,
    { caNumber, serviceNumber, consents }: MutationchangePrivacyProfileConsentsArgs,
    context: Context,
  ) => {
    // caNumber wins when both are given: serviceNumber is not tried after a caNumber that matches
    // nothing.
    const party = findParty(context, ({ profileId }) => profileId === (caNumber ?? serviceNumber));
    return { status: changeConsents(party, consents) ? 'Accepted' : 'Rejected' };
  },
};
