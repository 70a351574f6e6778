/*
 * Provides the frame that both offer consent modals share: their content on top, then a button to
 * agree and one to decline. Agreeing runs the caller's callback and closes the modal; declining
 * only closes it, so the caller hears nothing of a refusal. The formatter for service numbers is
 * here because both modals put such a number into their text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  krPhoneNumberFormatter,
  PHONE_NUMBER_WITH_OPTIONAL_PREFIX,
} from '@/core/format/phoneNumber';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';

/**
 * Text that does not match the phone pattern comes back unchanged. The non-breaking space keeps a
 * formatted number from being split over two lines.
 */
export const serviceNumberToCorrectFormat = (number = '') =>
  PHONE_NUMBER_WITH_OPTIONAL_PREFIX.test(number)
    ? krPhoneNumberFormatter(number, '\u00a0')
    : number;

interface ConsentModalViewProps {
  /** Begins the test ids. */
  name: string;
  onConfirm?: () => void;
  closeModal: () => void;
  children: ReactNode;
}

export function ConsentModalView({ name, onConfirm, closeModal, children }: ConsentModalViewProps) {
  // The callback is optional; without it, agreeing does no more than close.
  function agree() {
    onConfirm?.();
    closeModal();
  }

  return (
    <View style={styles.view} testID={`${name}View`}>
      {children}
      <View testID={`${name}ButtonContainer`}>
        <ModalPrimaryButton
          title="privacy_settings_kr_offers_modal_primary_button"
          onPress={agree}
          style={styles.button}
          testKey={`${name}PrimaryButton`}
        />
        <ModalSecondaryButton
          title="privacy_settings_kr_offers_modal_secondary_button"
          onPress={closeModal}
          style={styles.button}
          testKey={`${name}SecondaryButton`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: Metrics.doubleBaseMargin, paddingTop: Metrics.doubleBaseMargin },
  button: { marginTop: Metrics.baseMargin },
});
