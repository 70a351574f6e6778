/*
 * Draws status signs as SVG strings: ticks, info, pause, warning, failure and alert backgrounds.
 * Most put symbol and outline into one path, so that the even-odd rule opens the symbol as a hole
 * and the mask keeps dots out of it. The failure badge paints its cross in white instead. Names
 * passed in become mask ids and have to be unique on a page.
 */
import {
  DARK,
  DARK_RED,
  disc,
  fill,
  halftone,
  inside,
  LIGHT,
  line,
  type Paint,
  pill,
  RED,
  rosette,
  shaded,
  svg,
  tick,
  WHITE,
} from './shapes';

/**
 * The corner is at (46, 90); the arms rise at 45 degrees to (19, 63) and (103, 33), measured along
 * their middle.
 */
const tickSign = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    shaded(name, tick(46, 90, 27, 57, 17), paint, {
      x: 108,
      y: 24,
      columns: 14,
      rows: 15,
      pitch: 5.4,
    }),
    'px',
  );
export const ic_tick_hifi_darkmode = tickSign('ic_tick_hifi_darkmode', DARK);
export const ic_tick_hifi_lightmode = tickSign('ic_tick_hifi_lightmode', LIGHT);

/**
 * When `unit` is left out, undefined reaches `svg`, whose default then gives a size without a
 * suffix.
 */
const info = (name: string, size: number, paint: Paint, unit?: string) => {
  // Scales the 120 grid to the canvas: size 96 gives 0.8, so the disc's radius is 40 and the pitch
  // 4.32.
  const u = size / 120;
  return svg(
    size,
    size,
    shaded(
      name,
      disc(60 * u, 60 * u, 50 * u) +
        disc(60 * u, 38 * u, 6 * u) +
        pill(55 * u, 51 * u, 10 * u, 35 * u),
      paint,
      { x: 107.3 * u, y: 11.4 * u, columns: 9, rows: 19, pitch: 5.4 * u },
    ),
    unit,
  );
};
export const ic_info_circle_red = info('ic_info_circle_red', 96, LIGHT);
export const ic_info_red = info('ic_info_red', 120, LIGHT, 'px');
export const ic_info_white = info('ic_info_white', 120, DARK, 'px');

/**
 * Does by hand what `shaded` does, because the dots need a group with opacity, which a `Paint`
 * cannot express.
 */
const pauseCircle = (name: string, body: string) => {
  const shape = disc(60, 60, 50) + pill(45, 39, 10, 42) + pill(65, 39, 10, 42);
  return svg(
    120,
    120,
    fill(body, shape, ' fill-rule="evenodd"') +
      // black at this opacity darkens the red and the white disc alike
      inside(
        name,
        shape,
        `<g opacity=".18">${halftone('#000000', { x: 107.3, y: 11.4, columns: 9, rows: 19, pitch: 5.4 })}</g>`,
      ),
    'px',
  );
};
/**
 * Named after the background it suits: the dark one has the white disc.
 */
export const pauseCircleDark = pauseCircle('pauseCircleDark', WHITE);
export const pauseCircleLight = pauseCircle('pauseCircleLight', RED);

/**
 * Bar and dot are holes in the triangle and have to stay inside it and clear of each other;
 * outside it they would be filled.
 */
const warning = (name: string, paint: Paint) =>
  svg(
    96,
    96,
    shaded(
      name,
      'M40.2 14.5a9 9 0 0 1 15.6 0l31.5 54.8a9 9 0 0 1-7.8 13.5h-63a9 9 0 0 1-7.8-13.5z' +
        pill(44, 33, 8, 26) +
        disc(48, 69, 4.8),
      paint,
      { x: 85.5, y: 11, columns: 9, rows: 17, pitch: 4.32 },
    ),
  );
export const ic_warning_hi = warning('ic_warning_hi', LIGHT);
export const ic_warning_hi_white = warning('ic_warning_hi_white', DARK);

/**
 * Shared by the fill and the mask, so the dots end at the scalloped rim.
 */
const badge = rosette(60, 60.5, 51.4);
/**
 * The cross is drawn after the dots so that none fall on it.
 */
export const ic_failed_hi = svg(
  120,
  121,
  fill(RED, badge) +
    `<circle cx="60" cy="60.5" r="32.5" stroke="${WHITE}" stroke-width="5"/>` +
    inside(
      'ic_failed_hi',
      badge,
      halftone(DARK_RED, { x: 108.6, y: 9.2, columns: 9, rows: 20, pitch: 5.4 }),
    ) +
    line(WHITE, 5, 'M48.5 49l23 23M71.5 49l-23 23'),
);
export const ic_alert_bg = svg(101, 101, fill(RED, rosette(50.5, 50.5, 50.5)));
/**
 * The right half of a disc centred on (0, 50). Its radius is 50 but the canvas is 46 wide, so the
 * outermost 4 are clipped.
 */
const half = 'M0 0a50 50 0 0 1 0 100z';
/**
 * Has no fill beneath the dots, so the space between them is transparent. Equal `from` and `to`
 * keep each dot at 0.5 * 5 = 2.5.
 */
export const ic_alert_bg_ripple = svg(
  46,
  100,
  inside(
    'ic_alert_bg_ripple',
    half,
    halftone(DARK_RED, { x: 43.5, y: 2.5, columns: 9, rows: 20, pitch: 5, from: 0.5, to: 0.5 }),
  ),
);
