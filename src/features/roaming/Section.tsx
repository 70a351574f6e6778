/*
 * Gives roaming screens two layout pieces: a spaced block that puts an optional heading and
 * description above its children, and a card around a single pressable row. The texts of the block
 * are translation keys, and an empty or missing one leaves no element behind. The row card spreads
 * the caller's props after its own defaults, so whatever the caller passes wins, the id included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { BasicCard } from '@/core/ui/CardSections/BasicCard';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { SelectionCard, type SelectionCardProps } from '@/core/ui/SelectionCard/SelectionCard';

interface SectionProps {
  /** Catalogue keys. */
  title: string;
  /**
   * Values to fill into the translated title; the description is translated without any.
   */
  titleOptions?: KRGTextProps['translateOption'];
  description?: string;
  children?: ReactNode;
}

export const Section = ({ title, titleOptions, description, children }: SectionProps) => (
  <View style={styles.section}>
    {!!title && <KRGText i18nKey={title} translateOption={titleOptions} QMA12H3Bold />}
    {!!description && <KRGText i18nKey={description} QMA12CardSectionTitle />}
    {children}
  </View>
);

/** A card that holds one row to press. */
export const RowCard = (row: Omit<SelectionCardProps, 'id'> & { id?: string }) => (
  <BasicCard style={styles.card} containerStyle={styles.row}>
    <SelectionCard
      id="travel_abroad"
      bottomBorder={false}
      descriptionTextProps={{ regular: true, bold: true, lineHeight: 24 }}
      afterDescriptionTextProps={{ regular: true, thin: true, lineHeight: 24 }}
      {...row}
    />
  </BasicCard>
);

const styles = StyleSheet.create({
  section: { gap: Metrics.spacing.medium },
  card: { marginTop: Metrics.smallMargin, marginBottom: 0 },
  row: { paddingVertical: 12, paddingHorizontal: Metrics.QMA12.horizontalPadding },
});
