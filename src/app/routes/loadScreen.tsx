/*
 * Wraps the import of a screen so that the user sees a spinner while it loads and, if it fails, a
 * message with a retry. Both states are drawn on the same ground, which takes its colour from the
 * theme and leaves room for the bottom bar. They use hooks of theme and navigation, so a wrapped
 * screen must be rendered inside both.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useBottomBarHeight } from '@/core/navigation/useBottomBarHeight';
import { useTheme } from '@/core/theme';
import { ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { loadLater } from '@/packages/foundation/services/loadLater';

/**
 * With `flexGrow` a short content can fill the whole height, while a long one, as with large
 * texts, still scrolls.
 */
function Ground({ children }: { children: ReactNode }) {
  const backgroundColor = useTheme().colors.backgroundColor;
  const paddingBottom = useBottomBarHeight();
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={{ flexGrow: 1, paddingBottom }}>
      {children}
    </ScrollView>
  );
}

/** Offline its icons don't come either, so the way back is a button with words on it. */
function ScreenNotLoaded({ onRetry }: { onRetry: () => void }) {
  // False on the first screen of the stack, where a button back would lead nowhere; then only the
  // retry is offered.
  const hasWayBack = useNavigation().canGoBack();
  return (
    <Ground>
      <FailureView description="error_check_connection" onRetry={onRetry}>
        {hasWayBack && (
          <ModalSecondaryButton
            title="button_go_back"
            onPress={() => navigationAdapter.goBack()}
            testKey="goBackButton"
          />
        )}
      </FailureView>
    </Ground>
  );
}

/**
 * Created once and shared by all screens. That works because it is only an element: the hooks in
 * `Ground` run when it is rendered, not here.
 */
const waiting = (
  <Ground>
    <LoadingView />
  </Ground>
);

/** A screen whose code is loaded when it is first shown. */
export const loadScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => loadLater(load, { waiting, failure: (retry) => <ScreenNotLoaded onRetry={retry} /> });
