/*
 * Draws a bordered tile with a text above an icon and passes a press on to the host. The border's
 * colour comes from the theme, and `containerStyle` is applied last, so a host can reshape the
 * tile, as the card list does by narrowing it to 112.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/featureTheme/images';
import { useTheme } from '@/packages/foundation/themes';
import { testIds } from '../../testIds';

interface AddCardProps {
  /**
   * A catalogue key, not the text itself.
   */
  text?: string;
  /**
   * Called without the press event; when absent, a press does nothing.
   */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The tile that leads to the card form. */
export function AddCard({
  text = 'top_up_quick_action_add_payment_method_item_text',
  onPress,
  containerStyle,
}: AddCardProps) {
  const borderColor = useTheme().colors.activeTabColor;
  return (
    <Touchable
      role="button"
      onPress={() => onPress?.()}
      style={[styles.tile, { borderColor }, containerStyle]}
      testID={testIds.AddCard}
    >
      <KRText i18nKey={text} type="tertiary" style={styles.text} />
      <Icon name={Images.ic_payment_red} size={32} />
    </Touchable>
  );
}

/**
 * The size for a tile that stands alone; the list replaces both width and height.
 */
const styles = StyleSheet.create({
  tile: {
    width: 195,
    height: 118,
    borderWidth: 1,
    borderRadius: 6.2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  text: { fontSize: 16.6, textAlign: 'center' },
});
