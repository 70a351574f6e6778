/*
 * Spies on the native SIM manager to check what activateESim hands over on each platform, and that
 * it answers false instead of throwing.
 */
import { Platform } from 'react-native';

import { simManager } from '@/platform/simManager';
import { activateESim } from './activateESim';

const setupEsim = jest.spyOn(simManager, 'setupEsim');
const profile = {
  matchingId: 'KORIMO-1',
  iccid: '8942',
  smdpfqdn: 'rsp.example.com',
  activationCode: '123456',
};
/**
 * What both platforms receive; only Android gets the confirmation code on top.
 */
const request = { address: 'rsp.example.com', matchingId: 'KORIMO-1', iccid: '8942' };

test.each([
  ['ios', request],
  ['android', { ...request, confirmationCode: '123456' }],
] as const)('a phone with %s is handed what it asks for', async (system, expected) => {
  const platform = jest.replaceProperty(Platform, 'OS', system);
  setupEsim.mockResolvedValueOnce(true);
  expect(await activateESim(profile)).toBe(true);
  expect(setupEsim).toHaveBeenLastCalledWith(expected);
  platform.restore();
});

test('a phone that fails, or is not asked for want of a code, has no eSIM', async () => {
  setupEsim.mockRejectedValueOnce(new Error('no'));
  expect(await activateESim(profile)).toBe(false);
  // Forgets the call made just above, which would otherwise fail the last expectation.
  setupEsim.mockClear();
  expect(await activateESim({ ...profile, activationCode: '' })).toBe(false);
  expect(setupEsim).not.toHaveBeenCalled();
});

test('no real eSIM can be fetched without the native part', async () => {
  // The one-time answers are used up, so the spy passes this call to the real simManager.
  expect(await activateESim(profile)).toBe(false);
});
