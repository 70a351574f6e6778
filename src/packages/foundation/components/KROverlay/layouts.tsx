/*
 * Arranges the overlay's picture, texts and button in three ways inside the shared `OverlayFrame`.
 * Each layout takes the same props, fills in the defaults that suit its ground and passes the rest
 * on to the frame, which draws the ground and the cross. A default replaces only an undefined
 * prop, so a caller's colours or icon win. The picture and the button come from two shared helpers
 * that read the whole props; this is why the top layout, having taken `buttonType` out for its
 * default, puts it back before it calls `button`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Images } from '@/packages/foundation/images';
import {
  Colors,
  Fonts,
  LightThemeColors,
  ThemeProvider,
  Types,
} from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRButton } from '../KRButton/KRButton';
import { KRText } from '../KRText/KRText';
import { OverlayFrame, type OverlayLayoutProps } from './OverlayFrame';

/**
 * Each layout passes its own size: 96 on the card, 180 in the centre, 280 in the corner.
 * `imageProps` is spread last and can therefore replace the size or the resize mode as well.
 */
const picture = ({ image, imageProps }: OverlayLayoutProps, size: number) => (
  <Icon name={image} size={size} resizeMode="contain" {...imageProps} />
);

/** The grounds of the overlays are the same in both themes, and so are their buttons. */
const button = (props: OverlayLayoutProps, style?: StyleProp<ViewStyle>) => (
  <ThemeProvider theme={LightThemeColors}>
    <KRButton
      title={props.buttonTitle}
      type={props.buttonType}
      disabled={props.buttonDisabled}
      onPress={props.onButtonPress}
      style={[style, props.buttonStyle]}
      textStyle={props.buttonTextStyle}
    />
  </ThemeProvider>
);

/** The content on a translucent card in the lower half. */
export const CardOverlay = ({
  backgroundColors = Colors.transparent,
  ...props
}: OverlayLayoutProps) => (
  <OverlayFrame {...props} backgroundColors={backgroundColors}>
    <View style={styles.rest} />
    <View style={styles.card}>
      <View style={styles.cardPicture}>{picture(props, 96)}</View>
      <View style={styles.cardTexts}>
        <KRText i18nKey={props.title} style={[styles.title, styles.centred, styles.cardTitle]} />
        <KRText i18nKey={props.description} style={[styles.description, styles.centred]} />
      </View>
      {button(props)}
    </View>
  </OverlayFrame>
);

/** The picture over the middle and the texts under it. */
export const CenteredOverlay = ({
  backgroundColors = [Colors.offWhite, Colors.white],
  ...props
}: OverlayLayoutProps) => (
  <OverlayFrame {...props} backgroundColors={backgroundColors}>
    <View style={styles.upperHalf}>{picture(props, 180)}</View>
    <View style={styles.lowerHalf}>
      <View style={styles.centredTexts}>
        <KRText i18nKey={props.title} style={[styles.title, styles.centred, styles.centredTitle]} />
        <KRText i18nKey={props.description} style={[styles.description, styles.centred]} />
      </View>
      {button(props, styles.button)}
    </View>
  </OverlayFrame>
);

/** White texts at the top of a red page, and the picture in its lower corner. */
export const TopOverlay = ({
  backgroundColors = Colors.krRed,
  closeIcon = Images.ic_close_white,
  buttonType = Types.SECONDARY,
  ...props
}: OverlayLayoutProps) => (
  <OverlayFrame {...props} backgroundColors={backgroundColors} closeIcon={closeIcon}>
    <View style={styles.corner}>{picture(props, 280)}</View>
    <View style={styles.topTexts}>
      <KRText i18nKey={props.title} style={[styles.title, styles.white]} />
      <KRText i18nKey={props.description} style={[styles.description, styles.white]} />
    </View>
    {button({ ...props, buttonType }, styles.button)}
  </OverlayFrame>
);

/**
 * The lower parts have a minimum height of half, not a fixed one, so long texts can grow upwards:
 * in an area 800 high they start at 400, and if they need 500, the flexible part above shrinks to
 * 300. Texts that grow push the button to the bottom. The corner picture is positioned absolutely
 * and takes no room; it comes first in its layout, so the texts and button are drawn over it.
 */
const styles = StyleSheet.create({
  title: { ...Fonts.type.bold, fontSize: 28 },
  description: { fontSize: 16, lineHeight: 22 },
  centred: { textAlign: 'center', color: Colors.blackTwo },
  white: { color: Colors.white },
  button: { marginHorizontal: 16 },

  rest: { flex: 1 },
  card: {
    minHeight: '50%',
    marginHorizontal: 15,
    padding: 17,
    borderRadius: 6,
    backgroundColor: Colors.whiteRGBA(0.7),
  },
  cardPicture: { alignItems: 'center', paddingTop: 7 },
  cardTexts: { flexGrow: 1, marginHorizontal: 10, marginBottom: 24 },
  cardTitle: { marginTop: 15, marginBottom: 24 },

  upperHalf: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  lowerHalf: { minHeight: '50%' },
  centredTexts: { flexGrow: 1, marginHorizontal: 40, marginBottom: 24 },
  centredTitle: { marginTop: 32, marginBottom: 16 },

  corner: { position: 'absolute', right: 0, bottom: 0 },
  topTexts: { flex: 1, gap: 20, marginTop: 100, marginHorizontal: 15 },
});
