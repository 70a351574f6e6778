/*
 * Wraps a styled panel in an outer element that carries the label and the press.
 * `getProperCardStyle` turns the type, theme and window width into the panel's look, and the panel
 * holds either a shimmer or the children. Props that Card does not name go to the panel and are
 * also handed to `onPressCard`.
 */
import type { ReactNode } from 'react';
import {
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import type { ShimmerLoadingConfig, ShimmerOptions } from '../Shimmer/loadingConfig';
import { Shimmer } from '../Shimmer/Shimmer';
import { Touchable } from '../Touchable/Touchable';
import { getProperCardStyle, loaderArea, type CardType } from './cardStyle';

export interface CardProps extends Omit<ViewProps, 'style'> {
  type?: CardType;
  /** Frames an "addMore" card as an add button. */
  showAction?: boolean;
  children?: ReactNode;
  componentName?: string;
  /**
   * Giving it makes the outer element a Touchable; adding or removing it later swaps that element
   * and remounts the content.
   */
  onPressCard?: (componentName: string | undefined, rest: ViewProps) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, it counts as true, by the default in `getProperCardStyle`.
   */
  hasShadow?: boolean;
  /** Whether a screen reader meets the card as one button rather than its content. */
  cardAccessible?: boolean;
  isLoading?: boolean;
  loadingConfig?: ShimmerLoadingConfig;
  shimmerPlaceholderConfig?: ShimmerOptions;
}

/** A rounded panel in one of a few sizes, which shows a loader until its content is there. */
export function Card({
  type,
  showAction,
  children,
  componentName,
  onPressCard,
  style,
  hasShadow,
  accessibilityLabel,
  cardAccessible = false,
  isLoading = false,
  loadingConfig,
  shimmerPlaceholderConfig,
  ...rest
}: CardProps) {
  const theme = useTheme();
  // The hook renders the card again when the window changes, so its size follows a rotation.
  const { width } = useWindowDimensions();
  const panel = (
    <View
      testID={testIds.cardView}
      {...rest}
      style={getProperCardStyle(type, style, showAction, hasShadow, theme, width)}
    >
      {isLoading ? (
        <View style={loaderArea} testID={testIds.cardLoadingView}>
          <Shimmer config={loadingConfig} shimmerPlaceholderConfig={shimmerPlaceholderConfig} />
        </View>
      ) : (
        children
      )}
    </View>
  );

  // The label doubles as the outer element's test id; the panel inside has a test id of its own.
  const outer = { accessibilityLabel, testID: accessibilityLabel, accessible: cardAccessible };
  if (!onPressCard) return <View {...outer}>{panel}</View>;
  return (
    <Touchable
      {...outer}
      accessibilityRole={cardAccessible ? 'button' : undefined}
      onPress={() => onPressCard(componentName, rest)}
    >
      {panel}
    </Touchable>
  );
}
