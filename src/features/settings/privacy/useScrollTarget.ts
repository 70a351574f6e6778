import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * Brings one view of a scroll view to its top when the screen gains focus, and holds it there while
 * what is above it loads, until the user takes over.
 */
export function useScrollTarget() {
  const isFocused = useIsFocused();
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const targetRef = useRef<View>(null);
  const isHeld = useRef(true);

  const showTarget = useCallback(() => {
    if (!isHeld.current || !contentRef.current) return;
    targetRef.current?.measureLayout(contentRef.current, (_, y) =>
      scrollRef.current?.scrollTo({ y, animated: false }),
    );
  }, []);

  useEffect(() => {
    if (!isFocused) return undefined;
    isHeld.current = true;
    const timer = setTimeout(showTarget);
    return () => clearTimeout(timer);
  }, [isFocused, showTarget]);

  const letGo = () => {
    isHeld.current = false;
  };
  return { scrollRef, contentRef, targetRef, showTarget, letGo };
}
