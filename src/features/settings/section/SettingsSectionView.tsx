/*
 * Draws one block of settings: a header where there is a title, then the items, either inside one
 * shared card or bare. A section is plain data that names component types, and the view creates
 * the elements and the dividers between them. The list's content margins live here too, for
 * whoever scrolls a set of sections.
 */
import { Fragment, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme, useThemeImages, type PictureName } from '@/core/theme';
import { SectionHeader } from '@/packages/foundation/components/SectionHeader/SectionHeader';
import { settingsTestIds } from '../testIds';
import { SettingsCard } from './SettingsCard';

export interface SettingsSection {
  /** Catalogue keys. */
  title?: string;
  /**
   * Shown in the header, so without a title neither this nor the picture appears.
   */
  description?: string;
  illustrationImage?: PictureName;
  illustrationImageStyle?: StyleProp<ViewStyle>;
  /** The items share one card; otherwise each brings its own. */
  withCard?: boolean;
  /**
   * Component types, not elements: each is rendered without props and has to get its own data.
   */
  items: ComponentType[];
}

/** The line between the rows of a card. */
export function SettingsDivider() {
  const backgroundColor = useTheme().colors.divider;
  return (
    <View style={[styles.divider, { backgroundColor }]} testID={settingsTestIds.AppSettingsItem} />
  );
}

export function SettingsSectionView({ setting }: { setting: SettingsSection }) {
  const { title, description, illustrationImage, illustrationImageStyle, withCard } = setting;
  const images = useThemeImages();
  // A divider goes before each item but the first, and only in a shared card: three items get two
  // dividers. An item that renders nothing still keeps its divider.
  const items = setting.items.map((Item, index) => (
    <Fragment key={index}>
      {withCard && index > 0 && <SettingsDivider />}
      <Item />
    </Fragment>
  ));

  return (
    <View style={styles.section} testID={settingsTestIds.AppSettingsView}>
      {!!title && (
        <SectionHeader
          title={title}
          subtitle={description}
          illustrationImage={illustrationImage && images[illustrationImage]}
          illustrationImageStyle={illustrationImageStyle}
          style={styles.header}
          subtitleStyle={styles.subtitle}
          titleAccessbilityLabel={settingsTestIds.AppSettingsSectionHeader}
        />
      )}
      {withCard ? (
        <SettingsCard testID={settingsTestIds.AppSettingsCard}>{items}</SettingsCard>
      ) : (
        items
      )}
    </View>
  );
}

/** The margins of a list of sections. */
export const scrollViewContentContainer: ViewStyle = { paddingHorizontal: 16, paddingBottom: 24 };

const styles = StyleSheet.create({
  section: { marginTop: 22 },
  header: { marginBottom: 16 },
  subtitle: { marginBottom: 0 },
  divider: { height: 1, marginVertical: 16 },
});
