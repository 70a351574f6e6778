/*
 * Turns the host's tray data into tabs with their sub-tray content and hands them to Tray. A
 * button's place in the list from buttonsOf is the position that useSubTrays, the ref and Tray go
 * by. A press goes to the host's onPressTrayItem, which decides whether to call the `open` it is
 * given; visibility stays with the host and comes back as isModalVisible. Content is built for
 * every button on each render, whether or not its sub-tray is open.
 */
import { useImperativeHandle, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { findPicture } from '@/packages/foundation/images';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useAnimationManager, useSubTrayAnimation } from '../animations/hooks';
import type { TrayItem } from '../bar/BottomBar';
import { Tray, type TrayProps } from '../bar/Tray';
import { defaultNormalTrayHeight, EXPANDED_TRAY_HEIGHT } from '../layout';
import { Loading, type LoadingProps } from '../subTray/Loading';
import { SubTrayError, type ErrorConfig } from '../subTray/SubTrayError';
import { isProductsSubTray, SubTrayGroup, type SubTrayGroupProps } from '../subTray/SubTrayGroup';
import type { ShowModal, SubTray, TrayButton, TrayCard, TrayData } from '../types';
import { SubTrayCard, type CardOptions } from './SubTrayCard';
import { useSubTrays } from './useSubTrays';

export interface TrayHandle {
  /** Without a position it closes the open sub-tray. */
  toggleModal: (position?: number) => void;
}

/**
 * Properties of Tray that are worked out here or that a host gives in another form: toggleModal
 * takes a boolean, onPressPimo receives showModal, and tabStyles comes in as trayTabStyles.
 */
type Replaced = 'trayItems' | 'activeSubTray' | 'toggleModal' | 'onPressPimo' | 'tabStyles';

export interface TrayHocProps extends Omit<TrayProps, Replaced>, CardOptions, LoadingProps {
  ref?: Ref<TrayHandle>;
  data?: TrayData;
  /** Sets `isModalVisible`. */
  toggleModal?: (isVisible: boolean) => void;
  /**
   * Without it a press on a tab does nothing, because only the host calls `open` or `close`.
   */
  onPressTrayItem?: (button: TrayButton, open: () => void, close: () => void) => void;
  onPressSubTrayItems?: (card: TrayCard, isLocked: boolean) => void;
  onPressPimo?: (showModal?: ShowModal) => void;
  /** By the title of a button, then by that of a card. */
  notificationsCount?: Record<string, Record<string, number>>;
  /** Covers every sub-tray. */
  isLoadingError?: boolean;
  errorConfig?: ErrorConfig;
  renderSubTrayFooter?: SubTrayGroupProps['renderFooter'];
  renderSubTrayHeader?: SubTrayGroupProps['renderHeader'];
  renderSubTrayHeaderBeforeDescription?: SubTrayGroupProps['renderHeaderBeforeDescription'];
  subTrayCardsContainerStyle?: StyleProp<ViewStyle>;
  subTrayGroupStyles?: Partial<SubTrayGroupProps>;
  trayTabStyles?: TrayProps['tabStyles'];
  trayHeight?: number;
  /**
   * Called on each render with the open tab, or undefined when none is open. What it returns is
   * spread last onto Tray and so overrides every other property.
   */
  setNormalTrayHeightBasedOnActiveSubTray?: (item?: TrayItem) => Partial<TrayProps>;
}

/**
 * Optional items count only from two upwards, and only the first two are used: one gives
 * [products, account], three give [products, first, second, account]. A missing products or
 * account stays as undefined, so the positions of the others do not shift.
 */
const buttonsOf = ({ products, account, optionalItems = [] }: TrayData = {}) => [
  products,
  ...(optionalItems.length >= 2 ? optionalItems.slice(0, 2) : []),
  account,
];

/**
 * A button without an icon gets one of two defaults, chosen by its title.
 */
const iconOf = ({ icon, title }: TrayButton) =>
  icon ??
  (title === 'tray_accounts_section_title' ? 'ic_account_settings_admin' : 'ic_connected_devices');

const productsOf = ({ expandedTrayItems = [] }: SubTray) =>
  expandedTrayItems.flatMap(({ products }) => products);

/**
 * A grid needs the flag, two groups and six products in all. Groups of 4 and 2 qualify; groups of
 * 3 and 2 do not, nor does a single group of 8.
 */
const isExpandable = (subTray?: SubTray) =>
  !!subTray?.isExpandedTrayEnabled &&
  (subTray.expandedTrayItems?.length ?? 0) >= 2 &&
  productsOf(subTray).length >= 6;

