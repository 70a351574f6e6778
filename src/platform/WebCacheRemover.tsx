import { useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { WebView as Page } from 'react-native-webview';

import { useRemovalMark } from './webPageData';

/** All web pages share one cache, and only a page can empty it: one that nobody sees does. */
export function WebCacheRemover() {
  const mark = useRemovalMark();
  const [lastMark, setLastMark] = useState(mark);
  const page = useRef<Page>(null);

  if (mark === lastMark) return null;
  return (
    <View style={unseen} aria-hidden>
      <Page
        key={mark}
        ref={page}
        source={{ html: '' }}
        onLoadEnd={() => {
          page.current?.clearCache?.(true);
          setLastMark(mark);
        }}
      />
    </View>
  );
}

const unseen: ViewStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  opacity: 0,
  pointerEvents: 'none',
};
