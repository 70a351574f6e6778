/*
 * Changes the password of a television service and unlinks devices from it. Both mutations first
 * go through requireTelevision, which refuses lines the caller can't use and lines of another
 * type, and then write straight to the line's own record.
 */
import { GraphQLError } from 'graphql';

import type {
  MutationupdateResourceChangePasswordArgs,
  MutationupdateResourceRemoveDeviceArgs,
} from '../../../src/graphql/generated/schema';
import { hashPassword } from '../../identity/credentials';
import type { Caller } from '../caller';
import { type Context, requireCaller } from './context';
import { requireLine } from './lines';
import { requireTogether } from './parties';

/**
 * Six to ten plain letters and digits with at least one letter: abc123 passes, 123456 has no
 * letter and abc12 is too short.
 */
const PASSWORD = /^(?=.*[A-Za-z])[A-Za-z0-9]{6,10}$/;
const DONE = { status: 'completed' };

function requireTelevision(caller: Caller, serviceNumber: string) {
  const service = requireLine(caller, serviceNumber);
  if (service.type !== 'tv') throw new GraphQLError('This service is no television.');
  return service;
}

export const televisionMutations = {
  updateResourceChangePassword: (
    _: unknown,
    { msisdn, owningAccount, newPassword }: MutationupdateResourceChangePasswordArgs,
    context: Context,
  ) => {
    const caller = requireCaller(context);
    const service = requireTelevision(caller, msisdn);
    // Compares the named account with the one behind the line's billing account, before anything
    // is written.
    requireTogether(caller.customer, { subscriber: msisdn, owningAccount });
    if (!PASSWORD.test(newPassword)) throw new GraphQLError('The password breaks the rules.');
    // Only the hash is kept on the line, so the rules must be tested on the plain text beforehand.
    service.passwordHash = hashPassword(newPassword);
    return DONE;
  },

  updateResourceRemoveDevice: (
    _: unknown,
    { msisdn, id }: MutationupdateResourceRemoveDeviceArgs,
    context: Context,
  ) => {
    const service = requireTelevision(requireCaller(context), msisdn);
    // Without this test the filter below would change nothing and the call would still report
    // completed.
    if (!service.devices.some((device) => device.id === id)) {
      throw new GraphQLError('No such device is linked to this service.');
    }
    service.devices = service.devices.filter((device) => device.id !== id);
    return DONE;
  },
};
