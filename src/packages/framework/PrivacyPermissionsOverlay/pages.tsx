/*
 * Draws the three pages a user can read and act on in the privacy overlay: the introduction, the
 * policy and the settings. Their texts and sections come from the overlay's context through
 * useOverlayProps, so a page rendered outside the provider throws. Moving between them is left to
 * the owner: a page calls goTo with the wanted PageEnums value and keeps no state of its own. The
 * introduction leads to the other two, and their back buttons lead to it again.
 */
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { useOverlayProps } from './context';
import { PageEnums } from './enums';
import { Header } from './Header';
import { PrivacyPermissionsSection, type PrivacySection } from './PrivacyPermissionsSection';

interface PageProps {
  goTo: (page: PageEnums) => void;
}

/**
 * A plain function, not a component. The position serves as the key, so state inside a section
 * belongs to its place in the list and would not follow it if the sections were reordered.
 */
const draw = (sections: PrivacySection[]) =>
  sections.map((section, index) => (
    <PrivacyPermissionsSection key={index} section={section} index={index} />
  ));

/**
 * Two pairs of handlers share their names here. The onAcceptAll and onRejectAll from the props run
 * on a press, while those from the context, read as owner, decide whether the button is drawn.
 */
export function Intro({
  goTo,
  onAcceptAll,
  onRejectAll,
}: PageProps & { onAcceptAll: () => void; onRejectAll: () => void }) {
  // Left out by the owner, the settings button shows; an explicit false hides it.
  const { withSetPrivacySettingBtn = true, ...owner } = useOverlayProps();
  const color = useTheme().colors.textColorTen;
  return (
    <>
      <Header />
      {draw(owner.introSections)}
      <Touchable
        role="button"
        slop={12}
        onPress={() => goTo(PageEnums.PRIVACY)}
        style={styles.link}
        testID={testIds.PPOReadButton}
      >
        <KRText
          i18nKey="privacy_permissions_read_privacy_policy"
          style={[styles.linkText, { color }]}
          testID={testIds.PPOIntroText}
        />
      </Touchable>
      <View style={styles.buttons}>
        {owner.onAcceptAll && (
          <KRButton
            type="secondary"
            title="privacy_permissions_accept_all_settings"
            onPress={onAcceptAll}
            testID={testIds.PPOAcceptButtonIntro}
          />
        )}
        {owner.onRejectAll && (
          <KRButton
            type="secondary"
            title="privacy_permissions_reject_all_settings"
            onPress={onRejectAll}
            testID={testIds.PPORejectButton}
          />
        )}
        {withSetPrivacySettingBtn && (
          <KRButton
            type="secondary"
            title="privacy_permissions_set_settings"
            onPress={() => goTo(PageEnums.SETTINGS)}
            testID={testIds.PPOOverlayButton}
          />
        )}
      </View>
    </>
  );
}

export function Privacy({ goTo }: PageProps) {
  const { privacyPolicySections } = useOverlayProps();
  return (
    <>
      <Header onBackPress={() => goTo(PageEnums.INTRO)}>
        <KRText
          i18nKey="privacy_permissions_privacy_policy"
          style={styles.title}
          testID={testIds.PPOPrivacyHeaderTitle}
        />
      </Header>
      {draw(privacyPolicySections)}
    </>
  );
}

/**
 * Confirming calls onOkButtonPress without the press event and does not call goTo, so what follows
 * is up to the owner.
 */
export function Settings({ goTo }: PageProps) {
  const { privacySettingsSections, onOkButtonPress } = useOverlayProps();
  return (
    <>
      <Header onBackPress={() => goTo(PageEnums.INTRO)}>
        <KRText
          i18nKey="privacy_permissions_set_settings"
          style={styles.title}
          testID={testIds.PPOSettingsTitle}
        />
      </Header>
      {draw(privacySettingsSections)}
      <KRButton
        title="privacy_permissions_happy_with_this"
        onPress={() => onOkButtonPress()}
        testID={testIds.PPOAcceptButton}
      />
    </>
  );
}

/**
 * The gap separates whichever buttons are drawn, so leaving one out leaves no hole.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: 18, textAlign: 'center' },
  link: { alignSelf: 'center', marginBottom: 40 },
  linkText: { fontSize: 16, textAlign: 'center', textDecorationLine: 'underline' },
  buttons: { gap: 20, marginBottom: 60 },
});
