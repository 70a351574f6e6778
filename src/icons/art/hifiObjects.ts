/*
 * Draws everyday objects, biometric signs and a payment card as SVG strings. The functions fix the
 * geometry and take colours, mostly as a `Paint`, so a light and a dark icon cannot drift apart in
 * shape. Where dots are used, a mask named after the icon trims them, and black in a mask means
 * cut away, not painted. Icons made of plain lines or rectangles need no mask and therefore take
 * no name.
 */
import { SOS } from './lettering';
import {
  DARK,
  DARK_RED,
  DEEP_RED,
  disc,
  fill,
  ground,
  halftone,
  inside,
  LIGHT,
  line,
  type Paint,
  panel,
  pill,
  RED,
  shaded,
  svg,
  WHITE,
} from './shapes';

/**
 * The whole envelope is filled, but the dots are masked to the front, so the flap stays plain.
 * With slope 1 each column starts one row lower: the last of the 12 columns is down to a single
 * dot, so there must not be more columns than rows.
 */
const mail = (name: string, paint: Paint, edge: string) => {
  // the front is the envelope less its flap
  const front =
    'M110 26v56a14 14 0 0 1-14 14H24a14 14 0 0 1-14-14V40a14 14 0 0 1 4-10l40 39a9 9 0 0 0 12.5 0z';
  // Retraces the upper edge of `front` in the other direction, as an open line for stroking; the
  // two must change together.
  const flap = 'M110 26L66.5 69a9 9 0 0 1-12.5 0L14 30';
  // The near-zero dashes with round caps form beads 3.6 wide, one every 3.8 units. The mask keeps
  // only their half on the front, and the solid line then covers the seam itself.
  return svg(
    120,
    120,
    fill(paint.body, panel(10, 26, 100, 70, 14)) +
      inside(
        name,
        front,
        halftone(paint.dots, { x: 107.3, y: 33.9, columns: 12, rows: 12, pitch: 5.4, slope: 1 }) +
          `<path stroke="${edge}" stroke-width="3.6" stroke-linecap="round" stroke-dasharray=".01 3.79" d="${flap}"/>`,
      ) +
      `<path fill="none" stroke="${edge}" stroke-width="3" stroke-linecap="round" d="M107 29L66.5 69a9 9 0 0 1-12.5 0L15.5 31.5"/>`,
    'px',
  );
};
export const ic_mail_hi = mail('ic_mail_hi', LIGHT, DEEP_RED);
/**
 * The seam takes the grey of the dots here, as a red one would stand out on the white body.
 */
export const ic_mail_hi_white = mail('ic_mail_hi_white', DARK, DARK.dots);

/**
 * The picture and text bars are even-odd holes, so they must not overlap one another. The three
 * short bars step by 8.75, and the last ends at 56.5 + 4.5 = 61, level with the foot of the
 * picture.
 */
const news = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    shaded(
      name,
      panel(25, 10, 70, 100, 12) +
        pill(36, 23, 32, 7) +
        panel(36, 39, 22, 22, 5) +
        pill(65, 39, 19, 4.5) +
        pill(65, 47.75, 19, 4.5) +
        pill(65, 56.5, 12, 4.5) +
        pill(36, 70, 48, 4.5) +
        pill(36, 80, 48, 4.5) +
        pill(36, 90, 28, 4.5),
      paint,
      { x: 92.3, y: 12.7, columns: 8, rows: 15, pitch: 5.4 },
    ),
  );
export const ic_news_hi = news('ic_news_hi', LIGHT);
export const ic_news_hi_white = news('ic_news_hi_white', DARK);

/**
 * The first string holds the features, the second the four frame corners. The upper right corner
 * has no arc, matching the square corner of `panel`.
 */
