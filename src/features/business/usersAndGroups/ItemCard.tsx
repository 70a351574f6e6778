/*
 * Draws one entry of a list as a card with an icon, a title and an optional description. Whether
 * it can be pressed follows from onPress alone, which governs both the disabled state and the
 * chevron.
 */
import { StyleSheet, View } from 'react-native';

import { useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useCardStyles } from '../shared/cardStyles';

interface ItemCardProps {
  title: string;
  description?: string;
  onPress?: () => void;
}

/** A user or a group. */
export function ItemCard({ title, description, onPress }: ItemCardProps) {
  const { icBusiness, icChevronRightForItemCard } = useThemeImages();
  const backgroundColor = useThemeColors().QMA12.productSelectorBackground;
  const { card } = useCardStyles();
  // Later styles win, so the layout and background from here override those of the shared card. An
  // empty description is left out like a missing one.
  return (
    <Touchable
      role="button"
      onPress={onPress}
      disabled={!onPress}
      style={[card, styles.card, { backgroundColor }]}
      testID={title}
    >
      <Icon name={icBusiness} size={34} />
      <View style={styles.texts}>
        <KRGText QMA12ModalDescription>{title}</KRGText>
        {!!description && (
          <KRGText QMA12CardSectionTitle testID="users_and_groups_item_card_description">
            {description}
          </KRGText>
        )}
      </View>
      {onPress && <Icon name={icChevronRightForItemCard} size={28} />}
    </Touchable>
  );
}

/**
 * 73 + 16 = 89, the least a card takes up; long texts make it taller. It is a function because
 * styles is only defined further down, when the module has finished loading.
 */
export const estimateItemHeight = () => styles.card.minHeight + styles.card.marginBottom;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 73,
    marginBottom: 16,
    paddingVertical: 13,
    paddingHorizontal: 16,
  },
  texts: { flex: 1 },
});
