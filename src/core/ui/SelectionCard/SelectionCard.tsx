import { StyleSheet, View } from 'react-native';

import { findPicture, Metrics, useThemeImages } from '@/core/theme';
import { CardSectionTouchable } from '@/core/ui/CardSections/CardSectionTouchable';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { NationFlag } from '@/core/ui/NationFlag/NationFlag';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

export interface SelectionCardProps {
  id: string;
  /** The texts are catalogue keys, or stand as they are. */
  title: string;
  description?: string;
  /** Follows the description on its line. */
  afterDescription?: string;
  /** Name of a picture in the theme's registry, or its address with `isIconUrl`. */
  iconName?: string;
  isIconUrl?: boolean;
  icon?: PictureSource;
  /** The country whose flag stands in place of an icon. */
  countryISO?: string;
  onPress?: () => void;
  bottomBorder?: boolean;
  titleTextProps?: KRGTextProps;
  descriptionTextProps?: KRGTextProps;
  afterDescriptionTextProps?: KRGTextProps;
}

/** A row of a card that leads somewhere: an icon or a flag, a title and a line below it. */
export function SelectionCard({
  id,
  title,
  description,
  afterDescription,
  iconName = '',
  isIconUrl = false,
  icon,
  countryISO,
  onPress,
  bottomBorder = true,
  titleTextProps,
  descriptionTextProps,
  afterDescriptionTextProps,
}: SelectionCardProps) {
  const images = useThemeImages();
  const testID = `cardSelection-${id}`;
  const picture =
    isIconUrl && iconName ? { uri: iconName } : (icon ?? findPicture(images, iconName));
  return (
    <CardSectionTouchable onPress={onPress} bottomBorder={bottomBorder} testID={testID}>
      {countryISO ? (
        <View style={styles.flag}>
          <NationFlag code={countryISO} size={48} type="circle" />
        </View>
      ) : (
        <View style={styles.icon}>
          <Icon name={picture} size={Metrics.icons.medium} testID={`${testID}-icon`} />
        </View>
      )}
      <View style={styles.texts}>
        <KRGText i18nKey={title} biggerText testKey={`${testID}-title`} {...titleTextProps} />
        {!!description && (
          <KRGText>
            <KRGText
              i18nKey={description}
              medium
              testKey={`${testID}-description`}
              {...descriptionTextProps}
            />
            {!!afterDescription && (
              <KRGText
                i18nKey={afterDescription}
                medium
                testKey={`${testID}-afterDescription`}
                {...afterDescriptionTextProps}
              />
            )}
          </KRGText>
        )}
      </View>
    </CardSectionTouchable>
  );
}

const styles = StyleSheet.create({
  flag: { width: 48, height: 48, justifyContent: 'center' },
  icon: { width: 40, marginRight: Metrics.spacing.medium },
  texts: { flex: 1, minHeight: 44, justifyContent: 'center' },
});
