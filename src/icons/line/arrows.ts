/*
 * Builds the arrow, data and playback icons as svg strings. A drawing needed in several inks is a
 * function of the ink, called once per exported name, and a path needed at several sizes is a
 * constant that place moves or scales. Many coordinates end in .5 so that a stroke 1 wide covers
 * whole pixels at natural size.
 */
import { box, circle, line, place, solid, svg } from './svg';

const chevronRight = (ink: string) => svg('24px', line(ink, 'M7.5 3l9 9-9 9'));

export const ic_chevron_right = chevronRight('#333333');
export const ic_chevron_right_red = chevronRight('#E60000');
export const ic_chevron_right_white = chevronRight('#FFFFFF');
export const ic_chevron_down_red = svg('24px', line('#E60000', 'M3 7.5l9 9 9-9'));
export const ic_chevron_up_red = svg('24px', line('#E60000', 'M3 16.5l9-9 9 9'));

export const ic_arrow = svg([24, 26], line('white', 'M12 3.5v19M4.5 15l7.5 7.5 7.5-7.5'));
export const ic_arrow_left_white = svg(24, line('white', 'M20.5 12h-17M11 4.5L3.5 12l7.5 7.5'));
export const ic_arrow_up_white = svg('24px', line('#FFFFFF', 'M12 20.5v-17M4.5 11L12 3.5l7.5 7.5'));

/**
 * The arc starts at the bottom of a circle about 13,12 and runs counter-clockwise for three
 * quarters to 4.5,12, which is also the tip of the arrowhead.
 */
const refresh = (ink: string) => svg(24, line(ink, 'M13 20.5A8.5 8.5 0 1 0 4.5 12M1.5 9l3 3 3-3'));

export const ic_refresh_black = refresh('#0D0D0D');
export const ic_refresh_white = refresh('white');

/** Data sent and received: a hollow block arrow at the upper left and its counterpart. */
const sent =
  'M5 14.5v-6H3.6a.8.8 0 0 1-.6-1.35l3.4-3.9a.8.8 0 0 1 1.2 0l3.4 3.9a.8.8 0 0 1-.6 1.35H9v6' +
  'a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1z';
/**
 * Scale −1 with an offset of 24 turns p into 24 − p, a half turn about the middle of the canvas:
 * 5,14.5 becomes 19,9.5, and the arrow points down at the lower right.
 */
const received = place(sent, 24, 24, -1);

const data = (ink: string) => svg(24, line(ink, sent + received));

export const ic_data_black = data('#25282B');
export const ic_data_white = data('white');

/**
 * Two layers, because the second arrow stays red whatever the ink. The path is doubled by place,
 * the stroke by the width of 2 given to line.
 */
const dataMid = (ink: string) =>
  svg(48, line(ink, place(sent, 0, 0, 2), 2), line('#E60000', place(received, 0, 0, 2), 2));

export const ic_data_mid = dataMid('#333333');
export const ic_data_mid_white = dataMid('#ffffff');

/**
 * The lower arrow reaches down to about 21, so the pair is raised by 1.5 to fit a canvas 21 high.
 */
const networkCoverage = (ink: string) =>
  svg([22, 21], line(ink, place(sent, -1, -1.5) + place(received, -1, -1.5), 1.04167));

export const ic_network_coverage = networkCoverage('#0D0D0D');
export const ic_network_coverage_white = networkCoverage('#FFFFFF');

export const ic_data_sharing = svg(
  24,
  line('#333333', 'M8 15.5v-7H4l6-6 6 6h-4v7zM16 8.5v7h4l-6 6-6-6h4v-7z'),
);

/** The pictures of a line's speed, on a grey tile. */
const tile = (path: string) =>
  svg(32, solid('#EBEBEB', box(0, 0, 32, 32, 6)), line('#333333', path));

export const download = tile(
  'M16 6.5v13M10.5 14l5.5 5.5 5.5-5.5M7.5 20.5v3a2 2 0 0 0 2 2h13a2 2 0 0 0 2-2v-3',
);
export const upload = tile('M16 20.5v-13M10.5 13L16 7.5l5.5 5.5M7.5 25.5h17');
/**
 * Both loops start and end at 16,16, the crossing, so a new middle has to be carried through the
 * whole path.
 */
export const unlimited = tile(
  'M16 16c-2.2-3.3-3.7-5-6-5a5 5 0 0 0 0 10c2.3 0 3.8-1.7 6-5s3.7-5 6-5a5 5 0 0 1 0 10' +
    'c-2.3 0-3.8-1.7-6-5z',
);

const play = (ink: string) =>
  svg(
    24,
    line(
      ink,
      circle(12, 12, 9.5) +
        'M9.5 8.4v7.2a.8.8 0 0 0 1.2.7l6-3.6a.8.8 0 0 0 0-1.4l-6-3.6a.8.8 0 0 0-1.2.7z',
    ),
  );

export const ic_play_black = play('#333333');
export const ic_play_white = play('#ffffff');

const pause = (ink: string) =>
  svg('24px', line(ink, box(5.5, 3.5, 4, 17, 1) + box(14.5, 3.5, 4, 17, 1)));

export const ic_pause = pause('#333333');
export const ic_pause_white = pause('#FFFFFF');

/**
 * The circle stays open at the top between x 8 and 16 to let the bar through.
 */
const power = (ink: string) => svg('24px', line(ink, 'M8 5a8.5 8.5 0 1 0 8 0M12 2.5V12'));

export const ic_power = power('#333333');
export const ic_power_white = power('#FFFFFF');
