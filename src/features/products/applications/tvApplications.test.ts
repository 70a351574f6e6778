/*
 * Checks which partners a tariff and its add-ons switch on, and which links fit a language and a
 * platform. The mocked build constants give the Android link a known application id.
 */
import {
  enableHBOCard,
  enableVoyoCard,
  getKRTVStoreLink,
  getServiceLink,
  Service,
} from './tvApplications';

jest.mock('expo-constants', () => ({
  expoConfig: { extra: { build: { tvGooglePlayId: 'cz.korimo.tv' } } },
}));

// The first row leaves the add-ons undefined, which the default turns into an empty list; the
// tariff alone then brings HBO.
test.each([
  ['Lirova', undefined, true, false],
  ['Tovena', [{ value: 'HPO' }], true, true],
  ['Tovena', [], false, true],
])('%s with %j has HBO: %s, Voyo: %s', (tariff, addOns, hbo, voyo) => {
  expect([enableHBOCard(tariff, addOns), enableVoyoCard(tariff)]).toEqual([hbo, voyo]);
});

test('the links fit the language and the phone', () => {
  expect(getServiceLink('en', Service.HBO)).toMatch(/\/cz\/en$/);
  expect(getServiceLink('cs', Service.HBO)).toMatch(/\/cz\/cs$/);
  expect(getKRTVStoreLink('ios')).toMatch(/^itms-apps:\/\/apps/);
  expect(getKRTVStoreLink('android')).toBe('market://details?id=cz.korimo.tv&hl=cs');
  expect(getKRTVStoreLink('web')).toMatch(/^https:/);
});
