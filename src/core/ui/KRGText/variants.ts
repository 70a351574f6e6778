/*
 * Lists the variant props of KRGText, each with the key of the themed style it adds. The order of
 * the entries is part of the behaviour: KRGText applies them from top to bottom, and later styles
 * win. With `h6` and `h2` both on, `h2` prevails, and `bold`, `link` and `light` come after the
 * headings so that they can alter them.
 */
import type { ThemedStyle } from './themedStyle';

/**
 * Checks the values against the keys of the style table. `as const satisfies` does so while
 * keeping the literal names, from which `VariantName` is derived.
 */
type StyleOf = Record<string, keyof ThemedStyle>;

/** The variants that a caller's own style overrules, weakest first, each with the style it adds. */
export const variants = {
  billingBigger: 'billingBigger',
  billingBiggest: 'billingBiggest',
  dataSpeedLabel: 'dataSpeedLabel',
  pimoSubtitle: 'pimoSubtitle',
  pimoTitle: 'pimoTitle',
  pimoMessage: 'pimoMessage',
  pimoTooltip: 'pimoTooltip',
  settingsOptionDescription: 'settingsOptionDescription',
  settingsOptionHeader: 'settingsOptionHeader',
  bannerSecondary: 'bannerSecondary',
  bannerPrimary: 'bannerPrimary',
  medium: 'medium',
  smaller: 'smallerText',
  middleSmall: 'middleSmallText',
  small: 'smallText',
  description: 'description',
  biggerText: 'biggerText',
  biggerTextLt: 'biggerTextLt',
  regular: 'regular',
  messageContent: 'messageContent',
  qmaModalHeader: 'qmaModalHeader',
  h6: 'h6Text',
  h5: 'h5Text',
  h4: 'h4Text',
  h3: 'h3Text',
  h2: 'h2Text',
  h1: 'h1Text',
  bold: 'bold',
  underline: 'underline',
  lineThrough: 'lineThrough',
  link: 'link',
  light: 'light',
  thin: 'thin',
} as const satisfies StyleOf;

/** The variants that overrule a caller's own style. */
export const firmVariants = {
  showMoreText: 'showMoreText',
  QMA12H3: 'QMA12H3',
  QMA12IconButton: 'QMA12IconButton',
  QMA12H3Bold: 'QMA12H3Bold',
  QMA12CardSectionTitle: 'QMA12CardSectionTitle',
  QMA12CardSectionSubtitle: 'QMA12CardSectionSubtitle',
  QMA12SmallTextLink: 'QMA12SmallTextLink',
  QMA12BoldSectionTitle: 'QMA12BoldSectionTitle',
  QMA12InputTitle: 'QMA12InputTitle',
  QMA12UnderlinedTextLink: 'QMA12UnderlinedTextLink',
  QMA12OrderedListTitle: 'QMA12OrderedListTitle',
  QMA12ModalDescription: 'QMA12ModalDescription',
} as const satisfies StyleOf;

/**
 * KRGText derives its boolean props from this type and recognises variants by the same two tables,
 * so a new entry is at once a new prop. Its name must not be that of a prop meant for KRText,
 * because variants are filtered out before the rest is passed on.
 */
export type VariantName = keyof typeof variants | keyof typeof firmVariants;
