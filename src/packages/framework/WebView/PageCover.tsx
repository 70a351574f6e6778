import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useTheme } from '@/packages/foundation/themes';
import { OverlayButton } from '../OverlayFrame/OverlayButton';
import { testIds } from '../testIds';

interface PageCoverProps {
  /** It has the progress bar and the way out, which otherwise stand here. */
  hasHeader?: boolean;
  onClose?: () => void;
}

/** Lies over a web view that has nothing to show yet, which would be white in either theme. */
export const PageCover = ({ hasHeader, onClose }: PageCoverProps) => (
  <View
    style={[styles.cover, { backgroundColor: useTheme().colors.backgroundColor }]}
    testID={testIds.WebViewCover}
  >
    {!hasHeader && <LoadingSpinner />}
    {!hasHeader && onClose && (
      <View style={styles.close}>
        <OverlayButton kind="close" onPress={onClose} testID={testIds.WebViewTO} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, justifyContent: 'center' },
  close: { position: 'absolute', top: 16, right: 16 },
});
