import { useEffect, useState, type ComponentType } from 'react';
import { Platform, type FlatList, type NativeScrollEvent, type View } from 'react-native';

/** What a list reports so that it can be brought to rest at the discover section. */
export interface DiscoverSnapProps {
  onScroll?: (event: NativeScrollEvent) => void;
  setDiscoverSectionRef?: (section: View | null) => void;
  setFlatListRef?: (list: FlatList | null) => void;
  onTouchStart?: () => void;
  onScrollEndDrag?: () => void;
  onMomentumScrollBegin?: () => void;
  onMomentumScrollEnd?: () => void;
}

const REACH = 120;
const CALM = 150;

function createSnap() {
  let list: FlatList | null = null;
  let section: View | null = null;
  let offset = 0;
  let heading = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  // Only ever onwards, so that a short scroll away from the section is not taken back.
  function snap() {
    const frame = list?.getNativeScrollRef() as View | null | undefined;
    frame?.measureInWindow((_left, top) =>
      section?.measureInWindow((_sectionLeft, sectionTop) => {
        const way = Math.round(sectionTop - top);
        if (Math.sign(way) === heading && Math.abs(way) <= REACH)
          list?.scrollToOffset({ offset: offset + way });
      }),
    );
  }
  const cancel = () => clearTimeout(timer);
  function snapWhenCalm() {
    cancel();
    timer = setTimeout(snap, CALM);
  }

  return {
    setFlatListRef: (view) => void (list = view),
    setDiscoverSectionRef: (view) => void (section = view),
    onScroll({ contentOffset: { y } }) {
      heading = Math.sign(y - offset) || heading;
      offset = y;
      // A browser tells neither of the end of a drag nor of momentum.
      if (Platform.OS === 'web') snapWhenCalm();
    },
    onTouchStart: cancel,
    onScrollEndDrag: snapWhenCalm,
    onMomentumScrollBegin: cancel,
    onMomentumScrollEnd: snapWhenCalm,
  } satisfies DiscoverSnapProps;
}

/** Lets a list that stops just short of its discover section glide on until that is at the top. */
export function withDiscoverSnap<Props extends { withDiscoverSnapProps?: DiscoverSnapProps }>(
  Component: ComponentType<Props>,
) {
  return function WithDiscoverSnap(props: Omit<Props, 'withDiscoverSnapProps'>) {
    const [snap] = useState(createSnap);
    useEffect(() => snap.onTouchStart, [snap]);
    return <Component {...(props as Props)} withDiscoverSnapProps={snap} />;
  };
}
