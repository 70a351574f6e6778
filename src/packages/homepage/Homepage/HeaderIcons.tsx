/*
 * Draws a right-aligned row of touchable icons, one per entry in the list it is given, and lays a
 * count badge over an icon whose entry has a count. It keeps no state: presses go straight to the
 * entry's own callback. The badge shows the count as `badgeText` formats it, while the screen
 * reader hears the raw number.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { badgeText } from '../layout';

export interface HeaderIcon {
  iconName: PictureSource;
  iconSize: number;
  /** Catalogue key of what a screen reader says. */
  label: string;
  onPress: () => void;
  /**
   * Only undefined hides the badge, so a count of 0 is still drawn and spoken.
   */
  notificationCount?: number;
  iconContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the picture inside the button; the button itself has the fixed id "headerIcon".
   */
  testID?: string;
}

interface HeaderIconsProps {
  /**
   * Labels must differ within one list, because the label is also the React key.
   */
  headerIcons: HeaderIcon[];
  badgeTestID: string;
}

/** The buttons at the top right of a home, each with its count. */
export function HeaderIcons({ headerIcons, badgeTestID }: HeaderIconsProps) {
  useCatalogueVersion();
  // The spoken label joins the translation and the count: a count of 120 gives "<label>, 120".
  // With no count, the empty array is flattened away and the label stands alone, without a
  // trailing comma.
  return (
    <View style={styles.row}>
      {headerIcons.map(({ label, notificationCount: count, ...icon }) => (
        <Touchable
          key={label}
          role="button"
          aria-label={[Translator.translate(label), count ?? []].flat().join(', ')}
          onPress={() => icon.onPress()}
          style={[styles.target, icon.iconContainerStyle]}
          testID="headerIcon"
        >
          <Icon name={icon.iconName} size={icon.iconSize} testID={icon.testID} />
          {count !== undefined && (
            <View style={styles.badge} testID={badgeTestID}>
              <KRText style={styles.count}>{badgeText(count)}</KRText>
            </View>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -8 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.krRed,
  },
  count: {
    ...Fonts.type.bold,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.white,
  },
});
