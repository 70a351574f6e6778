import { WebView } from 'react-native-webview';

import type { DocumentProps } from './contract';

export const Document = ({ page, label, onLink }: DocumentProps) => (
  <WebView
    source={{ html: page }}
    accessibilityLabel={label}
    javaScriptEnabled={false}
    // Whatever is not listed would be handed to the system without a question.
    originWhitelist={['*']}
    onOpenWindow={({ nativeEvent }) => onLink(nativeEvent.targetUrl)}
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={({ url }) => {
      const isThisPage = url.startsWith('about:blank');
      if (!isThisPage) onLink(url);
      return isThisPage;
    }}
  />
);
