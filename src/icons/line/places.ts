/*
 * Draws homes, wifi signals, maps, aeroplanes and connected things. Shapes used at several sizes
 * or in two inks are path constants, which the builders place and stroke, one layer per colour.
 * The scale is applied before the offset: the middle of the wifi arcs, 12, lands at 12 × 2.5 + 2 =
 * 32 on the canvas of 64.
 */
import { houseOutline } from './outlines';
import { circle, line, place, solid, svg } from './svg';

/**
 * The walls end where the roof passes x 4.5 and 19.5: 11.5 − 2 × 8.5 / 9.5 is about 9.7. A new
 * slope needs new ends here and in the chimney, which meets the roof at 7 and 8.8.
 */
const walls = 'M2.5 11.5L12 3l9.5 8.5M4.5 9.7v8.8a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V9.7';
const chimney = 'M16.5 7V3.5h2v5.3';

const home = (ink: string) => svg([25, 24], solid(ink, houseOutline));

export const ic_home_dark = home('white');
export const ic_home_light = home('#25282B');
export const ic_home_red = home('#E60000');

const publicWifi = (ink: string) =>
  svg(
    24,
    line(ink, walls + 'M9.8 14.8a3 3 0 0 1 4.4 0M7.5 12.5a6.3 6.3 0 0 1 9 0M12 17.5v.01'),
    line(ink, chimney, 1, 'miter'),
  );

export const ic_public_wifi_system = publicWifi('#4E4E4E');
export const ic_public_wifi_system_white = publicWifi('#ffffff');

const arcs = 'M2.5 9a13.5 13.5 0 0 1 19 0M5.5 12a9.2 9.2 0 0 1 13 0M8.5 15a5 5 0 0 1 7 0';
/**
 * Strokes of width 1 on the radii 1.5, 1 and 0.5 overlap into a full disc of radius 2, so the dot
 * needs no filled layer.
 */
const source = circle(12, 18.5, 1.5) + circle(12, 18.5, 1) + circle(12, 18.5, 0.5);

export const ic_wifi_good_system = svg(24, line('#333333', arcs + source));
export const ic_wifi_broadband_white = svg('24px', line('#FFFFFF', place(arcs + source, 0, -0.5)));
/**
 * The dot is written anew for its own colour. Strokes of 2 on the radii 4, 2.5 and 1 cover 3 to 5,
 * 1.5 to 3.5 and 0 to 2, which leaves no hole.
 */
export const ic_wifi_good_mid_red = svg(
  64,
  line('#E60000', place(arcs, 2, 2, 2.5), 2),
  line('#333333', circle(32, 48, 4) + circle(32, 48, 2.5) + circle(32, 48, 1), 2),
);

/** A folded map; the second fold runs from the lower edge up to the pin. */
const map = 'M16.5 8.5l-5-2-8 3v18l8-3 9 3 8-3V14';
const pin =
  'M20.5 19.5c-3.5-4-5.5-7-5.5-10a5.5 5.5 0 0 1 11 0c0 3-2 6-5.5 10z' + circle(20.5, 9.5, 2);
/**
 * The second fold rises from 27.5 to 22.5 and so stops 3 short of the pin's tip at 19.5.
 */
const location = (ink: string) => svg(32, line(ink, map + pin + 'M11.5 6.5v18M20.5 27.5v-5'));

export const ic_location_system_darkmode = location('#ffffff');
export const ic_location_system_lightmode = location('#4E4E4E');
export const ic_map_gps = location('#4E4E4E');
export const ic_map_gps_light = location('white');

/** An aeroplane taking off: the body with the far wing, and the near wing. */
const plane =
  'M19.29 14.6L25.38 12.62C27.76 11.85 28.93 10.62 28.63 9.67' +
  'C28.25 8.53 25.57 8.35 22.71 9.28L7.97 14.07L3.25 10.87L1.35 11.49L4.35 16.83' +
  'C5.1 18.16 6.36 18.8 7.78 18.34L12.63 16.76M18.44 10.67L11.18 7.77L8.33 8.7' +
  'L12.73 12.52';
/**
 * The underside of the body is broken between x 12.63 and 19.29, where this wing crosses it. The
 * wing is a path of its own because roamingMid paints it red.
 */
const wing = 'M20.48 12.11L15.02 22.82L11.69 23.9L13.35 14.43z';

const roaming = (ink: string) => svg(32, line(ink, plane + wing + 'M3.5 27.5h25'));

export const ic_roaming_black = roaming('#0D0D0D');
export const ic_roaming_white = roaming('#ffffff');

/**
 * Scale 1.5 takes the canvas from 32 to 48. The ground line is written anew at 41, since 27.5 ×
 * 1.5 = 41.25 would put its stroke of 2 between pixels.
 */
const roamingMid = (ink: string) =>
  svg(
    48,
    line(ink, place(plane, 0, 0, 1.5) + 'M6 41h36', 2),
    line('#E60000', place(wing, 0, 0, 1.5), 2),
  );

export const ic_roaming_mid = roamingMid('#333333');
export const ic_roaming_mid_white = roamingMid('#ffffff');

/**
 * The leads end on the rims of their nodes: the middle one stops at 36, the top of a circle of
 * radius 3 about 39. The outer two mirror each other about x 24, so 11 goes with 37.
 */
const iot = (ink: string) =>
  svg(
    48,
    line(
      ink,
      'M13 27a7 7 0 0 1-.5-14a11 11 0 0 1 21-2a8 8 0 0 1 1.5 16zM24 27v9M15 27v3l-4 5M33 27v3l4 5',
      2,
    ),
    line('#E30010', circle(24, 39, 3) + circle(9.5, 37.5, 3) + circle(38.5, 37.5, 3), 2),
  );

export const ic_iot_mid_black = iot('#0D0D0D');
export const ic_iot_mid_white = iot('#ffffff');
