/*
 * Puts two phone numbers from the store into one text and offers two answers. The primary button
 * opens the page for changing the number and leaves the question open until that page reports
 * success, while the secondary button settles it at once. Both ways end in settle, which sets a
 * flag in the onboarding state, and both buttons close the modal.
 */
import { useWindowDimensions, View } from 'react-native';

import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { selectKRIDServiceNumber } from '@/core/session/identityAssetSelectors';
import { selectUserPhoneNumber } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { set2FADone } from '@/core/store/slices/onboarding';
import { dispatch } from '@/core/store/store';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { useOpenKRIDWebview } from '../useOpenKRIDWebview';
import { styles } from './styles';

/** In a lower window the picture would push both buttons, the only ways out, out of sight. */
const HEIGHT_FOR_PICTURE = 720;

/**
 * Writes to the store and not to component state, so it still works when the page reports success
 * after the modal has closed.
 */
const settle = () => dispatch(set2FADone(true));

/** A number in a sentence stays on one line. */
const formatNumber = (number?: string) => (number ? krPhoneNumberFormatter(number, '\u00a0') : '');

/** Asks whether login codes shall go to the new number instead of the old one. */
export default function SecondFANotMatchingMSISDNModal({ closeModal }: ModalBodyProps) {
  const { icMobileSvg } = useThemeImages();
  // A height of exactly 720 still shows the picture, 719 does not.
  const hasRoom = useWindowDimensions().height >= HEIGHT_FOR_PICTURE;
  // A missing number becomes an empty string, so the sentence has a gap there and not the word
  // undefined. Both values go into the first paragraph by name, so its catalogue text has to use
  // the placeholders secondFA and MSISDN.
  const secondFA = formatNumber(useAppSelector(selectUserPhoneNumber));
  const MSISDN = formatNumber(useAppSelector(selectKRIDServiceNumber));
  // settle is handed over, not called: opening the page must not set the flag, because the user
  // may leave it without changing anything.
  const openPage = useOpenKRIDWebview(KRIDWebviewRoutes.CHANGE_MSISDN, settle);

  // Calling this during render only builds the press handler; the action and the closing run on
  // the press, in that order.
  const closeAfter = (action: () => void) => () => {
    action();
    closeModal();
  };

  return (
    <View style={styles.content}>
      {hasRoom && <Icon name={icMobileSvg} size={Metrics.icons.tripleLarge} />}
      <KRGText QMA12H3Bold textAlign="center" i18nKey="second_FA_not_match_MSISDN_modal_header" />
      <KRGText
        QMA12ModalDescription
        textAlign="center"
        i18nKey="second_FA_not_match_MSISDN_modal_paragraph_1"
        translateOption={{ secondFA, MSISDN }}
        testKey="2FANotMatchModalParagraph1"
      />
      <KRGText
        QMA12ModalDescription
        textAlign="center"
        i18nKey="second_FA_not_match_MSISDN_modal_paragraph_2"
      />
      <KRGText
        QMA12ModalDescription
        textAlign="center"
        i18nKey="second_FA_not_match_MSISDN_modal_paragraph_3"
      />
      <View style={styles.buttons}>
        <ModalPrimaryButton
          title="second_FA_not_match_MSISDN_modal_primary_button"
          testKey="2FANotMatchModalPrimaryButton"
          onPress={closeAfter(openPage)}
        />
        <ModalSecondaryButton
          title="second_FA_not_match_MSISDN_modal_secondary_button"
          testKey="2FANotMatchModalSecondaryButton"
          onPress={closeAfter(settle)}
          style={styles.secondButton}
        />
      </View>
    </View>
  );
}
