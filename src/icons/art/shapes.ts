/** The colours and building blocks that the illustrations share. */

export const RED = '#E60000';
export const DARK_RED = '#BD0000';
export const DEEP_RED = '#990000';
export const WHITE = '#FFFFFF';
const GREY = '#CCCCCC';

/** A hi-fi illustration's paints: the body, the dots over it and the details on it. */
export interface Paint {
  body: string;
  dots: string;
  detail: string;
}
export const LIGHT: Paint = { body: RED, dots: DARK_RED, detail: WHITE };
export const DARK: Paint = { body: WHITE, dots: GREY, detail: RED };

export type Point = [x: number, y: number];

const short = (n: number) => `${Math.round(n * 100) / 100}`;

/** Path data from numbers and points, at two decimals. */
export const d = (parts: TemplateStringsArray, ...values: (number | Point)[]) =>
  String.raw(
    { raw: parts },
    ...values.map((value) =>
      typeof value === 'number' ? short(value) : value.map(short).join(' '),
    ),
  );

/** The point `r` away from (x, y), `degrees` clockwise from the top. */
export const around = (x: number, y: number, r: number, degrees: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [x + r * Math.sin(angle), y - r * Math.cos(angle)];
};

/** A whole document; `unit` is "px" where the canvas is given in pixels. */
export const svg = (width: number, height: number, content: string, unit = '') =>
  `<svg width="${width}${unit}" height="${height}${unit}" viewBox="0 0 ${width} ${height}" fill="none" xmlns="http://www.w3.org/2000/svg">${content}</svg>`;

export const fill = (colour: string, path: string, more = '') =>
  `<path fill="${colour}" d="${path}"${more}/>`;

export const line = (colour: string, width: number, path: string, more = '') =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"${more}/>`;

/** The family's body: three rounded corners and a square one at the top right. */
export const panel = (x: number, y: number, w: number, h: number, r: number) =>
  d`M${x + w} ${y}v${h - r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** A bar with round ends, lying or standing. */
export const pill = (x: number, y: number, w: number, h: number) => {
  const r = Math.min(w, h) / 2;
  return d`M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;
};

