/*
 * Draws the flag that belongs to a country code, or the theme's `icRoamingMid` picture when the
 * lookup finds none.
 */
import { useThemeImages } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { findFlag } from './flags';

export default function FlagPicture({ code, size }: { code?: string; size: number }) {
  const { icRoamingMid } = useThemeImages();
  const flag = findFlag(code);
  return <Icon name={flag ? Icon.resolveSVGSource(flag) : icRoamingMid} size={size} />;
}
