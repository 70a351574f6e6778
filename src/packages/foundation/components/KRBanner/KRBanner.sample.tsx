/*
 * Shows the banner as a gradient, as a card with an icon and two buttons, and as its loading
 * shape.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { KRBanner } from './KRBanner';

const texts = {
  title: 'Your bill is ready',
  description: 'Pay for March in two taps and have it off your mind.',
  primaryButtonTitle: 'Pay',
  secondaryButtonTitle: 'Later',
};

/**
 * The primary press is reported without calling `close`, so the banner stays until its cross is
 * pressed.
 */
export const Gradient: Sample = ({ report }) => (
  <KRBanner
    {...texts}
    onPrimaryButtonPress={report('onPrimaryButtonPress')}
    setIsPageBannerVisible={report('setIsPageBannerVisible')}
  />
);

/**
 * The second button closes the banner through the function it is handed.
 */
export const Card: Sample = () => (
  <KRBanner
    {...texts}
    type="primary"
    withLeftIcon
    leftIcon={Images.ic_warning_red}
    withSecondaryButton
    onSecondaryButtonPress={(close) => close()}
  />
);

export const Loading: Sample = () => <KRBanner {...texts} isLoading />;
