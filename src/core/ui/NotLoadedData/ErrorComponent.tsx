/*
 * Stacks a warning icon, a bold title and a description in a centred column. Both texts are handed
 * to KRGText as keys, and the icon comes from the theme. The column sets neither height nor flex,
 * so its place on the screen is up to the parent, as when NotLoadedData centres it vertically.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

interface ErrorComponentProps {
  /** Catalogue keys. */
  title: string;
  description: string;
}

/** Says that something went wrong, with a large warning sign. */
export function ErrorComponent({ title, description }: ErrorComponentProps) {
  const { icWarningHi } = useThemeImages();
  return (
    <View style={styles.column}>
      <Icon name={icWarningHi} size={Metrics.icons.tripleLarge} testID="ErrorComponentIcon" />
      <KRGText i18nKey={title} bold h3 textAlign="center" testKey="ErrorComponentTitle" />
      <KRGText
        i18nKey={description}
        biggerText
        textAlign="center"
        style={styles.description}
        testKey="ErrorComponentDescription"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  description: { marginHorizontal: Metrics.baseMargin, marginVertical: Metrics.section },
});
