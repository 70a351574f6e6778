/*
 * Draws the illustrations for consents and terms as SVG strings: a bitten biscuit, a sealed sheet
 * of terms, and three scenes with a person. The scenes share `person`, which draws a figure around
 * the middle of its feet and moves it into place, and `logo`, which centres the mark on a disc.
 * Everything else is placed in the coordinates of its own picture, so a hand that should touch an
 * object has to be worked out from the person's position. Parts are layered in the order they are
 * joined, the last on top.
 */
import {
  d,
  DARK_RED,
  disc,
  discs,
  fill,
  halftone,
  inside,
  korimo,
  line,
  panel,
  pill,
  type Point,
  RED,
  rosette,
  shadow,
  star,
  svg,
  tick,
  WHITE,
} from './shapes';

/**
 * The large arc runs round the long way, and the small arcs lead back to the start as bites at the
 * upper left.
 */
const bitten =
  'M50.6 5A53 53 0 1 1 5.8 48.3a9 9 0 0 0 13.5-7.3 10.5 10.5 0 0 0 14.5-12.5A10.5 10.5 0 0 0 47.5 15.5 10 10 0 0 0 50.6 5z';
/**
 * The outline is used three times: as the red fill, as the bounds of the pattern, and as a stroke
 * within those bounds. The stroke of 8 straddles the edge, so only its inner 4 units show as a
 * rim.
 */
export const il_cookies_agreement = svg(
  116,
  115,
  fill(RED, bitten) +
    inside(
      'il_cookies_agreement',
      bitten,
      halftone(DARK_RED, { x: 105, y: 8, columns: 9, rows: 20, pitch: 5.4 }) +
        `<path stroke="#F50000" stroke-width="8" d="${bitten}"/>`,
    ) +
    fill('white', discs(5.7451, [62, 30], [88, 45], [50, 56], [27, 66], [77, 76], [49, 90])),
);

/**
 * Its right edge is at x 72 and its foot at y 84, so the seal around (68, 70) overlaps the lower
 * right corner.
 */
const sheet = panel(14, 6, 58, 78, 9);
/**
 * Needed twice, once to cut the sheet and once to be filled, so both have the same outline.
 */
const seal = rosette(68, 70, 20);
/**
 * The black copy of the seal takes its shape out of the sheet, and its stroke of 6 adds 3 units
 * beyond the edge. That leaves a clear ring between the sheet and the seal, through which the page
 * behind shows. The seal itself is painted afterwards.
 */
export const il_terms_and_conditions = svg(
  96,
  96,
  inside(
    'il_terms_and_conditions',
    sheet,
    fill(RED, sheet) + halftone(DARK_RED, { x: 69.8, y: 8.2, columns: 8, rows: 18, pitch: 4.32 }),
    `<path fill="black" stroke="black" stroke-width="6" d="${seal}"/>`,
  ) +
    fill(
      WHITE,
      pill(23, 17, 24, 5) +
        pill(23, 31, 40, 3.5) +
        pill(23, 39, 40, 3.5) +
        pill(23, 47, 24, 3.5) +
        pill(23, 55, 18, 3.5),
    ) +
    fill(RED, seal) +
    fill(WHITE, tick(65.5, 75, 6.5, 13, 4.5)),
);

interface Person {
  /** The middle of the feet. */
  x: number;
  /**
   * SVG counts y downwards, so parts of the body have negative values from here: the head is
   * centred at -130.
   */
  y: number;
  /**
   * Also colours the eyes and the mouth.
   */
  hair: string;
  /**
   * Colours the sleeves as well as the body.
   */
  top: string;
  trousers: string;
  shoes: string;
  /** Shoulder to hand, left and right, from the middle of the feet. */
  arms: [string, string];
  /**
   * Measured from the feet, like `arms`, and to be kept at the ends of those paths. An arm
   * 'M13-104l24-4 16-16' ends at (53, -124), and its hand is at (56, -127). May be empty when the
   * scene paints the hands itself.
   */
  hands: Point[];
  /** What is worn on the chest. */
  badge?: string;
}

