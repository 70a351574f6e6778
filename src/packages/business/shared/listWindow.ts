/** The rows that reach into a stretch of the list, and the room that the others take around them. */
export function getWindow(heights: readonly number[], from: number, to: number) {
  const window = { first: 0, end: 0, above: 0, below: 0 };
  let top = 0;
  for (const height of heights) {
    if (top >= to) window.below += height;
    else window.end += 1;
    top += height;
    if (top <= from) {
      window.first += 1;
      window.above += height;
    }
  }
  return window;
}
