import { StyleSheet, type ViewStyle } from 'react-native';

import { useThemeImages } from '@/core/theme/images';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture } from '@/packages/foundation/images';
import { CardSection, type CardSectionProps } from './CardSection';

interface CardSectionTouchableProps extends CardSectionProps {
  onPress?: () => void;
  /** Shown as it stands, in place of the children. */
  text?: string;
  /** Name of the arrow's picture in the theme's registry. */
  iconName?: string;
  arrowSize?: number;
  /** false places the content at the top of the row. */
  centerArrow?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
  accessibilityLabel?: string;
  testID?: string;
}

/** A block of a card that can be pressed and ends in an arrow. */
export function CardSectionTouchable({
  onPress,
  text,
  children,
  iconName = 'icChevronRightRed',
  arrowSize = 30,
  centerArrow = true,
  justifyContent = 'space-between',
  accessibilityLabel,
  testID,
  ...section
}: CardSectionTouchableProps) {
  const images = useThemeImages();
  return (
    <CardSection {...section}>
      <Touchable
        onPress={onPress}
        accessible
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        style={[styles.row, { justifyContent, alignItems: centerArrow ? 'center' : 'flex-start' }]}
      >
        {text ? (
          <KRGText regular style={styles.text}>
            {text}
          </KRGText>
        ) : (
          children
        )}
        <Icon name={findPicture(images, iconName)} size={arrowSize} style={styles.arrow} />
      </Touchable>
    </CardSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  text: { flexShrink: 1 },
  arrow: { alignSelf: 'center' },
});
