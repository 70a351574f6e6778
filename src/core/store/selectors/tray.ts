/*
 * Reads the `tray` slice's switch; `developerSettings` has its own `isExpandedTrayEnabled`.
 */
import type { RootState } from '../store';

export const selectTrayIsExpandedTrayEnabled = ({ tray }: RootState) => tray.isExpandedTrayEnabled;
