/*
 * Offers ready-made contents for a card: texts, a logo, or both, with or without a second picture.
 * The two layouts with a body read the card sizes from the context, and on a low card they drop
 * what stands above the body and allow it fewer lines. They therefore have to be drawn below the
 * provider to follow a high card.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { useCardSizes } from './fullHeight';

/** Texts are catalogue keys. */
interface Content {
  heading?: string;
  body?: string;
  /**
   * Passed on as the heading of the texts, so a low card leaves it out.
   */
  brandName?: string;
  logo?: PictureSource;
  secondaryImage?: PictureSource;
  /**
   * Applied last, so it wins over the large heading's own size and colour.
   */
  textStyle?: StyleProp<TextStyle>;
}

const LOGO_SIZE = 56;

/** A body, under a heading where the card is high. */
export function Texts({ heading, body }: Pick<Content, 'heading' | 'body'>) {
  // On a high card the full text takes 32 of padding, 48 of heading, a gap of 4 and 80 of body,
  // 164 in all, within the card's 200. A low card needs 32 and 60, so 92 of 130.
  const { isFullHeight, bodyLines } = useCardSizes();
  return (
    <View style={[styles.box, { width: '60%' }]}>
      {isFullHeight && <KRText i18nKey={heading} numberOfLines={2} style={styles.heading} />}
      <KRText i18nKey={body} numberOfLines={bodyLines} style={styles.body} />
    </View>
  );
}

/** A bold body, under a logo where the card is high. */
export function LogoText({ logo, body }: Pick<Content, 'logo' | 'body'>) {
  // With the logo of 56 in place of a heading, a high card's content comes to 172 of 200.
  const { isFullHeight, bodyLines } = useCardSizes();
  return (
    <View style={[styles.box, { width: '55%' }]}>
      {isFullHeight && <Icon name={logo} size={LOGO_SIZE} resizeMode="contain" />}
      <KRText i18nKey={body} numberOfLines={bodyLines} style={[styles.body, Fonts.type.bold]} />
    </View>
  );
}

/** A brand's texts beside a second picture. */
export const LogoSecondaryImage = ({
  brandName,
  body,
  secondaryImage,
}: Pick<Content, 'brandName' | 'body' | 'secondaryImage'>) => (
  <View style={styles.row}>
    <Texts heading={brandName} body={body} />
    <View style={styles.picture}>
      <Icon name={secondaryImage} size={96} resizeMode="contain" />
    </View>
  </View>
);

/** A large heading alone. */
export const Heading = ({ heading, textStyle }: Pick<Content, 'heading' | 'textStyle'>) => (
  <View style={[styles.box, styles.half]}>
    <KRText i18nKey={heading} numberOfLines={4} style={[styles.heading, styles.large, textStyle]} />
  </View>
);

/** A logo alone. */
export const Logo = ({ logo }: Pick<Content, 'logo'>) => (
  <View style={[styles.box, styles.half]}>
    <Icon name={logo} size={LOGO_SIZE} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 16, gap: 4 },
  half: { width: '50%' },
  row: { flex: 1, flexDirection: 'row' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { ...Fonts.type.bold, fontSize: 20, lineHeight: 24, color: Colors.white },
  large: { fontSize: 22, lineHeight: 26 },
  body: { fontSize: 16, lineHeight: 20, color: Colors.white },
});
