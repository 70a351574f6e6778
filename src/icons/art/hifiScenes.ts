/*
 * Draws an aeroplane, a phone with coins, buildings and a shield under a magnifier as SVG strings.
 * Overlapping objects are kept apart by cutting a widened copy of the front one out of the mask of
 * the rear one, so the gap is transparent and suits different backgrounds. The buildings instead
 * overlap directly and are told apart by gradients.
 */
import {
  DARK_RED,
  DEEP_RED,
  disc,
  fill,
  ground,
  halftone,
  inside,
  line,
  panel,
  pill,
  RED,
  svg,
  tick,
  WHITE,
} from './shapes';

const fuselage =
  'M8 9.5L4.5 3.2A1.5 1.5 0 0 1 5.8 1h3a3 3 0 0 1 2.2 1l6.5 7h24c5 0 9.5 2.5 9.5 5.5S46.5 19 41.5 19H17.5C12 19 9.5 14.5 8 9.5z';
/**
 * Only the aeroplane is inside the tilted group; the ground bar stays level. The mask is resolved
 * in the group's coordinates and tilts along, but its region starts at 0, so the fuselage must
 * keep to positive local coordinates.
 */
export const ic_roaming = svg(
  60,
  42,
  fill(RED, pill(3, 37.5, 54, 3)) +
    '<g transform="rotate(-17 30 18) translate(2 6)">' +
    fill(RED, fuselage) +
    inside(
      'ic_roaming',
      fuselage,
      halftone(DARK_RED, { x: 49.7, y: 10, columns: 11, rows: 5, pitch: 2.2 }),
    ) +
    fill(WHITE, 'M41 11.5h3.5c1.8.4 3 1.2 3.7 2.5H42a1 1 0 0 1-1-1z') +
    fill(DEEP_RED, 'M23 14h9.5L24 25.5a2 2 0 0 1-1.6.8H19a1 1 0 0 1-1-1.3z') +
    '</g>',
);

/**
 * Used twice: as the cut in the phone and as the mask of the coins themselves.
 */
const coins = 'M1 43a13 5 0 0 1 26 0v15a13 5 0 0 1-26 0z';
/**
 * The 5 wide black stroke enlarges the cut by 2.5 all round. Two masks in one document need two
 * ids, hence the `-coins` suffix. The black arcs, 5.3 apart, divide the stack into coins.
 */
export const ic_top_up = svg(
  50,
  66,
  inside(
    'ic_top_up',
    panel(16, 2, 32, 60, 7) + pill(31, 54, 9, 2.5),
    ground(RED, 66) + halftone(DARK_RED, { x: 46.5, y: 3.5, columns: 10, rows: 21, pitch: 2.97 }),
    `<path fill="black" stroke="black" stroke-width="5" d="${coins}"/>`,
  ) +
    inside(
      'ic_top_up-coins',
      coins,
      ground(RED, 66),
      line('black', 2, 'M1 43a13 5 0 0 0 26 0M1 48.3a13 5 0 0 0 26 0M1 53.6a13 5 0 0 0 26 0'),
    ),
);

/**
 * The gradient runs in canvas units from the block's own `top` to the common foot at y 86, so a
 * low block passes through the full range of greys as well.
 */
const block = (name: string, path: string, top: number) =>
  `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="0" y1="${top}" x2="0" y2="86"><stop stop-color="#727272"/><stop offset="1" stop-color="#424242"/></linearGradient>` +
  fill(RED, path) +
  fill(`url(#${name})`, path);
/**
 * Later blocks stand in front of earlier ones. The ground bar comes last and covers their feet
 * from y 84.
 */
export const ic_enterprise_hi = svg(
  96,
  97,
  block('ic_enterprise_hi-tall', 'M30 18a8 8 0 0 1 8-8h28v76H30z', 10) +
    block('ic_enterprise_hi-left', 'M14 48a8 8 0 0 1 8-8h22v46H14z', 40) +
    fill(WHITE, pill(26.5, 68, 5, 20)) +
    block('ic_enterprise_hi-right', 'M54 62a8 8 0 0 1 8-8h20v32H54z', 54) +
    fill('#3F3F3F', pill(6, 84, 84, 5)),
);

const shield =
  'M54 10c10 8 22 11 42 11v36c0 25-17 43-42 53C29 100 12 82 12 57V31a8 8 0 0 1 7-8c14-1.5 25-5 35-13z';
/**
 * The ring's outer radius is 20.5 + 3.5 = 24 and the cut's is 29, which leaves a gap of 5 between
 * lens and shield.
 */
export const security_assessment_hi = svg(
  120,
  120,
  inside(
    'security_assessment_hi',
    shield,
    ground(RED, 120) + halftone(DARK_RED, { x: 93.3, y: 23.7, columns: 9, rows: 14, pitch: 5.4 }),
    fill('black', disc(76, 72, 29)),
  ) +
    line(RED, 8, 'M94 90l14 14') +
    `<circle cx="76" cy="72" r="20.5" stroke="${RED}" stroke-width="7"/>` +
    fill(RED, tick(74, 80, 7, 13, 5)),
);
