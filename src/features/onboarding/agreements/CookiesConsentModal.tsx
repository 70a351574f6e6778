/*
 * Renders the cookie question and turns each of its four presses into closing the modal first and
 * then acting. Accepting all cookies or only the necessary ones stores the choice at once through
 * the shared helpers. The other two presses open pages of the website, and one of those pages can
 * hand a choice back through the addresses that its web view reports. The view itself holds no
 * state and gets plain handlers, so the order of closing and acting is decided in one place.
 */
import { StyleSheet, View } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { acceptSomeCookies } from '@/core/store/slices/cookies';
import { dispatch } from '@/core/store/store';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { PrimaryButton, SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { TextDescriptionLink } from '@/core/ui/KRGText/typography';
import { consentUrlToTypes, EMPTY_COOKIES_PARAMS } from '@/core/website/consentParameter';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { acceptAll, acceptNecessary } from './cookieChoices';

/**
 * Both pages that open from this modal spread these parameters, so they start alike.
 */
const withoutConsents = { showTrayOnClose: false, urlParams: EMPTY_COOKIES_PARAMS };

/** Stores the choice that the website hands back in an address, and tells whether there was one. */
function navigationStateChangeHandler({ url }: { url: string }) {
  // A falsy result means that the address carries no choice, and the web view stays open. An empty
  // list is truthy and still counts as a choice, which then stores REQUIRED alone.
  const chosen = consentUrlToTypes(url);
  if (!chosen) return false;
  // REQUIRED is added whatever was ticked, so a choice of MARKETING is stored as MARKETING and
  // REQUIRED.
  dispatch(acceptSomeCookies([...chosen, ICookieConsentType.REQUIRED]));
  navigationAdapter.goBack();
  return true;
}

function chooseOnWebsite() {
  // Lives as long as one opening of the page, so a later visit can store a new choice.
  let hasChosen = false;
  navigationAdapter.navigate('WebViewScreen', {
    ...withoutConsents,
    route: KRWebRoutes.COOKIES_CONSENT,
    webviewNavigation: false,
    // Phones report an address more than once.
    onNavigationStateChange(state) {
      // Once this is true, the handler is no longer called. Without that, a repeated address would
      // store the choice again and go back twice, leaving the screen beneath as well.
      hasChosen ||= navigationStateChangeHandler(state);
    },
  });
}

/**
 * Gets no handler for addresses, so reading this page stores no choice.
 */
const readAboutPrivacy = () =>
  navigationAdapter.navigate('WebViewScreen', {
    ...withoutConsents,
    route: KRWebRoutes.DOWNLOAD_PRIVACY_PROTECTION,
  });

interface CookiesConsentModalViewProps {
  handleAcceptAllPress: () => void;
  handleAcceptNecessaryPress: () => void;
  handleSecondaryPress: () => void;
  handleMoreInfoPress: () => void;
}

function CookiesConsentModalView({
  handleAcceptAllPress,
  handleAcceptNecessaryPress,
  handleSecondaryPress,
  handleMoreInfoPress,
}: CookiesConsentModalViewProps) {
  const { ilCookiesAgreement } = useThemeImages();
  const { headerColor, hyperlinkFive } = useTheme().colors;
  return (
    <View>
      <Icon name={ilCookiesAgreement} size={115} style={styles.picture} />
      <KRGText
        i18nKey="cookies_agreement_description"
        regular
        color={headerColor}
        lineHeight={25}
      />
      <Touchable
        role="link"
        slop={12}
        onPress={handleMoreInfoPress}
        style={styles.link}
        testID="MoreInfoButton"
      >
        <TextDescriptionLink i18nKey="cookies_agreement_more_info" color={hyperlinkFive} />
      </Touchable>
      <View style={styles.row}>
        <PrimaryButton
          title="cookies_agreement_accept_all_btn"
          onPress={handleAcceptAllPress}
          style={styles.half}
          testID="AcceptAll"
        />
        <PrimaryButton
          title="cookies_agreement_accept_necessary_btn"
          onPress={handleAcceptNecessaryPress}
          style={styles.half}
          testID="AcceptNecessary"
        />
      </View>
      <SecondaryButton
        title="cookies_agreement_secondary_button"
        onPress={handleSecondaryPress}
        style={styles.whole}
        testID="SecondaryButton"
      />
    </View>
  );
}

/** Until there is a choice, the screen beneath opens this again after each page of the website. */
export default function CookiesConsentModal({ closeModal }: ModalBodyProps<ModalEnum.COOKIES>) {
  // Builds a press handler that closes the modal before the action runs, so a page is not opened
  // while the modal still waits to be closed.
  const closeAnd = (action: () => void) => () => {
    closeModal();
    action();
  };
  return (
    <CookiesConsentModalView
      handleAcceptAllPress={closeAnd(acceptAll)}
      handleAcceptNecessaryPress={closeAnd(acceptNecessary)}
      handleSecondaryPress={closeAnd(chooseOnWebsite)}
      handleMoreInfoPress={closeAnd(readAboutPrivacy)}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 27 },
  link: { alignSelf: 'flex-start', marginTop: Metrics.section },
  row: { flexDirection: 'row', gap: Metrics.baseMargin },
  half: { flex: 1, width: 'auto', paddingHorizontal: Metrics.baseMargin },
  whole: { width: '100%', marginTop: 11 },
});
