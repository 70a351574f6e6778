/*
 * Wraps an icon's SVG text, looked up by its export name, as a picture source.
 */
import * as icons from '@/icons';
import type { SvgSource } from './pictureSource';

type IconName = keyof typeof icons;

const documents: Record<IconName, string> = icons;

export const iconSource = (name: IconName): SvgSource => ({ svg: documents[name] });
