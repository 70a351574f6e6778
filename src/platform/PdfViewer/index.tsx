/*
 * Lays the caller's loading content over the pages until their document is ready or has failed.
 * The state holds the base64 that reported last rather than a flag, so a new document brings the
 * loading content back at once, with nothing to reset.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PdfViewerProps } from './contract';
import { Pages } from './Pages';

/** The pages of a PDF document, one below the other. Fills its place and scrolls by itself. */
export function PdfViewer({ base64, label, loading, onError, style, testID }: PdfViewerProps) {
  const [settled, setSettled] = useState<string>();

  return (
    <View style={[styles.viewer, style]} testID={testID}>
      <Pages
        base64={base64}
        label={label}
        onReady={() => setSettled(base64)}
        onError={(error) => {
          // A failure ends the loading too, or its content would stay for good.
          setSettled(base64);
          onError?.(error);
        }}
      />
      {settled !== base64 && <View style={styles.loading}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, alignSelf: 'stretch' },
  loading: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
