/*
 * Draws the people icons: accounts, groups, faces, a student's cap and clapping hands. The account
 * figure and Joyful are filled shapes, the other drawings are strokes. The pair of people is
 * written once for the larger canvas and scaled down for the red icon.
 */
import { personOutline } from './outlines';
import { circle, drop, line, place, solid, svg } from './svg';

const admin = (ink: string) => svg(32, solid(ink, personOutline));

export const ic_account_settings_admin = admin('#0D0D0D');
export const ic_account_settings_admin_red = admin('red');
export const ic_account_settings_admin_white = admin('#FFFFFF');

export const ic_add_friend_system_red = svg(
  18,
  line('#BD0000', drop(7, 6, 3.5) + 'M.5 16.5v-.5a6.5 4 0 0 1 13 0v.5zM15 2.5v4M13 4.5h4'),
);

/**
 * The tie is open at the top between 11 and 13. The knot closes it as a second stroke from 10.5 to
 * 13.5, which lets it have an ink of its own.
 */
const userSystem = (ink: string, knot: string) =>
  svg(
    24,
    line(ink, drop(12, 6.5, 4) + 'M3.5 21.5v-2a8.5 6 0 0 1 17 0v2zM11 15.5l-1 4 2 2 2-2-1-4'),
    line(knot, 'M10.5 15.5h3'),
  );

export const ic_user_system = userSystem('#333333', '#0D0D0D');
export const ic_user_system_white = userSystem('#ffffff', '#ffffff');

/** The second person stands behind the first. */
const users =
  drop(12, 11, 5) +
  'M2.5 27.5v-1a9.5 7 0 0 1 19 0v1zM18.5 4.5a5 5 0 0 1 2-.5h5v5a5 5 0 0 1-5.5 5M23 18.5' +
  'a8.5 7 0 0 1 6.5 7v2h-4';
/**
 * The front body ends at 21.5 and the rear one's lower edge at 25.5, so a gap of 4 keeps the two
 * apart.
 */
const usersOnPlan = (ink: string) => svg([32, 33], line(ink, users));

export const ic_users_on_plan = usersOnPlan('#0D0D0D');
export const ic_users_on_plan_white = usersOnPlan('#FFFFFF');
/**
 * The scale 0.6875 is 22 / 32, which brings the width of 32 down to 22. The stroke does not shrink
 * with the path and is given apart.
 */
export const ic_users_system_red = svg(22, line('#BD0000', place(users, 0, 0, 0.6875), 1.04167));

/**
 * The sweep flag 0 bends the mouth's arc downwards on its way from 7 to 17; with 1 the face would
 * frown.
 */
const smiley = (ink: string) =>
  svg(
    '24px',
    line(
      ink,
      circle(12, 12, 9.5) + 'M7 14a5.5 5.5 0 0 0 10 0' + circle(8.5, 9, 0.5) + circle(15.5, 9, 0.5),
    ),
  );

export const ic_smiley = smiley('#333333');
export const ic_smiley_white = smiley('#FFFFFF');

export const Joyful = svg(
  16,
  solid('#E60000', circle(4.5, 4.5, 2) + circle(11.5, 4.5, 2) + 'M1 9h14a7 6 0 0 1-14 0z'),
);

/**
 * The sides start at 12, just under the board, whose lower edge passes x 6.5 at 11.75. The tassel
 * hangs from the board's right corner at 22,9.5.
 */
const student = (ink: string) =>
  svg(
    '24px',
    line(ink, 'M12 4.5l10 5-10 5-10-5zM6.5 12v5c0 1.7 2.5 3 5.5 3s5.5-1.3 5.5-3v-5M22 9.5V16'),
  );

export const ic_student = student('#333333');
export const ic_student_white = student('#FFFFFF');

/** The upper hand slants up behind the lower one. */
const clap = (ink: string) =>
  svg(
    32,
    line(
      ink,
      'M4.5 16.5h20a1.5 1.5 0 0 1 0 3h-6h8a1.5 1.5 0 0 1 0 3h-8h7.5a1.5 1.5 0 0 1 0 3h-7.5' +
        'h5a1.5 1.5 0 0 1 0 3h-11' +
        'c-2.5 0-3.5-1-5-2.5h-3M5 16.5l3.55-3.24-.3-5.6a1.5 1.5 0 0 1 2.95-.27l.27 2.45 6.77-5.29' +
        'a1.5 1.5 0 0 1 1.85 2.37l-4.33 3.38 5.75-4.5a1.5 1.5 0 0 1 1.85 2.37l-5.76 4.5 5.36-4.2' +
        'a1.5 1.5 0 0 1 1.85 2.37l-7.25 5.66',
    ),
  );

/**
 * The lower hand has four fingers in steps of 3 from 16.5 to 28.5, each closed by a half circle of
 * radius 1.5, so step and radius have to change together.
 */
export const ic_clap = clap('#0D0D0D');
export const ic_clap_white = clap('#FFFFFF');
