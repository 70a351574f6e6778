// One screen with the libraries of the app: what an app of this kind cannot go below.
import '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import dayjs from 'dayjs';
import { registerRootComponent } from 'expo';
import { I18n } from 'i18n-js';
import { useForm } from 'react-hook-form';
import { Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Provider } from 'react-redux';
import { persistReducer } from 'redux-persist';
import { UnleashClient } from 'unleash-proxy-client';

/**
 * The store needs a reducer to start with; this state never changes, as there are no actions.
 */
const slice = createSlice({ name: 'floor', initialState: { ready: true }, reducers: {} });
const store = configureStore({ reducer: slice.reducer });
const queries = new QueryClient();
const texts = new I18n({ en: { hello: 'Hello' } });
const Stack = createStackNavigator();
/**
 * `Screen` shows the length of this list, so these imports count as used. A bundler may drop an
 * import that nothing uses, and the floor would then weigh less than its libraries.
 */
const libraries = [axios, UnleashClient, persistReducer];

/**
 * The bench waits for the test ID `firstScreen`, so the two names must change together.
 */
function Screen() {
  // Nothing reads the result; the call alone makes the library do its work on the first render.
  useForm();
  return (
    <View testID="firstScreen">
      <Text>{`${texts.t('hello')} ${dayjs().year()} ${libraries.length}`}</Text>
      <SvgXml xml='<svg viewBox="0 0 1 1"/>' width={1} height={1} />
    </View>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <QueryClientProvider client={queries}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Floor" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
));
