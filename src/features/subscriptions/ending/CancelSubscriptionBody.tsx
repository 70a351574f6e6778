/*
 * Asks the user to confirm a cancellation: a picture, the explanation, then one button that
 * cancels and one that keeps the subscription. The caller picks the TV or the mobile wording with
 * getModalText and passes it in, while the layout stays the same for both.
 */
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { Illustrated, Paragraph } from '../Illustrated';

const TEST_ID = 'cancel_subscription_modal';

/**
 * Catalogue keys, not finished texts; the components below translate them.
 */
interface Texts {
  body: string;
  /**
   * Set for TV alone; without it the extra paragraph is left out.
   */
  info?: string;
  keep: string;
  error: string;
}

const mobileTexts: Texts = {
  body: 'cancel_subscription_modal_body_first_part',
  keep: 'cancel_subscription_modal_changed_my_mind_button',
  error: 'cancel_subscription_modal_error_message',
};

const tvTexts: Texts = {
  body: 'cancel_KRTV_subscription_modal_body_first_part',
  info: 'cancel_KRTV_subscription_modal_info',
  keep: 'cancel_KRTV_subscription_modal_changed_my_mind_button',
  error: 'cancel_KRTV_subscription_modal_error_message',
};

export const getModalText = (isTv: boolean) => (isTv ? tvTexts : mobileTexts);

interface CancelSubscriptionBodyProps {
  texts: Texts;
  /** When the subscription would end; nothing once it has stopped. */
  date?: string;
  onCancel: () => void;
  onClose: () => void;
}

/**
 * The nested paragraphs flow as one text, and the no-break space keeps the two parts from being
 * split at their seam. The date goes into the sentence as it is, so it has to be formatted
 * already; without one, the second part says that the subscription has stopped.
 */
export const CancelSubscriptionBody = ({
  texts,
  date,
  onCancel,
  onClose,
}: CancelSubscriptionBodyProps) => (
  <>
    <Illustrated image={useThemeImages().icBraceletOff} imageTestID={`${TEST_ID}_icon`}>
      <Paragraph>
        <Paragraph i18nKey={texts.body} testKey={`${TEST_ID}_body_first_part`} />
        {'\u00a0'}
        <Paragraph
          i18nKey={
            date ? 'cancel_subscription_modal_body_second_part' : 'cancel_subscription_has_stopped'
          }
          translateOption={{ date }}
          bold
          testKey={`${TEST_ID}_body_second_part`}
        />
      </Paragraph>
      {!!texts.info && <Paragraph i18nKey={texts.info} testKey={`${TEST_ID}_info`} />}
    </Illustrated>
    <ModalPrimaryButton
      title="cancel_subscription_modal_cancel_button"
      onPress={onCancel}
      testKey={`${TEST_ID}_cancel_button`}
    />
    <ModalSecondaryButton
      title={texts.keep}
      onPress={onClose}
      style={{ marginTop: Metrics.baseMargin }}
      testKey={`${TEST_ID}_changed_my_mind_button`}
    />
  </>
);