const face = (colour: string) =>
  svg(
    120,
    120,
    line(
      colour,
      5,
      'M60 53v14M42 45v8M78 45v8M44 78q16 12 32 0' +
        'M17.5 82.5v10a10 10 0 0 0 10 10h10M17.5 37.5v-10a10 10 0 0 1 10-10h10M82.5 17.5h20v20M82.5 102.5h10a10 10 0 0 0 10-10v-10',
    ),
  );
export const ic_face_recognition_hi = face(RED);
export const ic_face_recognition_hi_white = face(WHITE);

/**
 * A radius of half the side makes the panel a disc with one square corner. The ridges are cut
 * through body and dots alike, so the background shows in them.
 */
const fingerprint = (name: string, paint: Paint) =>
  svg(
    120,
    120,
    inside(
      name,
      panel(10, 10, 100, 100, 50),
      ground(paint.body, 120) +
        halftone(paint.dots, { x: 107.3, y: 12.7, columns: 10, rows: 18, pitch: 5.4 }),
      line(
        'black',
        5,
        'M60 59v8c0 8-1.2 15-4.6 22M48.6 81c1.5-5 1.9-9 1.9-14v-8a9.5 9.5 0 0 1 19 0v9c0 7.5-.7 14-2.8 20.5M41 73.5V59a19 19 0 0 1 38 0v9.5c0 4.5-.3 8-1 12M31.5 65v-6A28.5 28.5 0 0 1 80 38.7M86.7 49a28.5 28.5 0 0 1 1.8 10v9',
      ),
    ),
  );
export const ic_fingerprint_hi = fingerprint('ic_fingerprint_hi', LIGHT);
export const ic_fingerprint_hi_white = fingerprint('ic_fingerprint_hi_white', DARK);

/**
 * The pitch is 5.4 * 208 / 120 = 9.36, which keeps the dots in the same proportion to the canvas
 * as in the 120 icons.
 */
export const ic_sos = svg(
  208,
  208,
  fill(RED, disc(104, 104, 85.5)) +
    inside(
      'ic_sos',
      disc(104, 104, 85.5),
      halftone(DARK_RED, { x: 184.9, y: 20, columns: 10, rows: 19, pitch: 9.36 }),
    ) +
    fill(WHITE, SOS, ' transform="translate(46.4 124.3)"'),
);

/**
 * The trailing underscore keeps the parameter apart from the function `face` above.
 */
const card = (face_: string) => {
  // Needs its leading space, since it is appended straight after a closing quote.
  const pale = ' opacity=".06"';
  // The last path is a sliver along the lower edge, 2 high from y 150 to 152, that follows the
  // rounded corners.
  return svg(
    192,
    192,
    `<rect x="16" y="40" width="160" height="112" rx="8" fill="${face_}"/>` +
      fill(RED, 'M16 56h160v19H16z') +
      fill('#000000', pill(28, 119, 44, 4) + pill(80, 119, 29, 4) + pill(28, 131, 32, 4), pale) +
      fill('#4A4D4E', pill(132, 131, 32, 4)) +
      `<rect x="28" y="88" width="136" height="19" rx="4" fill="#000000"${pale}/>` +
      line(
        '#4A4D4E',
        2.2,
        'M36 102c8-1 15-18 10.5-18.5-5-.5-5 20 0 20s6-9 9.5-9-1 8.5 3 8.5 4.5-9 8-9-1.5 9 3 9c5 0 8-19 4.5-19s-4 19 1 19 5-8.5 8.5-8.5-1 8.5 4 8.5 8-8.5 11-8.5-1 6.5 4 6.5 11-3 37-4.5',
      ) +
      fill('#4A4D4E', disc(92, 87.5, 1.5)) +
      fill(
        '#000000',
        'M16 144a8 8 0 0 0 8 8h144a8 8 0 0 0 8-8 8 8 0 0 1-8 6H24a8 8 0 0 1-8-6z',
        pale,
      ),
    'px',
  );
};
export const ic_payment_card = card(WHITE);
/**
 * The white variant has the light grey face; the plain one is pure white.
 */
export const ic_payment_card_white = card('#EBEBEB');
