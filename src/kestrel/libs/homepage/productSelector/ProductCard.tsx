/*
 * Puts one product card together from top to bottom: header, detail rows side by side, an optional
 * reset message and a footer with up to two buttons. While isLoading is set, a shimmer replaces
 * the detail rows alone; header, message and buttons are still drawn from the same props. The test
 * ids of the parts start with testID, so cards in a list need different ones.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Metrics, useTheme } from '@/core/theme';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { cardStyle, useCardWidth } from './cardSize';
import { ProductCardHeader } from './ProductCardHeader';
import { ProductDetail } from './ProductDetail';
import type { ProductSelectorItem } from './productSelectorItem';
import { detailShapes } from './ProductSelectorShimmer';

interface ProductCardProps extends ProductSelectorItem {
  /**
   * Affects the width alone, through useCardWidth.
   */
  shouldStretch?: boolean;
  /** The header is known, and the details on their way. */
  isLoading?: boolean;
  testID?: string;
}

export function ProductCard({
  header,
  hideEditIcon,
  products,
  resetMessage,
  showStatusIcon,
  action1,
  action2,
  shouldStretch,
  isLoading,
  testID = 'product',
}: ProductCardProps) {
  const theme = useTheme();
  const width = useCardWidth(shouldStretch);
  // An action needs both a title and a handler to become a button. The button type goes by the
  // place after this filter: if action1 drops out, action2 comes first and is drawn as secondary.
  const actions = [action1, action2].filter((action) => action?.title && action.onPress);

  return (
    <View style={[cardStyle(theme), { width }]} testID={`${testID}_card`}>
      <ProductCardHeader header={header} hideEditIcon={hideEditIcon} testID={testID} />
      {isLoading ? (
        <Shimmer config={detailShapes} />
      ) : (
        <View style={styles.row}>
          {products.map((row, index) => (
            <ProductDetail key={index} {...row} testID={`${testID}_detail_${index}`} />
          ))}
        </View>
      )}
      {!!resetMessage && (
        <View style={styles.message}>
          {showStatusIcon && <View style={styles.dot} testID={`${testID}_status_dot`} />}
          <FittedText
            style={[styles.messageText, { color: theme.colors.customText.gray }]}
            testID={`${testID}_reset_message`}
          >
            {resetMessage}
          </FittedText>
        </View>
      )}
      <View style={[styles.row, styles.actions]} testID={`${testID}_footer_container`}>
        {actions.map((action, index) => (
          <KRButton
            key={index}
            {...action}
            type={index === 0 ? 'secondary' : 'primary'}
            style={styles.button}
            testID={`${testID}_${action?.title}`}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The minimum height of the actions row holds the footer's room on a card without buttons.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.QMA12.horizontalMargin },
  message: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.QMA12.inActive },
  messageText: { fontSize: Fonts.size.medium, lineHeight: 18, flexShrink: 1 },
  actions: { minHeight: 44 },
  button: { flex: 1 },
});
