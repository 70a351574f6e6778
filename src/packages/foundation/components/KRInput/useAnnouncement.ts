import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Speaks a text that changes. Android and browsers do so by themselves in a live region. */
export function useAnnouncement(text: string | undefined) {
  const spoken = useRef(text);
  useEffect(() => {
    if (Platform.OS === 'ios' && text && text !== spoken.current) {
      AccessibilityInfo.announceForAccessibility(text);
    }
    spoken.current = text;
  }, [text]);
}
