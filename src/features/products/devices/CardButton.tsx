/*
 * Draws a pressable row with a picture on the left and a title over an optional subtitle, inside a
 * CardSectionTouchable that takes the press and the right-hand icon. Pictures come by name from
 * the theme's registry, so a caller passes a string and not an image.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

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
  iconLeftSize?: number;
  iconRightSize?: number;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  onPress: () => void;
}

/**
 * Props not picked out here, accessibilityLabel and onPress, reach the touchable through the rest
 * object, as would a new prop. The !! on subTitle matters: React Native rejects a bare empty
 * string inside a View.
 */
export const CardButton = ({
  id,
  title,
  subTitle,
  iconLeftName,
  iconRightName,
  iconLeftSize = 24,
  iconRightSize = 24,
  titleStyle,
  subtitleStyle,
  ...touchable
}: CardButtonProps) => (
  <CardSectionTouchable
    {...touchable}
    iconName={iconRightName}
    arrowSize={iconRightSize}
    testID={id}
  >
    <Icon name={findPicture(useThemeImages(), iconLeftName)} size={iconLeftSize} />
    <View style={styles.texts}>
      <KRGText biggerText style={titleStyle} testKey={`${id}-title`}>
        {title}
      </KRGText>
      {!!subTitle && (
        <KRGText regular light style={subtitleStyle}>
          {subTitle}
        </KRGText>
      )}
    </View>
  </CardSectionTouchable>
);

const styles = StyleSheet.create({
  texts: { flex: 1, minHeight: 44, justifyContent: 'center', marginLeft: Metrics.baseMargin },
});
