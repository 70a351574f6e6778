import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useBottomBarPadding } from '@/core/navigation/useBottomBarHeight';
import { Colors, Fonts, Metrics } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { NavigationBarElement } from './getNavigationBarElements';

interface BarItemProps extends Omit<NavigationBarElement, 'key'> {
  isSelected: boolean;
  testID: string;
}

export function BarItem({
  icon,
  selectedIcon,
  iconSize = ICON_ROOM,
  text,
  onPress,
  disable = false,
  isSelected,
  testID,
}: BarItemProps) {
  const paddingBottom = useBottomBarPadding();
  const isNarrow = useWindowDimensions().width < NARROW_BELOW;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      disabled={disable}
      onPress={onPress}
      style={[styles.item, { paddingBottom }]}
      testID={testID}
    >
      <View style={styles.iconRoom}>
        <Icon name={isSelected ? selectedIcon : icon} size={iconSize} testID={`${testID}_icon`} />
      </View>
      <View style={styles.labelRoom}>
        <KRText
          i18nKey={text}
          numberOfLines={1}
          testID={`${testID}_text`}
          style={[
            styles.label,
            isNarrow && styles.narrowLabel,
            isSelected ? styles.selected : styles.unselected,
            disable && styles.disabled,
          ]}
        />
      </View>
    </Touchable>
  );
}

const ICON_ROOM = 24;
const NARROW_BELOW = 360;

const styles = StyleSheet.create({
  /** The whole height of the bar can be pressed. */
  item: {
    flex: 1,
    alignItems: 'center',
    paddingTop: Metrics.smallMargin,
  },
  iconRoom: { height: ICON_ROOM, justifyContent: 'center' },
  /** On a narrow phone a long label needs some of its neighbours' room. */
  labelRoom: { marginHorizontal: -Metrics.smallMargin },
  label: { fontSize: Fonts.size.small, lineHeight: 16 },
  narrowLabel: { fontSize: 11, letterSpacing: -0.2 },
  selected: Fonts.type.bold,
  unselected: { top: Metrics.textSpace },
  disabled: { color: Colors.QMA12.disabled },
});
