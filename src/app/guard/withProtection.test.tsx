/*
 * Drives a screen wrapped by withProtection through a stack navigator and the app's store, and
 * checks where the user ends up as the login comes and goes. openApp hands the navigator to
 * navigationAdapter, and the tests then move about through that adapter. The store outlives each
 * test, so beforeEach resets the sign-out flag and the login before it draws the app.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { UserAssetType } from '@/core/session/userModel';
import { deleteData, saveUser, setIsSigningOut } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { withProtection } from './withProtection';

// Jest lifts these calls above the imports, so the guard already gets components that draw
// nothing, and the login alone decides what the tests see.
jest.mock('@/features/dashboard/guards/BlockQMAUsers', () => () => null);
jest.mock('@/features/onboarding/agreements/AgreementPrompts', () => () => null);

loginHolder.lapse = () => void store.dispatch(deleteData());

const Stack = createStackNavigator();
/**
 * Counts the draws of the wrapped screen: a draw that lasted only a moment would be missed by
 * looking at the final text.
 */
const drawn = jest.fn();

const Bills = withProtection(() => {
  drawn();
  return <Text>Your bills</Text>;
}, 'BillingScreenSecond');
/**
 * The first key is where the app opens, because the navigator gets no initialRouteName.
 */
const screens = {
  QMA12PreLoginScreen: () => <Text>Welcome</Text>,
  LoginByEmailScreen: () => <Text>Log in</Text>,
  BillingScreenSecond: Bills,
};

const logIn = (assetType = UserAssetType.GOLD_MFA_KRID) =>
  store.dispatch(
    saveUser({
      access_token: 'token',
      user_info: { sub: 'eva', userAssets: [{ id: '', entityType: 'session', assetType }] },
    }),
  );

const openApp = () =>
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={(navigator) => {
          // React passes null here on unmount, so the adapter doesn't keep the navigator of a
          // finished test.
          navigationAdapter.navigator = navigator;
        }}
      >
        <Stack.Navigator>
          {Object.entries(screens).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
const openBills = () =>
  act(async () => navigationAdapter.navigate('BillingScreenSecond', { ba: '7' }));
const stack = () => navigationAdapter.navigator?.getRootState()?.routes.map(({ name }) => name);
const current = () => navigationAdapter.navigator?.getCurrentRoute();

/**
 * The inner params are those of the bills, so the account '7' survives the detour through the
 * login.
 */
const loginForBills = {
  name: 'LoginByEmailScreen',
  params: { signingSuccessfulRoute: 'BillingScreenSecond', params: { ba: '7' } },
};

beforeEach(() => {
  drawn.mockClear();
  store.dispatch(setIsSigningOut(false));
  store.dispatch(deleteData());
  openApp();
});

it.each([
  ['nobody is', () => undefined],
  ['a user is, but not securely enough', () => logIn(UserAssetType.SILVER_MFA)],
])('asks for the login first while %s logged in, and remembers the way', async (_, prepare) => {
  prepare();
  await openBills();
  expect(current()).toMatchObject(loginForBills);
  expect(drawn).not.toHaveBeenCalled();
  // With SILVER_MFA the store did hold a login before, so this shows that the guard's path also
  // empties one that is too weak.
  expect(store.getState().login.data).toBeNull();
});

it('asks for it again when the login ends, once the screen is in front', async () => {
  logIn();
  await openBills();
  expect(screen.getByText('Your bills')).toBeTruthy();

  // A push leaves the bills mounted underneath, so the login ends while the protected screen is
  // not in front, and nobody may be moved yet.
  await act(async () => navigationAdapter.push('QMA12PreLoginScreen', {}));
  await act(async () => void store.dispatch(deleteData()));
  expect(current()?.name).toBe('QMA12PreLoginScreen');

  await act(async () => navigationAdapter.goBack());
  expect(current()).toMatchObject(loginForBills);
  // One entry proves that the hidden screen did not add a login of its own before the user came
  // back to it.
  expect(stack()?.filter((name) => name === 'LoginByEmailScreen')).toHaveLength(1);
});

it('leaves it to the sign-out where that ends', async () => {
  logIn();
  await openBills();
  await act(async () => {
    // The flag has to be up before the login goes, or the guard would take this for a lapsed login
    // and navigate. The route then stays, but its content is gone.
    store.dispatch(setIsSigningOut());
    store.dispatch(deleteData());
  });
  expect(current()?.name).toBe('BillingScreenSecond');
  expect(screen.queryByText('Your bills')).toBeNull();
});
