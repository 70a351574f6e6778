import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { Translator } from '@/packages/foundation/services/translator';
import { getBuildValue } from '@/platform/buildConfiguration';
import { Heading, Paragraph } from '../../Illustrated';
import { StepLayout } from '../StepLayout';

const size = { width: 160, height: 160 };

export const LargeSpinner = () => <LoadingSpinner lottieViewStyle={size} />;

/** Shown while the phone fetches an eSIM, for which it may ask for the PIN of a new card. */
export const ESimActivationPendingView = () => (
  <StepLayout picture={<LargeSpinner />}>
    <Heading>{Translator.translate('esim_activation_pending_title').trim()}</Heading>
    <Paragraph i18nKey="esim_activation_pending_description" />
    <Paragraph h3 bold>
      {getBuildValue('eSimPinCode')}
    </Paragraph>
  </StepLayout>
);
