/*
 * Renders the question about the terms, in one of two wordings picked by a feature flag, and adds
 * a notice on cookies when tracking was refused. Agreeing stores the acceptance and closes the
 * modal. The links lead to the terms and to the privacy policy without storing anything, so the
 * question remains open until the button is pressed. Both wordings take the same props, which lets
 * the modal swap them without knowing their layout.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener, type ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { acceptTermsAndConditions } from '@/core/store/slices/termsAndConditions';
import { dispatch } from '@/core/store/store';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { MarkedText } from '@/core/ui/MarkedText/MarkedText';
import { TextWithLinks } from '@/core/ui/TextWithLinks/TextWithLinks';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Translator } from '@/packages/foundation/services/translator';
import { isTrackingRefused } from './cookieChoices';

interface TextsProps {
  textWithCookies: boolean;
  handleTermsPress: () => void;
  handleGRDPPress: () => void;
}

/**
 * Gets its text as one marked-up string, so the links are told apart by their target and not by
 * separate handlers in the layout.
 */
function QMA12TermsAndConditionsModalView({
  textWithCookies,
  handleTermsPress,
  handleGRDPPress,
}: TextsProps) {
  const appName = Translator.translate('app_name');
  const say = (key: string) => Translator.translate(key, [], { appName });
  const notice = textWithCookies ? say('qma12_terms_and_conditions_with_cookies_desc') : '';
  // Partial makes a lookup possibly undefined, so a press on a target other than these two does
  // nothing.
  const links: Partial<Record<string, () => void>> = {
    terms: handleTermsPress,
    policy: handleGRDPPress,
  };
  return (
    <MarkedText
      html={say('qma12_terms_and_conditions_description') + notice}
      onLinkPress={(target) => links[target]?.()}
      regular
      lineHeight={25}
    />
  );
}

function TermsAndConditionsModalView({
  textWithCookies,
  handleTermsPress,
  handleGRDPPress,
}: TextsProps) {
  // Shared by the paragraphs so that the notice looks like the text above it.
  const look = { regular: true, lineHeight: 25, color: useTheme().colors.headerColor };
  return (
    <View style={styles.paragraphs}>
      <TextWithLinks
        {...look}
        i18Key="terms_and_conditions_description"
        onLinkPress={handleTermsPress}
        linkProps={{ testKey: 'description_link' }}
      />
      <TextWithLinks
        {...look}
        i18Key="terms_and_conditions_small_description"
        onLinkPress={handleGRDPPress}
        linkProps={{ testKey: 'small_description_link' }}
      />
      {textWithCookies && <KRGText {...look} i18nKey="terms_and_conditions_with_cookies_desc" />}
    </View>
  );
}

/** Until the user agrees, the screen beneath opens this again after each page that it led to. */
export default function TermsAndConditionsModal({
  openModalParams: { trackingStatus },
  closeModal,
  setTitle,
}: ModalBodyProps<ModalEnum.TERMS_AND_CONDITIONS>) {
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const { ilTermsAndConditions } = useThemeImages();
  const { openModal } = useModalOpener();
  // True for 'denied' and 'restricted', where the necessary cookies were chosen without a cookie
  // modal, so this text has to tell the user. 'authorized' and 'unavailable' give false.
  const textWithCookies = isTrackingRefused(trackingStatus);

  useEffect(() => TealiumHelper.trackView('Dashboard:Terms and Conditions'), []);
  // The title is replaced only along with the notice; otherwise the modal keeps the one it has.
  useEffect(() => {
    if (textWithCookies) setTitle('terms_and_conditions_title_with_cookies');
  }, [textWithCookies, setTitle]);

  // Stores the acceptance before closing. The screen beneath asks again as soon as no modal covers
  // it and the terms are still missing, so the store must be up to date by then.
  function handleButtonPress() {
    dispatch(acceptTermsAndConditions());
    closeModal();
  }

  // Without the flag the terms open as another modal, and this one is not closed here. With the
  // flag they are a screen of their own, so this modal has to go first.
  function showTerms() {
    if (!isQMA12) return openModal(ModalEnum.TERMS_CONDITIONS_CONTENT);
    closeModal();
    navigationAdapter.navigate('QMA12TermsConditions');
  }

  function showPolicy() {
    closeModal();
    navigationAdapter.navigate('WebViewScreen', {
      route: KRWebRoutes.DOWNLOAD_PRIVACY_PROTECTION,
      showTrayOnClose: false,
    });
  }

  // Both candidates are defined at module level, so a new render keeps the same component type and
  // React does not mount the texts anew unless the flag changes.
  const Texts = isQMA12 ? QMA12TermsAndConditionsModalView : TermsAndConditionsModalView;
  return (
    <View>
      <Icon name={ilTermsAndConditions} size={Metrics.icons.xxxl} style={styles.picture} />
      <Texts
        textWithCookies={textWithCookies}
        handleTermsPress={showTerms}
        handleGRDPPress={showPolicy}
      />
      <ModalPrimaryButton
        title={isQMA12 ? 'general_agree_button' : 'terms_and_conditions_button'}
        onPress={handleButtonPress}
        testKey="terms_and_conditions_agreement_button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 30 },
  paragraphs: { gap: Metrics.section },
});
