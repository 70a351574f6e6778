import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** While a screen reader moves to another element, it drops what it is told to say. */
const SETTLING_TIME = 300;

export interface Surroundings {
  /** The text has just come with its view, and is spoken as well. */
  isNew?: boolean;
  /** false where no live region holds the text, so that Android needs to be told too. */
  isLive?: boolean;
}

/** Speaks a text that changes. Android and browsers do so by themselves in a live region, iOS has none. */
export function useAnnouncement(
  text: string | undefined,
  { isNew = false, isLive = true }: Surroundings = {},
) {
  const spoken = useRef(isNew ? undefined : text);
  const speaks = Platform.OS === 'ios' || (Platform.OS === 'android' && !isLive);
  useEffect(() => {
    if (!text) spoken.current = undefined;
    if (!speaks || !text || text === spoken.current) return undefined;
    const timer = setTimeout(() => {
      spoken.current = text;
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [text, speaks]);
}
