/*
 * Draws the overlay's top bar, with an optional back button, the caller's content and a close
 * button wired to the `onDismiss` of the overlay's context.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OverlayButton } from '../OverlayFrame/OverlayButton';
import { testIds } from '../testIds';
import { useOverlayProps } from './context';

/**
 * Without `onBackPress` there is no back button, and the content sits at the end beside the close
 * button.
 */
export function Header({ onBackPress, children }: PropsWithChildren<{ onBackPress?: () => void }>) {
  // Needs the overlay's context, so the header belongs inside `PrivacyPermissionsOverlay`.
  const { onDismiss } = useOverlayProps();
  return (
    <View style={[styles.header, onBackPress && styles.spread]} testID={testIds.PPOHeaderSAV}>
      {onBackPress && (
        <OverlayButton
          kind="back"
          onPress={onBackPress}
          testID={testIds.PPOBackButton}
          iconTestID={testIds.PPOHeaderIcon}
        />
      )}
      {children}
      <OverlayButton
        kind="close"
        onPress={onDismiss}
        testID={testIds.PPOXIconTWF}
        iconTestID={testIds.PPOXIcon}
      />
    </View>
  );
}

/**
 * `spread` overrides `flex-end`, pushing back and close to opposite edges.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    marginTop: 16.6,
    marginBottom: 51,
  },
  spread: { justifyContent: 'space-between', alignItems: 'center' },
});
