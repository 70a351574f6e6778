/*
 * Draws phones, computers, televisions, routers and groups of them. A stroked outline hides
 * nothing beneath it, so where one thing stands before another, the path of the rear one has to
 * stop at the front one. In ic_connected_devices_system the monitor's sides end at 9.5 and 10.5,
 * the tops of the tablet and the phone, and its lower edge runs just between them. Small full
 * dots, such as the one on the television, are a second layer made with solid.
 */
import { tradeInOutline } from './outlines';
import { box, circle, frame, line, solid, svg } from './svg';

const laptop = (ink: string) => svg(32, line(ink, frame(3.5, 7.5, 25, 17) + 'M13.5 21.5h5'));
const mobile = (ink: string) => svg(32, line(ink, frame(9.5, 4.5, 13, 23) + 'M14.5 24.5h3'));
/** Drawn for a canvas of 24, so it stands at the upper left. */
const tablet = (ink: string) => svg(32, line(ink, frame(2.5, 5.5, 19, 13) + 'M10.5 15.5h3'));
/**
 * The stand starts at 22.5, the lower edge of the frame at 5.5 + 17, so the two have to move
 * together.
 */
const tv = (ink: string) =>
  svg(
    32,
    line(ink, frame(3.5, 5.5, 25, 17) + 'M16 22.5v4M11.5 26.5h9'),
    solid(ink, circle(16, 19.5, 1)),
  );

/**
 * The dark ending gets the pale ink in this group, and the name without an ending is the same
 * drawing as the light one.
 */
export const ic_device_laptop = laptop('#333333');
export const ic_device_laptop_dark = laptop('#F4F4F4');
export const ic_device_laptop_light = laptop('#333333');
export const ic_device_mobile = mobile('#333333');
export const ic_device_mobile_dark = mobile('#F4F4F4');
export const ic_device_mobile_light = mobile('#333333');
export const ic_device_tablet = tablet('#333333');
export const ic_device_tablet_dark = tablet('#F4F4F4');
export const ic_device_tablet_light = tablet('#333333');
export const ic_device_tv_system = tv('#333333');
export const ic_device_tv_system_dark = tv('#F4F4F4');
export const ic_device_tv_system_light = tv('#333333');

/**
 * With a stroke of 2 the edges lie on whole numbers instead of halves, which again fills whole
 * pixels. The bar has an ink of its own: it is white in ic_device_dark and red in the other three.
 */
const phone = (ink: string, bar: string) =>
  svg(64, line(ink, frame(18, 8, 28, 48, 5), 2, 'miter'), line(bar, 'M29 48h6', 2));

export const ic_device_dark = phone('white', 'white');
export const ic_device_light = phone('#0D0D0D', '#E60000');
export const ic_phone_black = phone('#0D0D0D', '#E60000');
export const ic_phone_white = phone('#ffffff', '#E60000');

/**
 * Shared by the mobile and the prepaid icons, so a change shows in both. The red mobile icon has
 * its own box and does not follow.
 */
const phoneSystem = frame(6.5, 2.5, 11, 19);
const mobileSystem = (ink: string) => svg(24, line(ink, phoneSystem + 'M11 18.5h2'));

export const ic_mobile_system = mobileSystem('#333333');
export const ic_mobile_system_white = mobileSystem('white');
export const ic_mobile_system_red = svg(
  '24px',
  line('#E60000', box(6.5, 2.5, 11, 19, 1.5) + 'M11 18.5h2'),
);

/** Prepaid: a phone to be charged with credit. */
const payg = (ink: string) => svg('24px', line(ink, phoneSystem + 'M11 18.5h2M12 7.5v6M9 10.5h6'));

export const ic_payg = payg('#333333');
export const ic_payg_white = payg('#FFFFFF');

/** The trace runs out of the phone through its open edge. */
const mobileService = (ink: string) =>
  svg(
    32,
    line(
      ink,
      'M19.5 12.5v-8H8.5a2 2 0 0 0-2 2v19a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-4M11.5 24.5h3',
      1,
      'miter',
    ),
    line(ink, 'M9.5 17h4l1.5-3 4 6.5 4-11 3 7.5h2.5'),
  );

