/*
 * Lays out a heading and its points as rows, each with a bullet in a text of its own, so that
 * wrapped lines stay clear of it.
 */
import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';

/**
 * Drawn before each point and also taken out of the point's text, first occurrence only: `• Fast`
 * is shown as one bullet and `Fast`.
 */
const BULLET = '•';

export const BENEFITS_TITLE =
  'soho_marketplace_licence_details_product_information_what_is_different';

/** Points under a heading. Some come from the marketplace with a bullet of their own. */
export const FeatureList = ({
  title,
  features,
}: {
  /**
   * A translation key, unlike the features, which are shown as they come.
   */
  title: string;
  features: readonly string[];
}) => (
  <View style={styles.list}>
    <View accessible role="heading">
      <KRGText i18nKey={title} QMA12OrderedListTitle />
    </View>
    {features.map((feature, index) => (
      <View key={index} style={styles.row}>
        <KRGText QMA12CardSectionTitle aria-hidden>
          {BULLET}
        </KRGText>
        <KRGText QMA12CardSectionTitle style={styles.text}>
          {feature.replace(BULLET, '').trim()}
        </KRGText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8, marginTop: 20 },
  row: { flexDirection: 'row', gap: 8, paddingLeft: 12 },
  text: { flex: 1 },
});
