/*
 * Draws a winking face as an icon, as a logo with lettering and on two offer banners. Nothing here
 * is masked; the pieces are white shapes laid side by side. Lettering arrives as path data from
 * `./lettering` and is placed by a transform alone.
 */
import { JUBIL, KORIMO, OFFER_CS, OFFER_CS_2, OFFER_EN, OFFER_EN_2 } from './lettering';
import { disc, fill, korimo, line, shadow, svg, WHITE } from './shapes';

/**
 * The mouth is a closed path drawn as an outline, while the eye is a solid disc.
 */
export const ic_jubil = svg(
  24,
  24,
  fill('white', disc(6.8, 7, 1.8)) +
    line('white', 2, 'M20 3.8L14.5 7l5.5 3.2M3.5 13.5a8.5 7 0 0 0 17 0z'),
);

export const jubil_offer_logo = svg(
  194,
  87,
  fill(WHITE, disc(15, 28, 7)) +
    fill(
      WHITE,
      'M53.5 20.5v15a2 2 0 0 1-3 1.7L37.4 29.7a2 2 0 0 1 0-3.4l13.1-7.5a2 2 0 0 1 3 1.7z',
    ) +
    fill(
      WHITE,
      'M4.5 45h49a3.5 3.5 0 0 1 3.5 4C55 62 44 70.5 29 70.5S3 62 1 49a3.5 3.5 0 0 1 3.5-4z',
    ) +
    fill(WHITE, KORIMO, ' transform="translate(70 21)"') +
    fill(WHITE, JUBIL, ' transform="translate(68 76)"'),
);

/**
 * The name becomes the gradient's id, so banners on one page need different names. The shadow lies
 * 2 lower than the card, and its widest layer grows by 5 to span 3 to 333 by 3 to 213, which the
 * 336 by 216 canvas just holds.
 */
const banner = (name: string, first: string, second: string) =>
  svg(
    336,
    216,
    `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="8" y1="206" x2="328" y2="6"><stop stop-color="#A90000"/><stop offset=".55" stop-color="#E60000"/><stop offset="1" stop-color="#FF0000"/></linearGradient>` +
      shadow(8, 8, 320, 200, 6, 5) +
      `<rect x="8" y="6" width="320" height="200" rx="6" fill="url(#${name})"/>` +
      fill(WHITE, first, ' transform="translate(24 102)"') +
      fill(WHITE, second, ' transform="translate(24 144)"') +
      fill(WHITE, korimo(24, 172, 18)) +
      fill(WHITE, KORIMO, ' transform="translate(43 185.5) scale(.74)"') +
      fill(WHITE, disc(243, 56, 7.5)) +
      line(WHITE, 9, 'M302 42l-22 14 22 14M222 96a44 44 0 0 0 88 0'),
  );
export const jubil_offer_banner_cs = banner('jubil_offer_banner_cs', OFFER_CS, OFFER_CS_2);
export const jubil_offer_banner_en = banner('jubil_offer_banner_en', OFFER_EN, OFFER_EN_2);
