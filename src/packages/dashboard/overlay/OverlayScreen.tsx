import { useEffect } from 'react';
import { AppState, Platform, StyleSheet, View } from 'react-native';

import { OverlayContent, type OverlayContentProps } from './OverlayContent';

interface OverlayScreenProps extends OverlayContentProps {
  visible?: boolean;
  /** On Android: called whenever the app's window gets the focus, shown or not. */
  onFocus?: () => void;
}

/** Covers its parent with a message, inside the same window. */
export function OverlayScreen({ visible, onFocus, ...content }: OverlayScreenProps) {
  useEffect(() => {
    if (Platform.OS !== 'android' || !onFocus) return undefined;
    const subscription = AppState.addEventListener('focus', () => onFocus());
    return () => subscription.remove();
  }, [onFocus]);

  if (!visible) return null;
  return (
    <View style={styles.layer} testID="overlayScreenView">
      <OverlayContent {...content} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 10, elevation: 5 },
});
