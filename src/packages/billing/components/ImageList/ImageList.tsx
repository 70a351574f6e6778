/*
 * Shows a row of service pictures with an arrow at its right end and, if wanted, a title above.
 * The current theme decides the variant of each picture as well as the arrow. The same body is
 * then wrapped either in a plain view or, when there is an action, in a touchable, and both
 * wrappers carry the same test id.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { visibleInTheme } from '../../theme';
import { KrView } from '../KrView/KrView';

interface ImageListProps {
  /** Catalogue key. */
  title?: string;
  /**
   * Only false removes the title and its box; left out, the title is shown.
   */
  showTitle?: boolean;
  /**
   * Drawn in the order given, and keyed by position, so the same picture may occur twice.
   */
  images?: PictureSource[];
  onPress?: () => void;
}

/** What a card takes for its row of services. */
export interface ServicesRow extends ImageListProps {
  /**
   * ImageList does not read these codes; whoever takes these props has to turn them into images
   * first.
   */
  services?: string[];
}

/** The icons of a bill's services, with an arrow after them. */
export function ImageList({ title, showTitle = true, images = [], onPress }: ImageListProps) {
  // The theme's name selects pictures, its colours only the title.
  const { name, colors } = useTheme();
  const body = (
    <KrView testID={ids.ImageListView}>
      {showTitle && (
        <KrView style={styles.titleBox} testID={ids.ImageListTitleView}>
          <KRText
            i18nKey={title}
            style={[styles.title, { color: colors.textColorThree }]}
            testID={ids.billImageListServicesDetails}
          />
        </KrView>
      )}
      <KrView row justify="space-between" style={styles.row} testID={ids.ImageListImageContainer}>
        <KrView row style={styles.icons} testID={ids.ImageListImageView}>
          {images.map((image, index) => (
            <Icon
              key={index}
              name={visibleInTheme(image, name)}
              size={32}
              resizeMode="contain"
              testID={ids.billImageListServicesIcon}
            />
          ))}
        </KrView>
        <KrView justify="center" testID={ids.ImageListIconMainView}>
          <KrView testID={ids.ImageListIconView}>
            <Icon
              name={getThemeImages(name).ic_chevron_right_red}
              size={32}
              testID={ids.billImageListServicesArrowIcon}
            />
          </KrView>
        </KrView>
      </KrView>
    </KrView>
  );

  // Without an action of its own the row must not swallow a press on the card around it.
  if (!onPress) return <View testID={ids.ImageListTO}>{body}</View>;
  // The arrow function keeps whatever the touchable passes on a press from reaching onPress.
  return (
    <Touchable onPress={() => onPress()} accessible={false} testID={ids.ImageListTO}>
      {body}
    </Touchable>
  );
}

/**
 * The icons shrink and wrap so that the arrow keeps its place. Five take 5 × 32 + 4 × 8 = 192, so
 * in a width of 200 a sixth starts a new line.
 */
const styles = StyleSheet.create({
  titleBox: { marginTop: 10 },
  title: { ...Fonts.type.bold, fontSize: 16 },
  row: { marginTop: 15 },
  icons: { flexShrink: 1, flexWrap: 'wrap', gap: 8 },
});
