/*
 * Draws a wheel of prizes that runs off the right edge of a 160 by 120 card, over a scatter of
 * coloured strips. One polar helper sets segments, studs and prizes around a shared centre, so
 * these move together when the centre changes. The large shadow's height and the mark on the hub
 * are written out and have to be moved by hand.
 */
import {
  around,
  d,
  disc,
  discs,
  fill,
  inside,
  korimo,
  line,
  panel,
  pill,
  RED,
  star,
  strips,
  svg,
} from './shapes';

const X = 140;
const Y = 73;
const at = (r: number, degrees: number) => around(X, Y, r, degrees);

/**
 * Segment i is centred on i × 45 degrees and reaches 22.5 to either side, so segment 2 runs from
 * 67.5 to 112.5. Even ones are red and odd ones white, which is why the prizes at 0, 180 and 270
 * are white and those at 225 and 315 dark.
 */
const segment = (i: number) =>
  d`M${X} ${Y}L${at(56, i * 45 - 22.5)}A56 56 0 0 1 ${at(56, i * 45 + 22.5)}z`;
const RED_SEGMENTS = [0, 2, 4, 6].map(segment).join('');
const WHITE_SEGMENTS = [1, 3, 5, 7].map(segment).join('');
/**
 * Sixteen steps of 22.5 degrees make the full turn, on the middle line of the red ring.
 */
const STUDS = discs(1.5, ...Array.from({ length: 16 }, (_, i) => at(59.5, i * 22.5)));

/** A prize on the segment at `degrees`, upright towards the rim. */
const prize = (degrees: number, content: string) =>
  d`<g transform="translate(${at(38, degrees)}) rotate(${degrees})">` + content + '</g>';
const gift = (colour: string) =>
  fill(
    colour,
    'M-6-2.5h5.3v2.8H-6zM.7-2.5H6v2.8H.7zM-5 1.3h4.3V6H-4a1 1 0 0 1-1-1zM.7 1.3H5V5a1 1 0 0 1-1 1H.7z',
  ) +
  line(
    colour,
    1,
    'M0-3.2c-1-3-4.5-3.5-4.5-1.8S-2-3.2 0-3.2zM0-3.2c1-3 4.5-3.5 4.5-1.8S2-3.2 0-3.2z',
  );

/**
 * The ring's stroke reaches inwards to 59.5 − 4.16 = 55.34, so it has to follow the segments of
 * radius 56 to cover their edge. There is no prize at 45, 90 or 135 degrees, as its centre would
 * lie beyond the card's right edge: 140 + 27 is already 167.
 */
export const wheel = svg(
  160,
  120,
  inside(
    'wheel',
    'M0 0h154a6 6 0 0 1 6 6v108a6 6 0 0 1-6 6H0z',
    strips([
      [12, 16, 9, 4, 30, '#EB9700'],
      [34, 9, 7, 4, -25, '#07B3CC'],
      [58, 17, 9, 4, 60, '#982CA0'],
      [79, 8, 5, 5, 20, '#FECB00'],
      [24, 33, 5, 5, 40, '#B15DA8'],
      [48, 38, 8, 4, -35, '#A8B400'],
      [8, 48, 8, 4, 75, '#3BB1A5'],
      [33, 56, 9, 4, -18, '#EC9A07', 0.424396],
      [60, 60, 6, 4, 28, '#00B0CA'],
      [14, 72, 5, 5, 50, '#FECB00'],
      [45, 78, 8, 4, -40, '#9C2AA0', 0.618845],
      [27, 92, 5, 5, 15, '#ABB707'],
      [62, 97, 9, 4, 70, '#EB9700'],
      [9, 106, 8, 4, 20, '#07B3CC', 0.333689],
      [43, 111, 6, 4, -20, '#FFF4C4'],
    ]) +
      fill('#FECB00', star(72, 36, 6, -12)) +
      `<g fill="#000000" fill-opacity=".07"><circle cx="${X}" cy="75.5" r="66.5"/><circle cx="${X}" cy="75.5" r="65"/></g>` +
      fill('white', WHITE_SEGMENTS) +
      fill(RED, RED_SEGMENTS) +
      `<ellipse cx="${X}" cy="${Y}" rx="59.5" ry="59.5" stroke="${RED}" stroke-width="8.31331"/>` +
      fill('white', STUDS) +
      prize(270, gift('white')) +
      prize(
        315,
        fill('#333333', panel(-4, -6.5, 8, 13, 2)) + fill('white', pill(-1.5, 4, 3, 0.8)),
      ) +
      prize(0, fill('white', star(0, 0.5, 7))) +
      prize(
        225,
        fill('#333333', 'M0 6C-9 0-6.5-6-3-6-1.3-6-.5-5 0-4 .5-5 1.3-6 3-6c3.5 0 6 6-3 12z'),
      ) +
      prize(180, fill('white', star(0, 0, 6))) +
      `<g fill="#000000" fill-opacity=".12"><circle cx="${X}" cy="${Y}" r="15.5"/><circle cx="${X}" cy="${Y}" r="14.3"/></g>` +
      fill('white', disc(X, Y, 13)) +
      fill(RED, korimo(133.8, 65.5, 15)),
  ),
);
