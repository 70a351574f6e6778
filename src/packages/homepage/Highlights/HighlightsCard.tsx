/*
 * Fills a HighlightFrame with a header, a free body and a footer, over an optional picture. The
 * frame decides whether they show at all, as it draws the loader or the error in their place.
 * `isLoading`, `errorMessage`, `onTryAgain` and the size settings pass through to it unread.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { HomepageTestIds } from '../testIds';
import { HighlightFrame, type HighlightFrameProps } from './HighlightFrame';

interface Line {
  iconName?: PictureSource;
  /** A catalogue key. */
  text: string;
}

export interface HighlightCardConfig extends Pick<
  HighlightFrameProps,
  'errorMessage' | 'isHalfWidth' | 'isLoading' | 'style'
> {
  header?: Line;
  /**
   * A finished element, for example one made from Texts, not a component type.
   */
  Body?: ReactNode;
  footer?: Line;
  /**
   * Stretched behind the rows. It also switches the text from theme colours to fixed ones, since
   * the text then stands on the picture and not on the theme's card colour.
   */
  backgroundImage?: ImageSourcePropType;
}

interface HighlightsCardProps extends HighlightCardConfig {
  /**
   * Appended to the test ids of the icon and the header text, which tells the cards of a grid
   * apart.
   */
  index: number;
  onTryAgain: () => void;
}

const bar = { height: 24, borderRadius: 4 };
/**
 * Built once, outside the component, so that each render passes the same array.
 */
const loadingRows: ShimmerRow[] = [
  {
    left: { type: 'circle', count: 1, dimension: 40, style: { marginRight: 12 } },
    main: { type: 'line', count: 1, dimension: '100%', style: bar },
  },
  { main: { type: 'line', count: 1, dimension: '100%', style: [bar, { marginTop: 19 }] } },
];

export function HighlightsCard({
  header,
  Body,
  footer,
  backgroundImage,
  index,
  ...frame
}: HighlightsCardProps) {
  const { text, textColorNine } = useTheme().colors;
  // The header and footer rows are drawn even when their settings are left out, which keeps the
  // body between them.
  return (
    <HighlightFrame {...frame} loadingRows={loadingRows} testID={HomepageTestIds.HighlightsCard}>
      {!!backgroundImage && (
        <Image source={backgroundImage} resizeMode="stretch" style={styles.picture} />
      )}
      <View style={styles.content}>
        <View style={styles.line}>
          <Icon name={header?.iconName} size={20} testID={HomepageTestIds.HighlightsIcon + index} />
          <KRText
            i18nKey={header?.text}
            numberOfLines={1}
            style={[
              styles.header,
              { color: backgroundImage ? Colors.cardBackground : text.primary },
            ]}
            testID={HomepageTestIds.HighlightsText + index}
          />
        </View>
        {Body}
        <View style={[styles.line, styles.lastLine]}>
          {!!footer?.iconName && <Icon name={footer.iconName} size={10} />}
          <KRText
            i18nKey={footer?.text}
            numberOfLines={1}
            style={[styles.footer, { color: backgroundImage ? Colors.mono2 : textColorNine }]}
          />
        </View>
      </View>
    </HighlightFrame>
  );
}

/**
 * A card of 122 has 96 left inside the paddings of 14 and 12. The header and footer lines take 20
 * and 18, so 58 remain for the body and the gaps around it.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 12,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6.5 },
  lastLine: { gap: 8 },
  header: { ...Fonts.type.bold, flex: 1, fontSize: 16, lineHeight: 20 },
  footer: { flex: 1, fontSize: 14, lineHeight: 18 },
});
