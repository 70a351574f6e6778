// All that a host may use. What needs a few of them takes each from its own file.
export { PimoInterActive } from './bubble/PimoInterActive';
export { Tray } from './bar/Tray';
export { TrayHoc } from './host/TrayHoc';
export { withTray } from './host/withTray';
export { TRAY_MESSAGES_TYPES, TRAY_TYPES } from './types';
