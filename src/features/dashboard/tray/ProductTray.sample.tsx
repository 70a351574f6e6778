/*
 * Shows the product tray with a chosen number of sample products. The data passes through
 * getTrayData just as in TrayController, while a press on a card is reported instead of
 * navigating.
 */
import { useThemeImages } from '@/core/theme';
import type { Sample } from '@/packages/foundation/sample';
import { SampleTray } from '@/packages/tray/SampleTray';
import { getTrayData } from './getTrayData';
import { sevenProducts } from './sampleProducts';
import { trayAccountsItems } from './trayHandlers';

function withProducts(count: number) {
  const data = getTrayData({
    subtrayAccountJson: { items: trayAccountsItems, isLoading: false },
    productsDetails: sevenProducts.slice(0, count),
  });
  const Case: Sample = ({ report }) => (
    <SampleTray
      config={{
        data,
        images: useThemeImages(),
        subTrayImageProps: { size: 80, style: { marginTop: -40 } },
        onPressTrayItem: (_button, open) => open(),
        onPressSubTrayItems: ({ itemTitle }) => report('onPressSubTrayItems')(itemTitle),
      }}
    />
  );
  Case.fillsScreen = true;
  return Case;
}

/**
 * Seven is one more than a single row takes, so getTrayData sets isExpandedTrayEnabled here; with
 * three it stays false.
 */
export const GridOfManyProducts = withProducts(7);

export const RowOfFewProducts = withProducts(3);
