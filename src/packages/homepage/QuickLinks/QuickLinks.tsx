/*
 * Shows a section title with one of three bodies under it: loading rows, an error card or the list
 * of links. The list is cut to its first three entries until the user opens it, and a toggle
 * beneath it switches between the two lengths. The only state is whether the list is open; it
 * lives in QuickLinks itself, so it outlasts a reload.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useTheme } from '@/packages/foundation/themes';
import { ErrorCard, type ErrorCardProps } from '../ErrorCard/ErrorCard';
import { SIDE } from '../layout';
import { SectionTitle } from '../SectionTitle/SectionTitle';
import { HomepageTestIds } from '../testIds';
import { QuickLinkRow, ROW_HEIGHT, type QuickLink } from './QuickLinkRow';

/**
 * Passed on so that users of the list need not import from the row's file.
 */
export type { QuickLink };
export type QuickLinksError = ErrorCardProps;

interface QuickLinksProps {
  /** A catalogue key. */
  title: string;
  links?: QuickLink[];
  isLoading?: boolean;
  /** An empty record is no error. */
  error?: QuickLinksError;
}

/**
 * Sets the length of the closed list, the point from which a toggle is needed and the number of
 * full loading rows.
 */
const SHORT_LIST = 3;

const bar = { height: 16, borderRadius: 4 };
const loadingRow: ShimmerRow = {
  left: { type: 'circle', count: 1, dimension: 32, style: { marginRight: 12 } },
  main: { type: 'line', count: 1, dimension: '100%', style: bar },
  containerStyle: { height: ROW_HEIGHT, marginHorizontal: SIDE },
};
/**
 * Mirrors a closed long list: three rows, then a short centred bar where the toggle would be. The
 * rows are one shared object, so changing one would change all three.
 */
const loadingRows: ShimmerRow[] = [
  ...Array<ShimmerRow>(SHORT_LIST).fill(loadingRow),
  { main: { type: 'line', count: 1, dimension: 96, style: [bar, { alignSelf: 'center' }] } },
];

/** A titled list of shortcuts, of which a long one shows the first three until it is opened. */
export function QuickLinks({ title, links = [], isLoading, error = {} }: QuickLinksProps) {
  const { tryAgainColor } = useTheme().colors;
  const [isOpen, setIsOpen] = useState(false);

  // The order of the checks matters: loading hides an old error, and an error hides any links.
  // With four links the closed list draws three and the toggle; with exactly three there is
  // nothing to open and no toggle. Keys are positions, which suffices because the rows keep no
  // state of their own.
  function drawBody() {
    if (isLoading) return <Shimmer config={loadingRows} />;
    if (Object.keys(error).length > 0) return <ErrorCard {...error} />;
    return (
      <>
        {(isOpen ? links : links.slice(0, SHORT_LIST)).map((link, position) => (
          <QuickLinkRow key={position} link={link} position={position} />
        ))}
        {links.length > SHORT_LIST && (
          <Touchable
            role="button"
            aria-expanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.toggle}
            testID={HomepageTestIds.QuickLinksShowMoreOrLess}
          >
            <KRText
              i18nKey={isOpen ? 'quick_links_show_less' : 'quick_links_show_more'}
              style={[styles.toggleText, { color: tryAgainColor }]}
            />
          </Touchable>
        )}
      </>
    );
  }

  // The title stays in place whichever body is drawn, and the test id is present only while
  // loading.
  return (
    <View testID={isLoading ? 'QuickLinks_Loading' : undefined}>
      <SectionTitle i18nKey={title} style={styles.title} testID={HomepageTestIds.QuickLinksTitle} />
      {drawBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  toggle: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  toggleText: { fontSize: 16 },
});
