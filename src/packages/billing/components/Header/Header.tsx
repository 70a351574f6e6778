/*
 * Centres a title and a subtitle of equal size, or a loader in their place. Children are looked at
 * first, then isLoading, then the two texts, so each earlier choice hides the later ones.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Fonts } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';

interface HeaderProps {
  /** Catalogue keys or finished texts. */
  title?: string;
  subTitle?: string;
  /** Take the place of everything else. */
  children?: ReactNode;
  /**
   * Swaps the texts for the loader but keeps the outer view, so the top padding of 25 stays.
   */
  isLoading?: boolean;
  loader?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const headerLoadingConfig: ShimmerLoadingConfig = [
  {
    left: setLoadingConfigObject('circle', 1, undefined, {
      width: 150,
      height: 10,
      marginBottom: 10,
    }),
  },
];

/** Two large lines at the top of a screen. */
export function Header({
  title,
  subTitle,
  children,
  isLoading,
  loader = <ShimmerWrapper isLoading loadingConfig={headerLoadingConfig} />,
  style,
}: HeaderProps) {
  // Children come back bare: style, the padding and the test ids do not apply to them, and
  // isLoading is ignored. Falsy children such as null or an empty string fall through to the
  // normal header.
  if (children) return children;
  return (
    <KrView
      justify="center"
      alignItems="center"
      style={[styles.header, style]}
      testID={ids.HeaderMainView}
    >
      {isLoading ? (
        loader
      ) : (
        <KrView xs={11} testID={ids.HeaderView}>
          <KRText i18nKey={title} style={styles.title} testID={ids.HeaderTitleView} />
          <KRText i18nKey={subTitle} style={styles.subTitle} testID={ids.HeaderSubtitleView} />
        </KrView>
      )}
    </KrView>
  );
}

/**
 * The two lines differ in font only; both have size 24.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 25 },
  title: { fontFamily: Fonts.type.KorimoLt, fontSize: 24 },
  subTitle: { ...Fonts.type.bold, fontSize: 24 },
});
