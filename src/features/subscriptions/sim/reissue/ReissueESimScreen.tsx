/*
 * Explains the reissue of an eSIM and opens the modal that orders it. The screen places no order
 * itself, it only passes the line from its route parameters to the modal. A feature flag decides
 * whether the button is there, while the explanation is shown either way.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { Heading, Paragraph } from '../../Illustrated';
import { SimScreenFrame } from '../SimScreenFrame';
import { StepLayout } from '../StepLayout';

export default function ReissueESimScreen() {
  const line = useRouteParams('ReissueESimScreen');
  const { openModal } = useModalOpener();
  // With the flag off, StepLayout gets a falsy value in place of the button, and the screen is
  // left with its picture, its text and the way back.
  const canOrder = useFeatureFlag(FeatureFlagEnum.BPU_0_BLOCK_REISSUE_SIM);
  // The heading is translated here instead of being given as a key, because trim has to work on
  // the finished text to remove the spaces around it.
  return (
    <SimScreenFrame
      title="reissue_esim_screen_page_title"
      onBack={() => navigationAdapter.pop()}
      backButtonTestID="Reissue_eSim_Screen_Back_Button"
    >
      <StepLayout
        picture={<Icon name={useThemeImages().icSosIco} size={171} />}
        buttons={
          canOrder && (
            <ModalPrimaryButton
              title="eissue_esim_screen_cta"
              onPress={() => openModal(ModalEnum.REISSUE_ESIM, line)}
            />
          )
        }
      >
        <Heading>{Translator.translate('reissue_esim_screen_title').trim()}</Heading>
        <Paragraph i18nKey="reissue_esim_screen_description" />
      </StepLayout>
    </SimScreenFrame>
  );
}
