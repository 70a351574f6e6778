import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ErrorScreen } from '@/core/ui/ErrorScreen/ErrorScreen';
import { loadLater } from '@/packages/foundation/services/loadLater';

function ScreenNotLoaded({ onRetry }: { onRetry: () => void }) {
  const hasWayBack = useNavigation().canGoBack();
  return (
    <ErrorScreen
      title="error_loading_content"
      description="error_check_connection"
      onRetryPress={onRetry}
      onClose={hasWayBack ? () => navigationAdapter.goBack() : undefined}
    />
  );
}

/** A screen whose code is loaded when it is first shown. */
export const loadScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => loadLater(load, { failure: (retry) => <ScreenNotLoaded onRetry={retry} /> });
