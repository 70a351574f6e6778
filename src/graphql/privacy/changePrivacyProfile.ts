import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { Roles } from '@/core/session/userModel';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { getLaterWishes, setAtOperator } from '../client/setAtOperator';
import type {
  ChangePrivacyProfileMutation,
  ChangePrivacyProfileMutationVariables,
} from '../generated/operations';
import {
  noteConsents,
  profileQuery,
  readProfile,
  valuesOf,
  type Consent,
  type Party,
  type ProfileAnswer,
  type ProfileValues,
} from './partyPrivacyProfiles';

const CHANGE_PRIVACY_PROFILE_MUTATION = gql<
  ChangePrivacyProfileMutation,
  ChangePrivacyProfileMutationVariables
>`
  mutation ChangePrivacyProfileConsents(
    $caNumber: String
    $consents: [TMF644Consent!]!
    $serviceNumber: String
  ) {
    changePrivacyProfileConsents(
      caNumber: $caNumber
      consents: $consents
      serviceNumber: $serviceNumber
    ) {
      status
    }
  }
`;

export interface ConsentChange {
  party: Party;
  consents: Consent[];
}

class RefusalError extends Error {
  override name = 'RefusalError';
}

/** Whether the operator has said no; after another try any answer of the gateway's counts as that. */
export function isRefusal(error: unknown, isRepeated = false) {
  const { response } = error as { response?: { errors?: unknown } };
  return error instanceof RefusalError || Boolean(isRepeated ? response : response?.errors);
}

async function send(party: Party, values: ProfileValues) {
  const consents = Object.entries(values).map(([name, value]) => ({ name, value: value === true }));
  const answer = await postQuery(CHANGE_PRIVACY_PROFILE_MUTATION, {
    ...(party.role === Roles.OWNING_ACCOUNT
      ? { caNumber: `CA:${party.id}` }
      : { serviceNumber: `SN:${party.id}` }),
    consents,
  });
  if (answer.changePrivacyProfileConsents?.status !== 'Accepted') {
    throw new RefusalError(JSON.stringify(answer));
  }
  await noteConsents(party, consents);
}

/** The wishes that have gone out with an earlier one. */
const takenAlong = new WeakSet<ProfileValues>();

/**
 * Gives or withdraws consents. Rejects unless the operator then holds them so. What waits behind a
 * call goes out together, so that little is lost with a page that is closed.
 */
export function changeConsents(
  { party, consents }: ConsentChange,
  { isOneOfMany = false, isRepeated = false } = {},
) {
  const query = profileQuery(party);
  const wish = valuesOf(consents);
  /** The same consents, as they are wished by the time of the call. */
  let latest = wish;

  function isSet(answer: ProfileAnswer) {
    const held = readProfile(answer) ?? {};
    return Object.entries(latest).every(([name, value]) => (held[name] === true) === value);
  }

  return setAtOperator({
    ...query,
    wish,
    isOneOfMany,
    isSet,
    async send() {
      if (takenAlong.has(wish) || (isRepeated && isSet(await queryClient.query(query)))) return;
      const later = getLaterWishes(query.queryKey, wish);
      const all: ProfileValues = Object.assign({}, wish, ...later);
      latest = Object.fromEntries(Object.keys(wish).map((name) => [name, all[name]]));
      try {
        await send(party, all);
        for (const other of later) takenAlong.add(other);
      } catch (error) {
        // The operator takes all or none, so the others must not pay for one that it refuses.
        if (later.length === 0 || !isRefusal(error)) throw error;
        await send(party, latest);
      }
    },
  });
}

const showFailure = () =>
  showAlert(
    Translator.translate('consent_change_error_title'),
    Translator.translate('consent_change_error_description'),
  );

/** For a failed change that no screen tells of. */
export function tellOfFailure(error: unknown) {
  LoggerManager.error(ErrorTypesEnum.API_ERROR, 'marketing consents', error);
  modalAdapter.sayLater(showFailure);
}
