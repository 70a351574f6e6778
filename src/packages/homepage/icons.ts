/*
 * Builds two sets of homepage icons under the same keys, one for light and one for dark ground.
 * The dark set copies the light one and redraws two icons in another ink, so a screen can swap the
 * sets freely.
 */
import { line, svg } from '@/icons/line/svg';
import { iconSource } from '@/packages/foundation/images/iconSource';
import { Colors } from '@/packages/foundation/themes';

/**
 * The ink colours only the triangle; the exclamation mark is red in both sets.
 */
const warning = (ink: string) => ({
  svg: svg(
    36,
    line(ink, 'M15.4 5.5a3 3 0 0 1 5.2 0l12.6 22a3 3 0 0 1-2.6 4.5H5.4a3 3 0 0 1-2.6-4.5z', 1.5),
    line(Colors.red, 'M18 13v8.5M18 26v.5', 2),
  ),
});

const reload = (ink: string) => ({
  svg: svg([16, 18], line(ink, 'M8.5 15.5A6.25 6.25 0 1 0 3 9.25V12M.75 10L3 12.25 5.25 10', 1.25)),
});

/** The kit's own icons. */
export const HomepageIcons = {
  ErrorIcon: warning(Colors.blackFour),
  Joyful: iconSource('Joyful'),
  ReloadIcon: reload(Colors.secondaryRed),
};

/** Stand in for those that would not be seen on dark ground. */
export const darkHomepageIcons: typeof HomepageIcons = {
  ...HomepageIcons,
  ErrorIcon: warning(Colors.white),
  ReloadIcon: reload(Colors.secondary7_inverse),
};
