/*
 * Draws handsets, eSIM chips and a SIM card as SVG strings. Solid bodies come first, then dots
 * masked to the body's shape, then details on top. Handsets are functions of a name and a paint,
 * giving a red and a white version from one geometry; the name also becomes the mask id, so two
 * icons must not share it.
 */
import {
  DARK,
  fill,
  halftone,
  inside,
  LIGHT,
  line,
  type Paint,
  panel,
  pill,
  shaded,
  svg,
} from './shapes';

/** A handset's two slots near its top and the bar at its foot, centred on `x`. */
const slots = (x: number, top: number, w: number) =>
  pill(x - w * 0.22, top, w * 0.25, w * 0.07) + pill(x + w * 0.1, top, w * 0.125, w * 0.07);
/**
 * Starts a sixth of `w` left of `x` and is a third wide: for x 60 and w 54 it runs from 51 to 69.
 */
const bar = (x: number, top: number, w: number) => pill(x - w / 6, top, w / 3, w * 0.07);

/**
 * Slots and bar share one path with the body, so the even-odd rule in `shaded` turns them into
 * holes that show the background.
 */
const mobile = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    shaded(name, panel(33, 10, 54, 100, 13.5) + slots(60, 18, 54) + bar(60, 98, 54), paint, {
      x: 84.3,
      y: 27,
      columns: 8,
      rows: 12,
      pitch: 5.4,
      from: 0.5,
      to: 0.2,
    }),
    'px',
  );
export const ic_mobile = mobile('ic_mobile', LIGHT);
export const ic_mobile_white = mobile('ic_mobile_white', DARK);

/**
 * Unlike in `mobile`, slots and bar are painted in the detail colour, and only on the rear
 * handset, which has no dots.
 */
const mobiles = (name: string, paint: Paint) => {
  // Its right edge is at x 68 and its top at y 20; the rear outline keeps 4 away, at x 72 and y
  // 16.
  const front = panel(20, 20, 48, 90, 12);
  return svg(
    120,
    120,
    // the rear handset stops short of the front one, so that the two stay apart
    fill(paint.body, 'M100 10v78a12 12 0 0 1-12 12H72V16H52.6A12 12 0 0 1 64 10z') +
      fill(paint.detail, slots(87, 19, 48) + bar(86, 89, 48)) +
      fill(paint.body, front) +
      inside(
        name,
        front,
        halftone(paint.dots, { x: 65.3, y: 25.4, columns: 7, rows: 16, pitch: 5.4 }),
      ),
    'px',
  );
};
export const ic_mobiles = mobiles('ic_mobiles', LIGHT);
export const ic_mobiles_white = mobiles('ic_mobiles_white', DARK);

/**
 * Drawn for the 64 canvas. The 120 canvas reuses it at 120 / 64 = 1.875, which also thickens the
 * stroke from 3.4 to 6.375.
 */
const letterE = 'M22.5 32.5h18.5a9.3 9.3 0 1 0-3.2 7';
/**
 * `x` is the centre of the first pin, not its edge: `pins(20, 5.3, 8, 8)` has centres 20, 28, 36
 * and 44, symmetric about 32.
 */
const pins = (x: number, y: number, pitch: number, l: number) =>
  [0, 1, 2, 3].map((i) => pill(x + i * pitch - l / 6, y, l / 3, l)).join('');

/**
 * The pins overlap the body by 1.3, so this fill must keep the default nonzero rule; even-odd
 * would open holes there.
 */
export const ic_esim_hi = svg(
  64,
  64,
  fill(LIGHT.body, panel(12, 12, 40, 40, 7.2) + pins(20, 5.3, 8, 8) + pins(20, 50.7, 8, 8)) +
    inside(
      'ic_esim_hi',
      panel(12, 12, 40, 40, 7.2),
      halftone(LIGHT.dots, { x: 50.6, y: 13.4, columns: 11, rows: 14, pitch: 2.87 }),
    ) +
    line(LIGHT.detail, 3.4, letterE),
);

export const ic_esim_red = svg(
  120,
  120,
  fill(
    LIGHT.body,
    panel(22.5, 22.5, 75, 75, 13.5) + pins(37.5, 10, 15, 15) + pins(37.5, 95, 15, 15),
  ) +
    inside(
      'ic_esim_red',
      panel(22.5, 22.5, 75, 75, 13.5),
      halftone(LIGHT.dots, { x: 94.8, y: 22.5, columns: 11, rows: 15, pitch: 5.4 }),
    ) +
    line(LIGHT.detail, 3.4, letterE, ' transform="scale(1.875)"'),
  'px',
);

const simCard =
  'M14 10a5 5 0 0 1 5-5h19.5a5 5 0 0 1 3.5 1.5L50 14.5a5 5 0 0 1 1.5 3.5v36a5 5 0 0 1-5 5H19a5 5 0 0 1-5-5z';
/**
 * The contact plate hides the dots beneath it, and its dividing lines reuse the body's red, so
 * both follow the dots.
 */
export const ic_sim_hi = svg(
  64,
  64,
  fill(LIGHT.body, simCard) +
    inside(
      'ic_sim_hi',
      simCard,
      halftone(LIGHT.dots, { x: 50, y: 8, columns: 11, rows: 18, pitch: 2.87 }),
    ) +
    fill(LIGHT.detail, panel(21.5, 27, 23, 24, 4)) +
    line(LIGHT.body, 2, 'M21.5 35H29M21.5 43H29M37 35h7.5M37 43h7.5M29 27v24M37 27v24'),
);
