/*
 * Offers the customer's accounts as tiles, if there are any, above a field for another number. A
 * press on a tile hands its name and phone straight to the host and leaves the field as it is. A
 * number typed or set through `phone` is first withdrawn as not valid, then checked after a pause,
 * and reaches `setPhoneNo` only if it passes. The contacts button goes through the permission
 * check before the host's callback.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { SubTrayItemView } from '@/packages/framework/SubTrayItem/SubTrayItemView';
import { checkContactsPermission } from '../../permissions';
import type { Account, Recipient } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { phoneNumberRegex } from '../ContactList/contactRows';
import { NewRecipientEntry, type RecipientFieldSettings } from './NewRecipientEntry';

export interface TopUpRecipientSectionProps extends RecipientFieldSettings {
  accounts?: Account[];
  handleOnPressRecipient?: (recipient: Recipient) => void;
  /** A number that the host sets here is checked like a typed one. */
  phone?: string;
  phoneNumberValidation?: (text: string) => boolean;
  /** Given a number once it has passed the check. */
  setPhoneNo?: (phone: string) => void;
  setIsValidTopupNumber?: (isValid: boolean) => void;
  setIsSelectedFromContact?: (isFromContact: boolean) => void;
  /** Called once the contacts may be read. */
  onContactListPress?: () => void;
  newRecipientViewStyle?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds. Each change of the text starts the wait again.
 */
const typingPause = 800;
/**
 * A shorter number is neither checked nor refused, so one that has just been begun shows no error:
 * 4 characters start no timer, 5 do.
 */
const shortestChecked = 5;

/** Holds the typed number, which counts as invalid from any change until it has been checked. */
function useRecipientNumber(props: TopUpRecipientSectionProps) {
  const { phone, phoneNumberValidation = (typed) => phoneNumberRegex.test(typed) } = props;
  const [text, setText] = useState(phone ?? '');
  // Keeps the text that failed instead of a flag. When the host sets a different number, the two
  // no longer match and the error goes without a reset.
  const [refused, setRefused] = useState<string>();
  const [seenPhone, setSeenPhone] = useState(phone);
  // Takes over a changed `phone` during the render, so the old number is not painted first.
  // `seenPhone` has to be updated here, or the condition would hold on every render and never
  // settle. A `phone` that becomes undefined leaves the typed text alone. A host that passes back
  // the number it was just given changes nothing in `text`, so no second check starts.
  if (phone !== seenPhone) {
    setSeenPhone(phone);
    setText(phone ?? text);
  }

  // As effect events, this and `check` see the latest props and text without being dependencies,
  // so new callbacks from the host do not restart the timer.
  const withdraw = useEffectEvent(() => props.setIsValidTopupNumber?.(false));
  const check = useEffectEvent(() => {
    // Nothing more is reported for a refused number, since `withdraw` has already told the host
    // false. For an accepted one the number goes out before the flag.
    if (!phoneNumberValidation(text)) return setRefused(text);
    props.setPhoneNo?.(text);
    props.setIsValidTopupNumber?.(true);
  });
  // Runs on mount too, so an initial `phone` is checked as well. Withdrawing comes before the
  // length test, so a valid number that is cut short stops counting at once. The cleanup drops the
  // timer of the previous text, which leaves only the last one to be checked.
  useEffect(() => {
    withdraw();
    if (text.length < shortestChecked) return;
    const timer = setTimeout(() => check(), typingPause);
    return () => clearTimeout(timer);
  }, [text]);

  // Only typing comes through here, so a number that the host sets through `phone` keeps its mark
  // as one from the contacts. Clearing `refused` matters when someone edits a refused number and
  // then restores it: the error waits for a new check.
  function onPhoneChanged(typed: string) {
    setText(typed);
    setRefused(undefined);
    props.setIsSelectedFromContact?.(false);
  }

  // Spread after the host's props in the section below, so the field shows this `phone` and not
  // the one the host passed.
  return { phone: text, isValid: text !== refused, onPhoneChanged };
}

/** Whom to top up: one of the customer's own numbers, a typed one, or one from the contacts. */
export function TopUpRecipientSection(props: TopUpRecipientSectionProps) {
  const { accounts = [] } = props;
  const common = useCommonStyles();
  const images = getThemeImages(useTheme().name);
  const number = useRecipientNumber(props);

  return (
    <View testID={testIds.SelectedRecipientContainer}>
      {accounts.length > 0 && (
        <>
          <KRText
            role="heading"
            i18nKey="top_up_someone_else_section_title"
            style={[common.inset, common.heading, styles.title]}
          />
          <View style={[common.inset, common.divider]} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.tiles}
          >
            {accounts.map(({ name, phone, image, ...tile }, index) => (
              <SubTrayItemView
                {...tile}
                key={`SubTray-Card-${index}-${name}`}
                itemTitle={name}
                itemSubTitle={phone}
                image={toPicture(image, images) ?? images.icCallsContactsWhite}
                imageProps={{ resizeMode: 'contain', style: styles.picture }}
                containerViewStyle={styles.tile}
                onPress={() => props.handleOnPressRecipient?.({ name, phone })}
              />
            ))}
          </ScrollView>
          <View style={[common.inset, common.divider]} />
        </>
      )}
      <View
        style={[common.inset, styles.entry, props.newRecipientViewStyle]}
        testID={testIds.NewRecipientContainer}
      >
        <NewRecipientEntry
          {...props}
          {...number}
          onContactListPress={() => void checkContactsPermission(props.onContactListPress)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 12 },
  tiles: { paddingHorizontal: 10 },
  tile: { height: 190, marginTop: -10, marginHorizontal: 6 },
  picture: { width: 80, height: 80, marginTop: -62 },
  entry: { marginTop: 16 },
});
