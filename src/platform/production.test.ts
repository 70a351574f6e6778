/*
 * Checks what a production build demands and how it behaves without its native parts. The names of
 * the needed settings are read from the error that buildConfiguration throws when it gets nothing
 * but the build type, and a complete environment is then built from them.
 */
import { buildConfiguration } from '../../buildConfiguration';
import { getCurrentRoamingCountry } from './mobileNetwork';
import { onNativePartMissing } from './nativePart';
import { pushService } from './pushService';
import { simManager } from './simManager';

// Jest hoists this above the imports, so the modules already find a production build while they
// load and call nativePart.
jest.mock('expo-constants', () => ({ expoConfig: { extra: { isProduction: true } } }));

/**
 * Gives the setting names found in the error's text, or an empty list when the configuration is
 * accepted.
 */
function lackedBy(env: Record<string, string>) {
  try {
    buildConfiguration(env);
    return [];
  } catch (error) {
    return String(error).match(/KORIMO_\w+/g) ?? [];
  }
}

describe('the settings of a production build', () => {
  const needed = lackedBy({ KORIMO_BUILD_TYPE: 'prod' });
  // The build type comes after the spread, so that "given" can never take its place.
  const complete = {
    ...Object.fromEntries(needed.map((name) => [name, 'given'])),
    KORIMO_BUILD_TYPE: 'prod',
  };

  // An unknown or empty type is held to the same demands as "prod".
  it.each(['prod', 'prodff', 'production', ''])('are asked for in the type "%s"', (type) => {
    expect(lackedBy({ KORIMO_BUILD_TYPE: type })).toEqual(
      expect.arrayContaining(['KORIMO_BGW_URL', 'KORIMO_KRIDSDK_ENVIRONMENT']),
    );
  });

  it('name only what is missing', () => {
    // A value of nothing but spaces counts as missing.
    expect(lackedBy({ ...complete, KORIMO_ORVIX_TOKEN: ' ' })).toEqual(['KORIMO_ORVIX_TOKEN']);
    expect(lackedBy({ KORIMO_BUILD_TYPE: 'stage' })).toEqual([]);
  });

  it('hold no local value', () => {
    // The set leaves only distinct values, so a built-in default for any setting would show up as
    // an extra member.
    expect(new Set(Object.values(buildConfiguration(complete)))).toEqual(
      new Set(['prod', 'given', '']),
    );
  });
});

it('a production build says which native parts it lacks, and pretends none', async () => {
  // The timers are faked before the listener is registered, so that runAllTimers also runs what
  // the registration schedules.
  jest.useFakeTimers();
  const report = jest.fn();
  onNativePartMissing(report);
  jest.runAllTimers();
  expect(report).toHaveBeenCalledWith('This build has no native part "SimManager".');
  expect(report).toHaveBeenCalledWith('This build has no native part "MobileNetwork".');

  expect(await getCurrentRoamingCountry()).toBeUndefined();
  expect(await simManager.isEsimSupported()).toBe(false);
  await expect(
    simManager.setupEsim({ address: '/esim', matchingId: '', iccid: '' }),
  ).rejects.toThrow('SimManager');
  expect(await pushService.getChannelId()).toBeNull();
});
