/*
 * Checks that pressing the current account does nothing, while pressing another reports it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SwitchAccount } from './SwitchAccount';

it('hands back the account that was chosen, which is never the current one', () => {
  const onAccountPress = jest.fn();
  // The phone is not part of Account; it shows that additional fields come back too.
  const eva = { id: 2, name: 'Eva', icon: 'home', phone: '603 123 456' };
  const images = { home: { uri: 'home.png' } };
  render(
    <SwitchAccount
      isVisible
      onClosePress={jest.fn()}
      onCancelPress={jest.fn()}
      onAccountPress={onAccountPress}
      currentAccount={{ name: 'Jana', icon: 'home', phone: '603 111 222' }}
      accounts={[eva]}
      images={images}
    />,
  );
  fireEvent.press(screen.getByText('Jana'));
  expect(onAccountPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Eva'));
  // The icon's name has been resolved to its picture, and the right icon need only be present,
  // since it comes from the theme.
  expect(onAccountPress).toHaveBeenCalledWith({
    ...eva,
    leftIcon: images.home,
    rightIcon: expect.anything(),
  });
});
