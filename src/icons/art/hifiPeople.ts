/*
 * Draws people, an identity card and sign-in states as SVG strings. Heads and shoulders come from
 * `panel` and `shoulders`, and `shaded` or `inside` lays the dots over them. In the first three
 * functions the paint picks the version, while `account` is red only and varies by badge and
 * canvas size.
 */
import {
  DARK,
  DARK_RED,
  disc,
  fill,
  ground,
  halftone,
  inside,
  LIGHT,
  line,
  type Paint,
  panel,
  pill,
  RED,
  shaded,
  shoulders,
  svg,
} from './shapes';

/**
 * The head is a 44 square with radius 22, hence round but for its upper right corner. It ends at y
 * 54 and the shoulders start at 61; an overlap would become a hole under the even-odd rule.
 */
const admin = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    shaded(name, panel(38, 10, 44, 44, 22) + shoulders(14, 61, 92, 49, 34), paint, {
      x: 103.3,
      y: 13,
      columns: 9,
      rows: 18,
      pitch: 5.4,
    }),
    'px',
  );
export const ic_admin_red = admin('ic_admin_red', LIGHT);
export const ic_admin_white = admin('ic_admin_white', DARK);

/**
 * Only the front person gets dots; the rear one is a flat fill, which sets it back.
 */
const users = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    // the rear person's shoulder follows the front one's at a small distance
    fill(
      paint.body,
      panel(73, 18, 32, 32, 16) +
        'M78 56h10a26 26 0 0 1 26 26v9a6 6 0 0 1-6 6H91v-7a36 36 0 0 0-16-30z',
    ) +
      shaded(name, panel(25, 22, 38, 38, 19) + shoulders(6, 66, 76, 40, 28), paint, {
        x: 79.3,
        y: 25,
        columns: 8,
        rows: 16,
        pitch: 5.4,
      }),
    'px',
  );
export const ic_users_red = users('ic_users_red', LIGHT);
export const ic_users_white = users('ic_users_white', DARK);

/**
 * Portrait and text bars lie within the card's outline in the same path, so they are holes rather
 * than white shapes.
 */
const profile = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    shaded(
      name,
      panel(10, 25, 100, 70, 14) +
        panel(27, 39, 18, 18, 9) +
        shoulders(20, 61, 32, 19, 13) +
        pill(63, 43, 31, 5) +
        pill(63, 57.5, 31, 5) +
        pill(63, 72, 19, 5),
      paint,
      { x: 107.3, y: 27.7, columns: 12, rows: 13, pitch: 5.4 },
    ),
    'px',
  );
/**
 * `DARK` is the paint for dark backgrounds, so this is the card with the white body.
 */
export const ic_profile_dark_hi = profile('ic_profile_dark_hi', DARK);
export const ic_profile_light_hi = profile('ic_profile_light_hi', LIGHT);

/** A user with a badge at the lower right, set off from the shoulders by a narrow gap. */
const account = (name: string, size: number, badge: string, width: number, gap: string) => {
  // Scales the figure, drawn on a 120 grid, to the canvas: 102 gives 0.85. `badge`, `width` and
  // `gap` are not scaled and must be given in canvas units.
  const u = size / 120;
  const figure =
    panel(38 * u, 8 * u, 44 * u, 44 * u, 22 * u) +
    shoulders(12 * u, 59 * u, 96 * u, 52 * u, 36 * u);
  // The badge is first cut out 8u wider than its stroke, which leaves 4u free on either side, then
  // drawn outside the mask so that the cut does not remove it.
  return svg(
    size,
    size,
    inside(
      name,
      figure,
      ground(RED, size) +
        halftone(DARK_RED, { x: 103 * u, y: 11 * u, columns: 9, rows: 19, pitch: 5.4 * u }),
      line('black', width + 8 * u, badge) + fill('black', gap),
    ) + line(RED, width, badge),
  );
};
/**
 * The gap clears the area below the tick, where a scrap of shoulder would otherwise remain.
 */
export const ic_logged_in_red = account(
  'ic_logged_in_red',
  102,
  'M62 82l10.5 10.5L95 70',
  8,
  'M62 82l10.5 10.5L95 70v32H72z',
);
/**
 * The disc shares the cross's centre (94, 96) and clears the wedges between its arms too.
 */
export const ic_logged_out_red = account(
  'ic_logged_out_red',
  120,
  'M84 86l20 20M104 86L84 106',
  9.5,
  disc(94, 96, 23),
);
