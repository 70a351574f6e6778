/*
 * Draws a row with an optional icon, a text that may start with a bold quantity, and an optional
 * price in crowns. The quantity and text are nested in one text element, so they wrap together as
 * one paragraph.
 */
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { formatUnitOfMeasurement, type Quantity } from '@/core/format/quantity';
import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface SpecificationCardProps {
  /** A catalogue key, or a name. */
  text: string;
  icon?: PictureSource;
  /** Stands in bold before the text. */
  preText?: Quantity;
  /**
   * Compared with undefined and not tested for truth, so a price of 0 is still shown.
   */
  price?: number;
  textColor?: string;
  priceColor?: string;
  testKey?: string;
}

/** One thing that a tariff includes. */
export const SpecificationCard = ({
  text,
  icon,
  preText,
  price,
  textColor,
  priceColor,
  testKey = 'specs-cards',
}: SpecificationCardProps) => (
  <View style={styles.row} testID={testKey}>
    {!!icon && <Icon name={icon} size={32} />}
    <KRGText regular lineHeight={20} style={styles.text}>
      {preText && (
        <KRGText regular bold color={textColor} testKey="specification-card-preText">
          {`${formatUnitOfMeasurement(preText)} `}
        </KRGText>
      )}
      <KRGText i18nKey={text} regular thin color={textColor} />
    </KRGText>
    {price !== undefined && (
      <KRGText regular color={priceColor} testKey="specification-card-price-container">
        {crowns(price)}
      </KRGText>
    )}
  </View>
);

/**
 * The flexible text takes the spare width, which pushes the price to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  text: { flex: 1 },
});
