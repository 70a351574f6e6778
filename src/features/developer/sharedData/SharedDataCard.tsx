/*
 * Presents the share of one phone number as a caption with a rounded amount and a slider to change
 * it. The chosen amount lives in the card's own state: the slider reports each movement to it, and
 * caption and slider are both drawn from it. Nothing is sent anywhere, so the choice is lost when
 * the card unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getProductsDetailsDataSelector, type NamedProduct } from '@/graphql/model/productDetails';
import { Translator } from '@/packages/foundation/services/translator';
import { SliderContainer } from './SliderContainer';

/** Where the slider ends when the allowance does not. */
const UNLIMITED_END = 50;

interface SharedDataCardProps {
  /** The number whose share this is. */
  title: string;
  /**
   * Only the starting position. A later change of this prop does not move a card that is already
   * mounted.
   */
  defaultValue: number;
  minLimitValue?: number;
  /**
   * Ignored when isUnlimited is set; the slider then ends at UNLIMITED_END and its right end shows
   * a translated word.
   */
  maxLimitValue: number;
  limitUnit: string;
  /**
   * Changes the wording of the caption and nothing else.
   */
  isMaster?: boolean;
  isUnlimited?: boolean;
}

export function SharedDataCard({
  title,
  defaultValue,
  minLimitValue = 0,
  maxLimitValue,
  limitUnit,
  isMaster,
  isUnlimited,
}: SharedDataCardProps) {
  const { cardBackgroundColor, radioButton } = useTheme().colors;
  // Kept unrounded, because the slider reports fractions. Only the caption rounds: 12.5 is shown
  // as 13 while the slider stays at 12.5.
  const [allocation, setAllocation] = useState(defaultValue);
  const products = useAppSelector(getProductsDetailsDataSelector(title));
  // Prefers the name of the first product stored for this number, and falls back to the number
  // itself while there is none.
  const heading = (products as NamedProduct[] | undefined)?.[0]?.name ?? title;
  const caption = Translator.translate(isMaster ? 'your_data_allocation' : 'data_allocation');

  return (
    <View style={[styles.card, { backgroundColor: cardBackgroundColor }]}>
      <KRGText biggerText bold>
        {heading}
      </KRGText>
      <DividerLine />
      <KRGText regular textAlign="center">
        {caption}
        <KRGText regular bold color={radioButton}>
          {`${Math.round(allocation)} ${limitUnit}`}
        </KRGText>
      </KRGText>
      <DividerLine />
      <SliderContainer
        label={caption + heading}
        leftText={`${minLimitValue} ${limitUnit}`}
        rightText={isUnlimited ? 'dashboard_unlimited_all' : `${maxLimitValue} ${limitUnit}`}
        minValue={minLimitValue}
        maxValue={isUnlimited ? UNLIMITED_END : maxLimitValue}
        value={allocation}
        setSelectedValue={setAllocation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, marginBottom: 0, padding: 16, paddingBottom: 10, gap: 12, borderRadius: 6 },
});
