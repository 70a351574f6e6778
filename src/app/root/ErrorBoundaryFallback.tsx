import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { DetailedErrorScreen } from '@/core/ui/ErrorScreen/DetailedErrorScreen';
import { removeOpeningPicture } from '@/platform/openingPicture';

/** What the user sees of an app that failed to render. Nothing around it offers theme or modals. */
export function ErrorBoundaryFallback({ onRetry }: { onRetry: () => void }) {
  // The splash, which usually takes the picture away, may never have been drawn.
  useEffect(removeOpeningPicture, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <DetailedErrorScreen onRetryPress={onRetry} />
    </SafeAreaProvider>
  );
}
