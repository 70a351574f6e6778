import { useEffect } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useThemeColors } from '@/core/theme';
import { FailureView } from '@/core/ui/QueryView/stateViews';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { removeOpeningPicture } from '@/platform/openingPicture';

/** It brings the frame of all screens with it, which the first screen does not need. */
const DetailedErrorScreen = loadLater(
  async () => ({
    default: (await import('@/core/ui/ErrorScreen/DetailedErrorScreen')).DetailedErrorScreen,
  }),
  {
    failure: (_, { onRetryPress }) => (
      <FailureView description="error_check_connection" onRetry={() => onRetryPress?.()} />
    ),
  },
);

/** What the user sees of an app that failed to render. Nothing around it offers theme or modals. */
export function ErrorBoundaryFallback({ onRetry }: { onRetry: () => void }) {
  const { backgroundColor } = useThemeColors();
  // The splash, which usually takes the picture away, may never have been drawn.
  useEffect(removeOpeningPicture, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <View style={{ flex: 1, backgroundColor }}>
        <DetailedErrorScreen onRetryPress={onRetry} />
      </View>
    </SafeAreaProvider>
  );
}
