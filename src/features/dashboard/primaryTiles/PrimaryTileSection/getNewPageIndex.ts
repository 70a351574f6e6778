import { Dimensions } from 'react-native';

/** The page that a card dragged so far leads to: a third of the window turns it. */
export function getNewPageIndex(count: number, index: number, offset: number) {
  const threshold = Dimensions.get('window').width / 3;
  if (offset < -threshold && index + 1 < count) return index + 1;
  if (offset > threshold && index > 0) return index - 1;
  return index;
}
