/*
 * Builds the icons for settings and actions, such as switches, pencil, bin, layers, log-in and
 * speed dial, as SVG strings at load time. Motifs with several uses are path constants, and small
 * functions add the canvas and the ink. Some larger icons have paths written out for their own
 * canvas, so a change to the small drawing has to be repeated there by hand.
 */
import { pencilOutline } from './outlines';
import { box, circle, drop, line, place, solid, svg } from './svg';

/** Two switches, the upper one on and the lower one off. */
const switches =
  'M17 3.5H7a3.5 3.5 0 0 0 0 7h10M7 13.5h10a3.5 3.5 0 0 1 0 7H7' +
  circle(17, 7, 3.5) +
  circle(7, 17, 3.5);

const costControl = (ink: string) => svg('24px', line(ink, switches));
/**
 * The canvas is one unit wider than the drawing's 24, so half a unit to the right keeps it
 * centred: the upper knob moves from x = 17 to 17.5.
 */
const toggle = (ink: string) => svg([25, 24], line(ink, place(switches, 0.5, 0)));

export const ic_cost_constrol = costControl('#333333');
export const ic_cost_control_white = costControl('#FFFFFF');
export const ic_cost_control_disable_light = toggle('#979797');
export const ic_toggle_dark = toggle('white');
export const ic_toggle_light = toggle('#333333');
export const ic_toggle_red = toggle('#DC0917');

/**
 * The band's two ends stop at x = 11.5. At their height the circle's line is at about 12.8, so a
 * small gap stays between them.
 */
const switchedOn = (ink: string) =>
  svg(
    '24px',
    line(ink, 'M11.5 7.5H7a4.5 4.5 0 0 0 0 9h4.5M13.5 12l2 2 3.5-3.5' + circle(16, 12, 5.5)),
  );

export const braceletWiredOnDark = switchedOn('#FFFFFF');
export const braceletWiredOnLight = switchedOn('#333333');

/**
 * The long sides follow x + y = 20 and x + y = 28. The cross stroke from 14 6 to 18 10 ends on
 * both, so it has to move with them.
 */
const pencil = 'M3.5 20.5l1.5-5.5L16 4a2 2 0 0 1 2.8 0L20 5.2a2 2 0 0 1 0 2.8L9 19zM14 6l4 4';
const edit = (ink: string) => svg('24px', line(ink, pencil));

export const ic_edit = edit('#333333');
export const ic_edit_red = edit('#E60000');
export const ic_edit_white = edit('#FFFFFF');

export const ic_qma12_edit_red = svg([17, 16], solid('#BD0000', pencilOutline));

const bin = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      'M3.5 5.5h17M9.5 5.5v-2a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1v2M5.5 5.5v14a2 2 0 0 0 2 2h9' +
        'a2 2 0 0 0 2-2v-14M9 9.5v8M12 9.5v8M15 9.5v8',
    ),
  );

export const ic_delete_black = bin('#333333');
export const ic_delete_white = bin('#FFFFFF');
/**
 * Drawn for 32 with two slots where `bin` has three, so it does not follow changes to `bin`.
 */
export const ic_trash = svg(
  32,
  line(
    '#DC0917',
    'M5.5 8.5h21M12.5 8.5v-3a1 1 0 0 1 1-1h5a1 1 0 0 1 1 1v3M8.5 8.5v17a2 2 0 0 0 2 2h11' +
      'a2 2 0 0 0 2-2v-17M13.5 13.5v9M18.5 13.5v9',
  ),
);

const apps = (ink: string) =>
  svg(
    24,
    line(
      ink,
      box(2.5, 2.5, 19, 19, 3) +
        'M8 5.5l2.5 4.5h-5z' +
        circle(16, 8, 2.5) +
        'M8 13.5l2.6 1.9-1 3.1H6.4l-1-3.1zM13.5 13.5h5v5h-5z',
    ),
  );

