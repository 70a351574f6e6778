/*
 * Draws a titled card of account rows with lines between them and an optional footer. RowsCard
 * looks up the action of each row by its id and hands both to CardButton, which draws either a
 * button or, while the row is awaited, a shimmering outline of the same height.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { CardSectionTouchable } from '@/core/ui/CardSections/CardSectionTouchable';
import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Translator } from '@/packages/foundation/services/translator';
import type { AccountRow } from './accountRows';
import { useRowActions } from './useRowActions';

/**
 * Also the size of the arrow and the padding that stands for it in an awaited row, so that the
 * text wraps there as it will in the button.
 */
const ICON_SIZE = 24;

/**
 * Follows the layout of a row: the circle for the icon, with the same 10 beside it as the gap in
 * styles.row, and a bar for each of the two texts.
 */
const outline = [
  {
    left: circle(ICON_SIZE, { marginRight: 10 }),
    main: [bar('55%', 18, { marginTop: 3 }), bar('80%', 14, { marginTop: 10 })],
  },
];

function CardButton({
  id,
  iconName,
  title,
  subTitle,
  isAwaited,
  isFirstAwaited,
  onPress,
}: AccountRow & { isFirstAwaited: boolean; onPress: () => void }) {
  const images = useThemeImages();
  // Shared by both branches, since the awaited row takes its height from the real texts.
  const content = (
    <View style={styles.row}>
      <Icon name={images[iconName]} size={ICON_SIZE} />
      <View style={styles.texts}>
        <KRGText i18nKey={title} QMA12BoldSectionTitle testKey={`${id}-title`} />
        <KRGText i18nKey={subTitle} QMA12CardSectionSubtitle />
      </View>
    </View>
  );
  if (isAwaited) {
    const loading = Translator.translate('query_loading');
    // The content is invisible and hidden from screen readers, but still takes up its room; the
    // outline lies over it. Only the first awaited row is a progressbar, or the loading would be
    // announced once for each row. There is nothing to press until the row is certain.
    return (
      <View {...(isFirstAwaited && { role: 'progressbar', 'aria-label': loading })}>
        <View style={styles.place} aria-hidden>
          {content}
        </View>
        <View style={styles.outline}>
          <Shimmer config={outline} />
        </View>
      </View>
    );
  }
  return (
    <CardSectionTouchable onPress={onPress} arrowSize={ICON_SIZE} testID={id}>
      {content}
    </CardSectionTouchable>
  );
}

interface RowsCardProps {
  /** Catalogue key. */
  title: string;
  /**
   * Drawn in this order. The ids must differ, as they serve as React keys.
   */
  rows: AccountRow[];
  testKey: string;
  /** Stands under the last row. */
  footer?: ReactNode;
}

export function RowsCard({ title, rows, testKey, footer }: RowsCardProps) {
  const actions = useRowActions();
  // The row object itself, compared by identity below. With no awaited row it is undefined and
  // matches none.
  const firstAwaited = rows.find(({ isAwaited }) => isAwaited);
  // Lines stand only between things: three rows have two, and a footer adds a third. A footer
  // without rows gets none.
  return (
    <>
      <KRGText i18nKey={title} QMA12H3Bold role="heading" style={styles.title} testKey={testKey} />
      <ThemedSection style={styles.card}>
        {rows.map((row, index) => (
          <Fragment key={row.id}>
            {index > 0 && <DividerLine />}
            <CardButton {...row} isFirstAwaited={row === firstAwaited} onPress={actions[row.id]} />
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
  // As high as the row will be.
  place: { flexDirection: 'row', paddingRight: ICON_SIZE, opacity: 0 },
  outline: { position: 'absolute', inset: 0, justifyContent: 'center' },
  row: { flex: 1, flexDirection: 'row', gap: 10, paddingVertical: 16 },
  texts: { flex: 1, gap: 4, paddingTop: 2 },
});
