import type { TextStyle, ViewStyle } from 'react-native';

import { Colors, Metrics, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

const box: ViewStyle = {
  // A title on two lines makes the button higher.
  minHeight: 44,
  paddingVertical: 4,
  borderRadius: 6,
  paddingHorizontal: Metrics.smallMargin,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
};

const title: TextStyle = { fontSize: 16, textAlign: 'center', flexShrink: 1 };

interface Look {
  default: string;
  active: string;
  borderColor?: string;
}

/** Lets a caller's height be lower than the button's own. */
export const ownHeight: ViewStyle = { minHeight: 0, paddingVertical: 0 };

const dimmed = { opacity: 0.38 };

export const buttonStyles = themedStyles(({ colors: { buttons, textButtons } }: Theme) => {
  const look = (colors: Look, color: string, borderWidth = 0, disabled?: ViewStyle) => ({
    box: { ...box, backgroundColor: colors.default, borderWidth, borderColor: colors.borderColor },
    title: { ...title, color },
    // The border keeps its room, so that nothing moves. The title keeps its colour: where that is not
    // white already, white would not be read on the held box.
    held: { backgroundColor: colors.active, borderColor: Colors.transparent },
    disabled,
  });
  return {
    primary: look(buttons.primary, textButtons.primary.default, 0, dimmed),
    secondary: look(buttons.secondary, textButtons.secondary.default, 2, dimmed),
    tertiary: look(
      { ...buttons.tertiary, borderColor: Colors.light_grey },
      // In the dark theme the box is light, and white would not be read on it.
      textButtons.disabled,
      1,
    ),
    quaternary: look(buttons.quaternary, textButtons.quaternary.default, 1),
    quinary: look(buttons.quinary, textButtons.quinary.default, 1),
    primaryWhite: look(buttons.primaryWhite, textButtons.primaryWhite.default),
    secondaryBlack: look(
      buttons.secondaryBlack,
      (textButtons.secondaryBlack ?? textButtons.primary).default,
    ),
  };
});
