/*
 * Builds the table of text styles that the variants of KRGText point into. KRGText calls
 * `getThemedStyle` with the current theme, so values taken from `colors` follow the theme, while
 * those from `Colors` stay the same. The entries are partial and made to be stacked: some set only
 * a colour, others a font with its size and spacing. Their names also type the variant tables, so
 * removing an entry that a variant refers to fails to compile.
 */
import type { TextStyle } from 'react-native';

import { Colors, Fonts, Metrics, type AppTheme } from '@/core/theme';
import { Fonts as KitFonts } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * `base`, `KorimoLt` and `KRFont` are font families, whereas `bold`, `underline` and `lineThrough`
 * are style objects that can be spread.
 */
const { base, bold, KorimoLt, KRFont, lineThrough, underline } = Fonts.type;

/**
 * A base to spread first, since what follows it in an entry wins: in `{ ...regular(24, 32),
 * ...bold }` anything that `bold` sets replaces the helper's value. The table's own `regular`
 * entry doesn't use it but takes `Fonts.style.normal`.
 */
const regular = (fontSize: number, lineHeight?: number): TextStyle => ({
  fontFamily: KRFont,
  fontSize,
  lineHeight,
});
/**
 * Not to be confused with the `light` entry below, which sets a colour and no font.
 */
const light = (fontSize: number, lineHeight?: number): TextStyle => ({
  fontFamily: KorimoLt,
  fontSize,
  lineHeight,
});

/** The app's text styles in a theme, by the names that the variants of `KRGText` switch on. */
export const getThemedStyle = themedStyles(({ colors }: AppTheme) => {
  // What an entry leaves out shows through from the variants beneath it. `light` has only a
  // colour, so `link` together with `light` keeps its underline and changes from `krRed` to the
  // theme's `textColorLight`. Some entries affect the layout as well as the font: `medium` sets
  // `flex: 1`, and `description` adds a bottom margin.
  const styles = {
    h1Text: Fonts.style.h1,
    h2Text: Fonts.style.h2,
    h3Text: Fonts.style.h3,
    h4Text: Fonts.style.h4,
    h5Text: Fonts.style.h5,
    h6Text: Fonts.style.h6,
    bold,
    underline,
    lineThrough,
    thin: Fonts.style.thin,
    h3BoldText: { ...Fonts.style.h3, ...bold },
    description: {
      fontFamily: KitFonts.type.KorimoLt,
      fontSize: Fonts.size.regular,
      marginBottom: Metrics.baseMargin,
    },
    link: { ...underline, color: Colors.krRed },
    regular: Fonts.style.normal,
    messageContent: { ...regular(Fonts.size.regular, 22), marginHorizontal: 20 },
    biggerText: regular(Fonts.size.biggerText, 24),
    biggerTextLt: { fontFamily: KitFonts.type.KorimoLt, fontSize: 20, lineHeight: 24 },
    medium: {
      fontSize: Fonts.size.medium,
      lineHeight: 18,
      letterSpacing: -0.24,
      color: colors.textColorTwo,
      flex: 1,
    },
    bannerPrimary: { fontSize: Fonts.size.bannerPrimary, lineHeight: 40, letterSpacing: 0 },
    bannerSecondary: { ...light(Fonts.size.bannerSecondary, 36), letterSpacing: 0 },
    settingsOptionHeader: {
      ...regular(20, 22),
      letterSpacing: 0,
      color: colors.headerColor,
      padding: 8,
    },
    settingsOptionDescription: {
      lineHeight: 15,
      color: colors.sectionItemTextColor,
      marginTop: Metrics.baseMargin,
    },
    pimoTitle: { ...regular(33, 42), letterSpacing: 0 },
    pimoSubtitle: { ...regular(25, 31), letterSpacing: 0 },
    pimoMessage: { ...regular(15, 20), letterSpacing: 0, color: colors.sectionItemTextColor },
    pimoTooltip: { ...regular(11, 20), letterSpacing: 0, color: colors.sectionItemTextColor },
    billingBigger: { ...regular(Fonts.size.billingBigger, 30), color: colors.headerColor },
    billingBiggest: { ...regular(Fonts.size.billingBiggest, 40), color: colors.headerColor },
    dataSpeedLabel: { ...regular(Fonts.size.smallerText, 18), color: colors.textColorThree },
    smallerText: regular(Fonts.size.smallerText, 18),
    middleSmallText: { fontFamily: base, fontSize: Fonts.size.middleSmall, lineHeight: 19 },
    smallText: { fontFamily: base, fontSize: Fonts.size.small, lineHeight: 16 },
    light: { color: colors.textColorLight },
    showMoreText: { fontSize: 12, ...bold, letterSpacing: -0.205 },
    QMA12H3: Fonts.style.QMA12H3,
    qmaModalHeader: { ...regular(24, 32), fontWeight: '400' },
    QMA12IconButton: { ...regular(14, 18), fontWeight: '400' },
    QMA12H3Bold: { ...regular(24, 32), ...bold },
    QMA12CardSectionTitle: { ...regular(16, 20), fontWeight: '400' },
    QMA12CardSectionSubtitle: {
      ...light(14, 18),
      fontWeight: '400',
      color: colors.dashboardQMA12SectionTitle,
    },
    QMA12SmallTextLink: { ...regular(12, 14.5), fontWeight: '400', ...underline },
    QMA12BoldSectionTitle: { ...regular(16, 20), ...bold },
    QMA12InputTitle: { ...regular(18, 28), fontWeight: '400' },
    QMA12UnderlinedTextLink: { ...regular(16, 20), fontWeight: '400', ...underline },
    QMA12OrderedListTitle: { ...regular(20, 28), ...bold },
    QMA12ModalDescription: { ...regular(18, 24), fontWeight: '400' },
  } satisfies Record<string, TextStyle>;
  // `satisfies` checks the entries without losing their names. The cast then keeps those names as
  // keys but widens the values to `TextStyle`, so a style picked by any key has the same type.
  return styles as Record<keyof typeof styles, TextStyle>;
});

export type ThemedStyle = ReturnType<typeof getThemedStyle>;
