import { useEffect } from 'react';

import { Metrics, useThemeColors, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { CancelSubscriptionMutation } from '@/graphql/generated/operations';
import { copyToClipboard } from '@/platform/clipboard';
import { Illustrated, Paragraph } from '../Illustrated';

/** With this code another operator may take the number over. */
export const getOKUCode = (answer?: CancelSubscriptionMutation) =>
  answer?.createProductOrder?.externalIdentifier?.find(
    ({ externalIdentifierType }) => externalIdentifierType === 'portoutCode',
  )?.id ?? '';

const TEST_ID = 'cancel_subscription_modal_success';

interface CancelSubscriptionSuccessProps {
  code: string;
  setTitle: (title: string) => void;
  onClose: () => void;
}

export function CancelSubscriptionSuccess({
  code,
  setTitle,
  onClose,
}: CancelSubscriptionSuccessProps) {
  const { activeColorThree } = useThemeColors();
  useEffect(() => setTitle('cancel_subscription_modal_success_title'), [setTitle]);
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
