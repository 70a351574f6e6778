/*
 * Checks the onboarding from outside: the order in which host and analytics hear of a run, what is
 * hidden while loading, and when the terms can be accepted. The render language is Czech, which
 * the expected event label depends on.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { renderWithProviders } from '@/testing/render';
import { OnBoarding, type OnBoardingProps } from './OnBoarding';

const componentList = {
  Step: ({ onNextStep }: { onNextStep: () => void }) => <Text onPress={onNextStep}>Next</Text>,
};

const show = (props: Partial<OnBoardingProps>) =>
  renderWithProviders(
    <OnBoarding
      userName="Jana"
      steps={[{ type: 'Step', title: 'Only' }]}
      componentList={componentList}
      {...props}
    />,
    { language: 'cs' },
  );

it('tells its host and analytics of the way through', () => {
  const told: unknown[] = [];
  // One recorder serves views and events and writes to the same list as the host's callbacks, so
  // the order between them is checked too.
  const track = (name: string, data: unknown) => told.push([name, data]);
  AnalyticsManager.addAnalyticsInstance({ trackView: track, trackEvent: track });
  show({
    withTracking: true,
    // The page type given here replaces the default, while the component version is expected to
    // stay the package's own.
    getAdditionalTrackingInfo: () => ({ page_type: 'Own', component_version: 'own' }),
    onStartPress: () => told.push('start'),
    onStepsCompleted: () => told.push('completed'),
    onStepUpdate: (_, index, status) => told.push(`${index} ${status}`),
  });
  fireEvent.press(screen.getByTestId('OBstartButton'));
  fireEvent.press(screen.getByText('Next'));

  // Fields that are not listed are ignored by the match, but the number of entries and their order
  // must agree.
  expect(told).toMatchObject([
    ['page_view', { page_name: 'Onboarding home', page_type: 'Own', component_version: '2.18.0' }],
    'start',
    ['Onboarding home', { event_label: 'Jdemenato', journey_type: 'Onboarding' }],
    'completed',
    '0 COMPLETED',
  ]);
});

it('shows nothing of the steps while it loads', () => {
  show({ isLoading: true });
  expect(screen.queryByText('Only')).toBeNull();
});

it.each([false, true])(
  'lets the terms be accepted only once they are agreed to: %s',
  (isAgreed) => {
    const onAcceptPress = jest.fn();
    show({ withTermsAndConditions: true, termsAndConditionsProps: { isAgreed, onAcceptPress } });
    // The start button is still rendered behind the terms. The query misses it because the page
    // around it is hidden from accessibility.
    expect(screen.queryByTestId('OBstartButton')).toBeNull();
    fireEvent.press(screen.getByTestId('TermsContinueButton'));
    // False becomes 0 calls and true becomes 1.
    expect(onAcceptPress).toHaveBeenCalledTimes(Number(isAgreed));
  },
);
