/*
 * Builds the two warning sheets of the card pages on one common layout: the failure message and
 * the question before a deletion. Neither holds state; the caller decides on visibility through
 * `isVisible` and `closeModal`. `PaymentError` closes itself before it retries, while `DeleteCard`
 * leaves closing after a confirmed deletion to its caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { findPicture, Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import type { CardValues } from '../PaymentCardForm/cardFormValidation';
import { pauseBetweenSheets, type SavingError } from './savingError';

interface SheetProps {
  isVisible: boolean;
  closeModal: () => void;
  /** A set of pictures to take the warning from. */
  images?: object;
}

/**
 * `title` and `description` are handed on as text keys, and `children` are the buttons.
 */
interface WarningSheetProps extends SheetProps {
  title: string;
  description?: string;
  testID: string;
  children: ReactNode;
}

/**
 * `QuickActionMenu` gets the title but does not draw it, as `withTitle` is off; the heading below
 * the picture shows it instead. An empty description leaves no gap, because nothing is rendered
 * for it.
 */
function WarningSheet({
  images = Images,
  title,
  description,
  children,
  ...sheet
}: WarningSheetProps) {
  const common = useCommonStyles();
  return (
    <QuickActionMenu
      {...sheet}
      type="secondary"
      title={title}
      withTitle={false}
      contentContainerStyle={styles.content}
    >
      <Icon name={findPicture(images, 'ic_warning_mid')} size={48} style={styles.picture} />
      <KRText role="heading" i18nKey={title} style={[common.bold, common.centred, styles.title]} />
      {!!description && <KRText i18nKey={description} style={[common.text, common.centred]} />}
      <View style={[common.buttons, styles.buttons]}>{children}</View>
    </QuickActionMenu>
  );
}

/**
 * Without a card, the retry falls back on whatever its owner remembers, as `useCardRequests` does
 * with the last one.
 */
type Retry = (card?: CardValues) => void;

export interface PaymentErrorProps extends SheetProps {
  /**
   * May be missing while the sheet is hidden; an empty object then stands in, and the default
   * texts apply.
   */
  error?: SavingError;
  currentCardData?: CardValues;
  /** Takes over the button: the sheet then neither closes nor retries by itself. */
  onPressErrorAction?: (error: SavingError, close: () => void, retry: Retry) => void;
  onPressErrorDefaultAction: Retry;
}

/** Tells that a card could not be saved or deleted. */
export function PaymentError({
  error = {},
  currentCardData,
  onPressErrorAction,
  onPressErrorDefaultAction: retry,
  ...sheet
}: PaymentErrorProps) {
  function act() {
    // The host's handler gets the means to close and to retry, and decides on both itself.
    if (onPressErrorAction) return onPressErrorAction(error, sheet.closeModal, retry);
    sheet.closeModal();
    // The sheet needs time to leave before a retry can bring up an overlay or another sheet. Any
    // other error ends with the closing above.
    if (error.isSavingError) setTimeout(() => retry(currentCardData), pauseBetweenSheets);
  }
  // Used only when the error brings no `actionTxt`. An error with nothing but `isSavingError`
  // offers to try again, and an empty one offers to close.
  const plainAction = error.isSavingError
    ? 'button_try_again'
    : 'top_up_quick_action_close_button_text';

  return (
    <WarningSheet
      {...sheet}
      title={error.title ?? 'payment_failure_title'}
      description={error.description}
      testID={testIds.PaymentError}
    >
      <KRButton title={error.actionTxt ?? plainAction} onPress={act} />
    </WarningSheet>
  );
}

/**
 * The question is translated here because it contains the card's title: 'Jana' gives "Delete
 * Jana?" in English. A missing or empty title is replaced by a general wording.
 */
interface DeleteCardProps extends SheetProps {
  /** What the question calls the card. */
  title?: string;
  /**
   * Has to close the sheet as well, since the delete button calls nothing else.
   */
  onPressDeleteCard?: () => void;
}

/** Asks before a card is deleted. */
export const DeleteCard = ({ title, onPressDeleteCard, ...sheet }: DeleteCardProps) => (
  <WarningSheet
    {...sheet}
    title={Translator.translate('payment_add_form_title_toggle', [
      title || Translator.translate('payment_delete_this_card'),
    ])}
    description="payment_add_form_description_toggle"
    testID={testIds.DeleteCard}
  >
    <KRButton
      title="payment_delete_form_delete_button"
      onPress={() => onPressDeleteCard?.()}
      testID={testIds.DeleteCardConfirm}
    />
    <KRButton
      type="secondary"
      title="payment_delete_form_keep_card_button"
      onPress={sheet.closeModal}
    />
  </WarningSheet>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  picture: { alignSelf: 'center' },
  title: { fontSize: 18, lineHeight: 24, marginTop: 16, marginBottom: 8 },
  buttons: { marginTop: 28 },
});
