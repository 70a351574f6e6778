/*
 * Builds the trolley, shop, gift, parcel and heart icons as SVG strings when the module loads.
 * Path constants hold the motifs that are used at more than one size or in more than one colour,
 * and `place` fits them to another canvas. It changes path data only, so a line keeps its width
 * unless another one is passed.
 */
import { giftOutline, shopOutline } from './outlines';
import { box, circle, line, place, solid, svg } from './svg';

const basket = 'M2.5 4.5H5l3 11h10.5l2.5-8H5.8';
/**
 * Kept apart from the basket so that the larger trolley can give the wheels a colour of their own.
 */
const wheels = circle(9.5, 19, 1.5) + circle(17, 19, 1.5);

const trolley = (ink: string) => svg(24, line(ink, basket + wheels));

export const ic_shopping_trolley_system = trolley('#333333');
export const ic_shopping_trolley_system_dark = trolley('#FFFFFF');

/**
 * Everything is doubled from the 24 grid, the stroke included: the wheel at 9.5 19 with radius 1.5
 * ends up at 19 38 with radius 3.
 */
const trolleyMid = (ink: string) =>
  svg('48px', line(ink, place(basket, 0, 0, 2), 2), line('#E60000', place(wheels, 0, 0, 2), 2));

export const ic_shopping_trolley_mid_render = trolleyMid('#333333');
export const ic_shopping_trolley_mid_render_darkmode = trolleyMid('#FFFFFF');

export const ic_store_dark = svg([25, 24], solid('white', shopOutline));
export const ic_store_light = svg([25, 24], solid('#0D0D0D', shopOutline));
export const ic_store_red = svg([25, 24], solid('red', shopOutline));
/**
 * From 25 by 24 to 21 by 21 the canvas loses 4 and 3, so half of each is taken off and the centre
 * 12.5 12 becomes 10.5 10.5.
 */
export const ic_store_disable = svg(21, solid('#979797', place(shopOutline, -2, -1.5)));

const offer = (ink: string) =>
  svg(
    24,
    line(
      ink,
      'M4.5 7.5h15l1 12a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2zM8.5 10V6a3.5 3.5 0 0 1 7 0v4' +
        'M14.5 12.5l-5 6' +
        circle(9.5, 13.5, 1) +
        circle(14.5, 17.5, 1),
    ),
  );

export const ic_store_offer_system = offer('#333333');
export const ic_store_offer_system_white = offer('white');

const gift =
  'M12 7.5v14M4.5 11.5v8a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-8M12 7.5c-1-3-2.5-5-4.5-5' +
  'a2.5 2.5 0 0 0 0 5' +
  'M12 7.5c1-3 2.5-5 4.5-5a2.5 2.5 0 0 1 0 5' +
  box(2.5, 7.5, 19, 4, 1);

/**
 * 32 / 24 is 4 / 3, so 7.5 becomes 10 and 2.5 is rounded to 3.33. The line stays 1 wide.
 */
export const ic_gift = svg(32, line('#333333', place(gift, 0, 0, 4 / 3)));
export const ic_gift_white = svg(24, solid('white', giftOutline));
export const ic_all_rewards = svg(24, solid('white', giftOutline));
export const ic_all_rewards_system = svg(24, line('#333333', gift));

/** A closed cardboard box with a strip of tape. */
const parcel = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      'M3.5 7L12 11.5 20.5 7M3.5 7L12 2.5 20.5 7M12 11.5v10M3.5 7v10l8.5 4.5 8.5-4.5V7' +
        'M6.5 8.6l8.5-4.5M9 9.9l8.5-4.5M6.5 8.6v4l2.5 1.3V9.9',
    ),
  );

export const ic_package = parcel('#333333');
export const ic_package_white = parcel('#FFFFFF');

/**
 * Each lobe spans 5.1 by 5.1, a chord of about 7.21. That is slightly more than twice the radius
 * of 3.6, so the renderer stretches the radius to fit and the lobe becomes a half circle.
 */
const heart = (ink: string) =>
  svg(16, line(ink, 'M8 14L2.5 8.5a3.6 3.6 0 0 1 5.1-5.1l.4.4.4-.4a3.6 3.6 0 0 1 5.1 5.1z'));

export const Vector = heart('#0D0D0D');
export const Vector_dark = heart('#ffffff');
