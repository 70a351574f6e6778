/*
 * Turns a kind of card into one flat style. Three kinds get their size from `sizeOf` and share a
 * radius, a themed background and an optional shadow; the others are looked up in `fixedStyle`,
 * and an unknown kind gets nothing there. The caller's style is flattened last, so it wins over
 * all of these.
 */
import { Dimensions, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, LightThemeColors, Metrics, type Theme } from '@/packages/foundation/themes';

/**
 * The last member accepts any string, while editors can still suggest the named kinds.
 */
export type CardType =
  'main' | 'sec' | 'addMore' | 'gallery' | 'discover' | 'discover_fixed_component' | (string & {});

const shadow: ViewStyle = Platform.select({
  android: { elevation: 5 },
  default: { boxShadow: `0 2px 4px ${Colors.linegrey}` },
});

export const loaderArea: ViewStyle = { padding: 10, overflow: 'hidden' };

const addButtonFrame: ViewStyle = {
  borderWidth: 1,
  borderStyle: 'dashed',
  justifyContent: 'center',
  alignItems: 'center',
};

function sizeOf(type: CardType | undefined, contentWidth: number): ViewStyle | undefined {
  const half = 0.479 * contentWidth;
  switch (type) {
    case 'main':
      return { width: contentWidth, height: half };
    case 'sec':
      return { width: half, height: half };
    case 'addMore':
      return { width: half, height: 0.45 * half };
    // Undefined is the signal to try `fixedStyle` instead.
    default:
      return undefined;
  }
}

function fixedStyle(type: CardType | undefined, contentWidth: number): ViewStyle | undefined {
  const discover: ViewStyle = {
    width: contentWidth,
    borderRadius: 10,
    backgroundColor: Colors.cardBackground,
    overflow: 'hidden',
  };
  switch (type) {
    case 'gallery':
      return {
        width: Metrics.galleryCardWidth,
        height: 182,
        marginRight: Metrics.galleryCardMargin,
        backgroundColor: Colors.transparent,
      };
    case 'discover':
      // This kind carries the shadow whatever `hasShadow` says, since that flag is read only
      // beside a size from `sizeOf`.
      return { ...discover, ...shadow, maxHeight: 300, marginVertical: 10 };
    case 'discover_fixed_component':
      return { ...discover, height: 0.55 * contentWidth };
    default:
      return undefined;
  }
}

/** The style of a card of that kind, for views that draw a card themselves. */
export function getProperCardStyle(
  type?: CardType,
  style?: StyleProp<ViewStyle>,
  showAction = false,
  hasShadow = true,
  theme: Theme = LightThemeColors,
  windowWidth = Dimensions.get('window').width,
): ViewStyle {
  // The default window width is read at the moment of the call, so a caller that relies on it has
  // to call again to follow a resized window.
  const contentWidth = windowWidth - 2 * Metrics.mainContentPadding;
  const size = sizeOf(type, contentWidth);
  return StyleSheet.flatten([
    size
      ? [
          { ...size, borderRadius: 6, backgroundColor: theme.colors.cardBackgroundColor },
          hasShadow && shadow,
          type === 'addMore' &&
            showAction && { ...addButtonFrame, borderColor: theme.colors.optionBorderColor },
        ]
      : fixedStyle(type, contentWidth),
    style,
  ]);
}
