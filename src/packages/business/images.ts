/*
 * Provides the package's pictures as a light and a dark set. Each set joins line drawings, made
 * here from path strings, with foundation icons looked up by name. One function makes the drawings
 * for both sets, so these differ by nothing but the two colours passed to it, while the foundation
 * icons are listed for each set separately. Both sets are built once, when the module loads, and
 * `getThemeImages` picks between them.
 */
import { iconSources } from '@/packages/foundation/images/iconSources';
import type { SvgSource } from '@/packages/foundation/images/pictureSource';
import { Colors } from '@/packages/foundation/themes';

/**
 * The paths are drawn in a box of 24 by 24 units, so their coordinates have to stay within it.
 * `ink` colours the stroke alone: a solid shape must pass its colour again as `fill`, as the
 * active heart does.
 */
const drawing = (ink: string, path: string, { fill = 'none', width = 1.2 } = {}): SvgSource => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}" fill="${fill}" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
});

/**
 * The outline is closed, so the same path serves the hollow heart and the filled one.
 */
const heart = 'M12 20.5 4.2 12.6a5 5 0 0 1 7.1-7.1l.7.7.7-.7a5 5 0 0 1 7.1 7.1z';
const building =
  'M4.5 21V3.5h10V21M14.5 9.5h5V21M2.5 21h19M8 7.5h3M8 11.5h3M8 15.5h3M17 13v1M17 16.5v1';
/**
 * The three strokes of length 1 are the bullets. Round caps add half the stroke width at both
 * ends, so at width 1.2 such a stroke is 2.2 units long.
 */
const bullets = 'M8.5 6.5h12M8.5 12h12M8.5 17.5h12M3.5 6.5h1M3.5 12h1M3.5 17.5h1';
const folder = 'M2.5 5h7l2 2.5h10V19h-19z';
const calendar = 'M3.5 5.5h17v15h-17zM3.5 10h17M8 3v4M16 3v4';
const people =
  'M9 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM2.5 20a6.5 6 0 0 1 13 0zM15.5 4.5a3.3 3.3 0 0 1 0 6.3M18 14.7a6 6 0 0 1 3.5 5.3H19';
const bin = 'M4 6.5h16M9.5 6.5v-3h5v3M6 6.5l1 14h10l1-14M10 10.5v6M14 10.5v6';
const chevron = 'm9 5 7 7-7 7';
const certificate =
  'M13 17.5H2.5v-13h19v13H21M6 8.5h12M6 11.5h5M17 16.5a2.3 2.3 0 1 0 0-4.6 2.3 2.3 0 0 0 0 4.6zM15.3 15.8v4.7l1.7-1 1.7 1v-4.7';
const devices = 'M13 16.5H3.5v-11h15V8M1.5 19H13M15.5 10h6v10.5h-6zM18 18.5h1';

/** `ink` is the colour of texts in that theme, `link` the colour of its links. */
const drawings = (ink: string, link: string) => ({
  ic_business: drawing(ink, building),
  ic_active_heart: drawing(Colors.primaryRed, heart, { fill: Colors.primaryRed }),
  ic_inactive_heart: drawing(ink, heart),
  ic_bullet_list: drawing(link, bullets),
  ic_folder_red: drawing(link, folder),
  ic_calendar_month: drawing(link, calendar),
  ic_users_new: drawing(link, people),
  ic_Delete_Red: drawing(link, bin),
  ic_chevron_link: drawing(link, chevron, { width: 1.6 }),
  ic_licences: drawing(ink, certificate),
  licences_empty: drawing(Colors.primaryRed, certificate, { width: 0.5 }),
  devices_empty: drawing(Colors.primaryRed, devices, { width: 0.5 }),
});

/** The package's pictures for the light theme. */
export const Images = {
  ...drawings(Colors.blackFour, Colors.secondary7),
  ...iconSources({
    ic_business_team_users: 'ic_users_on_plan',
    ic_business_team: 'ic_users_on_plan',
    info_circle: 'ic_info_red',
    icInfoCircle: 'ic_info_red',
    ic_enterprise: 'ic_enterprise_hi',
    ic_search: 'ic_search_black',
    ic_admin: 'ic_account_settings_admin',
    edit_pen: 'ic_edit_red',
  }),
};

/**
 * Typed as the light set, so that callers can read the same names from whichever set they get.
 */
const darkImages: typeof Images = {
  ...drawings(Colors.white, Colors.secondary7_inverse),
  ...iconSources({
    ic_business_team_users: 'ic_users_on_plan_white',
    ic_business_team: 'ic_users_on_plan_white',
    info_circle: 'ic_info_white',
    icInfoCircle: 'ic_info_white',
    ic_enterprise: 'ic_enterprise_hi',
    ic_search: 'ic_search_white',
    ic_admin: 'ic_account_settings_admin_white',
    edit_pen: 'ic_edit_white',
  }),
};

/** The package's pictures for a theme; any other name than "dark" gives the light ones. */
export const getThemeImages = (name?: string | null) => (name === 'dark' ? darkImages : Images);
