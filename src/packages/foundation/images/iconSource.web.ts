import type * as icons from '@/icons';
import type { SvgSource } from './pictureSource';

/** The address alone, so that a page loads only the icons that it shows. */
export const iconSource = (name: keyof typeof icons): SvgSource => ({ svg: `/icons/${name}.svg` });
