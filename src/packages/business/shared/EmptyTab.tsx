/*
 * Centres a picture, a heading and an explanation in one column, for a place where a list would
 * otherwise be.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

interface EmptyTabProps {
  image: PictureSource;
  /**
   * Handed to the icon unchanged; there is no default, so each caller has to choose a size that
   * suits its picture.
   */
  imageSize: number;
  imageTestID: string;
  /** Catalogue keys. */
  title: string;
  description: string;
}

/** Stands under the title of a tab that has nothing to list. */
export function EmptyTab({ image, imageSize, imageTestID, title, description }: EmptyTabProps) {
  const { text, boldText } = sharedStyles(useTheme());
  return (
    <View style={styles.column}>
      <Icon name={image} size={imageSize} testID={imageTestID} />
      <KRText i18nKey={title} style={[boldText, styles.centred, styles.title]} />
      <KRText i18nKey={description} style={[text, styles.centred]} />
    </View>
  );
}

/**
 * The title style comes after the shared bold style in the array, so its size of 20 and line
 * height of 26 win over what that style sets.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 15, marginTop: 25 },
  title: { fontSize: 20, lineHeight: 26 },
  centred: { textAlign: 'center' },
});
