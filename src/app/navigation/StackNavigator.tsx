/*
 * Builds the app's one stack from the list of route names. Each name is looked up in `appScreens`,
 * wrapped by `coverable` and, unless it opts out, by `withProtection`. This happens once at
 * import, so the component types stay the same between renders; wrapping them during a render
 * would mount the screens anew and lose their state.
 */
import { useRoute } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { routeNames, type RouteName } from '@/core/navigation/routeNames';
import { draftOf } from '@/core/navigation/screenDrafts';
import { DraftContext } from '@/core/session/draft';
import { Colors } from '@/core/theme';
import { KeyboardWrapper } from '@/core/ui/forms/KeyboardWrapper';
import { withProtection } from '../guard/withProtection';
import { appScreens } from '../routes/appScreens';
import { Coverable } from './Coverable';

const Stack = createStackNavigator<Record<RouteName, object | undefined>>();

const commonOptions: StackNavigationOptions = {
  headerShown: false,
  headerStyle: { backgroundColor: Colors.background },
  gestureEnabled: false,
  presentation: 'transparentModal',
  // In a browser a screen would otherwise grow with its content, and its lists would not scroll.
  cardStyle: { flex: 1 },
};

function coverable(Screen: ComponentType, name: RouteName) {
  // The route's key differs for each entry in the stack, so the same screen opened twice asks for
  // two drafts.
  const Route = () => (
    <Coverable>
      <DraftContext value={draftOf(useRoute().key)}>
        <Screen />
      </DraftContext>
    </Coverable>
  );
  Route.displayName = name;
  return Route;
}

const screens = routeNames.map((name) => {
  // Protection is the default: a screen that says nothing about `authorized` is guarded, and only
  // an explicit `false` leaves it open.
  const { screen, authorized = true, navigationOptions } = appScreens[name];
  const route = coverable(screen, name);
  const component = authorized ? withProtection(route, name) : route;
  return <Stack.Screen key={name} name={name} component={component} options={navigationOptions} />;
});

export const StackNavigator = () => (
  <KeyboardWrapper>
    <Stack.Navigator initialRouteName="AppInitializerScreen" screenOptions={commonOptions}>
      {screens}
    </Stack.Navigator>
  </KeyboardWrapper>
);
