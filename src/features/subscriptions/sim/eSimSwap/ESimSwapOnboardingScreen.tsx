/*
 * Leads through three slides and then into the eSIM swap wizard. One index in local state picks
 * the slide, the active dot, the action of the continue button and whether there is a way back.
 * Continue on the last slide and skip on the earlier ones end in the same call, and the line from
 * the route parameters is handed on unchanged to the wizard or to MySIMScreen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { CardPagination } from '@/core/ui/CardPagination/CardPagination';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Heading, Paragraph } from '../../Illustrated';
import { SimScreenFrame } from '../SimScreenFrame';
import { StepLayout, usePictureSize } from '../StepLayout';

/**
 * The order here is the order on screen, and the length sets both the number of dots and the last
 * slide. The literal types kept by "as const" let each icon serve as a key of the theme images, so
 * a new slide needs an image of that name there.
 */
const ESimSwapOnboardingSlides = [
  {
    icon: 'eSimSwapOnboardingSimCard',
    title: 'esim_swap_onboarding_step_1_title',
    description: 'esim_swap_onboarding_step_1_description',
  },
  {
    icon: 'eSimSwapOnboardingTickTack',
    title: 'esim_swap_onboarding_step_2_title',
    description: 'esim_swap_onboarding_step_2_description',
  },
  {
    icon: 'eSimSwapOnboardingTransfer',
    title: 'esim_swap_onboarding_step_3_title',
    description: 'esim_swap_onboarding_step_3_description',
  },
] as const;

export default function ESimSwapOnboardingScreen() {
  const line = useRouteParams('ESimSwapOnboardingScreen');
  const images = useThemeImages();
  const size = usePictureSize(250);
  const [index, setIndex] = useState(0);
  // An index outside the list falls back to the first slide, which also keeps the destructuring
  // from meeting undefined.
  const { icon, title, description } =
    ESimSwapOnboardingSlides[index] ?? ESimSwapOnboardingSlides[0];
  // With three slides this holds at index 2: two presses of continue move from 0 to 2, and the
  // third begins the wizard.
  const isLast = index === ESimSwapOnboardingSlides.length - 1;
  // The wizard takes the place of this screen, so that going back from it does not lead into the
  // slides again.
  const begin = () => navigationAdapter.replace('ESimSwapWizardScreen', line);

  // On the last slide the skip button stays mounted but is transparent, disabled and hidden from
  // assistive technology. Removing it would change the height of the button area and shift the
  // continue button between two presses. Its test key turns into "placeholder" there, so a test
  // does not mistake it for a usable skip button.
  const buttons = (
    <>
      <CardPagination numberOfDots={ESimSwapOnboardingSlides.length} activeDotIndex={index} />
      <ModalPrimaryButton
        title="button_continue"
        onPress={isLast ? begin : () => setIndex(index + 1)}
        style={styles.belowDots}
        testKey="ESimSwapOnboardingButton_continue"
      />
      <View style={isLast && styles.keepsItsRoom} aria-hidden={isLast}>
        <ModalSecondaryButton
          title="button_skip"
          disabled={isLast}
          onPress={begin}
          style={styles.button}
          testKey={`ESimSwapOnboardingButton_${isLast ? 'placeholder' : 'skip'}`}
        />
      </View>
    </>
  );

  // Back moves by one slide, not by one screen. On the first slide there is no earlier one, and
  // the frame gets no handler.
  return (
    <SimScreenFrame
      title="esim_swap_onboarding_screen_title"
      onBack={index > 0 ? () => setIndex(index - 1) : undefined}
      backButtonTestID="ESimSwapOnboardingScreenBackButton"
      onClose={() => navigationAdapter.navigate('MySIMScreen', line)}
      closeButtonTestID="ESimSwapOnboardingScreenCloseButton"
    >
      <StepLayout
        picture={<Icon name={images[icon]} size={size} testID={`ESimSwapOnboardingIcon_${icon}`} />}
        buttons={buttons}
      >
        <Heading i18nKey={title} />
        <Paragraph i18nKey={description} />
      </StepLayout>
    </SimScreenFrame>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: Metrics.baseMargin },
  belowDots: { marginTop: Metrics.doubleBaseMargin },
  keepsItsRoom: { opacity: 0 },
});