export const disc = (x: number, y: number, r: number) =>
  d`M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

/** A person's shoulders below a head: a broad arch on softly rounded corners. */
export const shoulders = (x: number, y: number, w: number, h: number, r: number) => {
  const foot = Math.min(8, h - r);
  return d`M${x} ${y + r}a${r} ${r} 0 0 1 ${r} ${-r}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - r - foot}a${foot} ${foot} 0 0 1 ${-foot} ${foot}h${2 * foot - w}a${foot} ${foot} 0 0 1 ${-foot} ${-foot}z`;
};

export const discs = (r: number, ...centres: Point[]) =>
  centres.map(([x, y]) => disc(x, y, r)).join('');

/** A disc with a scalloped rim of twelve lobes. */
export const rosette = (x: number, y: number, r: number) => {
  const lobe = r * 0.3;
  const dip = (i: number) => around(x, y, r - lobe * 0.52, i * 30 - 15);
  let path = d`M${dip(0)}`;
  for (let i = 1; i <= 12; i++) path += d`A${lobe} ${lobe} 0 0 1 ${dip(i)}`;
  return path + 'z';
};

/** A five-pointed star with soft points, turned clockwise by `turn` degrees. */
export const star = (x: number, y: number, r: number, turn = 0) => {
  const at = (degrees: number, reach: number) => around(x, y, r * reach, degrees + turn);
  let path = '';
  for (let i = 0; i < 360; i += 72) {
    path +=
      (i ? 'L' : 'M') + d`${at(i - 6, 0.86)}Q${at(i, 1)} ${at(i + 6, 0.86)}L${at(i + 36, 0.54)}`;
  }
  return path + 'z';
};

/** A tick of 45 degree arms with round ends, `w` thick, its corner at (x, y), reaching `left` and `right`. */
export const tick = (x: number, y: number, left: number, right: number, w: number) => {
  const o = w / Math.SQRT2 / 2;
  const r = w / 2;
  return d`M${x - left - o} ${y - left + o}L${x - o} ${y + o}a${r} ${r} 0 0 0 ${2 * o} 0L${x + right + o} ${y - right + o}a${r} ${r} 0 0 0 ${-2 * o} ${-2 * o}L${x} ${y - 2 * o}L${x - left + o} ${y - left - o}a${r} ${r} 0 0 0 ${-2 * o} ${2 * o}z`;
};

/** A soft shadow of stacked see-through cards, which needs no filter. */
export const shadow = (x: number, y: number, w: number, h: number, r: number, spread: number) => {
  let cards = '';
  for (let i = 0; i < 6; i++) {
    const grow = spread * (1 - i / 4);
    cards += d`<rect x="${x - grow}" y="${y - grow}" width="${w + 2 * grow}" height="${h + 2 * grow}" rx="${r + Math.max(0, grow)}"/>`;
  }
  return `<g fill="#000000" fill-opacity=".025">${cards}</g>`;
};

interface Halftone {
  /** The centre of the top dot in the right column, where the dots are largest. */
  x: number;
  y: number;
  columns: number;
  rows: number;
  pitch: number;
  /** Diameters in the right and in the left column, as parts of the pitch. */
  from?: number;
  to?: number;
  /** How many rows lower each column starts than the one to its right. */
  slope?: number;
}

/** Dots on a square grid that grow column by column towards the right. */
export const halftone = (
  colour: string,
  { x, y, columns, rows, pitch, from = 0.55, to = 0.17, slope = 0 }: Halftone,
) => {
  let paths = '';
  for (let i = 0; i < columns; i++) {
    const size = pitch * (from + ((to - from) * i) / Math.max(1, columns - 1));
    paths += d`<path d="M${x - i * pitch} ${y + i * slope * pitch}v${(rows - 1 - i * slope) * pitch + 0.1}" stroke-width="${size}"/>`;
  }
  return `<g stroke="${colour}" stroke-linecap="round" stroke-dasharray=".01 ${short(pitch - 0.01)}">${paths}</g>`;
};

/**
 * Draws `content` only inside `shape`, less what `cut` paints in black;
 * `name` keeps the id apart from those of other documents. The mask names its own region, wide
 * enough for every canvas: the native default would trim the dots to the middle of their lines.
 */
export const inside = (name: string, shape: string, content: string, cut = '') =>
  `<mask id="${name}-body" maskUnits="userSpaceOnUse" x="0" y="0" width="500" height="500"><path fill="white" fill-rule="evenodd" d="${shape}"/>${cut}</mask><g mask="url(#${name}-body)">${content}</g>`;

/** A square that `inside` trims to its shape. */
export const ground = (colour: string, size: number) => fill(colour, `M0 0h${size}v${size}H0z`);

/** The operator's mark, a K of a bar and an open angle, in a box of 0.82 times its height. */
export const korimo = (x: number, y: number, h: number) => {
  const u = h / 76;
  const r = 8 * u;
  return (
    pill(x, y, 16 * u, h) +
    d`M${x + 48.1 * u} ${y + 4.6 * u}l${-26 * u} ${28 * u}a${r} ${r} 0 0 0 0 ${10.9 * u}l${26 * u} ${28 * u}a${r} ${r} 0 0 0 ${11.8 * u} ${-10.9 * u}L${x + 38.9 * u} ${y + 38 * u}l${20.9 * u} ${-22.5 * u}a${r} ${r} 0 0 0 ${-11.7 * u} ${-10.9 * u}z`
  );
};

/** A solid shape, holes left open, with its halftone shading. */
export const shaded = (name: string, shape: string, paint: Paint, dots: Halftone) =>
  fill(paint.body, shape, ' fill-rule="evenodd"') + inside(name, shape, halftone(paint.dots, dots));

/** An apple with a bite, 82 wide and 100 high. */
export const APPLE =
  'M60 0c1 6-1.7 11.6-5 15.6-3.5 4.2-8.6 7-14 6.7-1-5.7 1.7-11.5 5-15.3C49.5 3 55.3 0 60 0zM79.5 35.5C70 41.4 66 48.6 66.5 56.5c.6 8 6.5 14.7 15.5 17.7C79 83.4 70.6 100 60.5 100c-6 0-9.7-3.8-17.5-3.8S31.5 100 25.5 100C13 100 0 76.5 0 56.5 0 37 11.7 25.2 25.5 25.2c7.3 0 12.5 4.3 17.5 4.3s11-4.8 20-4.8c6.5 0 12.5 3.8 16.5 10.8z';

/** A tilted paper strip: centre, size, angle, colour and, where it is see-through, opacity. */
type Strip = [
  x: number,
  y: number,
  w: number,
  h: number,
  angle: number,
  colour: string,
  opacity?: number,
];
export const strips = (list: Strip[]) =>
  list
    .map(
      ([x, y, w, h, angle, colour, opacity]) =>
        `<rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="1" transform="translate(${x} ${y}) rotate(${angle})" fill="${colour}"${opacity ? ` opacity="${opacity}"` : ''}/>`,
    )
    .join('');
