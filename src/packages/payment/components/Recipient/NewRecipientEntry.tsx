/*
 * Draws a heading and a phone field with a contacts button at its side. The text and its validity
 * come from the caller, and every edit goes back through `onPhoneChanged`; the number is not
 * checked here. A false `isValid` switches the whole error display together: the field's colours,
 * the helper text and, where asked for, the triangle.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import type { FieldHandle } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import type { Account } from '../../records';
import { useCommonStyles, useFieldColors } from '../../styles';
import { testIds } from '../../testIds';
import { FieldWithButton } from '../FieldWithButton';

/**
 * `TopUpRecipientSection` accepts these same settings and hands them down by spreading its props,
 * so a setting added here reaches this component without a change there.
 */
export interface RecipientFieldSettings {
  maxLength?: number;
  mobileNumberRef?: Ref<FieldHandle>;
  /** The picture of the contacts button. */
  iconName?: PictureSource;
  /** Marks an invalid number with a warning triangle. */
  withRightAccessory?: boolean;
  isPreventingCopy?: boolean;
}

interface NewRecipientEntryProps extends RecipientFieldSettings {
  phone: string;
  /**
   * `TopUpRecipientSection` makes this false only for a number that failed its check. It is true
   * while a number is being typed, although the host has by then been told that the number does
   * not count yet.
   */
  isValid: boolean;
  onPhoneChanged: (text: string) => void;
  onContactListPress?: () => void;
  /** Below tiles of accounts the title is a smaller one. */
  accounts?: Account[];
}

/** The field for a recipient's number, beside the button that opens the contacts. */
export function NewRecipientEntry({
  phone,
  isValid,
  onPhoneChanged,
  accounts,
  ...props
}: NewRecipientEntryProps) {
  const common = useCommonStyles();
  return (
    <>
      <KRText
        role="heading"
        i18nKey="top_up_someone_else_new_recipient_title"
        style={accounts?.length ? styles.title : [common.heading, styles.heading]}
      />
      <FieldWithButton
        {...useFieldColors(!isValid)}
        label="top_up_someone_else_new_recipient_header_title"
        value={phone}
        onChangeText={onPhoneChanged}
        fieldRef={props.mobileNumberRef}
        keyboardType="phone-pad"
        maxLength={props.maxLength}
        isPreventingCopy={props.isPreventingCopy}
        showHelperText={!isValid}
        helperText="top_up_someone_else_new_recipient_error_title"
        showRightIcon={props.withRightAccessory && !isValid}
        rightIconName={Images.ic_red_triangle}
        testID={testIds.NewRecipientInput}
        button={{
          icon: props.iconName ?? Images.icCallsContactsWhite,
          label: 'top_up_someone_else_contact_list_section_title',
          onPress: props.onContactListPress,
          testID: testIds.ContactListIconTestID,
        }}
      />
    </>
  );
}

/**
 * `title` stands alone when there are account tiles above. Without accounts, or with an empty
 * list, `heading` is used instead, laid over the common heading style.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, lineHeight: 24 },
  heading: { marginBottom: 14 },
});