/** A standing person, 150 high: the same build, face and hands in every consent illustration. */
const person = ({ x, y, hair, top, trousers, shoes, arms, hands, badge = '' }: Person) =>
  `<g transform="translate(${x} ${y})">` +
  line(trousers, 13, 'M-8-66L-9-9M8-66l1 57') +
  fill(shoes, 'M-20 0a7 7 0 0 1 7-7h10V0zM20 0a7 7 0 0 0-7-7H3V0z') +
  fill('#FBC89B', pill(-5, -122, 10, 18)) +
  fill('#EEAF77', 'M-5-116h10a9 9 0 0 1-10 4z') +
  fill('#FBC89B', disc(0, -130, 14)) +
  fill(hair, 'M-15-130a15 15 0 0 1 15-15.5h15v15.5c-8 0-13-3-16-7-2 4-7 7-14 7z') +
  line(hair, 1.8, 'M-5-127.5v1.5M6-127.5v1.5M-3.5-122q4 3 8 0') +
  line(top, 10, arms[0] + arms[1]) +
  fill(top, panel(-18, -112, 36, 56, 12)) +
  fill('#FBC89B', discs(5.5, ...hands)) +
  badge +
  '</g>';

/** The operator's logo: its mark on a disc. */
const logo = (x: number, y: number, r: number, ground: string, mark: string) =>
  fill(ground, disc(x, y, r)) + fill(mark, korimo(x - r * 0.46, y - r * 0.55, r * 1.1));

/**
 * Six tiles in three columns and two rows: `i % 3` gives the column and `Math.floor(i / 3)` the
 * row. Tile 4 is in column 1 and row 1, at x 184.7 and y 104.5. The empty separator keeps the
 * commas of a joined array out of the SVG.
 */
const tiles = [0, 1, 2, 3, 4, 5]
  .map(
    (i) =>
      d`<rect x="${157 + (i % 3) * 27.7}" y="${84 + Math.floor(i / 3) * 20.5}" width="17.7" height="17.45" rx="4"/>`,
  )
  .join('');
/**
 * `x` moves the whole plant, because all steps after the first point are relative. It stands on y
 * 252, the ground line of its picture.
 */
const plant = (x: number) =>
  d`M${x - 1} 252v-12c-10 0-15-6-15-15 9 0 14 4 15 10 1-11 6-17 17-18 0 14-6 22-15 24v11z`;
/**
 * `hands` is empty because the hands have to lie over the card, which is painted after the person.
 * They are added last, in picture coordinates: the left arm ends at (-38, -78) from the feet at
 * (84, 252), which is (46, 174), and its hand is at (40, 178). The logo at (83.5, 180) is the
 * middle of that card.
 */
export const il_optin_partners = svg(
  342,
  253,
  fill('#F2F2F2', plant(206) + plant(240) + plant(272)) +
    '<g stroke="#E6E6E6" stroke-width="2"><circle cx="170" cy="126" r="96" stroke-dasharray="6 6.566"/><circle cx="284" cy="58" r="50" stroke-dasharray="3 3.545"/></g>' +
    person({
      x: 84,
      y: 252,
      hair: '#020302',
      top: '#E40E15',
      trousers: '#FCC601',
      shoes: '#2F2E41',
      arms: ['M-14-104L-38-78', 'M14-104l26 26'],
      hands: [],
    }) +
    shadow(146, 80, 95, 54, 4, 8) +
    `<rect x="146" y="76" width="95" height="54" rx="4" fill="#FFFFFF"/><g fill="#E6E6E6" opacity=".58">${tiles}</g>` +
    '<rect x="36" y="153" width="95" height="54" rx="4" fill="#F2F2F2"/>' +
    line('#C7C7C7', 1.5, 'M108 201H45a3 3 0 0 1-3-3v-36a3 3 0 0 1 3-3h77a3 3 0 0 1 3 3v24') +
    logo(83.5, 180, 15, RED, WHITE) +
    fill('#FBC89B', disc(40, 178, 6) + disc(128, 178, 6)) +
    '<path fill="#D4D4D4" d="M0 252h292v1H0z"/>',
  'px',
);

/**
 * Drawn like the large biscuit, with the bites at the upper right.
 */