/**
 * The phone's right edge at 19.5 is open from 12.5 to 21.5, and the trace crosses it at a height
 * of about 19.1, inside that gap.
 */
export const ic_mobile_service_system_darkmode = mobileService('#ffffff');
export const ic_mobile_service_system_lightmode = mobileService('#333333');

/** A phone under the magnifying glass, its pulse in the lens. */
export const ic_device_diagnostic_white = svg(
  64,
  line(
    'white',
    'M43 21V7H18a5 5 0 0 0-5 5v40a5 5 0 0 0 5 5h20M25 49h4' +
      circle(39, 36, 12) +
      'M48 45l9 9M31.5 36h4l2.5-5 3.5 9 2-4h3',
    2,
  ),
);

/** A tablet and a phone in front of a monitor. */
export const ic_connected_devices_system = svg(
  24,
  line(
    'white',
    'M4.5 9.5v-4a2 2 0 0 1 2-2h13v7M8.5 15.5h9M13 15.5v5M11 20.5h4' +
      frame(2.5, 9.5, 6, 11, 1) +
      'M5 18.5h1' +
      frame(17.5, 10.5, 4, 10, 1) +
      'M19.5 18.5h.01',
  ),
  solid('white', circle(13, 13, 0.75)),
);

/**
 * The screen comes in ready-made because the two families below differ in it alone, one using box
 * and the other frame. Its lower edge has to be at 17.5, where the stand begins, as 4.5 + 13 gives
 * in both.
 */
const television = (ink: string, screen: string) =>
  line(ink, screen + 'M12 17.5v3M8.5 20.5h7M6.5 8.5h5M9 8.5v5.5M13 8.5l2.25 5.5 2.25-5.5');

const tvTv = (ink: string) => svg('24px', television(ink, box(2.5, 4.5, 19, 13, 1)));

export const ic_tv_tv = tvTv('#333333');
export const ic_tv_tv_white = tvTv('#FFFFFF');
export const ic_tv_krtv_white = tvTv('#FFFFFF');

const tvSystem = (ink: string) => svg(24, television(ink, frame(2.5, 4.5, 19, 13)));

export const ic_tv_krtv_system_black = tvSystem('#333333');
export const ic_tv_krtv_system_white = tvSystem('#ffffff');

/**
 * The keyboard part begins at 16.5, the lower edge of the screen at 4.5 + 12, and stands out by 2
 * on either side.
 */
const onlineForm = (ink: string) =>
  svg(
    24,
    line(
      ink,
      frame(4.5, 4.5, 15, 12) +
        'M2.5 16.5h19v1a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2zM10.5 18h3' +
        'M7.5 8.5h3M7.5 10.5h3M7.5 12.5h3M12.5 10.5l1.5 1.5 3-3',
    ),
  );

export const ic_online_form_system = onlineForm('#333333');
export const ic_online_form_system_white = onlineForm('#ffffff');

export const ic_router_system = svg(
  24,
  line(
    '#333333',
    box(2.5, 13.5, 19, 7) +
      'M6 17h.01M9 17h.01M12 13.5v-3' +
      circle(12, 9.5, 1) +
      'M8.8 6.3a4.5 4.5 0 0 1 6.4 0M6.5 4a7.8 7.8 0 0 1 11 0',
  ),
);
/**
 * More than a change of ink from ic_router_system: the aerial and its waves stand 5 further right,
 * at 17 instead of 12, and the two dots on the body are left out.
 */
export const ic_router_white = svg(
  '24px',
  line(
    '#FFFFFF',
    box(2.5, 13.5, 19, 7, 1.5) +
      'M17 13.5v-3' +
      circle(17, 9.5, 1) +
      'M13.8 6.3a4.5 4.5 0 0 1 6.4 0M11.5 4a7.8 7.8 0 0 1 11 0',
  ),
);

/** One phone for another. */
const tradeIn = (ink: string) => svg(32, solid(ink, tradeInOutline));

export const ic_trade_in_black = tradeIn('#0D0D0D');
export const ic_trade_in_white = tradeIn('#ffffff');
