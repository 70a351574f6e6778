/*
 * Plays the page at uri in a web view that stays on it: a request that would lead elsewhere is
 * refused and its address passed to openLinkingURL.
 */
import { WebView } from 'react-native-webview';

import { appId } from '../appInfo';
import { openLinkingURL } from '../openLinkingURL';
import type { PlayerPageProps } from './contract';

export const PlayerPage = ({ uri, label }: PlayerPageProps) => (
  <WebView
    // The service plays only for those who say who they are.
    source={{ uri, headers: { Referer: `https://${appId}` } }}
    accessibilityLabel={label}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    mediaPlaybackRequiresUserAction={false}
    scrollEnabled={false}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Frames inside the player load freely. A request that does not tell its frame counts as one
      // of the top frame.
      const staysInPlayer = url === uri || isTopFrame === false;
      if (!staysInPlayer) void openLinkingURL(url);
      return staysInPlayer;
    }}
  />
);
