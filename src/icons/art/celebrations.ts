/*
 * Draws the celebration pictures as SVG strings: confetti, a burst of stars and clapping hands.
 * The hands come from one drawing in two steps: `hand` gives a single hand at the origin, and
 * `clapping` places it twice, with a mask that parts the rear hand from the front one. The light
 * and the dark version differ only in colours, size and the name used for the mask's id.
 */
import {
  DARK,
  DARK_RED,
  disc,
  fill,
  ground,
  halftone,
  line,
  RED,
  star,
  strips,
  svg,
} from './shapes';

/**
 * Built once and exported under two names below, so an edit changes both pictures.
 */
const confetti = svg(
  79,
  122,
  '<g>' +
    strips([
      [10, 12, 9, 4, 30, '#EB9700'],
      [33, 7, 7, 4, -25, '#07B3CC'],
      [55, 15, 10, 4, 62, '#982CA0'],
      [70, 8, 6, 6, 20, '#FECB00'],
      [22, 26, 6, 6, 40, '#D43800'],
      [68, 34, 9, 4, -35, '#A8B400'],
      [8, 42, 8, 4, 75, '#3BB1A5'],
      [31, 46, 10, 4, -18, '#FECB00', 0.45],
      [52, 52, 7, 4, 28, '#027C92'],
      [73, 57, 6, 6, 50, '#B15DA8'],
      [14, 64, 7, 4, -40, '#9C2AA0'],
      [37, 71, 6, 6, 15, '#EC9A07', 0.6],
      [62, 76, 10, 4, 70, '#07B3CC'],
      [9, 88, 6, 6, 35, '#FFF4C4'],
      [28, 95, 9, 4, 20, '#A8B400', 0.35],
      [70, 97, 7, 4, -30, '#D43800'],
      [47, 101, 8, 4, 55, '#EB9700'],
      [17, 113, 9, 4, -15, '#027C92'],
    ]) +
    fill('#FFF7D5', star(44, 31, 6, 12)) +
    fill('#FECB00', star(58, 115, 5, -10)) +
    '</g>',
);
export const bg_confetti = confetti;
export const ic_celebration_glitter = confetti;

/**
 * Symmetrical about x 96.5, half of 193: the side stars stand at 34 and 159, each 62.5 from the
 * middle, with -28 and 28 as their opposite tilts. A star that moves needs its twin moved as well.
 */
export const celebrate_hi = svg(
  193,
  193,
  fill(RED, star(96.5, 34, 27)) +
    fill(RED, star(34, 62, 20, -28)) +
    fill(RED, star(159, 62, 20, 28)) +
    // the streaks widen from one point towards the stars
    fill(
      RED,
      'M94 183C88 142 72 110 44 90.5a6 6 0 0 1 6.5-10C80 98 92 136 96 183zM99 183c6-41 22-73 50-92.5a6 6 0 0 0-6.5-10C113 98 101 136 97 183z',
    ) +
    fill('#AE2511', 'M95.5 184L89.5 77a7 7 0 0 1 14 0l-6 107a1 1 0 0 1-2 0z') +
    fill(
      RED,
      disc(64, 28, 5) +
        disc(130, 26, 4) +
        disc(18, 106, 5) +
        disc(175, 106, 6) +
        disc(68, 70, 3.5) +
        disc(124, 68, 5) +
        disc(40, 122, 4) +
        disc(153, 126, 3.5) +
        disc(8, 78, 3) +
        disc(185, 80, 3),
    ),
);

/** A hand, fingers up, its wrist at the origin. */
const fingers = 'M-11.5-20v-34M-3.8-30v-30M3.9-30v-29M11.6-20v-32';
/**
 * `grow` thickens the hand evenly, by half its value on each side. With 4, the finger strokes go
 * from 6.9 to 10.9, and the palm starts at -17 instead of -15 and is 34.1 wide instead of 30.1, so
 * its middle stays in place.
 */
const hand = (colour: string, grow: number) =>
  line(colour, 6.9 + grow, fingers) +
  line(colour, 8 + grow, 'M9.5-15L25-32') +
  `<rect x="${-15 - grow / 2}" y="${-38 - grow / 2}" width="${30.1 + grow}" height="${36 + grow}" rx="13" fill="${colour}"/>`;
/**
 * In the mask, white keeps the rear hand and the black front hand, drawn with `grow` 4, cuts it
 * away, which leaves a gap of 2 units around the front hand. The front hand therefore needs the
 * same transform in the mask and in the picture. `name` makes the mask's id unique among SVGs on
 * one page.
 */
const clapping = (name: string, colour: string, dots: string) =>
  `<mask id="${name}-rear" maskUnits="userSpaceOnUse" x="0" y="0" width="500" height="500"><g transform="translate(60 84) rotate(-14)">${hand('white', 0)}</g><g transform="translate(52 90) rotate(-46)">${hand('black', 4)}</g></mask>` +
  line(colour, 4, 'M52 6v9M68 9l-3 8M82 17l-6 7') +
  `<g transform="translate(52 90) rotate(-46)">${hand(colour, 0)}</g>` +
  `<g mask="url(#${name}-rear)">${ground(colour, 96)}${halftone(dots, { x: 92, y: 4, columns: 12, rows: 20, pitch: 4.32 })}</g>`;
export const ic_clappingHI_light = svg(
  96,
  96,
  clapping('ic_clappingHI_light', '#E30010', DARK_RED),
);
/**
 * The drawing is made for a field of 96, so scaled by 4 it is 384 wide; moving it by 58 leaves 58
 * on either side of the 500.
 */
export const ic_clapping_dark = svg(
  500,
  500,
  `<g transform="translate(58 30) scale(4)">${clapping('ic_clapping_dark', DARK.body, DARK.dots)}</g>`,
);
