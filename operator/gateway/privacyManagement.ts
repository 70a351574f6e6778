import { createHash } from 'node:crypto';

import { json, refuse } from '../http/messages';
import type { Route } from '../http/routes';
import type { Operator } from '../state/operator';
import { sameEmail } from '../state/people';
import { readCaller } from './caller';

/** The name under which the push service knows a person. */
const pushContact = (email: string) =>
  createHash('sha256').update(email.toLowerCase()).digest('hex').toUpperCase();

export const privacyManagementRoutes = (operator: Operator): Route[] => [
  {
    method: 'GET',
    path: '/gateway/tmf-api/privacyManagement/v4/partyPrivacyProfile',
    operation: 'getPrivacyProfile',
    answer: (request) => {
      const { person } = readCaller(operator, request);
      const id = request.url.searchParams.get("agreedByParty[?(@.role=='personalAccount')].id");
      if (!id || !sameEmail(id, person.email)) {
        throw refuse(404, 'unknownParty', 'There is no such person for this login.');
      }
      return json([
        {
          id: `PA:${id}`,
          agreedByParty: { id, role: 'personalAccount', '@type': 'RelatedParty' },
          partyPrivacyProfileCharacteristic: [
            {
              name: '51',
              privacyUsagePurpose: 'ACR',
              valueType: 'string',
              value: pushContact(person.email),
              '@type': 'PartyPrivacyProfileCharacteristic',
            },
          ],
          '@type': 'PartyPrivacyProfile',
        },
      ]);
    },
  },
];
