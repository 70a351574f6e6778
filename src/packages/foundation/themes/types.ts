import type { darkColors } from './darkColors';
import type { lightColors } from './lightColors';

type Light = typeof lightColors;
type Dark = typeof darkColors;
type Varied = 'badge' | 'buttons' | 'textButtons';

/** The colour roles that every theme fills; an app may give `badge` one colour for all kinds. */
export type ThemeColors = Omit<Light, Varied> & {
  badge: Light['badge'] | string;
  buttons: Light['buttons'] & Partial<Pick<Dark['buttons'], 'disabledFour'>>;
  textButtons: Dark['textButtons'] & Partial<Light['textButtons']>;
};

export interface Theme<Colors extends ThemeColors = ThemeColors> {
  name: string;
  isDark: boolean;
  colors: Colors;
}
