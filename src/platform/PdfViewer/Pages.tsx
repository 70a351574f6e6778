/*
 * Shows a PDF through react-native-pdf, which useLibrary loads; until then the view stays empty.
 * The document goes in as a data URI, and the library's reports come out through onReady and
 * onError.
 */
import { StyleSheet, View } from 'react-native';

import { useLibrary } from '../useLibrary';
import type { PagesProps } from './contract';

/**
 * Stands outside the component, so that useLibrary gets the same function at each render.
 */
const load = () => import('react-native-pdf');

const FIT_WIDTH = 0;

export function Pages({ base64, label, onReady, onError }: PagesProps) {
  const Pdf = useLibrary(load, onError)?.default;

  return (
    <View style={styles.pages} role="document" aria-label={label}>
      {Pdf && (
        <Pdf
          source={{ uri: `data:application/pdf;base64,${base64}` }}
          fitPolicy={FIT_WIDTH}
          trustAllCerts={false}
          renderActivityIndicator={() => <View />}
          onLoadComplete={onReady}
          onError={onError}
          style={styles.pages}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: 'transparent' } });
