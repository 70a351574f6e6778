/*
 * Pins down how the chat's protocol helpers treat awkward input: clashing configuration keys,
 * broken outage texts, unknown placeholders, share codes and failures. The build configuration is
 * mocked, while the helpers themselves run for real on plain values.
 */
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { getBuildValue } from '@/platform/buildConfiguration';
import { pimoUrlParser, resolveOutageText, transformRecordToConfiguration } from './configuration';
import { handleErrorMessage } from './errorRecord';
import { createMetadata } from './metadata';
import { Channel } from './records';

// Jest lifts this call above the imports, so the helpers load with the mocks, which return
// undefined until a case sets a value.
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildValue: jest.fn(),
  getBuildUrl: jest.fn(),
}));

// Where a key and a path below it clash, the later one wins, so the same two keys give different
// results in the two orders.
it.each([
  [{ 'a.b': '1', 'a.c.d': '2' }, { a: { b: '1', c: { d: '2' } } }],
  [{ a: '1', 'a.b': '2' }, { a: { b: '2' } }],
  [{ 'a.b': '2', a: '1' }, { a: '1' }],
])('expands the configuration %j', (record, expanded) => {
  expect(transformRecordToConfiguration(record)).toEqual(expanded);
});

it('lets no key of the configuration reach other objects', () => {
  // Followed blindly, either path would end at Object.prototype, and the fresh object below would
  // then inherit `isOpen`.
  transformRecordToConfiguration({ '__proto__.isOpen': '1', 'constructor.prototype.isOpen': '1' });
  expect({}).not.toHaveProperty('isOpen');
});

// An empty text, JSON that breaks off, and valid JSON that holds a string instead of a list.
it.each(['', '[{', '"a text"'])('takes %j for no outage', (app) => {
  expect(resolveOutageText({ texts: { outage: { app } } })).toBeUndefined();
});

it('puts in only the addresses that the configuration names', () => {
  expect(pimoUrlParser('{{shop}} {{other}}', { shop: 'https://a.example' })).toBe(
    'https://a.example {{other}}',
  );
});

it('sends a share code as a login, and keeps it out of the log', () => {
  expect(createMetadata({ channel: Channel.QMA, sharedCode: '' }).actions).toEqual([]);
  const metadata = createMetadata({ channel: Channel.QMA, kridSharedCode: 'secret-code' });
  expect(metadata.actions[0]?.input).toEqual({
    kridSharedCode: 'secret-code',
    sessionEvent: 'login',
  });
  // Indented JSON has a space after each colon, so the masking has to cope with that spacing too.
  expect(hideSecrets(JSON.stringify(metadata, null, 4))).not.toContain('secret-code');
});

it.each([
  ['a test build', 'dev', new Error('Wrong format'), true],
  ['a test build, of a mere text', 'dev', 'Wrong format', false],
  ['a production build', undefined, new Error('Wrong format'), false],
])('tells the details of a failure, or not, in %s', (_, environment, failure, isTold) => {
  jest.mocked(getBuildValue).mockReturnValue(environment);
  expect(JSON.stringify(handleErrorMessage(failure)).includes('Wrong format')).toBe(isTold);
});