export const ic_apps_system = apps('#333333');
export const ic_apps_system_white = apps('#FFFFFF');

/**
 * Only the top sheet is a closed diamond. The two below are open and show just their front edges,
 * 4 units apart, as if the sheet above hid the rest.
 */
const layers = (ink: string) =>
  svg(
    24,
    line(ink, 'M12 3.5l9.5 4.5-9.5 4.5L2.5 8zM2.5 12l9.5 4.5 9.5-4.5M2.5 16l9.5 4.5 9.5-4.5'),
  );

export const ic_layers_system_dark = layers('#FFFFFF');
export const ic_layers_system_light = layers('#333333');

/**
 * Two paths, because the joins differ: the mitre keeps the door's top right corner sharp, while
 * the arrow head stays round. The door's left side is open from 8.5 to 15.5, and the arrow enters
 * there at y = 12.
 */
const logIn = (ink: string) =>
  svg(
    24,
    line(ink, 'M2.5 12h12M11 8.5l3.5 3.5-3.5 3.5'),
    line(ink, 'M8.5 8.5v-4a2 2 0 0 1 2-2h10v17a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-4', 1, 'miter'),
  );

export const ic_log_in_system_darkmode = logIn('#ffffff');
export const ic_log_in_system_lightmode = logIn('#333333');

const gauge = 'M6 12a6 6 0 0 1 12 0h-1.5';
const needle = circle(12, 12, 1) + 'M12.9 11.4l2.6-1.8';
const speed = (ink: string) => svg('24px', line(ink, circle(12, 12, 9.5) + gauge + needle));
const speedSystem = (ink: string) => svg(24, line(ink, drop(12, 12, 9.5) + gauge + needle));
/**
 * The dial is 1.5 times that of `gauge`, with its radius going from 6 to 9 and the line from 1 to
 * 1.5, but its numbers are written out. The needle is a separate path so that it can stay red.
 */
const speedMid = (ink: string) =>
  svg(
    36,
    line(ink, circle(18, 18, 14.625) + 'M9 18a9 9 0 0 1 18 0', 1.5),
    line('#E60000', 'M18 18l6-4', 1.5),
  );

export const ic_acceleration = speed('#333333');
export const ic_acceleration_white = speed('#FFFFFF');
export const ic_acceleration_system = speedSystem('#333333');
export const ic_acceleration_system_white = speedSystem('white');
export const ic_acceleration_mid = speedMid('#6E6A69');
export const ic_acceleration_mid_white = speedMid('#ffff');

/**
 * Six teeth around the centre 8 9, with arcs that alternate between radius 7.9 at the tips and 5.9
 * in the gaps. The widest points are x = 0.53 and 15.47; half a line more gives 0.03 and 15.97, so
 * a thicker line would be cut by the 16-wide canvas.
 */
const cog =
  'M5.98 3.46L6.49 1.25A7.9 7.9 0 0 1 9.51 1.25L10.02 3.46A5.9 5.9 0 0 1 11.79 4.48' +
  'L13.96 3.82A7.9 7.9 0 0 1 15.47 6.43L13.81 7.98A5.9 5.9 0 0 1 13.81 10.02' +
  'L15.47 11.57A7.9 7.9 0 0 1 13.96 14.18L11.79 13.52A5.9 5.9 0 0 1 10.02 14.54' +
  'L9.51 16.75A7.9 7.9 0 0 1 6.49 16.75L5.98 14.54A5.9 5.9 0 0 1 4.21 13.52L2.04 14.18' +
  'A7.9 7.9 0 0 1 .53 11.57L2.19 10.02A5.9 5.9 0 0 1 2.19 7.98L.53 6.43' +
  'A7.9 7.9 0 0 1 2.04 3.82L4.21 4.48A5.9 5.9 0 0 1 5.98 3.46z';
export const ic_settings_red = svg([16, 18], line('#BD0000', cog + circle(8, 9, 2.5)));
