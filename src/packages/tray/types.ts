import type { ComponentType, ReactNode } from 'react';
import type { Animated, ViewStyle } from 'react-native';

import type { SubTrayItemViewProps } from '@/packages/framework/SubTrayItem/SubTrayItemView';

/** The dashboard has the whole tray; on a screen of the second level only the bubble stays. */
export const TRAY_TYPES = Object.freeze({ MAIN: 'main', SECONDLEVEL: 'secondLevel' } as const);
export type TrayType = (typeof TRAY_TYPES)[keyof typeof TRAY_TYPES];

/** What the bubble can say; also the keys of those messages in a configuration. */
export const TRAY_MESSAGES_TYPES = Object.freeze({
  NOTIFICATIONS: 'notifications',
  WELCOME_MESSAGE: 'welcomeMessage',
} as const);

/** From one sub-tray to another takes two steps: CHANGE fades the old out, SWITCH the new in. */
export const Tray_Actions_Types = Object.freeze({
  OPEN: 'open',
  CLOSE: 'close',
  CHANGE: 'change',
  SWITCH: 'switch',
} as const);
export type TrayAction = (typeof Tray_Actions_Types)[keyof typeof Tray_Actions_Types] | '';

export type AnimatedStyle = Animated.AnimatedProps<{ style: ViewStyle }>['style'];

/** The placeholders of texts, by their catalogue keys. */
export type TrayPlaceHolders = NonNullable<SubTrayItemViewProps['trayPlaceHolders']>;

/** Opens the chat. Without its avatar the window takes the caller's own along, at `position`. */
export type ShowModal = (
  withAvatar?: boolean,
  position?: Animated.ValueXY,
  onHide?: () => void,
) => void;

/** A card of a sub-tray. Pictures are names in the tray's `images`. */
export interface TrayCard<Extra = unknown> extends Omit<SubTrayItemViewProps, 'image'> {
  itemImage?: string;
  itemExtraData?: Extra;
  isLockable?: boolean;
  lockedItemImage?: string;
  lockedItemSubTitle?: string;
  /** Names the member of `componentList` that draws this card. */
  componentId?: string;
}

export type CardComponent = ComponentType<
  TrayCard & Partial<SubTrayItemViewProps> & { index: number }
>;

/** A tab of the grid. */
export interface CategoryGroup {
  id: number;
  name: string;
  products: TrayCard[];
  headerTitle?: string;
  headerButtonText?: string;
  /** Puts the title and the button above the group's cards. */
  onHeaderButtonPress?: () => void;
}

export interface SubTray {
  subTrayTitle: string;
  subTrayDesc: string;
  subTrayItems: TrayCard[];
  isLoading?: boolean;
  isExpandedTrayEnabled?: boolean;
  expandedTrayItems?: CategoryGroup[];
  expandedTrayHeight?: number;
  getCategoryName?: (group: CategoryGroup) => string;
  /** false keeps the sub-tray open when a card is pressed. */
  isToggled?: boolean;
  withBusinessOverview?: boolean;
  renderCustomContent?: (subTray: SubTray, isLoading?: boolean) => ReactNode;
}

export interface TrayButton {
  title: string;
  subTrayID?: string;
  icon?: string;
  subTray: SubTray;
}

export interface TrayData {
  products?: TrayButton;
  account?: TrayButton;
  /** The first two stand between the others, if there are two. */
  optionalItems?: TrayButton[];
}
