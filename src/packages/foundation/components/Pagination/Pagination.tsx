/*
 * Draws a row of dots that glide between an inactive and an active look. `Pagination` settles the
 * colours, the owner's before the theme's, and hands the same look to each `Dot`. A dot turns its
 * active flag into one value between 0 and 1, and its width, opacity and colour all follow from
 * that value, so they change in step.
 */
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { useTheme } from '@/packages/foundation/themes';

interface DotLook {
  activeColor: string;
  inactiveColor: string;
  inactiveOpacity: number;
  size: number;
  /**
   * The gap between two neighbours: each dot takes half of it as a margin on either side, 4 and 4
   * for a spacing of 8.
   */
  dotSpacing: number;
}

export interface PaginationProps extends Partial<DotLook> {
  numberOfDots: number;
  /**
   * Counts from 0. An index outside the row, such as 4 for four dots, leaves them all inactive.
   */
  activeDotIndex: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const row: ViewStyle = { flexDirection: 'row', justifyContent: 'center' };

function Dot({ isActive, ...look }: DotLook & { isActive: boolean }) {
  const activity = useGlide(isActive ? 1 : 0);
  // With a size of 8 the width runs from 8 to 16 and is 12 at an activity of 0.5.
  const from = <Value extends number[] | string[]>(outputRange: Value) =>
    activity.interpolate({ inputRange: [0, 1], outputRange });
  const { size, dotSpacing, inactiveOpacity, inactiveColor, activeColor } = look;
  return (
    <Animated.View
      style={{
        width: from([size, 2 * size]),
        height: size,
        borderRadius: size / 2,
        marginHorizontal: dotSpacing / 2,
        opacity: from([inactiveOpacity, 1]),
        backgroundColor: from([inactiveColor, activeColor]),
      }}
    />
  );
}

/** One dot for each page, the current one longer and highlighted. */
export function Pagination({
  numberOfDots,
  activeDotIndex,
  activeColor,
  inactiveColor,
  inactiveOpacity = 1,
  size = 8,
  dotSpacing = 8,
  containerStyle,
  testID,
}: PaginationProps) {
  const { primaryColor, inActiveDot } = useTheme().colors;
  return (
    <View style={[row, containerStyle]} testID={testID}>
      {Array.from({ length: numberOfDots }, (_, index) => (
        <Dot
          key={index}
          isActive={index === activeDotIndex}
          activeColor={activeColor ?? primaryColor}
          inactiveColor={inactiveColor ?? inActiveDot}
          inactiveOpacity={inactiveOpacity}
          size={size}
          dotSpacing={dotSpacing}
        />
      ))}
    </View>
  );
}
