/*
 * Plays the page in an iframe that fills its parent, sandboxed with foreignPagePermissions unless
 * isListed accepts its address for the app's own origin.
 */
import { foreignPagePermissions, isListed } from '../webFrame.web';
import type { PlayerPageProps } from './contract';

export const PlayerPage = ({ uri, label }: PlayerPageProps) => (
  <iframe
    src={uri}
    title={label}
    allow="autoplay; encrypted-media; fullscreen"
    sandbox={isListed(uri, [window.location.origin]) ? undefined : foreignPagePermissions}
    style={{ width: '100%', height: '100%', border: 0 }}
  />
);
