/*
 * Fits a question with two answers to RenderConfirmationBody: the main text goes in as its
 * description and the sub text as its hint. A missing main text becomes an empty string, and
 * missing button texts fall back to the default catalogue keys for confirming and cancelling.
 */
import { StyleSheet, View } from 'react-native';

import type { KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { RenderConfirmationBody } from '@/packages/framework/ConfirmationQuickAction/RenderConfirmationBody';
import { FrameworkTestKeys } from '../testKeys';

interface ConfirmationMenuProps {
  /** The texts are catalogue keys. */
  mainText?: string;
  mainTextPlaceHolders?: KRTextProps['placeHolders'];
  subText?: string;
  subTextPlaceHolders?: KRTextProps['placeHolders'];
  primaryButtonText?: string;
  secondaryButtonText?: string;
  /**
   * Both handlers may be left out, and a press then does nothing. They are called without
   * arguments, so a host may pass a function whose optional parameters must not receive an event.
   */
  onPressPrimaryButton?: () => void;
  onPressCancelSecondaryButton?: () => void;
}

const testKeys = {
  description: FrameworkTestKeys.confirmationMenuMainText,
  hint: FrameworkTestKeys.confirmationMenuSubtext,
  confirm: FrameworkTestKeys.ConfirmationMenuPrimaryBtn,
  cancel: FrameworkTestKeys.ConfirmationMenuSecondaryBtn,
};

/** A question with its explanation and two answers. */
export const ConfirmationMenu = (props: ConfirmationMenuProps) => (
  <View testID={FrameworkTestKeys.confirmationMenuView}>
    <RenderConfirmationBody
      testKeys={testKeys}
      description={props.mainText ?? ''}
      descriptionPlaceHolders={props.mainTextPlaceHolders}
      descriptionStyle={styles.question}
      hint={props.subText}
      hintPlaceHolders={props.subTextPlaceHolders}
      confirmButtonTitle={props.primaryButtonText ?? 'add_data_confirm_button_title'}
      onConfirmPress={() => props.onPressPrimaryButton?.()}
      cancelButtonTitle={props.secondaryButtonText ?? 'add_data_cancel_button_title'}
      onCancelPress={() => props.onPressCancelSecondaryButton?.()}
    />
  </View>
);

const styles = StyleSheet.create({
  question: { fontSize: 25, lineHeight: 31, marginTop: 17, marginBottom: 16.6 },
});
