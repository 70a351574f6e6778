/*
 * Draws the block that invites the user to scan a card, or a shimmer in its place while loading.
 * The component does no scanning itself: the button only calls `onPressScan`.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type {
  ShimmerLoadingConfig,
  ShimmerOptions,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { CardFrame } from './CardPage';

export interface ScanCardProps {
  /**
   * A catalogue key, shown between the icon and the button.
   */
  scanCardDescription?: string;
  hideScanCardDescription?: boolean;
  onPressScan?: () => void;
  isLoading?: boolean;
  /**
   * Replaces the whole default shimmer layout rather than merging with it.
   */
  loadingConfigProp?: ShimmerLoadingConfig;
  shimmerPlaceholderConfigProp?: ShimmerOptions;
}

/**
 * Shared by the shimmer shapes and the real icon, so both stand in the middle.
 */
const centred = { alignSelf: 'center' } as const;

/**
 * Follows the loaded content from top to bottom: a circle for the icon, two bars for the
 * description and a taller one for the button.
 */
const loadingConfig: ShimmerLoadingConfig = [
  { main: circle(50, centred) },
  { main: { ...bar('90%', 10, { ...centred, marginVertical: 4 }), count: 2 } },
  { main: bar('90%', 40, centred) },
];

/** Offers to read a card with the camera, which is the host's to do. */
export function ScanCard({
  scanCardDescription,
  hideScanCardDescription,
  onPressScan,
  isLoading,
  ...loading
}: ScanCardProps) {
  const common = useCommonStyles();
  // The pictures depend on the theme's name, so the icon changes with the theme.
  const images = getThemeImages(useTheme().name);
  return (
    <CardFrame style={styles.block}>
      {isLoading ? (
        <Shimmer
          config={loading.loadingConfigProp ?? loadingConfig}
          shimmerPlaceholderConfig={loading.shimmerPlaceholderConfigProp}
        />
      ) : (
        <>
          <Icon name={images.ic_bulb} size={48} style={centred} />
          {!hideScanCardDescription && (
            <KRText i18nKey={scanCardDescription} style={[common.text, common.centred]} />
          )}
          <KRButton
            title="payment_scan_card_button"
            onPress={() => onPressScan?.()}
            testID={testIds.ScanCardButton}
          />
        </>
      )}
    </CardFrame>
  );
}

/**
 * The minimum height keeps the block from collapsing when the shimmer gives way to shorter
 * content, for example with the description hidden.
 */
const styles = StyleSheet.create({ block: { minHeight: 200, justifyContent: 'center', gap: 14 } });
