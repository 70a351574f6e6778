/*
 * Draws brand marks for sign-in and payment as SVG strings. They use the brands' own fixed colours
 * and have neither dots nor masks, so they carry no ids that could clash. Where two colours seem
 * to blend, the overlap is a separate shape painted on top, whose corners must match the circles'
 * crossing points.
 */
import { APPLE, disc, fill, svg, WHITE } from './shapes';
import { DINERS_CLUB, INTERNATIONAL, MAESTRO, VISA } from './lettering';

/**
 * Writes its own root element because `svg` can only start the view box at 0 0.
 */
const apple = (width: string, height: string, viewBox: string, colour: string, move: string) =>
  `<svg width="${width}" height="${height}" viewBox="${viewBox}" fill="none" xmlns="http://www.w3.org/2000/svg">${fill(colour, APPLE, ` transform="${move}"`)}</svg>`;
/**
 * At 3.13 the shape is about 257 wide and 313 high. The view box starts at -29.5 to bring it near
 * the middle of the 315 square.
 */
export const ic_apple_logo = apple(
  '315px',
  '315px',
  '-29.5 0 315 315',
  '#000000',
  'translate(-1 1) scale(3.13)',
);
/**
 * At 0.3 it measures 24.6 by 30, so a shift of 0.7 centres it in the width of 26.
 */
export const ic_apple_logo_white = apple(
  '26',
  '30',
  '0 0 26 30',
  'white',
  'translate(.7) scale(.3)',
);

/**
 * Four ring pieces around (128, 131), with radii 128 and 77, that share their end points so no
 * seam opens. Starting the view box at -3 puts x 128 in the middle of 262.
 */
export const ic_google_logo = `<svg width="262px" height="262px" viewBox="-3 0 262 262" fill="none" xmlns="http://www.w3.org/2000/svg">${
  fill(
    '#4285F4',
    'M131 108H253.9A128 128 0 0 1 206.8 231.9L175.4 191.7A77 77 0 0 0 200.1 158H131z',
  ) +
  fill('#34A853', 'M206.8 231.9A128 128 0 0 1 12 185.1L58.2 163.5A77 77 0 0 0 175.4 191.7z') +
  fill('#FBBC05', 'M12 185.1A128 128 0 0 1 12 76.9L58.2 98.5A77 77 0 0 0 58.2 163.5z') +
  fill('#EB4335', 'M12 76.9A128 128 0 0 1 213.6 35.9L179.5 73.8A77 77 0 0 0 58.2 98.5z')
}</svg>`;

/**
 * The letter's foot ends in an arc of the disc's own radius, so it runs out flush with the rim.
 */
export const ic_facebook_logo = svg(
  30,
  30,
  fill('#1977F3', disc(15, 15, 15)) +
    fill(
      'white',
      'M13 29.87V19H9.5v-4.3H13v-3.2C13 7.7 15.2 5.8 18.5 5.8h2.7v3.9h-2c-1.5 0-2 .8-2 2.1v2.9h3.9l-.7 4.3h-3.2v10.87a15 15 0 0 1-4.2 0z',
    ),
);

export const ic_visa = svg(71, 23, fill('white', VISA, ' transform="translate(1.2 22.2)"'));

/**
 * The centres are 19 apart, so the circles cross at x 39.5, and 13.49 above and below y 28.5: from
 * 15.01 to 41.99, the lens's height of 26.98.
 */
export const ic_mastercard = svg(
  68,
  47,
  fill('#EB001B', disc(30, 28.5, 16.5)) +
    fill('#F79E1B', disc(49, 28.5, 16.5)) +
    fill('#FF5F00', 'M39.5 15.01a16.5 16.5 0 0 1 0 26.98 16.5 16.5 0 0 1 0-26.98z'),
);

/**
 * Same construction: half the distance is 7.5, the root of 169 - 56.25 is 10.62, and 14.5 - 10.62
 * gives the lens's top at 3.88.
 */
export const ic_maestro = svg(
  56,
  44,
  fill('#EB001B', disc(20.5, 14.5, 13)) +
    fill('#00A2E5', disc(35.5, 14.5, 13)) +
    fill('#7375CF', 'M28 3.88a13 13 0 0 1 0 21.24 13 13 0 0 1 0-21.24z') +
    fill(WHITE, MAESTRO, ' transform="translate(8.2 39.5) scale(1.06)"'),
);

/**
 * A white disc on the blue one leaves a rim of 3. The two blue segments on it stand 4 apart,
 * between x 12 and 16.
 */
export const ic_dinners = svg(
  110,
  28,
  fill('#0079BE', disc(14, 14, 13)) +
    fill(WHITE, disc(14, 14, 10)) +
    fill('#0079BE', 'M12 6.3v15.4a8 8 0 0 1 0-15.4zM16 6.3a8 8 0 0 1 0 15.4z') +
    fill('#1A1F71', DINERS_CLUB, ' transform="translate(34 15.3)"') +
    fill('#1A1F71', INTERNATIONAL, ' transform="translate(34 24.5) scale(1.15)"'),
);
