/*
 * Draws pages, bills, contracts, calendars and forms. One page with its fold is written for a
 * canvas of 24 and then used as it is, doubled to 48, or moved onto a tight canvas. The icons of
 * 48 are split into layers because a part of them stays red while the ink changes.
 */
import { offersOutline } from './outlines';
import { box, frame, line, place, solid, svg } from './svg';

/** A page whose top left corner is folded in; the top right one is square. */
const page = 'M10.5 2.5h8v17a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-12z';
/**
 * Runs from 10.5,2.5 to 5.5,7.5, the two points between which the closing stroke of the page cuts
 * the corner, so page and fold have to change together.
 */
const fold = 'M10.5 2.5v3a2 2 0 0 1-2 2h-3';

export const document_pdf_system = svg(
  24,
  line(
    '#DC0917',
    page +
      fold +
      'M7.5 17.5v-5h1a1.25 1.25 0 0 1 0 2.5h-1M11 12.5h.5a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2H11z' +
      'M15 17.5v-5h2M15 15h1.5',
  ),
);

/**
 * The red row is written in doubled units: 23 is 11.5 on the canvas of 24, one step of 3 above the
 * rows at 14.5 and 17.5.
 */
const documentMid = (ink: string) =>
  svg(
    '48px',
    line(ink, place(page + fold + 'M9 14.5h6M9 17.5h6', 0, 0, 2), 2),
    line('#E60000', 'M18 23h12', 2),
  );

export const ic_document_mid_render = documentMid('#333333');
export const ic_document_mid_render_darkmode = documentMid('#FFFFFF');

/**
 * Rows and bullets share the heights 11.5, 14.5 and 17.5. They are separate so that billMid can
 * paint the bullets red.
 */
const rows = 'M11 11.5h5M11 14.5h5M11 17.5h5';
const bullets = 'M8 11.5h.5M8 14.5h.5M8 17.5h.5';

const billMid = (ink: string) =>
  svg(
    '48px',
    line(ink, place(page + fold + rows, 0, 0, 2), 2),
    line('#E60000', place(bullets, 0, 0, 2), 2),
  );

export const ic_bill_mid_render = billMid('#333333');
export const ic_bill_mid_render_darkmode = billMid('#FFFFFF');

const bill = page + fold + rows + bullets;
const billing = (ink: string) => svg(24, line(ink, bill));

export const ic_system_billing_dark = billing('white');
export const ic_system_billing_light = billing('#333333');
export const ic_system_billing_red = billing('#DC0917');
/**
 * Moved by −5 and −2, the page runs from 0.5 to 13.5 across and from 0.5 to 19.5 down. With half a
 * stroke outside, it just fills 14 by 20.
 */
export const ic_system_billing_disable_light = svg([14, 20], line('#979797', place(bill, -5, -2)));

/** A contract, crossed where it would be signed. */
const cancelContract = (ink: string) =>
  svg(
    24,
    line(
      ink,
      frame(4.5, 2.5, 15, 19) +
        'M7.5 6.5h9M7.5 9.5h9M7.5 12.5h5M8 15.5l3 3M11 15.5l-3 3M13.5 18.5h3',
    ),
  );

export const ic_cancel_contract_system_darkmode = cancelContract('#ffffff');
export const ic_cancel_contract_system_lightmode = cancelContract('#0D0D0D');

/**
 * The rear sheet starts on the front one's left edge at 5.5,5.5 and ends on its lower edge at
 * 11.5,11.5. It is written as a raw element to carry the dash pattern.
 */
export const ic_copy = svg(
  '17px',
  line('#E60000', box(5.5, 0.5, 11, 11)),
  '<path d="M5.5 5.5h-3a2 2 0 0 0-2 2v7a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-3" stroke="#E60000" stroke-dasharray="2,1"/>',
);

export const ic_calendar_month_system_red = svg(
  22,
  line(
    '#BD0000',
    frame(2.5, 3.5, 17, 16) +
      'M2.5 8.5h17M6.5 1.5v4M15.5 1.5v4M6.5 12h.01M11 12h.01M15.5 12h.01M6.5 16h.01M11 16' +
      'h.01M15.5 16h.01',
  ),
);

/**
 * The larger icon scales path and stroke alike by 1.25, and 24 × 1.25 is its canvas of 30, so both
 * exports show the same picture.
 */
const dated = frame(3.5, 4.5, 17, 16) + 'M3.5 9.5h17M7.5 2.5v4M16.5 2.5v4M8.5 15l2.5 2.5 4.5-4.5';

export const ic_to_do_list = svg(30, line('#333333', place(dated, 0, 0, 1.25), 1.25));
export const ic_to_do_list_white = svg(24, line('#FFFFFF', dated));

/**
 * The bars stand on 24.5, so top and height have to add up to that: 13.5 + 11, 4.5 + 20 and 17.5 +
 * 7.
 */
const chart = (ink: string) =>
  svg(
    [32, 33],
    line(
      ink,
      box(5.5, 13.5, 5, 11, 1) +
        box(13.5, 4.5, 5, 20, 1) +
        box(21.5, 17.5, 5, 7, 1) +
        'M3.5 28.5h25',
    ),
  );

export const ic_chart_bar = chart('#0D0D0D');
export const ic_chart_bar_white = chart('#FFFFFF');

/**
 * Four cells hold the signs plus, minus, times and equals, each drawn as bare strokes.
 */
export const ic_chosen_Country_Info = svg(
  [18, 19],
  line(
    'white',
    frame(0.5, 0.5, 17, 18) +
      'M9 .5v18M.5 9.5h17M3 5h3.5M4.75 3.25v3.5M11.5 5h3.5M3.5 12.75l2.5 2.5M6 12.75' +
      'l-2.5 2.5M11.5 13h3.5M11.5 15h3.5',
  ),
);

const website = (ink: string) =>
  svg(
    24,
    line(
      ink,
      frame(2.5, 3.5, 19, 17) + box(5.5, 6.5, 8, 11, 1) + 'M5.5 12h8' + box(16, 6.5, 2.5, 11, 1),
    ),
  );

export const ic_website_system = website('#333333');
export const ic_website_system_white = website('white');

const offers = (ink: string) => svg([18, 21], solid(ink, offersOutline));

export const ic_payment_offers_system = offers('#0D0D0D');
export const ic_payment_offers_system_white = offers('#FFFFFF');
