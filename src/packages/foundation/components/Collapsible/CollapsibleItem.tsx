/*
 * Draws one section: a heading with icon, title and chevron, and a fold with the content under it.
 * It holds no open state; `isOpen` comes in, turns the chevron and drives the fold, and presses go
 * out through `onPress`. The type sets a second glide, from which the colours of the title, the
 * border and a tinted icon are interpolated, so they change together.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { getThemeImages } from '@/packages/foundation/images';
import { isSvgSource } from '@/packages/foundation/images/pictureSource';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Types, useTheme } from '@/packages/foundation/themes';
import { BlinkView } from '../BlinkView/BlinkView';
import { Fold } from '../Fold/Fold';
import { Icon, IconTypes } from '../Icon/Icon';
import { AnimatedKRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

export interface CollapsibleSection {
  title: string;
  icon?: PictureOrKey;
  /**
   * A section without it opens onto its 16 of bottom padding alone.
   */
  content?: ReactNode;
  /** The status 2 dims the icon. */
  status?: unknown;
  /**
   * Changing it mounts the icon anew, since BlinkView adds or drops its wrapper.
   */
  isBlinking?: boolean;
  /**
   * Stops presses on the heading; `isOpen` still decides whether the content shows.
   */
  disabled?: boolean;
  iconTestID?: string;
  iconAccessibilityLabel?: string;
}

export interface CollapsibleItemProps extends CollapsibleSection {
  /** The secondary type is white, for coloured ground. */
  type?: typeof Types.PRIMARY | typeof Types.SECONDARY;
  isOpen: boolean;
  /**
   * Sections draw their top border, and the last adds a bottom one: three sections make four
   * lines.
   */
  isLastItem?: boolean;
  onPress?: () => void;
  collapsibleItemContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Compared strictly, so a status of '2' as text does not dim the icon.
 */
const dimmingStatus = 2;

export function CollapsibleItem({ type = Types.PRIMARY, isOpen, ...props }: CollapsibleItemProps) {
  const { name, colors } = useTheme();
  const images = getThemeImages(name);
  const isPrimary = type === Types.PRIMARY;
  // An SVG picture gets no tint below, so the glide between the two types does not recolour it.
  const icon = toPicture(props.icon, images);

  const primacy = useGlide(isPrimary ? 1 : 0, 500);
  // The middle stop depends on the type being glided to. Towards primary, the text colour is
  // reached at 0.85 and then holds; towards secondary, the value falls from 1 and white is already
  // reached at 0.85, after the first 0.15 of the way.
  const color = primacy.interpolate({
    inputRange: [0, 0.85, 1],
    outputRange: [Colors.white, isPrimary ? colors.textColor : Colors.white, colors.textColor],
  });
  const borderColor = primacy.interpolate({
    inputRange: [0, 1],
    outputRange: [colors.KRDivider.secondary, colors.KRDivider.tertiary],
  });
  // An open section turns the chevron by half a turn, so that it points up.
  const rotate = useGlide(isOpen ? 1 : 0, 200, true).interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '-180deg'],
  });

  return (
    <Animated.View
      style={[
        styles.container,
        { borderColor },
        props.isLastItem && styles.borderBottom,
        props.collapsibleItemContainerStyle,
      ]}
      testID={testIds.checkItemLayout}
    >
      <Touchable
        role="button"
        aria-expanded={isOpen}
        dims={false}
        disabled={props.disabled}
        onPress={props.onPress}
        style={styles.heading}
        testID={testIds.collapsibleItemTWF}
      >
        <View style={styles.textWithIcon} testID={testIds.collapsibleItemTextView}>
          {!!icon && (
            <BlinkView disabled={!props.isBlinking}>
              <Icon
                type={IconTypes.animatedImage}
                name={icon}
                size={32}
                style={[
                  !isSvgSource(icon) && { tintColor: color },
                  props.status === dimmingStatus && styles.dimmed,
                ]}
                testID={props.iconTestID}
                accessibilityLabel={props.iconAccessibilityLabel}
              />
            </BlinkView>
          )}
          <AnimatedKRText
            i18nKey={props.title}
            style={[styles.title, { color }]}
            testKey={testIds.checkItemTitle}
          />
        </View>
        <Animated.View
          style={{ transform: [{ perspective: 1000 }, { rotate }] }}
          testID={testIds.EIODetailsArrow}
        >
          <Icon name={images.TImages.ic_chevron_down[type]} size={32} />
        </Animated.View>
      </Touchable>
      <Fold isOpen={isOpen}>
        <View style={styles.content} testID={testIds.collapsibleItemNotAccessibleTWFView}>
          {props.content}
        </View>
      </Fold>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { borderTopWidth: 1 },
  borderBottom: { borderBottomWidth: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  textWithIcon: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 24 },
  dimmed: { opacity: 0.4 },
  content: { paddingBottom: 16 },
});
