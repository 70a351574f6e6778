/*
 * Renders NotLoadedData for three pairs of flags and checks which of the loader and the error text
 * is there.
 */
import { renderAsync, screen } from '@testing-library/react-native';

import { NotLoadedData } from './NotLoadedData';

it.each([
  [true, true, 'loader'],
  [false, true, 'error'],
  [false, false, 'nothing'],
])('while loading is %s and failure %s shows %s', async (isLoading, isError, expected) => {
  await renderAsync(<NotLoadedData isLoading={isLoading} isError={isError} />);
  // Both are looked up in each case, so the first one also proves that a failure stays hidden
  // during loading.
  const isShown = {
    loader: !!screen.queryByTestId('lottie-loader'),
    error: !!screen.queryByText('error_loading_content'),
  };
  expect(isShown).toEqual({ loader: expected === 'loader', error: expected === 'error' });
});
