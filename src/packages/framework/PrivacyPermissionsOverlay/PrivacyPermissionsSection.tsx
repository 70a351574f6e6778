/*
 * Draws a privacy section as an optional heading, then its content, then its actions. Content
 * comes from the section's own render function or from its texts. Actions are either ticked lines
 * to read or permission rows with switches, whose states the owner keeps and passes in again as
 * `initialValue`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { PermissionsItem, type PermissionsItemProps } from '../Permissions/PermissionsItem';
import { testIds } from '../testIds';
import { SectionEnums } from './enums';
import { PermissionsDescriptionSection, type SectionTexts } from './PermissionsDescriptionSection';

interface ActionItem extends Partial<PermissionsItemProps> {
  /** Catalogue key. */
  title: string;
  /**
   * Should be unique among the items, as should a title that stands in for it, because it is also
   * the React key.
   */
  key?: string;
  /** Told the item's key, or its title when it has none. */
  onToggle?: (key: string) => void;
}

export interface PrivacySection extends SectionTexts {
  /** Shown as it stands. */
  title?: string;
  /** What it returns takes the place of the texts. */
  renderContent?: () => ReactNode;
  /** Ticked lines for `CHECK`, and otherwise switches. */
  actions?: { type?: string; items: ActionItem[] };
}

/**
 * `key` and `onToggle` are taken out so that the rest can be spread onto the row. That spread
 * comes last, so an item's own `style`, `isLastPermission` or `onAcceptanceChange` replaces the
 * one set here; with the last of these, `onToggle` is not called.
 */
function Actions({ type, items }: NonNullable<PrivacySection['actions']>) {
  const tick = getThemeImages(useTheme().name).ic_tick_solved;
  // The new state reported by the row is dropped, and the owner learns just which item was
  // pressed. An item with key 'net' reports 'net'; one titled 'Offers' without a key reports
  // 'Offers'.
  return (
    <View style={styles.actions} testID={testIds.PPOSectionActionsView}>
      {items.map(({ key, onToggle, ...item }, index) =>
        type === SectionEnums.CHECK ? (
          <View key={key ?? item.title} style={styles.check} testID={testIds.PPOSectionItemsView}>
            <Icon name={tick} size={26} testID={testIds.PPOSectionItemsIcon} />
            <KRText
              i18nKey={item.title}
              style={styles.checkText}
              testID={testIds.PPOSectionItemsTitle}
            />
          </View>
        ) : (
          <PermissionsItem
            key={key ?? item.title}
            style={styles.wide}
            descriptionStyle={styles.wide}
            isLastPermission={index === items.length - 1}
            onAcceptanceChange={() => onToggle?.(key ?? item.title)}
            {...item}
          />
        ),
      )}
    </View>
  );
}

/**
 * The presence of `renderContent` decides, not its result: if it returns null, the section shows
 * no texts.
 */
export const PrivacyPermissionsSection = ({
  section,
  index,
}: {
  section: PrivacySection;
  /**
   * Position on the page; the section at 0 gets the larger heading.
   */
  index: number;
}) => (
  <View>
    {!!section.title && (
      <KRText
        role="heading"
        style={index === 0 ? styles.firstTitle : styles.title}
        testID={testIds.PPOSectionTitle}
      >
        {section.title}
      </KRText>
    )}
    {section.renderContent ? (
      section.renderContent()
    ) : (
      <PermissionsDescriptionSection section={section} />
    )}
    {section.actions && <Actions {...section.actions} />}
  </View>
);

/**
 * `wide` removes the end margins that a permission row has by default, 20 on the row and 60 on its
 * description, so both use the full width here.
 */
const styles = StyleSheet.create({
  firstTitle: { ...Fonts.type.bold, fontSize: 25, lineHeight: 31.2, marginBottom: 33 },
  title: { ...Fonts.type.bold, fontSize: 20, lineHeight: 26, marginBottom: 16 },
  actions: { marginBottom: 33 },
  check: { flexDirection: 'row', alignItems: 'center', gap: 22, paddingVertical: 8 },
  checkText: { flex: 1, fontSize: 16.6, lineHeight: 22.9 },
  wide: { marginEnd: 0 },
});
