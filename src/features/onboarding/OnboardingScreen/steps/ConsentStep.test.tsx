/*
 * Checks the developer setting that shows consents already given. With it the step stays and asks;
 * without it the step passes by itself.
 */
import { act, screen } from '@testing-library/react-native';

import { changeData } from '@/core/store/slices/developerSettings';
import { store } from '@/core/store/store';
import { renderWithProviders } from '@/testing/render';
import { ConsentStep } from './ConsentStep';

it.each([false, true])(
  'with all consents to be shown: %s, a given one is asked again',
  async (value) => {
    const onNextStep = jest.fn();
    // Set before rendering, so that the very first render already decides by it.
    store.dispatch(changeData({ key: 'showAllOnboardingConsents', value }));
    renderWithProviders(
      <ConsentStep
        index={1}
        isActive
        onNextStep={onNextStep}
        queries={[]}
        questions={[{ title: 'offers', isGiven: true }]}
        reading={{ done: 0, total: 0 }}
        getChanges={() => []}
        retryTestKey="retry"
      />,
    );
    // Lets pending effects and promises run before anything is checked.
    await act(() => Promise.resolve());
    expect(!!screen.queryByText('offers')).toBe(value);
    // No queries count as all answered, so the one given consent decides: hidden, it leaves
    // nothing to ask and the step moves on exactly once.
    expect(onNextStep).toHaveBeenCalledTimes(value ? 0 : 1);
  },
);
