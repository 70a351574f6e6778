/*
 * Shows the login's email address and phone number in two cards, each with a link to the page on
 * which that value is changed. The section reads both values from the store and passes them down,
 * and a card turns its route into a press handler through useOpenKRIDWebview. Nothing is edited
 * here: a new value shows once the store holds it.
 */
import { StyleSheet, View } from 'react-native';

import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { selectCILoginEmail, selectUserPhoneNumber } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics, useTheme, useThemeImages, type PictureName } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useOpenKRIDWebview } from '@/features/login';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { SettingsCard } from '../section/SettingsCard';

const IconTitleRow = ({ icon, title }: { icon: PictureName; title?: string }) => (
  <View style={styles.line}>
    <Icon name={useThemeImages()[icon]} size={Metrics.icons.medium} />
    <KRGText biggerText style={styles.value}>
      {/* An address that is too long for one line breaks before its @. */}
      {title?.replace('@', '\u200b@')}
    </KRGText>
  </View>
);

interface ContactCardProps {
  icon: PictureName;
  /**
   * May be missing; the card and its link are shown all the same.
   */
  value?: string;
  /** Catalogue key. */
  linkText: string;
  linkIcon: PictureName;
  /** The page of the identity service on which the value is changed. */
  page: KRIDWebviewRoutes;
  /**
   * Also the base for the link text's key: "changeEmailButton" gives "changeEmailButtonText".
   */
  testID: string;
}

function ContactCard({ icon, value, linkText, linkIcon, page, testID }: ContactCardProps) {
  const images = useThemeImages();
  const { hyperlinkFive } = useTheme().colors;
  const openPage = useOpenKRIDWebview(page);
  return (
    <SettingsCard style={styles.stack}>
      <IconTitleRow icon={icon} title={value} />
      <Touchable role="button" slop={12} onPress={openPage} style={styles.line} testID={testID}>
        <KRGText
          i18nKey={linkText}
          regular
          color={hyperlinkFive}
          style={styles.link}
          testKey={`${testID}Text`}
        />
        <Icon name={images[linkIcon]} size={16} />
      </Touchable>
    </SettingsCard>
  );
}

/**
 * The selector hooks stand inside the props, which works because both run at every render and in
 * the same order; neither card may become conditional while they stay there. The formatter is
 * given a string in every case, so a missing number goes in as ''.
 */
export const AccountSettingsSection = () => (
  <View style={styles.stack}>
    <ContactCard
      icon="icMail"
      value={useAppSelector(selectCILoginEmail)}
      linkText="settings_change_email_button"
      linkIcon="icMailRed"
      page={KRIDWebviewRoutes.CHANGE_EMAIL}
      testID="changeEmailButton"
    />
    <ContactCard
      icon="icMobileSystem"
      value={krPhoneNumberFormatter(useAppSelector(selectUserPhoneNumber) ?? '')}
      linkText="settings_change_phone_button"
      linkIcon="icMobileRed"
      page={KRIDWebviewRoutes.CHANGE_MSISDN}
      testID="changePhoneButton"
    />
  </View>
);

const styles = StyleSheet.create({
  stack: { gap: Metrics.QMA12.verticalMargin },
  line: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  value: { flex: 1, minWidth: 0 },
  link: { flexShrink: 1 },
});
