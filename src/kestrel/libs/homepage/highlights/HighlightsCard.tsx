/*
 * Draws one tile in layers: gradient or picture at the back, then a touchable column of header,
 * body and footer. HighlightsCard hands all props to HighlightFrame together with the shimmer
 * rows, and puts Content inside it. Content reads the theme and the window width, and passes
 * colour and size down to Line as a finished style.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors, Fonts, useTheme } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon, type IconType } from '@/packages/foundation/components/Icon/Icon';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { HighlightFrame } from '@/packages/homepage/Highlights/HighlightFrame';

/**
 * Start and end are fractions of the tile, so from 0,0 to 1,1 the colours run from the top left
 * corner to the bottom right one.
 */
interface Gradient {
  colors: readonly string[];
  start: { x: number; y: number };
  end: { x: number; y: number };
}

/** The red of a tile that asks for attention. */
export const GRADIENTS_PROPS: Gradient = {
  colors: Colors.QMA12.redGradient,
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
};

export interface CardLine {
  iconName?: PictureSource;
  iconType?: IconType;
  /** A catalogue key or a finished text. */
  text?: string;
  iconTestID?: string;
  textTestID?: string;
}

/**
 * What a caller can say about a tile; the test ids are added apart from it in HighlightsCardProps,
 * since they depend on the tile's place.
 */
export interface HighlightsCardConfig {
  /** For whoever orders the cards; the smallest comes first. */
  priority?: number;
  isHalfWidth?: boolean;
  header?: CardLine;
  /**
   * A finished element in spite of its capital letter: it is placed as it is, not called as a
   * component.
   */
  Body?: ReactNode;
  footer?: CardLine;
  isLoading?: boolean;
  /** A catalogue key; the empty text is no error. */
  errorMessage?: string;
  /**
   * Without it the content has no button role and takes no focus. It is called with no arguments,
   * so the handler never sees the press event.
   */
  onPress?: () => void;
  onTryAgain?: () => void;
  /** Light texts in header and footer. */
  inverted?: boolean;
  /**
   * Its presence does more than colour the tile: it also turns header and footer light and changes
   * how backgroundImage is laid out.
   */
  gradientProps?: Gradient;
  backgroundImage?: ImageSourcePropType;
  /** Places the picture on a gradient. */
  backgroundImageStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  bodyContainerStyle?: StyleProp<ViewStyle>;
}

interface HighlightsCardProps extends HighlightsCardConfig {
  testID?: string;
  bodyTestID?: string;
}

/** There the longest line of a tile just fits. */
const USUAL_WIDTH = 390;

/**
 * Shared by both shimmer rows. The second one adds its margin in a style array and so leaves this
 * object as it is.
 */
const bar = { height: 16, borderRadius: 4 };
const loadingRows: ShimmerRow[] = [
  {
    left: { type: 'circle', count: 1, dimension: 24, style: { marginRight: 8 } },
    main: { type: 'line', count: 1, dimension: '70%', style: bar },
  },
  { main: { type: 'line', count: 1, dimension: '100%', style: [bar, { marginTop: 16 }] } },
];

/**
 * Icon and text are each left out when missing or empty, so a line may consist of one of them
 * alone.
 */
function Line({ line, iconSize, style }: { line: CardLine; iconSize: number; style: object }) {
  const { iconName, iconType, text, iconTestID, textTestID } = line;
  return (
    <View style={styles.line}>
      {!!iconName && <Icon name={iconName} type={iconType} size={iconSize} testID={iconTestID} />}
      {!!text && <FittedText i18nKey={text} style={style} testID={textTestID} />}
    </View>
  );
}

/**
 * Without a gradient the picture is stretched over the whole tile. With one it keeps its
 * proportions inside the box that backgroundImageStyle describes, and comes after the gradient so
 * that it lies on top.
 */
function Background({ gradientProps, backgroundImage, backgroundImageStyle }: HighlightsCardProps) {
  if (!gradientProps) {
    return (
      !!backgroundImage && (
        <Image source={backgroundImage} resizeMode="stretch" style={styles.fill} />
      )
    );
  }
  // The cast is for the type checker alone, as Gradient allows a list of any length. Nothing here
  // checks at run time that there are two colours.
  const colors = gradientProps.colors as [string, string];
  return (
    <>
      <LinearGradient {...gradientProps} colors={colors} style={styles.fill} />
      {!!backgroundImage && (
        <View style={backgroundImageStyle}>
          <Image source={backgroundImage} resizeMode="contain" style={styles.fill} />
        </View>
      )}
    </>
  );
}

/**
 * A window 312 wide gives a scale of 0.8, so the header icon is 16 instead of 20; at 390 or more
 * the scale stays 1. The footer icon keeps its 10 at any width.
 */
function Content(props: HighlightsCardProps) {
  const { header, Body, footer, onPress, inverted, backgroundImage, gradientProps } = props;
  const { text, customText } = useTheme().colors;
  // On a narrow phone all lines are smaller, so that no tile has letters of its own size.
  const scale = Math.min(1, useWindowDimensions().width / USUAL_WIDTH);
  // Any one of the three is enough for light texts. Otherwise this is falsy, and header and footer
  // each fall back to their own theme colour.
  const light = (inverted || backgroundImage || gradientProps) && Colors.cardBackground;
  return (
    <>
      <Background {...props} />
      <Touchable
        role={onPress && 'button'}
        focusable={!!onPress}
        dims={false}
        onPress={onPress && (() => onPress())}
        style={styles.content}
      >
        {header && (
          <Line
            line={header}
            iconSize={20 * scale}
            style={[
              styles.header,
              { color: light || text.primary, fontSize: Fonts.size.regular * scale },
            ]}
          />
        )}
        <View style={[styles.body, props.bodyContainerStyle]} testID={props.bodyTestID}>
          {Body}
        </View>
        {footer && (
          <Line
            line={footer}
            iconSize={10}
            style={[
              styles.footer,
              { color: light || customText.gray, fontSize: Fonts.size.medium * scale },
            ]}
          />
        )}
      </Touchable>
    </>
  );
}

/** One tile, half as wide as the page or as wide. */
export const HighlightsCard = (props: HighlightsCardProps) => (
  <HighlightFrame {...props} loadingRows={loadingRows}>
    <Content {...props} />
  </HighlightFrame>
);

/**
 * The background fills are absolute and take no room, so the padded content alone is laid out in
 * the flow.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  content: { flex: 1, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  header: { ...Fonts.type.bold, flex: 1, lineHeight: 20 },
  body: { flex: 1, justifyContent: 'center' },
  footer: { flex: 1, lineHeight: 18 },
});
