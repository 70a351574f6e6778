/*
 * Builds the shield, padlock, umbrella, family and camera icons as complete SVG strings, once,
 * when the module loads. Each arrow function takes an ink and closes over one drawing, and the
 * exports are its results in dark and light inks. Several drawings join path strings end to end,
 * which works because each added piece opens with an absolute `M` and so does not depend on where
 * the last one stopped.
 */
import { cameraOutline, familyOutline } from './outlines';
import { box, drop, line, place, solid, svg } from './svg';

/** A shield that rises to a point; its top right corner is square. */
const shield =
  'M12 2.5c2.5 2 5 3 8.5 3V12c0 4.5-3.5 7.5-8.5 9.5-5-2-8.5-5-8.5-9.5V7.5a2 2 0 0 1 2-2' +
  'c2.6-.2 4.5-1.3 6.5-3z';

/**
 * A canvas of `'24px'` writes `width="24px"`, while the number 24 writes `width="24"`; the view
 * box is `0 0 24 24` for both.
 */
const alarmAssistant = (ink: string) => svg('24px', line(ink, shield));

export const ic_alarm_assistant = alarmAssistant('#333333');
export const ic_alarm_assistant_white = alarmAssistant('#FFFFFF');

const slash = 'M20.5 3.5l-17 17';
const virusProtection = (ink: string) => svg('24px', line(ink, shield + slash));

export const ic_virus_protection = virusProtection('#333333');
export const ic_virus_protection_white = virusProtection('#FFFFFF');
export const ic_virus_protection_system = svg(24, line('#333333', shield + slash));

/**
 * The shield is enlarged from its 24 grid: its tip at 12 2.5 becomes 12 × 2.5 + 2 = 32 and 2.5 ×
 * 2.5 + 2 = 8.25. The strip is not placed, so it must be given in units of the 64 canvas. It comes
 * second and is therefore painted over the shield.
 */
const shieldMid = (ink: string, red: string, strip: string) =>
  svg(64, line(ink, place(shield, 2, 2, 2.5), 2), line(red, strip, 2));

export const ic_virus_protection_product_selector = shieldMid('#0D0D0D', '#E60000', 'M54 11L11 54');
export const ic_virus_protection_product_selector_white = shieldMid(
  'white',
  '#EA1A1A',
  'M54 11L11 54',
);

/** The strip crosses the shield from edge to edge. */
export const ic_web_protection_shield_with_strip_black = shieldMid(
  '#0D0D0D',
  '#E60000',
  'M53 20L13 42',
);
export const ic_web_protection_shield_with_strip_white = shieldMid(
  '#ffffff',
  '#E60000',
  'M53 20L13 42',
);

/**
 * The shoulders are half an ellipse, 9 wide and 3 high, from 7.5 to 16.5, centred under the head
 * at x = 12.
 */
const webProtection = (ink: string) =>
  svg(24, line(ink, shield + drop(12, 9, 2.5) + 'M7.5 16.5a4.5 3 0 0 1 9 0'));

export const ic_web_protection_system = webProtection('#333333');
export const ic_web_protection_system_white = webProtection('#ffffff');

const parentalControl = (ink: string) => svg(24, solid(ink, familyOutline));

export const ic_parental_control_product_selector = parentalControl('#25282B');
export const ic_parental_control_product_selector_white = parentalControl('white');

/**
 * The canvas is 3 narrower and 2 lower than 24 by 24, so the outline moves by half of each: the
 * point 12 12 lands on 10.5 11, the new centre.
 */
const webFamily = (ink: string) => svg([21, 22], solid(ink, place(familyOutline, -1.5, -1)));

export const ic_web_protection_system_family_black = webFamily('#25282B');
export const ic_web_protection_system_family_white = webFamily('#ffffff');

/**
 * The shackle starts and ends at y = 10.5, the top edge of the body, so the two must move
 * together. The last stroke is only half a unit long and reads as a keyhole.
 */
const privacy = (ink: string) =>
  svg(24, line(ink, shield + box(8.5, 10.5, 7, 5.5, 1) + 'M10 10.5V9a2 2 0 0 1 4 0v1.5M12 13v.5'));

export const ic_security_privacy_system = privacy('#333333');
export const ic_security_privacy_system_white = privacy('#ffffff');

/** The shackle is lifted and swung out. */
const padlockOpen = (ink: string) =>
  svg('24px', line(ink, box(8.5, 10.5, 13, 11) + 'M15 14.5v3M11.5 10.5V6.5a4 4 0 0 0-8 0v3'));

export const ic_padlock_open = padlockOpen('#333333');
export const ic_padlock_open_white = padlockOpen('#FFFFFF');

/**
 * Four scallops of 6.25 add up to the canopy's width of 25, which brings the path back to 3.5
 * before it closes. The canopy's top is at 17.5 - 12 = 5.5, just where the tip's stroke ends.
 */
const umbrella = (ink: string) =>
  svg(
    32,
    line(
      ink,
      'M16 3.5v2M3.5 17.5a12.5 12 0 0 1 25 0a3.3 3.3 0 0 0-6.25 0a3.3 3.3 0 0 0-6.25 0' +
        'a3.3 3.3 0 0 0-6.25 0a3.3 3.3 0 0 0-6.25 0z' +
        'M16 17.5V26a2.5 2.5 0 0 1-5 0',
    ),
  );

export const ic_insurance_black = umbrella('#0D0D0D');
export const ic_insurance_white = umbrella('#ffffff');

const camera = (ink: string) => svg(18, solid(ink, cameraOutline));

export const ic_security_camera_system = camera('#0D0D0D');
export const ic_security_camera_system_white = camera('#FFFFFF');
