/*
 * Draws one pressable tile for a plan: a heading with icon and title, the plan's name and
 * description, and a status line with a coloured dot. The raw `status` text is reduced to one yes
 * or no, which picks both the dot's colour and the status wording, so the two cannot disagree. A
 * press on the tile hands the caller the plan's `id`. Where the caller's styles join a list they
 * come last, so they win over the shared ones.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon, type IconType } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { PRODUCT_STATUS } from '../constants';
import { Images } from '../images';
import { sharedStyles } from '../styles';

/** The texts are catalogue keys or ready texts. */
interface DashboardPlansInfoCardProps {
  id: string;
  name: string;
  description: string;
  /**
   * Fills the placeholders of `description` only; the name, title and status texts get none.
   */
  descriptionPlaceholders?: KRTextProps['placeHolders'];
  status: string;
  title?: string;
  icon?: PictureOrKey;
  iconType?: IconType;
  iconSize?: number;
  /**
   * Receives `id`, so one handler can serve several tiles. Without it the tile is still a button,
   * but a press does nothing.
   */
  onPress?: (id: string) => void;
  iconAccessibilityLabel?: string;
  titleAccessibilityLabel?: string;
  statusAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  infoContainerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  statusStyle?: StyleProp<TextStyle>;
}

/** The tile of one plan, and whether it is active. */
export function DashboardPlansInfoCard({
  title = 'soho_my_plan_tile_title',
  icon = Images.ic_enterprise,
  ...props
}: DashboardPlansInfoCardProps) {
  const { card, row, shrink, text, boldText } = sharedStyles(useTheme());
  // Letter case is ignored, and whatever is not active counts as inactive: "Active" becomes
  // "active" and matches, while "suspended" does not and gets the orange dot. The status must be a
  // string, since `toLowerCase` would throw on undefined.
  const isActive = props.status.toLowerCase() === PRODUCT_STATUS.ACTIVE;
  return (
    <Touchable
      role="button"
      dims={false}
      onPress={() => props.onPress?.(props.id)}
      style={[card, styles.tile, props.style]}
    >
      <View style={[row, styles.line, props.titleContainerStyle]}>
        <Icon
          name={toPicture(icon, Images)}
          type={props.iconType}
          size={props.iconSize}
          accessibilityLabel={props.iconAccessibilityLabel}
        />
        <KRText
          i18nKey={title}
          style={[boldText, shrink, props.titleStyle]}
          accessibilityLabel={props.titleAccessibilityLabel}
        />
      </View>
      <View style={props.infoContainerStyle}>
        <KRText
          i18nKey={props.name}
          numberOfLines={1}
          style={[text, styles.name, props.nameStyle]}
        />
        <KRText
          i18nKey={props.description}
          placeHolders={props.descriptionPlaceholders}
          style={[text, props.descriptionStyle]}
        />
      </View>
      <View style={[row, styles.line]}>
        <View
          style={[
            styles.dot,
            { backgroundColor: isActive ? Colors.true_green : Colors.fresh_orange },
          ]}
        />
        <KRText
          i18nKey={
            isActive
              ? 'soho_main_tile_my_plan_active_status'
              : 'soho_main_tile_my_plan_in_active_status'
          }
          style={[text, props.statusStyle]}
          accessibilityLabel={props.statusAccessibilityLabel}
        />
      </View>
    </Touchable>
  );
}

/**
 * The radius of 5 is half the dot's side of 10, which makes the square a circle; change them
 * together. `space-between` shows only when a caller's style makes the tile taller than its
 * content; otherwise the gap of 16 sets the distance between the rows.
 */
const styles = StyleSheet.create({
  tile: { justifyContent: 'space-between', gap: 16 },
  line: { gap: 8 },
  name: { fontFamily: Fonts.type.KorimoLt, fontSize: 28, lineHeight: 36 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
