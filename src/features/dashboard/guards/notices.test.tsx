/*
 * Checks when the home offers biometric login and which notice it gives about the second factor
 * number. The first part renders the hook with a mocked sensor, SDK status and modal opener, and
 * sets the rest of the situation through the real store. The second part needs no rendering,
 * because the decision is a plain function of its facts.
 */
import { act } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { ModalEnum } from '@/core/modals/modalEnum';
import { selectIsBiometryHandled } from '@/core/store/selectors/onboarding';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { setBiometricsModalHidden, setIsBiometryHandled } from '@/core/store/slices/onboarding';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { store } from '@/core/store/store';
import { getBiometricSensor } from '@/platform/biometrics';
import { renderHookWithProviders } from '@/testing/render';
import { getSecondFactorNotice } from './useCheckSecondFactorNumber';
import { useOpenBiometricsModal } from './useOpenBiometricsModal';

/**
 * Jest hoists the mock factories above this line and lets them refer to outer variables only if
 * their names begin with "mock". The inner arrow function reads the variable when the hook is
 * called, by which time it is set.
 */
const mockOpenAfter = jest.fn();
jest.mock('./useModalAfter', () => ({ useModalAfter: () => mockOpenAfter }));
// False means that the user is let in; undefined would mean that this is not decided yet.
jest.mock('./useBlockQMAUsers', () => ({ useBlockQMAUsers: () => false }));
jest.mock('@/platform/biometrics', () => ({ getBiometricSensor: jest.fn() }));

describe('the offer of biometric login', () => {
  const sdk = jest.spyOn(KRIDClient, 'biometricStatus');

  async function showHome({
    isOn = false,
    isOnInSdk = false,
    isSdkSilent = false,
    wasAsked = false,
    isFocused = true,
  }) {
    // The store and the mocks outlive a test, so each situation is set in full before the hook
    // renders and reads it.
    mockOpenAfter.mockClear();
    // Undefined stands for an SDK that gives no answer, which differs from false, the answer that
    // biometrics are off.
    sdk.mockResolvedValue(isSdkSilent ? undefined : isOnInSdk);
    store.dispatch(setOnboardingComplete(true));
    store.dispatch(setIsBiometryHandled(false));
    store.dispatch(setBiometricsEnabled(isOn));
    store.dispatch(setBiometricsModalHidden(wasAsked));
    renderHookWithProviders(useOpenBiometricsModal, { isFocused });
    // The empty async act lets the resolved promises of sensor and SDK run through, so that the
    // expectations see the final state.
    await act(async () => undefined);
  }

  beforeEach(() => jest.mocked(getBiometricSensor).mockResolvedValue('Face ID'));

  // The app's own setting is compared with the SDK: on in the app but off in the SDK brings the
  // offer back even after an answer, while a silent SDK leaves the app's setting to decide.
  it.each([
    ['somebody who was never asked', {}, 1],
    ['somebody who has answered', { wasAsked: true }, 0],
    ['somebody who has it on in the app alone', { wasAsked: true, isOn: true }, 1],
    ['somebody who has it on', { isOn: true, isOnInSdk: true }, 0],
    ['somebody who has it on, as far as the app knows', { isOn: true, isSdkSilent: true }, 0],
    ['somebody on another screen', { isFocused: false }, 0],
  ])('to %s', async (_, situation, times) => {
    await showHome(situation);
    // Zero times gives an empty list, so this also proves that no call was made; once means
    // exactly one call with a delay of 2000 ms.
    expect(mockOpenAfter.mock.calls).toEqual(Array(times).fill([2000, ModalEnum.BIOMETRICS]));
  });

  it('is not made to somebody who has just switched it on', async () => {
    await showHome({ wasAsked: true });
    // The SDK has to report true before the setting changes, or this would be the case of
    // biometrics that are on in the app alone.
    sdk.mockResolvedValue(true);
    await act(async () => void store.dispatch(setBiometricsEnabled(true)));
    expect(mockOpenAfter).not.toHaveBeenCalled();
  });

  it('counts as answered on a phone without a sensor', async () => {
    jest.mocked(getBiometricSensor).mockResolvedValue(undefined);
    await showHome({});
    expect(mockOpenAfter).not.toHaveBeenCalled();
    expect(selectIsBiometryHandled(store.getState())).toBe(true);
  });
});

// A missing number matters with an active SIM or TV, a differing one only with an active SIM.
// Number 2 against service number 1 therefore gives the mismatch notice, but none with TV alone or
// once the second factor is done.
it.each([
  [{ contactNumber: '1' }, undefined],
  [{ contactNumber: undefined }, ModalEnum.MISSING_MSISDN],
  [{ contactNumber: undefined, isSimActive: false }, undefined],
  [{ contactNumber: undefined, isSimActive: false, isTvActive: true }, ModalEnum.MISSING_MSISDN],
  [{ contactNumber: '2' }, ModalEnum.SECOND_FA_NOT_MATCH_MSISDN],
  [{ contactNumber: '2', is2FAdone: true }, undefined],
  [{ contactNumber: '2', isSimActive: false, isTvActive: true }, undefined],
])('tells of the second factor with %j: %s', (changes, notice) => {
  const usual = { serviceNumber: '1', isSimActive: true, isTvActive: false, is2FAdone: false };
  expect(getSecondFactorNotice({ ...usual, ...changes })).toBe(notice);
});