const biscuit = 'M186 112a24 24 0 1 0 23 20 6 6 0 0 1-9-5 7 7 0 0 1-8-8 6 6 0 0 1-6-7z';
/**
 * The person comes last and so stands in front of the browser window. The hands at (-28, -173) and
 * (28, -173) from the feet at (112, 202) land on (84, 29) and (140, 29), right on the window's
 * upper edge at y 29. Moving the window or the person alone would break that grip. The badge is a
 * logo in the person's own coordinates, so it moves along.
 */
export const il_optin_user_tracking = svg(
  238,
  202,
  fill('#E6E6E6', 'M0 29h238v151.7H0z') +
    fill(WHITE, 'M7 49.5h224v123H7z') +
    fill('#00B0CA', 'M0 29h238v9.8H0z') +
    fill(WHITE, disc(7, 33.9, 2) + disc(14, 33.9, 2) + disc(21, 33.9, 2)) +
    '<rect x="17" y="60" width="48.3" height="27.26" rx="4" fill="#E6E6E6"/><rect x="17" y="97" width="48.3" height="27.26" rx="4" fill="#E60201"/><rect x="17" y="134" width="48.3" height="27.26" rx="4" fill="#E6E6E6"/><rect x="162" y="60" width="58" height="34" rx="4" fill="#E6E6E6"/>' +
    logo(41.2, 110.6, 9, WHITE, RED) +
    `<path fill="#FBC89B" stroke="#D4D4D4" stroke-width="1.5" d="${biscuit}"/>` +
    fill(
      '#443017',
      discs(2.5, [179, 124], [173, 138], [186, 135], [181, 149], [195, 146], [199, 135]),
    ) +
    person({
      x: 112,
      y: 202,
      hair: '#2F2E41',
      top: '#E60201',
      trousers: '#2F2E41',
      shoes: '#2F2E41',
      arms: ['M-13-104l-20-22 4-40', 'M13-104l20-22-4-40'],
      hands: [
        [-28, -173],
        [28, -173],
      ],
      badge: logo(0, -88, 9, WHITE, RED),
    }),
  'px',
);

/**
 * The right hand, at (56, -127) from the feet at (62, 202), lands on (118, 75), on the left edge
 * of the phone at x 118. The percent sign is made of a slash and two rings about (161, 64), the
 * middle of the red panel. The star and the heart are centred on their tiles in the same way, at x
 * 142.5 and 179.5, so they have to move with them.
 */
export const il_optin_custom_offers = svg(
  238,
  202,
  '<path fill="#D4D4D4" d="M6 201h226v1H6z"/>' +
    fill('#F2F2F2', disc(150, 104, 88)) +
    shadow(118, 20, 86, 166, 14, 8) +
    fill(WHITE, panel(118, 14, 86, 172, 14)) +
    `<path stroke="#E6E6E6" stroke-width="4" d="${panel(118, 14, 86, 172, 14)}"/>` +
    fill('#E6E6E6', pill(150, 22, 22, 4)) +
    fill(RED, panel(128, 36, 66, 56, 8)) +
    line(WHITE, 5, 'M171 51l-20 26') +
    line(WHITE, 4.5, disc(151, 55, 5) + disc(171, 73, 5)) +
    '<rect x="128" y="100" width="29" height="36" rx="6" fill="#FCC601"/><rect x="165" y="100" width="29" height="36" rx="6" fill="#00B0CA"/>' +
    fill(
      WHITE,
      star(142.5, 118.5, 10) +
        'M179.5 127c-15-9-11-19-5-19 2.5 0 4 1.5 5 3.5 1-2 2.5-3.5 5-3.5 6 0 10 10-5 19z',
    ) +
    fill('#E6E6E6', pill(128, 146, 66, 5) + pill(128, 157, 44, 5)) +
    person({
      x: 62,
      y: 202,
      hair: '#2F2E41',
      top: '#E40E15',
      trousers: '#2F2E41',
      shoes: '#020302',
      arms: ['M-13-104l-14 24 6 22', 'M13-104l24-4 16-16'],
      hands: [
        [-21, -55],
        [56, -127],
      ],
    }),
);
