/*
 * Gives the settings controls a common, stateless row: it takes its texts as catalogue keys and
 * its picture as a ready source, and leaves the control itself to the caller. A caller that has
 * only a picture's name resolves it first with usePicture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { findPicture, Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

/** Pictures that take the place of the theme's own, by name. */
export type OwnImages = Partial<Record<string, PictureSource>>;

/**
 * The theme hook runs before the name is looked at, as hooks must be called at every render. An
 * entry in images wins over the theme's picture of the same name. Without a name the result is
 * undefined, and ControlRow then draws no icon.
 */
export function usePicture(name?: string, images?: OwnImages) {
  const ofTheme = useThemeImages();
  return name ? (images?.[name] ?? findPicture(ofTheme, name)) : undefined;
}

export interface ControlRowProps {
  picture?: PictureSource;
  iconSize?: number;
  /** Catalogue keys. */
  title: string;
  description?: string;
  /** Takes the place of the description. */
  renderDescription?: ReactNode;
  /** What stands at the end of the title's line. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the row's own title style and so wins where both set the same property.
   */
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  testIds?: Partial<Record<'row' | 'line' | 'icon' | 'title' | 'description', string>>;
}

/**
 * Used for the gap in the line and for the description's indent; the two must agree for the
 * description to start right under the title.
 */
const GAP = Metrics.baseMargin;

/** The layout of all controls: icon, title and control in a line, the description under the title. */
export function ControlRow({
  picture,
  iconSize = Metrics.icons.medium,
  title,
  description,
  renderDescription,
  children,
  testIds = {},
  ...look
}: ControlRowProps) {
  // With a picture the description is indented by iconSize + GAP, so an icon of 32 gives 32 + GAP;
  // without one it starts at the edge. Only null or undefined in renderDescription falls back to
  // the description. If what remains is empty, the whole block is left out together with its top
  // margin.
  return (
    <View style={look.containerStyle} testID={testIds.row}>
      <View style={styles.line} testID={testIds.line}>
        {picture && <Icon name={picture} size={iconSize} testID={testIds.icon} />}
        <KRGText
          i18nKey={title}
          biggerText
          style={[styles.title, look.titleStyle]}
          testKey={testIds.title}
        />
        {children}
      </View>
      {!!(renderDescription ?? description) && (
        <View style={[styles.description, !!picture && { marginLeft: iconSize + GAP }]}>
          {renderDescription ?? (
            <KRGText
              i18nKey={description}
              medium
              style={look.descriptionStyle}
              testKey={testIds.description}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  title: { flex: 1, minWidth: 0 },
  description: { marginTop: Metrics.smallMargin },
});
