/*
 * Hands out an eSIM profile by finding the card with the requested iccid among all customers'
 * lines, comparing its codes and then installing it.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { json, readJson, refuse } from '../http/messages';
import type { Service } from '../http/routes';
import { installESim, profileCodes } from '../state/eSims';
import type { Operator } from '../state/operator';

/** Where a phone fetches the profile of its eSIM, with the codes that belong to it. */
export const profileServer = (operator: Operator, build: BuildConfiguration): Service => ({
  name: 'esim',
  routes: [
    {
      method: 'POST',
      path: '/esim',
      operation: 'installESim',
      answer: (request) => {
        const { iccid, matchingId, confirmationCode } = readJson(request);
        // The test pair from the build configuration succeeds without touching any customer, so it
        // can be fetched repeatedly.
        if (iccid === build.testEsimIccid && matchingId === build.testEsimMatchingId)
          return json({});
        const owned = operator.customers
          .flatMap((customer) => customer.products.map((line) => ({ customer, line })))
          .flatMap(({ customer, line }) =>
            [line.newSim, line.sim].map((card) => ({ customer, line, card })),
          )
          .find(({ card }) => card?.iccid === iccid);

        const codes = owned?.card && profileCodes(owned.card);
        // The confirmation code may be missing, but a wrong one is refused. Without a card, codes
        // is undefined and would equal a missing matchingId, so the card is checked separately
        // below.
        const isAllowed =
          matchingId === codes?.matchingId &&
          (confirmationCode === undefined || confirmationCode === codes?.activationCode);
        // installESim comes last because it acts on the customer's line; it must not run before
        // the codes match.
        if (!owned?.card || !isAllowed || !installESim(owned.customer, owned.line, owned.card)) {
          throw refuse(404, 'noProfile', 'There is no profile to fetch with these codes.');
        }
        return json({});
      },
    },
  ],
});
