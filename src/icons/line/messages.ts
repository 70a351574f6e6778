/*
 * Draws speech bubbles, envelopes and a newspaper. The two bubbles and the three dots are separate
 * paths, joined where one ink serves for all and split where the dots are red, and placed anew for
 * canvases of 22 and 48.
 */
import { box, line, place, svg } from './svg';

/** Two speech bubbles: the rear one shows where the front one leaves it free. */
const rear = 'M8.5 13.5H6L2.5 17V5.5a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2v3';
/**
 * The rear bubble ends on this outline, at 8.5,13.5 on the left side and 17.5,8.5 on the top, so a
 * new shape here needs new ends there.
 */
const front = 'M10.5 8.5h9a2 2 0 0 1 2 2V21L18 17.5h-7.5a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2z';
const dots = 'M12 13h.01M15 13h.01M18 13h.01';

const messaging = (ink: string) =>
  svg(22, line(ink, place(rear + front + dots, -1, -1.5), 1.04167));

export const ic_communication_messaging = messaging('#0D0D0D');
export const ic_communication_messaging_white = messaging('#FFFFFF');

const sms = (ink: string) => svg(24, line(ink, rear + front + dots));

export const ic_sms_system = sms('#333333');
export const ic_sms_system_white = sms('#ffffff');

const smsMid = (ink: string) =>
  svg(48, line(ink, place(rear + front, 0, 0, 2), 2), line('#E60000', place(dots, 0, 0, 2), 2));

export const ic_sms_text_mid = smsMid('#333333');
export const ic_sms_text_mid_white = smsMid('#ffffff');

export const ic_mail_red = svg('24px', line('#E60000', box(2.5, 5.5, 19, 13) + 'M3 6.5l9 7 9-7'));
export const ic_envelop = svg(
  [19, 13],
  line('white', box(0.5, 0.5, 18, 12) + 'M1 1.5l8.5 6.5L18 1.5'),
);

/**
 * The picture fills the heights 8.5 to 12.5, the same as the three short rows beside it.
 */
const news = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      box(4.5, 2.5, 15, 19) +
        'M7.5 5.5h9M13.5 8.5h3M13.5 10.5h3M13.5 12.5h3M7.5 14.5h9' +
        'M7.5 16.5h3M13.5 16.5h3M7.5 18.5h3M13.5 18.5h3M7.5 8.5h4v4h-4z',
    ),
  );

export const ic_news = news('#333333');
export const ic_news_white = news('#FFFFFF');
