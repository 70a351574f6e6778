/*
 * Draws the store badges as SVG strings, one per store, language and colour scheme. A builder for
 * each store fixes its logo, outline colour and lettering position, and hands them to `badge`,
 * which lays out the shared frame 200 units high. The exports then supply only the colours and the
 * line above the store's name, and for Google Play also a width and a name for its gradients.
 */
import { APPLE, fill, inside, line, svg } from './shapes';
import {
  APP_GALLERY,
  APP_STORE,
  AVAILABLE_ON,
  AVAILABLE_ON_CAPITALS,
  DOWNLOAD_IN,
  DOWNLOAD_ON,
  GOOGLE_PLAY,
} from './lettering';

/**
 * `body` is the background and `ink` the lettering. The builders also test `body` against 'black'
 * to choose the outline, so another spelling of black, such as '#000', would get the outline of
 * the white badge.
 */
const BLACK = { ink: 'white', body: 'black' };
const WHITE = { ink: 'black', body: 'white' };
/**
 * The properties widen to `string`, which is why `WHITE` fits the type too.
 */
type Colours = typeof BLACK;

/** A badge with the store's logo at the left and two lines of lettering beside it. */
const badge = (
  width: number,
  outline: string,
  { ink, body }: Colours,
  logo: string,
  above: string,
  store: string,
  x: number,
) =>
  svg(
    width,
    200,
    `<rect width="${width}" height="200" rx="26" fill="${outline}"/><rect x="4" y="4" width="${width - 8}" height="192" rx="22" fill="${body}"/>` +
      logo +
      fill(ink, above, ` transform="translate(${x + 2} 68)"`) +
      fill(ink, store, ` transform="translate(${x} 147)"`),
  );

/**
 * The outline is a full rectangle behind the body, which is inset by 4 on each side: of 599 units
 * in width the body takes 591. A black body gets a grey rim to stand out on dark pages, a white
 * one a black rim. The store's name starts at 164 and the line above it at 166.
 */
const appStore = (colours: Colours, above: string) =>
  badge(
    599,
    colours.body === 'black' ? '#A6A6A6' : 'black',
    colours,
    fill(colours.ink, APPLE, ' transform="translate(42 40) scale(1.18)"'),
    above,
    APP_STORE,
    164,
  );
export const btn_app_store_cs_black = appStore(BLACK, DOWNLOAD_IN);
export const btn_app_store_cs_white = appStore(WHITE, DOWNLOAD_IN);
export const btn_app_store_en_black = appStore(BLACK, AVAILABLE_ON);
export const btn_app_store_en_white = appStore(WHITE, AVAILABLE_ON);

/**
 * The square is 116 high and starts at 42, which leaves 42 below it in the 200 of the badge, so it
 * sits in the middle.
 */
const tile =
  '<rect x="40" y="42" width="116" height="116" rx="27" fill="#C8102E"/>' +
  line('white', 7, 'M72 66a26 26 0 0 0 52 0') +
  line('white', 7, 'M70 122v14M88.7 118v18M107.3 118v18M126 122v14');
const appGallery = (colours: Colours, above: string) =>
  badge(
    668,
    colours.body === 'black' ? '#B6B6B6' : 'black',
    colours,
    tile,
    above,
    APP_GALLERY,
    184,
  );
export const btn_app_gallery_cs_black = appGallery(BLACK, DOWNLOAD_IN);
export const btn_app_gallery_cs_white = appGallery(WHITE, DOWNLOAD_IN);
export const btn_app_gallery_en_black = appGallery(BLACK, AVAILABLE_ON_CAPITALS);
export const btn_app_gallery_en_white = appGallery(WHITE, AVAILABLE_ON_CAPITALS);

/**
 * The gradient's ends in `ends` are in the same coordinates as the path, because of
 * `userSpaceOnUse`. The first stop has no offset, which SVG reads as 0.
 */
const facet = (name: string, path: string, from: string, to: string, ends: string) =>
  `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" ${ends}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
  fill(`url(#${name})`, path);
/**
 * The four facets meet at (104, 100) and reach past the rounded triangle, which trims them: the
 * left one starts at x 40, the outline at 46. Hence the facets need no rounded corners of their
 * own.
 */
const play = (name: string) =>
  inside(
    name,
    'M46 50a9 9 0 0 1 13.5-7.8l92 50a9 9 0 0 1 0 15.6l-92 50A9 9 0 0 1 46 150z',
    facet(
      `${name}-left`,
      'M40 36v128l64-64z',
      '#00A0FF',
      '#00E2FF',
      'x1="90" y1="50" x2="40" y2="130"',
    ) +
      facet(
        `${name}-top`,
        'M40 36l64 64 26-26-70-42z',
        '#00F076',
        '#00C95F',
        'x1="46" y1="40" x2="120" y2="90"',
      ) +
      facet(
        `${name}-right`,
        'M130 74l-26 26 26 26 40-26z',
        '#FFE000',
        '#FFBD00',
        'x1="160" y1="100" x2="104" y2="100"',
      ) +
      facet(
        `${name}-foot`,
        'M40 164l64-64 26 26-70 42z',
        '#C31162',
        '#FF3A44',
        'x1="46" y1="160" x2="120" y2="110"',
      ),
  );
/**
 * `name` has to differ for each badge. It becomes the prefix of the gradient ids, and ids are
 * shared by all SVGs inlined in one page, so a repeated one would make `url(#…)` find the first
 * badge's gradient.
 */
const googlePlay = (name: string, width: number, colours: Colours, above: string) =>
  badge(
    width,
    colours.body === 'black' ? '#A6A6A6' : 'black',
    colours,
    play(name),
    above,
    GOOGLE_PLAY,
    178,
  );
export const btn_google_play_cs_black = googlePlay(
  'btn_google_play_cs_black',
  674,
  BLACK,
  DOWNLOAD_ON,
);
export const btn_google_play_cs_white = googlePlay(
  'btn_google_play_cs_white',
  674,
  WHITE,
  DOWNLOAD_ON,
);
export const btn_google_play_en_black = googlePlay(
  'btn_google_play_en_black',
  675,
  BLACK,
  AVAILABLE_ON_CAPITALS,
);
export const btn_google_play_en_white = googlePlay(
  'btn_google_play_en_white',
  675,
  WHITE,
  AVAILABLE_ON_CAPITALS,
);
