import {
  createContext,
  memo,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { useWindowDimensions, View } from 'react-native';

import { getWindow } from './listWindow';

/** How far beyond the screen rows are drawn, and how far it scrolls before that is worked out anew. */
const MARGIN = 500;
const STEP = 100;

export function createScrollSignal() {
  const listeners = new Set<() => void>();
  return { listeners, onScroll: () => listeners.forEach((listener) => listener()) };
}

/** A screen gives its lists a signal, and calls its `onScroll` whenever its body moves. */
export const ScrollSignalContext = createContext<ReturnType<typeof createScrollSignal> | undefined>(
  undefined,
);

interface WindowedListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  /** What a row counts for until it has been drawn. */
  estimateHeight: (item: Item) => number;
  renderItem: (item: Item) => ReactNode;
  testID?: string;
}

interface RowProps<Item> extends Pick<WindowedListProps<Item>, 'renderItem'> {
  item: Item;
  id: string;
  onHeight: (id: string, height: number) => void;
}

const Row = memo(function Row<Item>({ item, id, renderItem, onHeight }: RowProps<Item>) {
  return (
    <View onLayout={({ nativeEvent }) => onHeight(id, nativeEvent.layout.height)}>
      {renderItem(item)}
    </View>
  );
}) as <Item>(props: RowProps<Item>) => ReactNode;

/**
 * A long list inside a body that scrolls by itself, as that of a screen with tabs does. It takes the
 * room of all its rows and draws those near the screen. In a body that gives no signal it draws them all.
 */
export function WindowedList<Item>({
  items,
  keyOf,
  estimateHeight,
  renderItem,
  testID,
}: WindowedListProps<Item>) {
  const view = useRef<View>(null);
  const listeners = useContext(ScrollSignalContext)?.listeners;
  const screenHeight = useWindowDimensions().height;
  const [passed, setPassed] = useState(0);
  const [heights, setHeights] = useState<ReadonlyMap<string, number>>(new Map());

  // A screen that is covered by another measures nothing but noughts, which both of these leave out.
  const locate = useCallback(() => {
    view.current?.measureInWindow((_, y, width) => {
      if (width) setPassed(Math.round(-y / STEP) * STEP);
    });
  }, []);
  const onHeight = useCallback((id: string, height: number) => {
    if (height)
      setHeights((known) => (known.get(id) === height ? known : new Map(known).set(id, height)));
  }, []);

  useEffect(() => {
    listeners?.add(locate);
    return () => void listeners?.delete(locate);
  }, [listeners, locate]);

  const margin = listeners ? MARGIN : Infinity;
  const { first, end, above, below } = getWindow(
    items.map((item, index) => heights.get(keyOf(item, index)) ?? estimateHeight(item)),
    passed - margin,
    passed + screenHeight + margin,
  );
  return (
    <View
      ref={view}
      onLayout={locate}
      collapsable={false}
      style={{ paddingTop: above, paddingBottom: below }}
      testID={testID}
    >
      {items.slice(first, end).map((item, index) => {
        const id = keyOf(item, first + index);
        return <Row key={id} id={id} item={item} renderItem={renderItem} onHeight={onHeight} />;
      })}
    </View>
  );
}
