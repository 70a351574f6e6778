/*
 * Draws one row with a title and a switch, and optionally a picture and a description, with the
 * texts given as catalogue keys. The row and BaseToggle keep no state: the value comes down from
 * the owner, and a press goes back up through onChange. A caller may put its own node in place of
 * the switch, and may override styles and test ids.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { findPicture, Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';

export interface BaseToggleProps {
  value?: boolean;
  disabled?: boolean;
  /** Told the value that was shown before the press; the owner decides on the new one. */
  onChange?: (wasOn: boolean) => void;
  /** Catalogue key of what it switches, for screen readers. */
  label?: string;
  testID?: string;
}

/**
 * The named props come after the spread, so they win over anything in rest. A disabled switch is
 * dimmed as well, a missing value counts as off, and without a label nothing is translated.
 */
export const BaseToggle = ({ value = false, label, ...rest }: BaseToggleProps) => (
  <Toggle
    {...rest}
    selected={value}
    dimmed={rest.disabled}
    accessibilityLabel={label && Translator.translate(label)}
  />
);

/**
 * The three picked props reach the built-in switch only, so they have no effect when toggle is
 * given. A toggle of null or undefined falls back to the built-in switch.
 */
interface PermissionItemProps extends Pick<BaseToggleProps, 'value' | 'disabled' | 'onChange'> {
  /** Catalogue keys. */
  title: string;
  description?: string;
  /** Name of a picture of the theme. */
  icon?: string;
  iconSize?: number;
  /** Takes the place of the usual switch. */
  toggle?: ReactNode;
  isLast?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Without these ids, the rows of a list all share the same defaults. A list whose rows must be
   * told apart has to pass its own.
   */
  testId?: string;
  containerTestId?: string;
  headerViewTestId?: string;
  iconTestId?: string;
  titleTestId?: string;
  descriptionTestId?: string;
  toggleTestId?: string;
}

/** One row of a list of permissions or consents. */
export function PermissionItem({
  title,
  description,
  icon,
  iconSize = Metrics.icons.medium,
  toggle,
  isLast = false,
  value,
  disabled,
  onChange,
  ...look
}: PermissionItemProps) {
  const images = useThemeImages();
  // The divider stands before containerStyles in the style array, so a caller's styles can
  // override it.
  const divider = { borderBottomWidth: 1, borderColor: useTheme().colors.KRDivider.primary };
  return (
    <View testID={look.testId ?? 'permissionsItemDescriptionAnimatedView'}>
      <View
        style={[styles.row, !isLast && divider, look.containerStyles]}
        testID={look.containerTestId ?? 'permissionsItem'}
      >
        <View style={styles.header} testID={look.headerViewTestId ?? 'permissionsItemHeaderView'}>
          {!!icon && (
            <Icon
              name={findPicture(images, icon)}
              size={iconSize}
              testID={look.iconTestId ?? 'permissionsItemIcon'}
            />
          )}
          <KRGText
            i18nKey={title}
            biggerText
            style={[styles.title, look.titleStyle]}
            testKey={look.titleTestId ?? 'permissionsItemTitle'}
          />
          {toggle ?? (
            <BaseToggle
              value={value}
              disabled={disabled}
              onChange={onChange}
              label={title}
              testID={look.toggleTestId ?? 'permissionsItemToggle'}
            />
          )}
        </View>
        {!!description && (
          <KRGText
            i18nKey={description}
            medium
            style={[
              styles.description,
              !!icon && { marginLeft: iconSize + GAP },
              look.descriptionStyle,
            ]}
            testKey={look.descriptionTestId ?? 'permissionsItemDescription'}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Used for the space between the parts of the header and for the indent of the description, which
 * keeps both texts in line. With an iconSize of 30 the description starts at 30 + 12 = 42, under
 * the title; without a picture it gets no indent.
 */
const GAP = 12;

const styles = StyleSheet.create({
  row: { paddingTop: 20, paddingBottom: Metrics.section },
  header: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  title: { flex: 1 },
  description: { marginTop: Metrics.baseMargin },
});
