/** A side of the canvas, with the unit that the document states. */
type Side = number | `${number}px`;

/** One side makes a square; a view box is named only where it differs from the canvas. */
type Canvas = Side | [width: Side, height: Side, viewBox?: string];

/** A whole document that holds the drawing. */
export const svg = (canvas: Canvas, ...drawing: string[]): string => {
  const [width, height, viewBox = `0 0 ${parseFloat(`${width}`)} ${parseFloat(`${height}`)}`] =
    Array.isArray(canvas) ? canvas : [canvas, canvas];
  return `<svg width="${width}" height="${height}" viewBox="${viewBox}" fill="none" xmlns="http://www.w3.org/2000/svg">${drawing.join('')}</svg>`;
};

/** Path data drawn as a line with round ends. */
export const line = (ink: string, path: string, width = 1, join = 'round'): string =>
  `<path d="${path}" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="${join}"/>`;

/** Path data filled; an outline within another one cuts a hole. */
export const solid = (ink: string, path: string): string =>
  `<path d="${path}" fill="${ink}" fill-rule="evenodd"/>`;

const tidy = (value: number): number => Math.round(value * 100) / 100;

/**
 * The same path data at another place and size, so that a motif keeps one drawing on every canvas.
 * A scale of -1 turns it upside down.
 */
export const place = (path: string, x: number, y: number, scale = 1): string =>
  path.replace(/([a-z])([^a-z]*)/gi, (_, command: string, values: string) => {
    const kind = command.toLowerCase();
    const moves = command !== kind;
    const placed = (values.match(/-?\d*\.?\d+/g) ?? []).map(Number).map((value, index) => {
      const part = kind === 'a' ? index % 7 : 5 + (index % 2);
      if (part < 2) return tidy(Math.abs(value * scale));
      if (part < 5) return value;
      const vertical = kind === 'v' || (kind !== 'h' && part === 6);
      return tidy(value * scale + (moves ? (vertical ? y : x) : 0));
    });
    return command + placed.join(' ');
  });

/** The frame of devices, cards and pages: a square corner at the top right, the others rounded. */
export const frame = (x: number, y: number, width: number, height: number, r = 2): string =>
  `M${x + r} ${y}H${x + width}V${y + height - r}a${r} ${r} 0 0 1 -${r} ${r}H${x + r}` +
  `a${r} ${r} 0 0 1 -${r} -${r}V${y + r}a${r} ${r} 0 0 1 ${r} -${r}z`;

/** A rectangle with four rounded corners. */
export const box = (x: number, y: number, width: number, height: number, r = 2): string =>
  `M${x + r} ${y}H${x + width - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + height - r}a${r} ${r} 0 0 1 -${r} ${r}` +
  `H${x + r}a${r} ${r} 0 0 1 -${r} -${r}V${y + r}a${r} ${r} 0 0 1 ${r} -${r}z`;

export const circle = (x: number, y: number, r: number): string =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 -${2 * r} 0z`;

/** A disc whose top right quarter is filled out to a square corner: the head of every person. */
export const drop = (x: number, y: number, r: number): string =>
  `M${x} ${y - r}h${r}v${r}a${r} ${r} 0 1 1 -${r} -${r}z`;
