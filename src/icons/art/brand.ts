/*
 * Draws the brand's icons as SVG strings, composed from the shape helpers and the shared colours.
 * Later shapes are painted over earlier ones, so the order of the joined parts is the order of the
 * layers. A path that serves both as a filled shape and as the bounds of a dot pattern is kept in
 * a constant, so that the two stay in step.
 */
import {
  DARK_RED,
  DEEP_RED,
  disc,
  fill,
  halftone,
  inside,
  korimo,
  line,
  panel,
  pill,
  RED,
  svg,
  WHITE,
} from './shapes';
import { TV } from './lettering';

export const ic_KR_logo = svg(
  34,
  34,
  `<rect width="34" height="34" rx="8" fill="${RED}"/>` + fill(WHITE, korimo(9.4, 8, 18)),
);

/**
 * The red mark comes last because it lies on the white screen; before it, the screen would hide
 * it.
 */
export const ic_krtv = svg(
  32,
  32,
  `<rect width="32" height="32" rx="6" fill="${RED}"/>` +
    fill(WHITE, panel(5, 7, 22, 15, 3.5) + pill(11, 24, 10, 2)) +
    fill(RED, korimo(12.2, 10, 9)),
);

export const ic_krtv_product_selector = svg(
  64,
  64,
  fill(RED, panel(2, 16, 32, 32, 8)) +
    fill(WHITE, korimo(10, 22.5, 19)) +
    fill(RED, TV, ' transform="translate(38 39.4) scale(1.08)"'),
);

/**
 * Filled in red first, then used again to hold the dots within its edges.
 */
const router = panel(6, 38, 52, 18, 7);
export const ic_broadband_product_selector = svg(
  64,
  64,
  line(RED, 4, 'M17 38V25M47 38V25M24.5 17.5a11 11 0 0 1 15 0M18.5 11a19.5 19.5 0 0 1 27 0') +
    fill(RED, disc(32, 25, 3.2) + router) +
    inside(
      'ic_broadband_product_selector',
      router,
      halftone(DARK_RED, { x: 56.5, y: 39.5, columns: 10, rows: 6, pitch: 2.88 }),
    ) +
    fill(WHITE, disc(15.5, 47, 2.2) + disc(23, 47, 2.2) + pill(30, 45, 19, 4)),
);

/**
 * The lower part of a circle of radius 14 around (16, 16), closed by a curve at the top. The red
 * part of the head ends in the very same curve, so the two meet without a gap; a change to the
 * curve has to be made in both.
 */
const pimoFace = 'M2.24 18.6a14 14 0 0 0 27.52 0C25.8 15 21 14 16 14S6.2 15 2.24 18.6z';
export const ic_pimo = svg(
  32,
  32,
  fill(DEEP_RED, pill(0.5, 12.5, 6, 10) + pill(25.5, 12.5, 6, 10)) +
    fill(RED, 'M2.24 18.6a14 14 0 1 1 27.52 0C25.8 15 21 14 16 14S6.2 15 2.24 18.6z') +
    fill('#EBEBEB', pimoFace) +
    inside(
      'ic_pimo',
      pimoFace,
      halftone(WHITE, { x: 28.5, y: 16, columns: 6, rows: 10, pitch: 1.44 }),
    ) +
    fill(WHITE, korimo(12.9, 4.4, 7.4)) +
    fill('#4A4D4E', pill(10.2, 17.6, 2.4, 4.2) + pill(19.4, 17.6, 2.4, 4.2)) +
    line('#4A4D4E', 1.5, 'M12.5 24.6q3.5 2.6 7 0'),
);
