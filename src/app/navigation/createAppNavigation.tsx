/*
 * Puts the navigation container around the stack and an observer beside it. The observer sits
 * inside the container, where navigation hooks work, and has its own error boundary, so that its
 * failure does not take the screens down. Call the factory once, outside rendering: each call
 * makes a new component type, and React would mount the whole stack again.
 */
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import type { ComponentProps, Ref } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { TealiumObserver } from '../observers/TealiumObserver';
import { ErrorBoundary } from '../root/ErrorBoundary';
import { tellTelemetryOfNavigator } from '../telemetry/telemetry';
import { StackNavigator } from './StackNavigator';

type ContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'children' | 'ref'> & {
  ref?: Ref<NavigationContainerRef<ParamListBase>>;
};

/**
 * Reads the adapter when called, since the navigator is stored there only once the container is
 * mounted.
 */
const onReady = () => tellTelemetryOfNavigator(navigationAdapter.navigator);

/** The routes have no names for people: `Coverable` takes the title from the screen. */
const documentTitle = { enabled: false };

/** The navigation container around the app's one stack. */
export const createAppNavigation = () =>
  function AppNavigation(props: ContainerProps) {
    return (
      <NavigationContainer<ParamListBase>
        onReady={onReady}
        documentTitle={documentTitle}
        {...props}
      >
        <StackNavigator />
        <ErrorBoundary isUnseen>
          <TealiumObserver />
        </ErrorBoundary>
      </NavigationContainer>
    );
  };
