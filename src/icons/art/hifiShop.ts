/*
 * Draws shops, a bag, a trolley and a gift as SVG strings. The store and bag tiles paint white
 * symbols over a dotted red panel, whereas the korimo store and the gift box cut their openings
 * through a mask and stay transparent there. Awnings rely on `scallops`, which continues a path
 * leftwards from its current point, so the caller must start it at the awning's lower right
 * corner.
 */
import {
  DARK,
  DARK_RED,
  disc,
  fill,
  ground,
  halftone,
  inside,
  korimo,
  LIGHT,
  line,
  type Paint,
  panel,
  RED,
  star,
  svg,
  WHITE,
} from './shapes';

/** The lower edge of an awning: `count` scallops of radius `r` from right to left. */
const scallops = (count: number, r: number) => `a${r} ${r} 0 0 1-${2 * r} 0`.repeat(count);

/**
 * The scallops span 4 * 2 * 4.75 = 38, exactly the way from x 50 back to 12, so the closing line
 * mirrors the right slope.
 */
export const ic_store = svg(
  63,
  58,
  fill(RED, panel(2, 1, 58, 56, 9)) +
    inside(
      'ic_store',
      panel(2, 1, 58, 56, 9),
      halftone(DARK_RED, { x: 58.5, y: 2.5, columns: 11, rows: 20, pitch: 2.84 }),
    ) +
    fill(WHITE, `M16 13h30l4 11.5${scallops(4, 4.75)}z`) +
    line(WHITE, 3, 'M16 34v11.5h30V34M35.5 45V36h-8v9'),
);

/**
 * Equal `from` and `to` switch off the growth: each dot measures 0.4 * 3.24, about 1.3.
 */
export const ic_marketplace = svg(
  72,
  72,
  fill(RED, panel(6, 6, 60, 60, 11)) +
    inside(
      'ic_marketplace',
      panel(6, 6, 60, 60, 11),
      halftone(DARK_RED, {
        x: 64.4,
        y: 7.6,
        columns: 11,
        rows: 11,
        pitch: 3.24,
        from: 0.4,
        to: 0.4,
      }),
    ) +
    fill(WHITE, 'M22 29h29v17a7 7 0 0 1-7 7H28a7 7 0 0 1-7-7V30a1 1 0 0 1 1-1z') +
    line(WHITE, 3.5, 'M28.5 29v-4a7.5 7.5 0 0 1 15 0v4') +
    line(RED, 3, 'M29.5 38a6.5 6.5 0 0 0 13 0'),
);

/**
 * Kept apart from the wheels, which share its fill but must stay outside the dots' mask.
 */
const basket = 'M18.5 14H57l-4.2 21.9a5 5 0 0 1-4.9 4.1H26.3a5 5 0 0 1-5-4.2z';
/**
 * The frame comes first so that the basket covers the stretch of handle passing behind it.
 */
export const ic_shopping_trolley = svg(
  60,
  60,
  line(RED, 3.5, 'M3.5 8h7.2a3 3 0 0 1 3 2.5L18.5 44a3 3 0 0 0 3 2.5H49') +
    fill(RED, basket + disc(25, 53.5, 4) + disc(45.5, 53.5, 4)) +
    inside(
      'ic_shopping_trolley',
      basket,
      halftone(DARK_RED, { x: 54.5, y: 15.6, columns: 9, rows: 9, pitch: 2.7 }),
    ) +
    line(WHITE, 2.5, 'M30.5 21.5l1 11M38 21.5v11M45.5 21.5l-1 11'),
);

/**
 * Door and window are even-odd holes. The door ends at y 110 like the wall, so it is open at the
 * bottom.
 */
const korimoStore = (name: string, paint: Paint) => {
  // Five scallops of radius 10 lead from x 110 back to 10. The two darker stripes below repeat the
  // second and fourth, 70 to 90 and 30 to 50, and must move with them.
  const awning = `M21 30h78l11 25${scallops(5, 10)}z`;
  return svg(
    120,
    120,
    inside(
      name,
      panel(18, 50, 84, 60, 10) + panel(64, 74, 24, 36, 5) + panel(30, 74, 25, 21, 4),
      ground(paint.body, 120) +
        halftone(paint.dots, { x: 99.3, y: 55, columns: 9, rows: 11, pitch: 5.4 }),
      line('black', 8, awning),
    ) +
      fill(paint.body, awning) +
      fill(paint.dots, 'M47 30h-13L30 55a10 10 0 0 0 20 0zM73 30h13l4 25a10 10 0 0 1-20 0z') +
      fill(paint.body, disc(60, 23, 16)) +
      fill(paint.detail, korimo(52.5, 14, 18)),
  );
};
export const korimo_store_dark = korimoStore('korimo_store_dark', DARK);
export const korimo_store_light = korimoStore('korimo_store_light', LIGHT);

const box = 'M20 68h80v32a10 10 0 0 1-10 10H30a10 10 0 0 1-10-10z';
/**
 * The cut from x 55 to 65 continues the space between the two lid halves, which end at 55 and
 * start at 65. Only the lid and bow are tilted, so they look lifted off the box.
 */
export const ic_unlocked_rewards_red_hi = svg(
  120,
  120,
  inside(
    'ic_unlocked_rewards_red_hi',
    box,
    ground(RED, 120) + halftone(DARK_RED, { x: 97.3, y: 70.7, columns: 9, rows: 8, pitch: 5.4 }),
    fill('black', 'M55 60h10v60H55z'),
  ) +
    '<g transform="rotate(-10 60 46)">' +
    fill(RED, panel(14, 42, 41, 15, 5) + panel(65, 42, 41, 15, 5)) +
    line(
      RED,
      6,
      'M60 36c-6-16-24-20-25-11-.6 7 13 11 25 11zM60 36c6-16 24-20 25-11 .6 7-13 11-25 11z',
    ) +
    '</g>' +
    fill(
      RED,
      star(104, 18, 9, 12) +
        star(14, 20, 6, -12) +
        disc(92, 8, 2.5) +
        disc(27, 8, 2.5) +
        disc(112, 34, 2.5),
    ),
);
