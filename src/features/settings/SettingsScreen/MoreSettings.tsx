/*
 * Builds the card of further links in two variants, MoreSettingsQMA and MoreSettings. Each puts
 * together an array of links and hands it to LinkCard, which drops the hidden ones, draws the
 * dividers and renders a row for each of the rest. The link to the developer settings is shared by
 * both and works out its own visibility from the build and the login.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { isDevelopBuild } from '@/core/config/buildType';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectHasDigiSub } from '@/core/session/currentAccountSelectors';
import { selectCILoginEmail } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages, type PictureName } from '@/core/theme';
import { CardSectionTouchable } from '@/core/ui/CardSections/CardSectionTouchable';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { getBuildValue } from '@/platform/buildConfiguration';
import { ControlRow } from '../controls/ControlRow';
import { PrivacySections } from '../privacy/privacySections';
import { SettingsCard } from '../section/SettingsCard';
import { SettingsDivider } from '../section/SettingsSectionView';

interface Link {
  id: string;
  /** Catalogue keys. */
  title: string;
  description?: string;
  icon: PictureName;
  onPress: () => void;
  /**
   * Hides the row while its entry stays in the array, so the hooks that feed an entry run at every
   * render.
   */
  isHidden?: boolean;
}

type TestPrefix = 'cardSelection' | 'moreSetting';

/** A row that leads elsewhere. */
function CardSelectionRow({
  id,
  title,
  description,
  icon,
  onPress,
  testPrefix,
}: Link & { testPrefix: TestPrefix }) {
  // Test ids are joined from the prefix and the link's id, and the title's ending depends on the
  // prefix: "terms" under "moreSetting" gives "moreSetting-terms-text", while "offers" under
  // "cardSelection" gives "cardSelection-offers-title".
  const testID = `${testPrefix}-${id}`;
  const images = useThemeImages();
  const testIds = {
    icon: `${testID}-icon`,
    title: `${testID}-${testPrefix === 'cardSelection' ? 'title' : 'text'}`,
    description: `${testID}-description`,
  };
  return (
    <CardSectionTouchable onPress={onPress} arrowSize={24} testID={testID}>
      <View style={styles.row}>
        <ControlRow
          picture={images[icon]}
          title={title}
          description={description}
          testIds={testIds}
        />
      </View>
    </CardSectionTouchable>
  );
}

/**
 * Filtering comes before mapping, so that index counts visible rows only. A divider then stands
 * between two rows and never above the first: with permissions and cookies visible and offers
 * hidden, the indexes are 0 and 1 and one divider is drawn.
 */
const LinkCard = ({ links, testPrefix }: { links: Link[]; testPrefix: TestPrefix }) => (
  <SettingsCard>
    {links
      .filter(({ isHidden }) => !isHidden)
      .map((link, index) => (
        <Fragment key={link.id}>
          {index > 0 && <SettingsDivider />}
          <CardSelectionRow {...link} testPrefix={testPrefix} />
        </Fragment>
      ))}
  </SettingsCard>
);

export const handleDeveloperPress = () => navigationAdapter.navigate('DeveloperSettingsScreen');

export const handlePrivacyPress = () =>
  navigationAdapter.navigate('WebViewScreen', {
    route: KRWebRoutes.PRIVACY_POLICY,
    showTrayOnClose: false,
  });

/** For everybody in a build for developers, in others for one login alone. */
function useDeveloperLink(icon: PictureName): Link {
  const email = useAppSelector(selectCILoginEmail);
  // Without the check for an address, a login without one could equal an empty build value and be
  // shown the link. The comparison is exact, so upper and lower case count.
  const isDeveloper = Boolean(email) && email === getBuildValue('developerAccessEmail');
  return {
    id: 'devSettings',
    title: 'dashboard_developer_settings_item_title',
    icon,
    onPress: handleDeveloperPress,
    isHidden: !isDevelopBuild() && !isDeveloper,
  };
}

/**
 * Hooks are called inside the array literal, so it has to be built without branches at every
 * render; an entry is left out through isHidden and not by a condition around it.
 */
export function MoreSettingsQMA() {
  const links: Link[] = [
    {
      id: 'permissions',
      title: 'settings_qma_permissions_title',
      description: 'settings_qma_permissions_description',
      icon: 'icMobileSystem',
      onPress: () => navigationAdapter.navigate('AppPermissions'),
    },
    {
      id: 'offers',
      title: 'settings_qma_offers_title',
      description: 'settings_qma_offers_description',
      icon: 'icStoreOfferSystem',
      onPress: () => navigationAdapter.navigate('QMA12PrivacySettings'),
      isHidden: useAppSelector(selectHasDigiSub),
    },
    {
      id: 'cookies',
      title: 'settings_qma_cookies_title',
      description: 'settings_qma_cookies_description',
      icon: 'icStoreOfferSystem',
      // Leads to the same screen as the offers entry, but names the cookies section as the place
      // to scroll to.
      onPress: () =>
        navigationAdapter.navigate('QMA12PrivacySettings', { scrollTo: PrivacySections.COOKIES }),
    },
    useDeveloperLink('icWebsiteSystem'),
  ];
  return <LinkCard links={links} testPrefix="cardSelection" />;
}

/**
 * These links have no description, so ControlRow draws the title's line alone.
 */
export function MoreSettings() {
  const { openModal } = useModalOpener();
  const links: Link[] = [
    {
      id: 'terms',
      title: 'settings_terms_title',
      icon: 'icHalfHashedCircle',
      onPress: () => openModal(ModalEnum.TERMS_CONDITIONS_CONTENT),
    },
    {
      id: 'privacyPolicy',
      title: 'settings_privacy_policy_title',
      icon: 'icDocument',
      onPress: handlePrivacyPress,
    },
    useDeveloperLink('icEngineer'),
  ];
  return <LinkCard links={links} testPrefix="moreSetting" />;
}

/**
 * A minimum and not a fixed height, so that a row with a description or a title of several lines
 * can grow.
 */
const styles = StyleSheet.create({ row: { flex: 1, minHeight: 44, justifyContent: 'center' } });
