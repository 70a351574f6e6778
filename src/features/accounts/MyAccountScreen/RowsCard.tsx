import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { CardSectionTouchable } from '@/core/ui/CardSections/CardSectionTouchable';
import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { AccountRow } from './accountRows';
import { useRowActions } from './useRowActions';

function CardButton({
  id,
  iconName,
  title,
  subTitle,
  onPress,
}: AccountRow & { onPress: () => void }) {
  const images = useThemeImages();
  return (
    <CardSectionTouchable onPress={onPress} arrowSize={24} testID={id}>
      <View style={styles.row}>
        <Icon name={images[iconName]} size={24} />
        <View style={styles.texts}>
          <KRGText i18nKey={title} QMA12BoldSectionTitle testKey={`${id}-title`} />
          <KRGText i18nKey={subTitle} QMA12CardSectionSubtitle />
        </View>
      </View>
    </CardSectionTouchable>
  );
}

interface RowsCardProps {
  /** Catalogue key. */
  title: string;
  rows: AccountRow[];
  testKey: string;
  /** Stands under the last row. */
  footer?: ReactNode;
}

export function RowsCard({ title, rows, testKey, footer }: RowsCardProps) {
  const actions = useRowActions();
  return (
    <>
      <KRGText i18nKey={title} QMA12H3Bold role="heading" style={styles.title} testKey={testKey} />
      <ThemedSection style={styles.card}>
        {rows.map((row, index) => (
          <Fragment key={row.id}>
            {index > 0 && <DividerLine />}
            <CardButton {...row} onPress={actions[row.id]} />
          </Fragment>
        ))}
        {!!footer && rows.length > 0 && <DividerLine />}
        {footer}
      </ThemedSection>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: Metrics.QMA12.separator },
  card: { marginTop: 16, marginBottom: 24, paddingHorizontal: 16 },
  row: { flex: 1, flexDirection: 'row', gap: 10, paddingVertical: 16 },
  texts: { flex: 1, gap: 4, paddingTop: 2 },
});
