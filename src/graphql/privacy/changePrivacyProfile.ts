import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { Roles } from '@/core/session/userModel';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { setAtOperator } from '../client/setAtOperator';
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

/** Gives or withdraws consents. Rejects unless the operator then holds them so. */
export const changeConsents = ({ party, consents }: ConsentChange, isOneOfMany = false) =>
  setAtOperator({
    ...profileQuery(party),
    wish: valuesOf(consents),
    isOneOfMany,
    isSet(answer) {
      const held = readProfile(answer) ?? {};
      return consents.every(({ name, value }) => (held[name] === true) === value);
    },
    async send() {
      const answer = await postQuery(CHANGE_PRIVACY_PROFILE_MUTATION, {
        ...(party.role === Roles.OWNING_ACCOUNT
          ? { caNumber: `CA:${party.id}` }
          : { serviceNumber: `SN:${party.id}` }),
        consents,
      });
      if (answer.changePrivacyProfileConsents?.status !== 'Accepted') {
        throw new Error(JSON.stringify(answer));
      }
      await noteConsents(party, consents);
    },
  });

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
