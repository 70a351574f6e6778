/*
 * Draws cards, banknotes and the top-up icons, in which coins stand before a phone. Coins, phone
 * and arrow are separate paths, joined or coloured apart as an icon needs. The phone is left open
 * at the lower left to make room for the coins: its side stops at 10.5, above them, and its lower
 * edge at 14.5, to their right.
 */
import { box, circle, frame, line, place, svg } from './svg';

const stripe = 'M2.5 8.5h19M2.5 11.5h19';

const payment = (ink: string) => svg('24px', line(ink, box(2.5, 5.5, 19, 13) + stripe));

export const ic_payment = payment('#333333');
export const ic_payment_white = payment('#FFFFFF');

const cvv = (ink: string) =>
  svg(24, line(ink, frame(2.5, 5.5, 19, 13), 1, 'miter'), line(ink, stripe + 'M15.5 15h3'));

export const ic_payment_cvv = cvv('#EBEBEB');
export const ic_payment_cvv_black = cvv('#222222');

/**
 * The rear note starts on the front one's left edge at 5.5,7.5 and ends on its lower edge at
 * 18.5,15.5, so it shows just where it sticks out.
 */
const makePayment = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      box(5.5, 4.5, 16, 11, 1) +
        box(7.5, 6.5, 12, 7, 1) +
        circle(13.5, 10, 1.5) +
        'M5.5 7.5h-2a1 1 0 0 0-1 1v10a1 1 0 0 0 1 1h14a1 1 0 0 0 1-1v-3',
    ),
  );

export const ic_make_payment = makePayment('#333333');
export const ic_make_payment_white = makePayment('#FFFFFF');

/** Two coins, one on the other. */
const coins =
  'M2.5 14.5a4.5 2 0 1 1 9 0a4.5 2 0 1 1-9 0zM2.5 14.5v5.5c0 1.1 2 2 4.5 2s4.5-.9 4.5-2v-5.5' +
  'M2.5 17.25c0 1.1 2 2 4.5 2s4.5-.9 4.5-2';
/** The phone that they stand before. */
const charged = 'M7.5 10.5v-6a2 2 0 0 1 2-2h10v17a2 2 0 0 1-2 2h-3';
const upward = 'M14 12.5v-7M11.5 8l2.5-2.5 2.5 2.5';

const prepaid = (ink: string) => svg(24, line(ink, coins + charged + 'M15 18.5h1.5'));

export const ic_top_up_prepaid_dark = prepaid('#333333');
export const ic_top_up_prepaid_white = prepaid('#ffffff');

const topUp = (ink: string) => svg(24, line(ink, coins + charged + 'M15 18.5h1.5' + upward));

/**
 * Dark stands for the ink here, #333333, and light for white. With existing_product_dark it is the
 * other way round, so go by the colour and not by the ending.
 */
export const ic_top_up_system_dark = topUp('#333333');
export const ic_top_up_system_light = topUp('#ffffff');

const topUpMid = (ink: string) =>
  svg(
    '48px',
    line(ink, place(coins + charged + 'M15 18.5h1.5', 0, 0, 2), 2),
    line('#E60000', place(upward, 0, 0, 2), 2),
  );

export const ic_topup_mid_render = topUpMid('#333333');
export const ic_topup_mid_render_darkmode = topUpMid('#FFFFFF');

/** A product in use: the ticked phone of a prepaid customer. */
const existing = (ink: string) =>
  svg(
    [31, 33],
    line(
      ink,
      place(coins, -1.5, 3, 1.25) +
        'M7.5 15.5v-11a2 2 0 0 1 2-2h8.5M23.5 11.5v17a2 2 0 0 1-2 2h-5M17.5 27h2M19.5 6.5' +
        'l3 3 6.5-6.5',
    ),
  );

/**
 * The phone's upper right corner is left out, from 18 on the top edge to 11.5 on the side, to make
 * room for the tick.
 */
export const existing_product = existing('#0D0D0D');
export const existing_product_dark = existing('#ffffff');
