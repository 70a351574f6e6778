/*
 * Shows an illustrated notice about the coming eSIM activation with a single button. That button
 * just closes the dialog, so nothing is activated or ordered from here.
 */
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { Heading, Illustrated, Paragraph } from '../../Illustrated';

/** Tells who has just bought a tariff with an eSIM what comes next. */
export default function EsimActivationModal({ closeModal }: ModalBodyProps) {
  return (
    <>
      <Illustrated image={useThemeImages().icEsimSvg} size={92}>
        <Heading i18nKey="esim_activation_main_title" />
        <Paragraph i18nKey="esim_activation_first_desc" />
      </Illustrated>
      <ModalPrimaryButton
        title="esim_activation_cta"
        onPress={closeModal}
        testKey="esim_activation_cta"
      />
    </>
  );
}
