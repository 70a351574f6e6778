import { iconSource } from '@/packages/foundation/images/iconSource';
import { iconSources } from '@/packages/foundation/images/iconSources';
import type { PictureSource, SvgSource } from '@/packages/foundation/images/pictureSource';
import { Colors, DarkThemeColors, LightThemeColors } from '@/packages/foundation/themes';

export const LightColors = {
  ...LightThemeColors,
  cardBackgroundColorThree: Colors.white,
  loaderContentColor: Colors.lightGrayTwo,
  yearColor: Colors.blackTwoRGBA(0.5),
};

export const DarkColors = {
  ...DarkThemeColors,
  cardBackgroundColorThree: Colors.thinDark,
  loaderContentColor: Colors.light_grey,
  shimmerBorder: Colors.very_dark_grey,
  yearColor: Colors.whiteRGBA(0.5),
};

/** The kit's theme of that name with the package's own colours; light for any name but "dark". */
export const getThemeColors = (name?: string | null) =>
  name === 'dark' ? DarkColors : LightColors;

const dot = (color: string): SvgSource => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 16"><circle cx="8" cy="8" r="7" fill="${color}"/></svg>`,
});

/** The pictures that both themes share. */
export const Images = {
  ...iconSources({
    chevronRightRed: 'ic_chevron_right_red',
    icClock: 'ic_clock_hi',
    mobileDark: 'ic_mobile_system',
    routerDark: 'ic_router_system',
    tvDark: 'ic_tv_tv',
  }),
  ic_green_circle: dot(Colors.success),
  ic_red_circle: dot(Colors.krRed),
};

const lightImages = iconSources({ icInfoRed: 'ic_info_red' });
const darkImages = iconSources({ icInfoRed: 'ic_info_white' });

export const getThemeImages = (name?: string | null) =>
  name === 'dark' ? darkImages : lightImages;

const whiteTwins = new Map<PictureSource, PictureSource>([
  [Images.mobileDark, iconSource('ic_mobile_system_white')],
  [Images.routerDark, iconSource('ic_router_white')],
  [Images.tvDark, iconSource('ic_tv_tv_white')],
]);

/** The icons of services are dark lines, which would not be seen on a dark card. */
export const visibleInTheme = (picture: PictureSource, name: string) =>
  (name === 'dark' && whiteTwins.get(picture)) || picture;
