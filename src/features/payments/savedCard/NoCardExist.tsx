/*
 * Shows that no card is saved, with an icon, a title, a text and one button.
 */
import { StyleSheet, View } from 'react-native';

import { Images, Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

/**
 * Holds no state and decides nothing: the caller chooses when to show it and what the button does.
 * The texts are given as translation keys, and the test IDs are fixed, so two of these on one
 * screen couldn't be told apart by them.
 */
export const NoCardExist = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <View style={styles.content} testID="No_Card_Exist_Content_Container">
    <Icon
      name={Images.icPaymentHi}
      size={Metrics.icons.doubleLarge}
      testID="No_Card_Exist_Modal_Image"
    />
    <KRGText
      i18nKey="card_details_modal_no_card_content_title"
      h5
      bold
      textAlign="center"
      testID="No_Card_Exist_Content_Title"
    />
    <KRGText
      i18nKey="card_details_modal_no_card_content_text"
      biggerTextLt
      textAlign="center"
      testID="No_Card_Exist_Content_Text"
    />
    <ModalPrimaryButton
      title="card_details_modal_no_card_button_title"
      onPress={onButtonPress}
      testKey="No_Card_Exist_Modal_Button"
    />
  </View>
);

/**
 * `gap` sets the space between the icon, the texts and the button, so none of them needs a margin
 * of its own.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.baseMargin, paddingTop: Metrics.section },
});
