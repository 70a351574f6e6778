import { useState, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { createScrollSignal, ScrollSignalContext } from './WindowedList';

/** The scrolling body of a screen, which tells the long lists in it when it moves. */
export function ScrollingBody(
  props: Omit<ScrollViewProps, 'onScroll'> & { ref?: Ref<ScrollView> },
) {
  const [signal] = useState(createScrollSignal);
  return (
    <ScrollSignalContext value={signal}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        onScroll={signal.onScroll}
      />
    </ScrollSignalContext>
  );
}
