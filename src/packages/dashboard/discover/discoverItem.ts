import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** What the component of a discover card may offer through its `ref`. */
export interface DiscoverCardHandle {
  /** The card has come into view. May be called several times in a row. */
  init?: () => void;
  /** The card has left the view, or its screen is covered. */
  dispose?: () => void;
  onScroll?: (scrollY: Animated.Value) => void;
}

export interface GroupLink {
  name: string;
  componentId: string;
  /** A catalogue key and the name of a picture. */
  extraInfo: { title: string; icon: string };
  listItemContainerStyle?: StyleProp<ViewStyle>;
  /** Test ids. */
  containerAccessibilityLabel?: string;
  leftIconAccessibilityLabel?: string;
  titleAccessibilityLabel?: string;
  rightIconAccessibilityLabel?: string;
}

export interface ConnectedApp {
  extraInfo: {
    title: string;
    icon: string;
    /** The link that opens the app. */
    appSchema: string;
    /** Its id in the App Store and its package on Android. */
    appId?: string;
    packageInfo?: string;
    /** Takes the place of the store; an app that has one is never asked for. */
    url?: { ios?: string; android?: string };
  };
}

interface ListItem<Type, SubItem> {
  type: Type;
  /** Catalogue keys. */
  name: string;
  moreText?: string;
  lessText?: string;
  subItems: SubItem[];
}

interface GroupItem extends ListItem<'group', GroupLink> {
  /** Test ids. */
  viewAccessibilityLabel?: string;
  titleAccessibilityLabel?: string;
  listAccessibilityLabel?: string;
  moreTextTestId?: string;
  lessTextTestId?: string;
}

type AppsItem = ListItem<'apps', ConnectedApp>;

/** Whatever else it holds goes to its component and to the press handler. */
interface CardItem {
  type?: string;
  name: string;
  /** The key of its component in the host's register. */
  componentId?: string;
  showAddIcon?: boolean;
  extraInfo?: object;
}

export type DiscoverItem = GroupItem | AppsItem | CardItem;

export const isGroup = (item: DiscoverItem): item is GroupItem => item.type === 'group';
export const isApps = (item: DiscoverItem): item is AppsItem => item.type === 'apps';
