/*
 * Draws a permission as a foldable row: icon, title and state on one line, with a description
 * below. The row keeps no state of its own; it shows `initialValue` and reports a wish to change
 * through `onAcceptanceChange`, and the owner must pass the new value back. The state appears as a
 * word, as the native switch on Android, or as the app's own toggle elsewhere. The same props
 * object feeds both the row and its state part.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { findPicture } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

export interface PermissionsItemProps {
  /** Catalogue keys. */
  title: string;
  /**
   * Left out of the row when missing or empty.
   */
  description?: string;
  /** What it returns takes the place of the description. */
  renderDescription?: () => ReactNode;
  /** The row's state, which its owner keeps: a switch that the owner does not follow stays put. */
  initialValue?: boolean;
  /**
   * Receives the wanted new state, whichever control is drawn. It is not called for a row that
   * shows its state as a word.
   */
  onAcceptanceChange: (isOn: boolean) => void;
  /** A key of `images`. */
  icon?: string;
  /**
   * When undefined, the images of the current theme are used, so an owner may hand on an optional
   * set unchecked.
   */
  images?: object;
  iconSize?: number;
  /** Shows the state as a word in place of the switch. */
  withToggleAsText?: boolean;
  /**
   * Folds the whole row, title and switch included, not just the description.
   */
  closed?: boolean;
  /**
   * Drops the dividing line under the row.
   */
  isLastPermission?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  titleTestId?: string;
  iconTestId?: string;
  descriptionTestId?: string;
  toggleTextTestId?: string;
  switchTestId?: string;
  toggleTestId?: string;
  animatedViewTestId?: string;
  containerTestId?: string;
  headerViewTestId?: string;
}

/**
 * A missing `initialValue` counts as off, which keeps the controls below controlled from the first
 * render.
 */
function State({
  title,
  initialValue: isOn = false,
  onAcceptanceChange,
  withToggleAsText,
  toggleTextTestId = testIds.permessionsItemToggleText,
  switchTestId = testIds.permissionsItemSwitch,
  toggleTestId = testIds.permissionsItemToggle,
}: PermissionsItemProps) {
  const { colors } = useTheme();
  // The controls take a finished text as their accessibility label, so the title key is translated
  // here instead of by `KRText`.
  const label = Translator.translate(title);

  // Comes before the platform choice, so a row with a word has no control on either platform and
  // cannot be changed from here.
  if (withToggleAsText) {
    return (
      <KRText
        i18nKey={isOn ? 'app_permissions_status_granted' : 'app_permissions_status_blocked'}
        style={[styles.status, { color: colors.headerColor }]}
        testID={toggleTextTestId}
      />
    );
  }
  // The two controls report differently: `Switch` hands over the new value, while `Toggle` hands
  // over the old one, which is why it is negated. With `isOn` false, a press yields true from
  // both.
  return Platform.OS === 'android' ? (
    <Switch
      accessibilityLabel={label}
      value={isOn}
      onValueChange={onAcceptanceChange}
      trackColor={{ false: androidSwitch.track, true: Colors.oceanRGBA(0.3) }}
      thumbColor={isOn ? Colors.ocean : androidSwitch.thumb}
      testID={switchTestId}
    />
  ) : (
    <Toggle
      accessibilityLabel={label}
      selected={isOn}
      onChange={(wasOn) => onAcceptanceChange(!wasOn)}
      testID={toggleTestId}
    />
  );
}

/** One permission with its switch, as a row that can fold away. */
export function PermissionsItem(props: PermissionsItemProps) {
  const { colors, name } = useTheme();
  const {
    title,
    description,
    icon,
    images = getThemeImages(name),
    iconSize = 34,
    closed = false,
  } = props;

  // `props.style` comes last in the row's styles, so an owner can override the margins and even
  // the divider. `renderDescription` is joined with `||`, so when it returns null or another falsy
  // value the plain `description` is shown after all.
  return (
    <Fold
      isOpen={!closed}
      testID={props.animatedViewTestId ?? testIds.permissionsItemDescriptionAnimatedView}
    >
      <View
        style={[
          styles.row,
          {
            borderColor: colors.KRDivider.primary,
            borderBottomWidth: props.isLastPermission ? 0 : 1,
          },
          props.style,
        ]}
        testID={props.containerTestId ?? testIds.permissionsItem}
      >
        <View
          style={styles.header}
          testID={props.headerViewTestId ?? testIds.permissionsItemHeaderView}
        >
          {!!icon && (
            <Icon
              name={findPicture(images, icon)}
              size={iconSize}
              style={styles.icon}
              testID={props.iconTestId ?? testIds.permissionsItemIcon}
            />
          )}
          <KRText
            i18nKey={title}
            style={[styles.title, props.titleStyle]}
            testID={props.titleTestId ?? testIds.permissionsItemTitle}
          />
          <State {...props} />
        </View>
        {props.renderDescription?.() ||
          (!!description && (
            <KRText
              i18nKey={description}
              style={[
                styles.description,
                !!icon && styles.indented,
                { color: colors.textColorTwo },
                props.descriptionStyle,
              ]}
              testID={props.descriptionTestId ?? testIds.permissionsItemDescription}
            />
          ))}
      </View>
    </Fold>
  );
}

/**
 * Colours of the off state. The on state uses the ocean colour, with the track at 0.3 opacity.
 */
const androidSwitch = { track: 'rgb(182, 182, 182)', thumb: 'rgb(236, 236, 236)' };

/**
 * `indented` lines the description up with the title: the default icon size of 34 plus the icon's
 * margin of 8 gives 42. The number is fixed, so a row with another `iconSize` needs a matching
 * `descriptionStyle`. The end margins of `row` and `description` are defaults that owners can
 * override as well.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 20, paddingBottom: 15, marginEnd: 20 },
  header: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginEnd: 8 },
  title: {
    flex: 1,
    fontSize: 18.7,
    lineHeight: 25,
    marginEnd: 8,
    marginTop: Platform.OS === 'ios' ? 3 : 0,
  },
  status: { fontSize: 16, lineHeight: 24 },
  description: { fontSize: 14.6, lineHeight: 18.7, marginTop: 5, marginEnd: 60 },
  indented: { marginStart: 42 },
});
