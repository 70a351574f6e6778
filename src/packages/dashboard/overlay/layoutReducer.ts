/**
 * Adds up the overlay's heights as layout events arrive, one action type for each stored field.
 */
export const layoutAction = Object.freeze({
  ON_HEDER_LAYOUT: 'ON_HEDER_LAYOUT',
  ON_BODY_LAYOUT: 'ON_BODY_LAYOUT',
  ON_CTA_LAYOUT: 'ON_CTA_LAYOUT',
});

export const initState = { headerHeight: 0, bodyHeight: 0, ctaHeight: 0, totalHeight: 0 };

const parts: Record<string, keyof typeof initState> = {
  [layoutAction.ON_HEDER_LAYOUT]: 'headerHeight',
  [layoutAction.ON_BODY_LAYOUT]: 'bodyHeight',
  [layoutAction.ON_CTA_LAYOUT]: 'ctaHeight',
};

/** Keeps the measured heights of the overlay's three parts, and their sum. */
export function reducer(
  state: typeof initState,
  { type, height }: { type: string; height: number },
) {
  // An unknown type gives back the same state object, so React has nothing to draw again.
  const part = parts[type];
  if (!part) return state;
  const next = { ...state, [part]: height };
  // Summed afresh, so a part measured twice counts once: 60, 500 and 0 give 560.
  return { ...next, totalHeight: next.headerHeight + next.bodyHeight + next.ctaHeight };
}
