/*
 * Checks what is cleared away after web pages and viewed documents. An array plays the cookie jar
 * and a set of names plays the cache directory, so the first and last tests compare what is left
 * in them, while the middle one looks at the cookie handed back to the jar.
 */
import jar from '@preeternal/react-native-cookie-manager';
import { Paths } from 'expo-file-system';

import { removeViewedDocuments } from './viewedDocuments';
import { removeWebViewCookies, whenCookiesAreBack } from './webViewCookies';

jest.mock('expo-file-system', () => ({ Paths: { cache: { list: jest.fn() } } }));

it("removes the cookies of web pages, and has the services' own back before their next call", async () => {
  const login = { name: 'identity', value: '1', path: '/identity', httpOnly: true };
  let cookies = [login, { name: 'visit', value: '2', path: '/', httpOnly: true }];
  jest.mocked(jar.get).mockImplementation(async (address) => {
    // Matches by path prefix: /identity gets both cookies, the root only "visit".
    const sent = cookies.filter(({ path }) => new URL(address).pathname.startsWith(path));
    return Object.fromEntries(sent.map((one) => [one.name, { ...one, domain: 'korimo.test' }]));
  });
  // The assignment empties the jar, and since an empty array is truthy the answer is true.
  jest.mocked(jar.clearAllStores).mockImplementation(async () => Boolean((cookies = [])));
  jest.mocked(jar.set).mockImplementation(async (_, one) => Boolean(cookies.push(one as never)));

  // Not awaited, so the next line alone has to hold until the cookies are back.
  void removeWebViewCookies(['https://korimo.test/identity', '']);
  await whenCookiesAreBack();
  expect(cookies).toEqual([login]);
});

it("keeps a service's cookie to the service where an old Android tells no path", async () => {
  const told = { name: 'identity', value: '1', path: null, domain: null } as never;
  jest
    .mocked(jar.get)
    .mockImplementation(
      async (address) => (address.endsWith('/') ? {} : { identity: told }) as never,
    );

  await removeWebViewCookies(['https://korimo.test/identity']);
  // The jar told a null path, so this one can only come from the service's address.
  expect(jest.mocked(jar.set).mock.lastCall?.[1]).toMatchObject({ path: '/identity' });
});

it('removes viewed and shared documents from the cache, and nothing else', async () => {
  const names = new Set(['5d41.pdf', 'shared', 'font.ttf']);
  // Deleting an entry takes its name out of the set.
  const entries = [...names].map((name) => ({ name, delete: () => names.delete(name) }));
  jest.mocked(Paths.cache.list).mockReturnValue(entries as never);
  await removeViewedDocuments();
  expect([...names]).toEqual(['font.ttf']);
});
