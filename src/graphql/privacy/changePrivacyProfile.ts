import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  ChangePrivacyProfileMutation,
  ChangePrivacyProfileMutationVariables,
} from '../generated/operations';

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

const MUTATION_KEY = 'changePrivacyProfileConsents';

const changeConsents = (variables: ChangePrivacyProfileMutationVariables) =>
  postQuery(CHANGE_PRIVACY_PROFILE_MUTATION, variables);

/** Gives or withdraws consents. They have changed only when the answer's status is "Accepted". */
export const useChangePrivacyProfile = () => useServerMutation(MUTATION_KEY, changeConsents);

/** The same for several parties at once. When one change fails, others may have been made. */
export const useChangePrivacyProfileForMultiple = () =>
  useServerMutation(MUTATION_KEY, (changes: ChangePrivacyProfileMutationVariables[]) =>
    Promise.all(changes.map(changeConsents)),
  );
