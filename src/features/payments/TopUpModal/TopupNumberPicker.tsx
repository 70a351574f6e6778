/*
 * Offers two ways to choose the number to top up: a row of cards with the customer's own prepaid
 * numbers, and a field for another one. A pressed card reports its number at once, while typed
 * text has to pass validation in confirm first. The typed text lives with the caller, and only the
 * error flag is kept here.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { selectPrepaidAssets } from '@/core/session/assetSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics, useTheme } from '@/core/theme';
import { getErrorInputProps, getOKInputProps } from '@/core/ui/forms/inputColors';
import { KRInput } from '@/core/ui/forms/KRInput';
import { phoneNumberValidation } from '@/core/ui/forms/rules';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getProductsBySubscriberSelector } from '@/graphql/model/productDetails';
import { TopupMemberCard } from './TopupMemberCard';
import { TopupStep } from './TopupStep';

interface TopupNumberPickerProps {
  /**
   * The text in the field as typed, which may be incomplete; setTopupNumber gets a number only
   * once it is chosen, and that moves the dialog on.
   */
  customTopupNumber: string;
  setCustomTopupNumber: (text: string) => void;
  setTopupNumber: (number: string) => void;
}

export function TopupNumberPicker({
  customTopupNumber,
  setCustomTopupNumber,
  setTopupNumber,
}: TopupNumberPickerProps) {
  const theme = useTheme();
  // The billing account of a prepaid number is a prepaid asset, too.
  const numbers = useAppSelector(selectPrepaidAssets)
    .filter(({ entityType }) => entityType === EntityTypes.PRODUCT)
    .flatMap(({ id }) => id ?? []);
  // Looked up by number for the card's name. A number without a product entry, or without a name
  // in it, gets the general phone title.
  const products = useAppSelector(getProductsBySubscriberSelector);
  // Starts as true so that the untouched field shows the hint, not an error.
  const [isValid, setIsValid] = useState(true);

  // Serves both the step's button and the keyboard's submit key.
  function confirm() {
    // An empty field fails here without reaching the validation, and so shows the error as well.
    const isNumber = customTopupNumber && phoneNumberValidation(customTopupNumber);
    if (isNumber) setTopupNumber(customTopupNumber);
    else setIsValid(false);
  }

  // The row of own numbers is left out when there are none. Its list lets handled taps through, so
  // a card reacts to the first tap even while the keyboard is open.
  return (
    <TopupStep subtitle="topup_choose_number" buttonTitle="topup_confirm_button" onPress={confirm}>
      {numbers.length > 0 && (
        <View style={[styles.own, { borderBottomColor: theme.colors.divider }]}>
          <FlatList
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.cards}
            data={numbers}
            keyExtractor={(number) => number}
            renderItem={({ item, index }) => (
              <TopupMemberCard
                name={products[item]?.name ?? 'form_title_phone'}
                number={krPhoneNumberFormatter(item)}
                onPress={() => setTopupNumber(item)}
                testID={`MemberCard_${index}`}
              />
            )}
          />
        </View>
      )}
      <KRGText i18nKey="topup_another_number" biggerText style={styles.label} />
      <KRInput
        {...(isValid ? getOKInputProps(theme) : getErrorInputProps(theme))}
        label="topup_mobile_number"
        keyboardType="numeric"
        autoComplete="tel"
        value={customTopupNumber}
        onChangeText={(text) => {
          // Any edit takes the error back; the text is not checked again until the next confirm.
          setCustomTopupNumber(text);
          setIsValid(true);
        }}
        onSubmitEditing={confirm}
        showHelperText
        helperText={isValid ? 'topup_input_hint' : 'topup_input_error_hint'}
      />
    </TopupStep>
  );
}

const styles = StyleSheet.create({
  own: { paddingBottom: Metrics.doubleBaseMargin, borderBottomWidth: Metrics.horizontalLineHeight },
  cards: { gap: Metrics.baseMargin, paddingVertical: Metrics.smallMargin },
  label: { marginVertical: Metrics.doubleBaseMargin },
});
