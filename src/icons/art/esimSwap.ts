/*
 * Builds three onboarding pictures as SVG strings when the module loads. Each is one long
 * concatenation, and SVG paints in that order, so a later piece covers an earlier one: a figure's
 * legs come before its body, and the dots on it before its outline. Some helper paths carry no
 * fill of their own and stay open only because `svg` sets fill to none at the root. The name
 * passed to `inside` becomes a mask id, so it must differ between pictures on one page.
 */
import { disc, fill, halftone, inside, panel, pill, RED, svg, WHITE } from './shapes';

/** Red line art on white bodies: one line width for all three pictures. */
const draw = (path: string, body = 'none') =>
  `<path stroke="${RED}" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round" fill="${body}" d="${path}"/>`;

/** Two eyes and a smile, centred on (x, y). */
const face = (x: number, y: number) =>
  fill(RED, pill(x - 17, y - 7, 6, 11) + pill(x + 11, y - 7, 6, 11)) +
  `<path stroke="${RED}" stroke-width="3.5" stroke-linecap="round" d="M${x - 10} ${y + 13}q10 9 20 0"/>`;

/** A raised hand with its thumb, fingers up. */
const hand = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${draw('M-5 1l-7-5') + draw('M-7.5-6a7.5 7.5 0 0 1 15 0v6a7.5 7.5 0 0 1-15 0z', WHITE)}</g>`;

/**
 * The last arc ends at an absolute point, so the group's translate must do the placing; adding x
 * and y to the start point alone would distort the shape.
 */
const cloud = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${draw('M9 26a9 9 0 0 1 0-18h1.5a14 14 0 0 1 26-1.5A10.5 10.5 0 1 1 42 26z', WHITE)}</g>`;

/**
 * Measures 58 by 56 with its tail: `bubble(236, 12)` runs from x 236 to 294, which puts the heart
 * at x 265 in its middle.
 */
const bubble = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${draw('M12 0h46v32a12 12 0 0 1-12 12H22L9 56V44a12 12 0 0 1-9-12V12A12 12 0 0 1 12 0z', WHITE)}</g>`;

/**
 * Serves as white fill, dot mask and outline, which have to coincide. The mask also trims the dots
 * that would fall on the cut corner between (170, 50) and (200, 80).
 */
const simBody = 'M108 62a12 12 0 0 1 12-12h50l30 30v86a12 12 0 0 1-12 12h-68a12 12 0 0 1-12-12z';
/**
 * The left arm ends at (62, 136), beneath the red disc centred on the handle's top edge, so the
 * disc must follow both.
 */
export const esim_swap_onboarding_sim_card = svg(
  312,
  222,
  draw('M14 212h284') +
    cloud(22, 24) +
    bubble(236, 12) +
    fill(RED, 'M265 46c-15-9-13-20-6-20 3 0 5 2 6 4 1-2 3-4 6-4 7 0 9 11-6 20z') +
    draw('M136 178v32h-12M172 178v32h12') +
    fill(WHITE, simBody) +
    inside(
      'esim_swap_onboarding_sim_card',
      simBody,
      halftone(RED, { x: 195.5, y: 57, columns: 6, rows: 24, pitch: 5 }),
    ) +
    draw(simBody) +
    face(150, 104) +
    draw(panel(132, 134, 40, 28, 6), WHITE) +
    draw('M132 148h13M159 148h13M145 134v28M159 134v28') +
    draw('M200 120c16 2 28-6 34-24') +
    hand(237, 86, 16) +
    draw('M256 76q5 8 2 17M266 71q8 13 3 27') +
    draw('M48 152v-6a7 7 0 0 1 7-7h12a7 7 0 0 1 7 7v6') +
    draw(panel(24, 152, 74, 60, 11), WHITE) +
    draw('M39 152v60M83 152v60') +
    draw('M108 114c-26 0-42 8-46 22') +
    fill(RED, disc(61, 139, 6.5)),
);

/**
 * Twelve marks turned in 30 degree steps about the dial's centre (88, 152). Each starts 60 from it
 * and points inwards; `i % 3` is 0 for 0, 3, 6 and 9, which get length 10 instead of 5. Their
 * stroke comes from the group around them.
 */
const ticks = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
  .map((i) => `<path d="M88 92v${i % 3 ? 5 : 10}" transform="rotate(${i * 30} 88 152)"/>`)
  .join('');
/**
 * The white disc of radius 67 covers the dots laid on the one of radius 80, leaving them only in a
 * ring 13 wide. The leftmost column is at 164 - 12 * 5 = 104, so the ring's left half stays plain.
 * The bolt's white stroke sets it off from the dial.
 */
export const esim_swap_onboarding_tick_tack = svg(
  176,
  247,
  draw('M80 52h16v18H80z', WHITE) +
    draw(panel(68, 28, 40, 24, 8), WHITE) +
    draw('M31 95l-9-9M15 93l14-14M145 95l9-9M161 93l-14-14') +
    draw(disc(88, 152, 80), WHITE) +
    inside(
      'esim_swap_onboarding_tick_tack',
      disc(88, 152, 80),
      halftone(RED, { x: 164, y: 74, columns: 13, rows: 32, pitch: 5 }),
    ) +
    draw(disc(88, 152, 67), WHITE) +
    `<g stroke="${RED}" stroke-width="3.5" stroke-linecap="round">${ticks}</g>` +
    draw('M88 152l26-34') +
    fill(RED, disc(88, 152, 7)) +
    `<path fill="${RED}" stroke="${WHITE}" stroke-width="5" stroke-linejoin="round" d="M52 140L14 196h26l-10 44 42-60H46z"/>`,
);

/**
 * Spans x 80 to 158 and y 90 to 224; the legs start at that lower edge and the face is centred on
 * x 119.
 */
const phone = panel(80, 90, 78, 134, 16);
/**
 * The centre line breaks between y 124 and 174 to leave room for the face. The left arm ends at
 * (53, 164), just inside the envelope, which is painted later and hides the end.
 */
export const esim_swap_onboarding_transfer = svg(
  244,
  258,
  draw('M6 246h232') +
    cloud(18, 40) +
    cloud(96, 14) +
    draw('M192 246v-68h12v68zM204 246v-92h30v92z', WHITE) +
    draw('M213 168h12M213 182h12M213 196h12M213 210h12') +
    draw('M180 246v-26M180 220a13 13 0 0 1-13-13v-8a13 13 0 0 1 26 0v8a13 13 0 0 1-13 13z', WHITE) +
    draw('M106 224v20H94M132 224v20h12') +
    fill(WHITE, phone) +
    inside(
      'esim_swap_onboarding_transfer',
      phone,
      halftone(RED, { x: 153.5, y: 96, columns: 4, rows: 26, pitch: 5 }),
    ) +
    draw(phone) +
    draw('M119 90v34M119 174v50') +
    face(119, 145) +
    draw('M158 150c14 2 24-5 29-19') +
    hand(190, 121, 16) +
    bubble(178, 44) +
    fill(RED, 'M210 50l-13 18h8l-3 14 14-19h-8z') +
    draw('M80 150c-12 0-22 5-27 14') +
    fill(RED, panel(12, 162, 54, 38, 7)) +
    `<path stroke="${WHITE}" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round" d="M20 171l19 14 19-14"/>` +
    fill(RED, 'M12 247a12.5 12.5 0 0 1 5-24 17 17 0 0 1 32-3 14 14 0 0 1 14 27z'),
);
