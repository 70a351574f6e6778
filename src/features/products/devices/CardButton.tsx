import { StyleSheet, View } from 'react-native';

import { findPicture, Metrics, useThemeImages } from '@/core/theme';
import { CardSectionTouchable } from '@/core/ui/CardSections/CardSectionTouchable';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

interface CardButtonProps {
  id: string;
  title: string;
  subTitle?: string;
  /** Names of pictures in the theme's registry; on the right a chevron by default. */
  iconLeftName: string;
  iconRightName?: string;
  iconSize?: number;
  accessibilityLabel?: string;
  onPress: () => void;
}

export const CardButton = ({
  id,
  title,
  subTitle,
  iconLeftName,
  iconRightName,
  iconSize = 24,
  ...touchable
}: CardButtonProps) => (
  <CardSectionTouchable {...touchable} iconName={iconRightName} arrowSize={iconSize} testID={id}>
    <Icon name={findPicture(useThemeImages(), iconLeftName)} size={iconSize} />
    <View style={styles.texts}>
      <KRGText biggerText testKey={`${id}-title`}>
        {title}
      </KRGText>
      {!!subTitle && (
        <KRGText regular light>
          {subTitle}
        </KRGText>
      )}
    </View>
  </CardSectionTouchable>
);

const styles = StyleSheet.create({
  texts: { flex: 1, minHeight: 44, justifyContent: 'center', marginLeft: Metrics.baseMargin },
});
