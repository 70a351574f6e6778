const APP_LINK = /^#(tarvo:\/\/.*)/;

/**
 * In a browser a link follows the "#" of the page's address. It is taken off the address, so that
 * reloading the page does not follow it again and opening it a second time does.
 */
function takeLink() {
  const { hash, pathname, search } = window.location;
  const link = APP_LINK.exec(hash)?.[1] ?? null;
  if (link) window.history.replaceState(window.history.state, '', pathname + search);
  return link;
}

/** Does as if the link had been put into the address. */
export function followAppLink(link: string) {
  window.location.hash = link;
}

/** The link that started the app, if one did. */
export const getOpeningLink = async () => takeLink();

/** Calls back with every link that reaches the running app; returns how to stop that. */
export function onAppLink(callback: (link: string) => void) {
  const follow = () => {
    const link = takeLink();
    if (link) callback(link);
  };
  window.addEventListener('hashchange', follow);
  return () => window.removeEventListener('hashchange', follow);
}
