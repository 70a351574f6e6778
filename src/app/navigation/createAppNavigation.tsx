import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import type { ComponentProps, Ref } from 'react';

import { TealiumObserver } from '../pending';
import { StackNavigator } from './StackNavigator';

type ContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'children' | 'ref'> & {
  ref?: Ref<NavigationContainerRef<ParamListBase>>;
};

/** The navigation container around the app's one stack. */
export const createAppNavigation = () =>
  function AppNavigation(props: ContainerProps) {
    return (
      <NavigationContainer<ParamListBase> {...props}>
        <StackNavigator />
        <TealiumObserver />
      </NavigationContainer>
    );
  };
