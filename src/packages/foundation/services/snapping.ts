import { Platform, type ScrollViewProps, type ViewStyle } from 'react-native';

interface Snapping {
  props?: ScrollViewProps;
  listStyle?: ViewStyle;
  itemStyle?: ViewStyle;
}

/** Makes a scroll view come to rest on whole items of that size, the first of them `inset` from its start. */
export function snapsTo(itemSize: number, axis: 'x' | 'y', inset = 0): Snapping {
  if (Platform.OS !== 'web')
    return { props: { snapToInterval: itemSize, decelerationRate: 'fast' } };
  return {
    listStyle: {
      scrollSnapType: `${axis} mandatory`,
      [axis === 'x' ? 'scrollPaddingLeft' : 'scrollPaddingTop']: `${inset}px`,
    } as ViewStyle,
    itemStyle: { scrollSnapAlign: 'start' } as ViewStyle,
  };
}
