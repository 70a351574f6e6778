/*
 * Builds the status and action signs, such as ticks, crosses, warnings, dots, search and clock, as
 * SVG strings at load time. Stroked signs go through `line`. Filled ones go through `solid`, whose
 * even-odd rule turns inner shapes into holes, so those marks show whatever lies behind the icon.
 */
import { tickOutline } from './outlines';
import { box, circle, drop, line, solid, svg } from './svg';

const close = (ink: string) => svg(24, line(ink, 'M4.5 4.5l15 15M19.5 4.5l-15 15'));

export const ic_close_black = close('#0D0D0D');
export const ic_close_white = close('white');

const tick = (ink: string) => svg('24px', line(ink, 'M3.5 12.5L9 18 20.5 6.5'));

export const ic_tick_solved = tick('#333333');
export const ic_tick_solved_green = tick('#009900');
export const ic_tick_solved_white = tick('#FFFFFF');
export const ic_red_tick = svg(20, line('#E60000', 'M2.5 10.5l5 5 10-10'));

/**
 * The 30-unit view box is shown at 24px, so each unit is 0.8px and so is the line. The circle is
 * left open at the top right, where the long arm of the tick passes through.
 */
export const ic_success_tick = svg(
  ['24px', '24px', '0 0 30 30'],
  line('#009900', 'M26.25 12.6A11.5 11.5 0 1 1 20.75 5M10 14.5l4.5 4.5L26.5 7'),
);

/** The tick is left open in the disc. */
export const ic_circle_tick_green = svg(
  21,
  solid('#008A00', circle(10.5, 10.5, 10.5) + tickOutline),
);

/**
 * The inner disc is a hole, which leaves a ring 35 - 30 = 5 wide. Centred at 35.5, it keeps half a
 * unit free above and below on the 71-high canvas.
 */
export const ic_alert_circle = svg(
  [70, 71],
  solid('white', circle(35, 35.5, 35) + circle(35, 35.5, 30)),
);
export const ic_alert_cross = svg(26, line('white', 'M2.5 2.5l21 21M23.5 2.5l-21 21', 5));

/**
 * The bar ends on the ring: 9.5 × 0.707 is about 6.72, and 12 - 6.72 = 5.28. A new radius needs
 * new bar ends.
 */
const block = (ink: string) =>
  svg('24px', line(ink, circle(12, 12, 9.5) + 'M5.28 5.28l13.44 13.44'));

export const ic_block = block('#333333');
export const ic_block_white = block('#FFFFFF');

/**
 * The dot and the stem are holes in the disc. The stem's radius of 0.75 is half its width, so both
 * its ends are half circles.
 */
export const ic_info_circle_fill = svg(
  '24px',
  solid('#FFFFFF', circle(12, 12, 10) + circle(12, 7.5, 1) + box(11.25, 10.5, 1.5, 7, 0.75)),
);

export const ic_warning_fill = svg(
  [25, 22],
  solid(
    'white',
    'M10.3 1.8a2.5 2.5 0 0 1 4.4 0l9 16a2.5 2.5 0 0 1-2.2 3.7h-18a2.5 2.5 0 0 1-2.2-3.7z' +
      box(11.75, 7, 1.5, 7, 0.75) +
      circle(12.5, 17, 1),
  ),
);
/**
 * The last stroke is only 0.01 long; its round ends make it a dot about 2 across.
 */
export const ic_warning_hi_transparent = svg(
  '48px',
  line('#333333', 'M20.55 8a4 4 0 0 1 6.9 0l14 25a4 4 0 0 1-3.45 6H10a4 4 0 0 1-3.45-6z', 2),
  line('#E60000', 'M24 17v10M24 32.5v.01', 2),
);

const dot = (ink: string) => svg(8, solid(ink, circle(4, 4, 4)));

export const ic_active_indicator = dot('#008A00');
export const ic_connected = dot('#008A00');
export const ic_disconnected = dot('#EB6100');
export const ic_inProgress_indicator = dot('#EB6100');
export const ic_red_dot = dot('#E60000');

const numberOne = (ink: string) => svg(24, line(ink, drop(12, 12, 9.5) + 'M9.5 9.5L12 7v10'));

export const ic_number_one_system = numberOne('white');
export const ic_number_one_system_black = numberOne('#000000');
export const ic_number_one_system_white = numberOne('white');

export const ic_surface1 = svg(
  [20, 21],
  line('#25282B', drop(10, 10.5, 9.5)),
  line('#333333', 'M10 6v9M5.5 10.5h9'),
);

/**
 * The handle starts just outside the glass, whose edge on the diagonal is at 8 + 6 × 0.707, about
 * 12.24.
 */
const lens = circle(8, 8, 6) + 'M12.5 12.5l5 5';
const search = (ink: string) => svg(20, line(ink, lens));

export const ic_search_black = search('#0D0D0D');
export const ic_search_white = search('white');
export const ic_magnifying_glass = search('white');

const clock = 'M12 6v6h6' + circle(12, 12, 9);

export const ic_clock_white = svg('24px', line('#FFFFFF', clock));
/**
 * The points of `clock` doubled and written out by hand, so a change to `clock` does not reach
 * this icon. The line stays 1 wide.
 */
export const ic_clock_hi = svg('48px', line('#666666', 'M24 12v12h12' + circle(24, 24, 18)));
