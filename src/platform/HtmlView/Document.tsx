import { WebView } from 'react-native-webview';

import type { DocumentProps } from './contract';

/** Of two targets the first one counts. Only a link within the text stays in its window. */
const inNewWindows = (page: string) =>
  page.replace(/<a(rea)?\s[^>]*/gi, (tag) => {
    const target = /\shref\s*=\s*["']?#/i.test(tag) ? '_self' : '_blank';
    return tag.replace(/\s/, ` target="${target}" `);
  });

export const Document = ({ page, label, onLink }: DocumentProps) => (
  <WebView
    source={{ html: inNewWindows(page) }}
    accessibilityLabel={label}
    javaScriptEnabled={false}
    // Whatever is not listed would be handed to the system without a question.
    originWhitelist={['*']}
    // A page can lead elsewhere by itself, but without a script only a press opens a window.
    onOpenWindow={({ nativeEvent }) => onLink(nativeEvent.targetUrl)}
    onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:blank')}
  />
);
