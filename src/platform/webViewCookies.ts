let removing = Promise.resolve();

async function removeAllBut(services: string[]) {
  const { default: jar } = await import('@preeternal/react-native-cookie-manager');

  async function ownCookies(address: string) {
    const { origin, hostname, pathname } = new URL(address);
    // A service that shares its host with the website is sent the website's cookies too.
    const others = pathname === '/' ? {} : await jar.get(`${origin}/`);
    return Object.values(await jar.get(address))
      .filter(({ name }) => !(name in others))
      .map(({ domain, path, ...cookie }) => ({
        address,
        cookie: {
          ...cookie,
          // An old Android answers null for all but the name and the value.
          path: path ?? pathname,
          // Given its host as its domain, it would not be the cookie that the service replaces.
          ...(domain && domain !== hostname && { domain }),
        },
      }));
  }

  const kept = await Promise.all(services.map((address) => ownCookies(address).catch(() => [])));
  await jar.clearAllStores();
  await Promise.all(kept.flat().map(({ address, cookie }) => jar.set(address, cookie)));
}

/**
 * Ends every login that a page inside the app has left on this phone.
 *
 * @param services the addresses of the app's own calls, whose cookies lie in the same jar and stay
 */
export function removeWebViewCookies(services: string[]) {
  const removal = removing.then(() => removeAllBut(services));
  removing = removal.catch(() => {});
  return removal;
}

/** The jar can only be emptied as a whole, so a call that needs its cookie waits until it is back. */
export const whenCookiesAreBack = () => removing;
