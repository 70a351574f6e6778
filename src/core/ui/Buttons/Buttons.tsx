/*
 * Makes the app's buttons by binding presets to the kit's KRButton. The factory takes a display
 * name, a box style and default props, and returns a component that lets the caller's props
 * override those defaults. The shared text and box styles must be declared above the exported
 * buttons, which read them while the module loads.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { Colors, Fonts, Metrics } from '@/core/theme';
import { KRButton, type KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';

/**
 * Props merge one level deep, so a caller's textStyle replaces the preset's completely: { color:
 * 'green' } on PrimaryButton also drops its font size and line height. style is handled apart,
 * because in an array later entries win property by property: { width: '100%' } replaces the 187
 * and keeps the top margin.
 */
const button = (name: string, box: ViewStyle, presets: KRButtonProps) => {
  const Button = ({ style, ...rest }: KRButtonProps) => (
    <KRButton {...presets} {...rest} style={[box, style]} />
  );
  // All the buttons come from the same inner function, so without this React's developer tools
  // would call each of them Button.
  Button.displayName = name;
  return Button;
};

const large: TextStyle = { fontSize: Fonts.size.button, lineHeight: 24 };
const largeWhite: TextStyle = { ...large, color: Colors.cardBackground };

const screenBox: ViewStyle = { width: 187, marginTop: Metrics.section };
const modalBox: ViewStyle = { alignSelf: 'stretch', marginTop: Metrics.section };

/** The main action of a screen. */
export const PrimaryButton = button('PrimaryButton', screenBox, {
  type: 'primary',
  textStyle: largeWhite,
});

export const SecondaryButton = button(
  'SecondaryButton',
  { ...screenBox, borderWidth: 1 },
  { type: 'secondary', textStyle: large },
);

/** As wide as its title. */
export const PrimaryButtonSmall = button(
  'PrimaryButtonSmall',
  { height: 36, paddingHorizontal: 20 },
  { type: 'primary', slop: 4 },
);

/** The main action of a modal, as wide as the modal. */
export const ModalPrimaryButton = button('ModalPrimaryButton', modalBox, {
  type: 'primary',
  textStyle: largeWhite,
});

export const ModalSecondaryButton = button('ModalSecondaryButton', modalBox, {
  type: 'quaternary',
  textStyle: large,
});

/** An action that shows as text alone. */
export const TextButton = button(
  'TextButton',
  { height: 'auto', backgroundColor: Colors.transparent, borderWidth: 0 },
  {
    type: 'secondary',
    slop: 10,
    textStyle: large,
    disabledStyle: { backgroundColor: Colors.transparent, opacity: 1 },
    disabledTextStyle: { color: Colors.greyAF },
  },
);

export const TrayButton = button(
  'TrayButton',
  { minWidth: 158, height: 31 },
  { type: 'secondary', textStyle: { ...Fonts.type.bold, fontSize: 16.6 }, slop: 7 },
);
