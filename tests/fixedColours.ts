/**
 * The pairs of the brand's own colours, text on ground, that miss the contrast of WCAG AA.
 * Any other pair that misses it fails a journey.
 */
export const fixedColours = new Set<string>([]);
