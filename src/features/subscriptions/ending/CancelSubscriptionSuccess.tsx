/*
 * Confirms a finished mobile cancellation and shows the code for moving the number, which can be
 * selected or copied. The code comes from the order's answer, or from the SIM card where there is
 * no answer. The component also renames the surrounding dialog and has the result spoken.
 */
import { useEffect } from 'react';

import { Metrics, useThemeColors, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import type { CancelSubscriptionMutation } from '@/graphql/generated/operations';
import { selectOkuCode } from '@/graphql/model/simCard/simResource';
import { useGetResource } from '@/graphql/resources/simResource';
import { copyToClipboard } from '@/platform/clipboard';
import { Illustrated, Paragraph } from '../Illustrated';

/** With this code another operator may take the number over. */
const getOKUCode = (answer?: CancelSubscriptionMutation) =>
  answer?.createProductOrder?.externalIdentifier?.find(
    ({ externalIdentifierType }) => externalIdentifierType === 'portoutCode',
  )?.id ?? '';

const TEST_ID = 'cancel_subscription_modal_success';

interface CancelSubscriptionSuccessProps {
  /** Missing where it got lost; the SIM card has the same code. */
  answer?: CancelSubscriptionMutation;
  serviceNumber: string;
  setTitle: (title: string) => void;
  onClose: () => void;
}

export function CancelSubscriptionSuccess({
  answer,
  serviceNumber,
  setTitle,
  onClose,
}: CancelSubscriptionSuccessProps) {
  // The second argument is true only without an answer, the one case in which the SIM card's data
  // is used below.
  const sim = useGetResource({ msisdn: serviceNumber }, !answer);
  // The presence of an answer decides, not that of a code: an answer without a 'portoutCode'
  // identifier gives an empty text and does not fall back to the SIM card.
  const code = answer ? getOKUCode(answer) : selectOkuCode(sim.data?.resource?.[0]);
  const { activeColorThree } = useThemeColors();
  // The title belongs to the parent, so it is set in an effect; doing it while rendering would
  // update another component in mid-render.
  useEffect(() => setTitle('cancel_subscription_modal_success_title'), [setTitle]);
  useSpokenMessage([
    'cancel_subscription_modal_success_title',
    'cancel_subscription_modal_success_body',
  ]);
  // The text shown and the copy button use the same value, so what is copied matches what is seen.
  return (
    <>
      <Illustrated image={useThemeImages().icClappingHi} imageTestID={`${TEST_ID}_icon`}>
        <Paragraph>
          <Paragraph i18nKey="cancel_subscription_modal_success_body" testKey={`${TEST_ID}_body`} />
          {'\n'}
          <Paragraph
            i18nKey="cancel_subscription_modal_success_description"
            testKey={`${TEST_ID}_description`}
          />
        </Paragraph>
        <KRGText
          h2
          bold
          selectable
          textAlign="center"
          color={activeColorThree}
          testKey={`${TEST_ID}_OKU_code`}
        >
          {code}
        </KRGText>
      </Illustrated>
      <ModalPrimaryButton
        title="cancel_subscription_modal_success_copy_button"
        onPress={() => void copyToClipboard(code)}
        testKey={`${TEST_ID}_copy_code`}
      />
      <ModalSecondaryButton
        title="cancel_subscription_modal_success_ok"
        onPress={onClose}
        style={{ marginTop: Metrics.baseMargin }}
        testKey={`${TEST_ID}_ok_code`}
      />
    </>
  );
}
