/*
 * Draws the telephone icons: receivers, call arrows, a desk phone, a dial pad and an address book.
 * The receiver spans 3.5 to 20.5 both ways on a canvas of 24, and the other canvases shift or
 * scale that one path. Pieces are joined as plain strings, so a written-out piece has to begin
 * with an absolute move.
 */
import { box, circle, frame, line, place, svg } from './svg';

/** The receiver of a telephone, earpiece at the top left. */
const receiver =
  'M5.5 3.5h3.1a1 1 0 0 1 .95.7l1.2 3.7a1 1 0 0 1-.3 1.05L8.5 10.7a11.3 11.3 0 0 0 4.8 4.8' +
  'l1.75-1.95a1 1 0 0 1 1.05-.3l3.7 1.2a1 1 0 0 1 .7.95v3.1a2 2 0 0 1-2 2' +
  'a15 15 0 0 1-15-15a2 2 0 0 1 2-2z';

const calls = (ink: string) => svg([25, 24], line(ink, place(receiver, 0.5, 0)));

export const ic_calls_black = calls('#0D0D0D');
export const ic_calls_white = calls('#ffffff');

const landline = (ink: string) => svg('24px', line(ink, receiver));

export const ic_landline_or_call_minutes = landline('#333333');
export const ic_landline_or_call_minutes_white = landline('#FFFFFF');

/**
 * The first arrow has its head at the upper end, 16.5,3.5, and the second at the lower end,
 * 17.5,11.5, one for each direction of a call.
 */
const callLog = (ink: string) =>
  svg(24, line(ink, receiver + 'M12.5 7.5l4-4M13.5 3.5h3v3M21.5 7.5l-4 4M20.5 11.5h-3v-3'));

export const ic_call_log_system = callLog('#333333');
export const ic_call_log_system_black = callLog('#0D0D0D');
export const ic_call_log_system_white = callLog('#ffffff');

/**
 * The icon of 20 below repeats this shape 2 units further up and left instead of scaling it. Its
 * receiver is scaled: 3.5 × 1.118 − 3.41 gives 0.5, and 20.5 gives 19.5.
 */
const outgoing = 'M14.5 9.5l6-6M15.5 3.5h5v5';

/** The receiver runs from edge to edge. */
export const ic_outgoing_call = svg(
  20,
  line('#333333', place(receiver, -3.41, -3.41, 1.118) + 'M12.5 7.5l6-6M13.5 1.5h5v5'),
);

const outgoingMid = (ink: string) =>
  svg(48, line('#E60000', place(outgoing, 0, 0, 2), 2), line(ink, place(receiver, 0, 0, 2), 2));

export const ic_outgoing_call_mid = outgoingMid('#333333');
export const ic_outgoing_call_mid_white = outgoingMid('#ffffff');

/**
 * The body is left open at x 7.5, where the handset's right edge closes it. The keys are strokes
 * .01 long, which show as dots through their end caps.
 */
const fixedLine = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      box(2.5, 3.5, 5, 17) +
        'M7.5 5.5h12a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-12' +
        box(10.5, 8.5, 8, 3, 1) +
        'M11 14.5h.01M14.5 14.5h.01M18 14.5h.01',
    ),
  );

export const ic_fixed_line = fixedLine('#333333');
export const ic_fixed_line_white = fixedLine('#FFFFFF');

/**
 * Nine keys, row by row; the tenth is added below at 12,18, one more step of 4 down the middle
 * column.
 */
const keys = [6, 10, 14].flatMap((y) => [8, 12, 16].map((x) => circle(x, y, 1))).join('');

export const ic_dial_pad_system = svg(
  24,
  line('#333333', frame(4.5, 2.5, 15, 19) + keys + circle(12, 18, 1)),
);

const contacts = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      box(3.5, 2.5, 15, 19) +
        'M18.5 5.5h2v3h-2M18.5 10.5h2v3h-2M18.5 15.5h2v3h-2' +
        circle(11, 9.5, 2.5) +
        'M6.5 17.5a4.5 3.5 0 0 1 9 0',
    ),
  );

export const ic_calls_contacts_black = contacts('#333333');
export const ic_calls_contacts_white = contacts('#FFFFFF');