/** Makes tabs and sub-trays of the tray's data, and keeps track of the open one. */
export function TrayHoc({ ref, ...props }: TrayHocProps) {
  useCatalogueVersion();
  const { isModalVisible = false, images = {}, trayPlaceHolders, showModal } = props;
  const { activeSubTray, trayAction, toggleModal, selectedTab, setSelectedTab } = useSubTrays(
    isModalVisible,
    props.toggleModal,
  );
  // With no dependency list the handle is renewed on each render, so a caller through the ref gets
  // the toggleModal that knows which sub-tray is open now.
  useImperativeHandle(ref, () => ({ toggleModal }));
  const animationManager = useAnimationManager();
  const animations = useSubTrayAnimation(isModalVisible, trayAction, animationManager);
  const close = () => toggleModal();

  // In a grid the cards are the products of the chosen tab, or those of all groups while none is
  // chosen. Outside a grid they are the sub-tray's own items and `tab` is ignored.
  function renderCards({ title, subTray, subTrayID = 'trayItem' }: TrayButton, tab?: TrayCard[]) {
    const isInGrid = isProductsSubTray(subTray) && isExpandable(subTray);
    const cards = isInGrid ? (tab ?? productsOf(subTray)) : subTray.subTrayItems;
    return cards.map((card, index) => (
      <SubTrayCard
        key={`SubTray-Card-${index}-${card.itemTitle}`}
        card={card}
        index={index}
        isInGrid={isInGrid}
        notification={props.notificationsCount?.[title]?.[card.itemTitle]}
        options={props}
        onPress={(pressed, isLocked) => {
          // The host hears of the press before the sub-tray closes. Only an explicit false in
          // isToggled keeps it open; leaving it out closes it.
          props.onPressSubTrayItems?.(pressed, isLocked);
          if (subTray.isToggled !== false) close();
        }}
        testID={`${subTrayID}Card`}
      />
    ));
  }

  function renderContent(button: TrayButton) {
    const { subTray, subTrayID = 'trayItem' } = button;
    const shared = {
      description: subTray.subTrayDesc,
      trayPlaceHolders,
      accessibilityID: subTrayID,
    };
    // Checked before isLoading, so an error also replaces the content of a sub-tray that is still
    // loading.
    if (props.isLoadingError) {
      return (
        <SubTrayError
          {...shared}
          errorConfig={props.errorConfig}
          descriptionAnimation={animations.descriptionAnimation}
          subTrayItem={button}
          images={props.images}
        />
      );
    }
    // Undefined while no tab is chosen, or if the chosen id belongs to another button's sub-tray.
    const tab = subTray.expandedTrayItems?.find(({ id }) => id === selectedTab);
    const loading = (
      <Loading
        key="loading"
        subTrayCardsLoadingConfig={props.subTrayCardsLoadingConfig}
        shimmerPlaceholderConfig={props.shimmerPlaceholderConfig}
      />
    );
    return (
      <SubTrayGroup
        key={button.title}
        {...shared}
        subTray={subTray}
        items={subTray.isLoading ? [loading] : renderCards(button, tab?.products)}
        isLoading={subTray.isLoading}
        isVisible={isModalVisible}
        trayAction={trayAction}
        animations={animations}
        withLock={props.isSubTrayItemsLocked && !isProductsSubTray(subTray)}
        trayShouldBeExpandable={isExpandable(subTray)}
        totalItemsCount={productsOf(subTray).length}
        expandedTrayItem={tab}
        onSelectedTab={(chosen) =>
          setSelectedTab(typeof chosen === 'string' ? undefined : chosen.id)
        }
        renderFooter={props.renderSubTrayFooter}
        renderHeader={props.renderSubTrayHeader}
        renderHeaderBeforeDescription={props.renderSubTrayHeaderBeforeDescription}
        cardContainerStyle={props.subTrayCardsContainerStyle}
        toggleModal={close}
        {...props.subTrayGroupStyles}
      />
    );
  }

  const buttons = buttonsOf(props.data);
  // Gaps are kept rather than filtered out, because the index here is what toggleModal receives
  // and what activeSubTray is compared with.
  const trayItems = buttons.map((button, position): TrayItem | undefined => {
    if (!button) return undefined;
    // The tab's badge is the sum over its cards: counts of 2 and 3 give 5, and a title without
    // counts gives 0.
    const counts = Object.values(props.notificationsCount?.[button.title] ?? {});
    return {
      title: button.title,
      subTrayTitle: button.subTray.subTrayTitle,
      subTrayID: button.subTrayID,
      icon: findPicture(images, iconOf(button)),
      notification: counts.reduce((sum, count) => sum + count, 0),
      onPress: () => props.onPressTrayItem?.(button, () => toggleModal(position), close),
      content: renderContent(button),
    };
  });
  // activeSubTray is -1 while nothing is open, which finds no button, so the tray is told neither
  // to expand nor to collapse.
  const open = buttons[activeSubTray]?.subTray;

  return (
    <Tray
      {...props}
      trayItems={trayItems}
      activeSubTray={activeSubTray}
      toggleModal={close}
      shouldTrayExpand={isExpandable(open)}
      shouldTrayCollapse={!!open && !isExpandable(open)}
      expandedTrayHeight={props.expandedTrayHeight ?? EXPANDED_TRAY_HEIGHT}
      normalTrayHeight={props.normalTrayHeight ?? defaultNormalTrayHeight}
      lottieViewHeight={props.trayHeight}
      animationManager={animationManager}
      tabStyles={props.trayTabStyles}
      onPressPimo={() => (props.onPressPimo ? props.onPressPimo(showModal) : showModal?.())}
      {...props.setNormalTrayHeightBasedOnActiveSubTray?.(trayItems[activeSubTray])}
    />
  );
}
