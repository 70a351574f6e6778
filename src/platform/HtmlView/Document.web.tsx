import { useEffect, useEffectEvent, useState } from 'react';

import type { DocumentProps } from './contract';

/**
 * Without "allow-scripts" nothing in the frame runs, so the app may look into it for pressed links.
 * Safari keeps presses in such a frame to itself, and opens the link in a new tab.
 */
const permissions = 'allow-same-origin allow-popups allow-popups-to-escape-sandbox';

export function Document({ page, label, onLink }: DocumentProps) {
  const [content, setContent] = useState<Document | null>(null);

  const follow = useEffectEvent((event: MouseEvent) => {
    const href = (event.target as Element).closest('a[href]')?.getAttribute('href');
    if (!href) return;
    event.preventDefault();
    if (href.startsWith('#')) content?.getElementById(href.slice(1))?.scrollIntoView();
    else onLink(new URL(href, window.location.href).href);
  });

  useEffect(() => {
    const listener = (event: MouseEvent) => follow(event);
    content?.addEventListener('click', listener);
    return () => content?.removeEventListener('click', listener);
  }, [content]);

  return (
    <iframe
      // A new text in the same frame would add to the history of the app's own page.
      key={page}
      title={label}
      sandbox={permissions}
      srcDoc={page}
      onLoad={({ currentTarget }) => setContent(currentTarget.contentDocument)}
      style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
    />
  );
}
