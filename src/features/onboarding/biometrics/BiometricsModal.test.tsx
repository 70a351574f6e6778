/*
 * Opens the biometrics offer with a mocked sensor and follows it through refusal, failure, retry
 * and early closing. The identity service is replaced call by call, while the store and the error
 * modal are real, so the tests see what a user and the next launch would see.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { clearStorage } from '@/core/store/slices/onboarding';
import { dispatch, store } from '@/core/store/store';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { getBiometricSensor, type BiometricSensor } from '@/platform/biometrics';
import { renderHookWithProviders } from '@/testing/render';
import BiometricsModal from './BiometricsModal';

jest.mock('@/platform/biometrics');

/**
 * Leaving the sensor out stands for a device without one. The store is cleared first, because the
 * tests share it.
 */
async function offer(sensor?: BiometricSensor) {
  dispatch(clearStorage());
  jest.mocked(getBiometricSensor).mockResolvedValue(sensor);
  const { result } = renderHookWithProviders(() => useModal(ModalEnum.BIOMETRICS), {
    modals: {
      [ModalEnum.BIOMETRICS]: { component: BiometricsModal },
      [ModalEnum.ERROR_MODAL]: { component: ErrorModal },
    },
    language: 'en',
  });
  await act(async () => result.current.openModal());
  return result;
}

/**
 * The async act lets the promises behind a press settle before the next line looks at the result.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('closes without a sensor, and counts as not yet offered', async () => {
  const modal = await offer();
  expect(modal.current.isModalOpen).toBe(false);
  expect(store.getState().onboarding.isBiometryHandled).toBe(false);
});

it('is not offered again after a no', async () => {
  await offer('Face ID');
  await press("Don't show");
  expect(store.getState().onboarding.isBiometryHandled).toBe(true);
});

// The first call rejects and the second succeeds, so the setting must stay off in between and the
// modal must stay open for the retry.
it('switches the login on only when the identity service has', async () => {
  const enable = jest.spyOn(KRIDClient, 'enableBiometrics').mockRejectedValueOnce(new Error());
  const modal = await offer('Biometrics');
  await press('Activate Touch ID');
  expect(store.getState().settings.biometricsEnabled).toBe(false);

  enable.mockResolvedValueOnce({ code: 200 });
  await press('Try again');
  expect(store.getState().settings.biometricsEnabled).toBe(true);
  expect(modal.current.isModalOpen).toBe(false);
});

it('tells whoever has just closed it that it has failed', async () => {
  jest.spyOn(KRIDClient, 'enableBiometrics').mockRejectedValueOnce(new Error());
  await offer('Face ID');
  // Pressed without awaiting, so the close button is hit while the activation is still running.
  fireEvent.press(screen.getByText('Activate Face ID'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The error modal is opened with a delay, hence a timeout above the library's default.
  expect(await screen.findByTestId('genericErrorModal', {}, { timeout: 3000 })).toBeOnTheScreen();
});
