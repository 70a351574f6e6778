/*
 * Draws one row of a box: an icon on the left, and on the right a bold title with an optional
 * description below it. The icon arrives as a name and is looked up among the theme's images on
 * each render, so the content itself can stay free of pictures.
 */
import { StyleSheet, View } from 'react-native';

import { findPicture, Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { TranslateOptions } from '@/packages/foundation/services/translator';

export interface BoxItemContent {
  /** A name of the theme's images. */
  icon: string;
  /** Catalogue keys. */
  title: string;
  description?: string;
  /**
   * Values for the title only; the description is translated without them.
   */
  titleTranslateOptions?: TranslateOptions;
}

/**
 * `index` serves the test ids alone. BoxView counts it from 0, so its first row is
 * `Item-0-Container`.
 */
export function BoxItem({
  icon,
  title,
  description,
  titleTranslateOptions,
  index,
}: BoxItemContent & { index: number }) {
  const images = useThemeImages();
  return (
    <View style={styles.row} testID={`Item-${index}-Container`}>
      <View style={styles.icon}>
        <Icon
          name={findPicture(images, icon)}
          size={Metrics.mainContentPadding * 2}
          testID={`Item-${index}-icon`}
        />
      </View>
      <View style={styles.texts}>
        <KRGText
          description
          bold
          i18nKey={title}
          translateOption={titleTranslateOptions}
          testKey={`Item-${index}-Title`}
        />
        {description && (
          <KRGText
            description
            lineHeight={Metrics.section}
            i18nKey={description}
            testKey={`Item-${index}-Description`}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 20 },
  icon: { width: 40, paddingTop: Metrics.smallMargin },
  texts: { flex: 0.9, marginHorizontal: Metrics.baseMargin },
});
