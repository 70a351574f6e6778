/*
 * Gathers the user, products, outage state and window size, and turns them into one configuration
 * object that is handed to the tray through the screen props. The tray reports back through
 * callbacks in that object: toggleModal sets isSubTrayOpen, and a press on the account button may
 * call loadAccountItems. Either change of state renders this component again, which builds and
 * hands over a fresh configuration. Two animated values owned by the parent move the tray, one for
 * the slide after the splash and one for the growing header.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { selectUserInfoData } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectISReadOnlyOutage } from '@/core/store/selectors/systemOutage';
import { selectTrayIsExpandedTrayEnabled } from '@/core/store/selectors/tray';
import { Metrics, useThemeImages } from '@/core/theme';
import { useDetailParams } from '@/graphql/model/detailParams';
import { getProductsDetailsDataSelector } from '@/graphql/model/productDetails';
import { MIN_HEADER_SIZE } from '@/packages/dashboard/everythingIsOk/status';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { useBackAction } from '@/packages/foundation/hooks/useBackAction';
import type { TrayHandle } from '@/packages/tray/host/TrayHoc';
import type { TrayConfiguration } from '@/packages/tray/host/withTray';
import { TRAY_TYPES } from '@/packages/tray/types';
import { getTrayData, TrayButtonId, TrayButtonsConfig, type TrayProduct } from './getTrayData';
import {
  createPressTrayItemHandler,
  getPressSubTrayItemsHandler,
  TRAY_MODAL_HEIGH,
  trayAccountsItems,
} from './trayHandlers';

/**
 * Below this width the cards become narrower; below the height that follows, the cards get a
 * smaller top margin.
 */
const SMALL_PHONE_WIDTH = 350;
const SMALL_PHONE_HEIGHT = 700;

/**
 * Anything but an array from the selector becomes undefined, for which getTrayData puts in an
 * empty list. Without a service id the selector is asked with an empty string.
 */
function useTrayData() {
  const [serviceId] = useDetailParams();
  const details = useAppSelector(getProductsDetailsDataSelector(serviceId ?? ''));
  return { productsDetails: Array.isArray(details) ? (details as TrayProduct[]) : undefined };
}

/**
 * Starts again each time the screen gains focus. Once the offset has reached 0, a further run
 * moves nothing.
 */
function useSlideIn(offset: Animated.Value) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    Animated.timing(offset, {
      toValue: 0,
      duration: 400,
      easing: Easing.bezier(0.42, 0, 0.1, 1),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isFocused, offset]);
}

const TrayLogoutButton = ({ onPress }: { onPress: () => void }) => (
  <KRButton
    type="quaternary"
    title="logout_title"
    testKey="logout"
    onPress={onPress}
    style={styles.logout}
  />
);

interface TrayControllerProps {
  /**
   * The parent holds the log-out dialog's visibility; this component only asks for it to be shown.
   */
  setIsLogoutModalVisible: (isVisible: boolean) => void;
  /** The size of the dashboard's header, which pushes the tray down as it grows. */
  EIOAnimationValue: Animated.Value;
  /** How far below its place the tray is, after the splash. */
  trayAnimation: Animated.Value;
}

/** Fills the tray with the dashboard's buttons and keeps it current. It draws nothing. */
export const TrayController = memo(function TrayController({
  setIsLogoutModalVisible,
  EIOAnimationValue,
  trayAnimation,
}: TrayControllerProps) {
  const { setTrayConfig, setTrayHeight, setTrayType, setTrayVisable } = useScreenProps();
  const { animateSplash } = useRouteParams('Dashboard');
  const { width, height } = useWindowDimensions();
  const { openModal } = useModalOpener();
  const images = useThemeImages();
  const user = useAppSelector(selectUserInfoData);
  const isReadOnly = useAppSelector(selectISReadOnlyOutage);
  const isExpandedTrayEnabled = useAppSelector(selectTrayIsExpandedTrayEnabled);
  const { productsDetails } = useTrayData();
  // Mirrors the tray's own opening and closing: the configuration passes this value as
  // isModalVisible and its setter as toggleModal.
  const [isSubTrayOpen, setIsSubTrayOpen] = useState(false);
  // Stays true once set, so the account cards are filled in at the first press and kept while this
  // component is mounted.
  const [areAccountItemsLoaded, setAreAccountItemsLoaded] = useState(false);
  const tray = useRef<TrayHandle>(null);
  // The ref is read when this is called, not at render, because it is empty until the tray has
  // filled it; a call before that does nothing. useCallback keeps the function the same from one
  // render to the next.
  const closeSubTray = useCallback(() => tray.current?.toggleModal(), []);

  useBackAction(isSubTrayOpen, closeSubTray);
  // The value is animated even when animateSplash is not set; configure then leaves it out of the
  // transform, and the tray stands in its place at once.
  useSlideIn(trayAnimation);
  // Declared ahead of the effect that hands over the configuration, so on mounting the type and
  // the visibility are set first.
  useLayoutEffect(() => {
    setTrayType?.(TRAY_TYPES.MAIN);
    setTrayVisable?.(true);
  }, [setTrayType, setTrayVisable]);

  // Nothing is fetched: the cards are a constant list, and setting the flag makes the next
  // configuration include them. The height is set here too, because the press handler skips it for
  // the account button when the expanded tray is enabled.
  function loadAccountItems() {
    setAreAccountItemsLoaded(true);
    setTrayHeight?.(TRAY_MODAL_HEIGH);
  }
  // During a read-only outage the card details give way to the outage screen.
  function showCardDetails() {
    if (isReadOnly) navigationAdapter.navigate('OutageScreen');
    else openModal(ModalEnum.CARD_DETAILS);
  }
  function askToLogOut() {
    setIsLogoutModalVisible(true);
    closeSubTray();
  }

  // Reads the state of the current render, so its result is valid for that render only. Handlers
  // made here keep the values they were made with.
  function configure(): TrayConfiguration {
    // With a window 800 high, a header at MIN_HEADER_SIZE moves the tray by 0 and one of 800 moves
    // it by 200, in proportion between them. Math.max keeps the input range from descending, which
    // interpolate would reject on a very low window.
    const pushedDown = EIOAnimationValue.interpolate({
      inputRange: [MIN_HEADER_SIZE, Math.max(height, MIN_HEADER_SIZE)],
      outputRange: [0, 200],
    });
    // On wider phones this is false, which React Native ignores as a style.
    const containerViewStyle = width < SMALL_PHONE_WIDTH && styles.narrowCard;
    const cards = trayAccountsItems.map((card) => ({ ...card, containerViewStyle }));
    const items = areAccountItemsLoaded ? cards : [];
    return {
      data: getTrayData({ subtrayAccountJson: { items, isLoading: false }, productsDetails }),
      images,
      getTrayRef: tray,
      isModalVisible: isSubTrayOpen,
      toggleModal: setIsSubTrayOpen,
      normalTrayHeight: TRAY_MODAL_HEIGH,
      trayAnimationStyles: {
        transform: [{ translateY: animateSplash ? trayAnimation : 0 }, { translateY: pushedDown }],
      },
      onPressTrayItem: createPressTrayItemHandler({
        isExpandedTrayEnabled,
        isSubTrayOpen,
        areAccountItemsLoaded,
        loadAccountItems,
        setTrayHeight,
      }),
      onPressSubTrayItems: getPressSubTrayItemsHandler(showCardDetails),
      trayPlaceHolders: {
        logout_subtitle: [user?.given_name || user?.name || ''],
        tray_messages_new_unread: [],
        subTrayErrorMessage: 'tray_accounts_section_title',
      },
      notificationsCount: { tray_accounts_section_title: { tray_messages_section_title: 0 } },
      isLoadingError: false,
      errorConfig: {
        data: {
          warningImage: 'ic_warning_mid',
          errorMessage: 'sub_tray_error_title',
          tryAgainMessage: 'sub_tray_error_try_again_button',
          tryAgainImage: 'ic_RefreshRed',
        },
        // A retry for any sub-tray other than the account one does nothing.
        onTryAgainPress: ({ subTrayID }) =>
          subTrayID === TrayButtonId.Account && loadAccountItems(),
      },
      subTrayCardsContainerStyle: {
        marginTop: height < SMALL_PHONE_HEIGHT ? Metrics.smallMargin : Metrics.baseMargin,
      },
      subTrayImageProps: { size: 80, resizeMode: 'contain', style: styles.picture },
      // The footer is asked for by sub-tray title, so the log-out button appears under the account
      // cards and not under the products.
      renderSubTrayFooter: ({ subTrayTitle }) =>
        subTrayTitle === TrayButtonsConfig.account.subTray.subTrayTitle && (
          <TrayLogoutButton onPress={askToLogOut} />
        ),
    };
  }
  // A new configuration draws only the tray again, so each drawing of this can hand one over.
  useLayoutEffect(() => {
    // There is no dependency list on purpose: the handlers hold this render's state, and a skipped
    // run would leave the tray with an outdated isSubTrayOpen or areAccountItemsLoaded.
    setTrayConfig?.(TRAY_TYPES.MAIN, configure());
  });

  return null;
});

const styles = StyleSheet.create({
  // Two of the usual width would fill the row, and nothing would tell of a third.
  narrowCard: { width: 124 },
  picture: { marginTop: -40 },
  logout: { marginHorizontal: Metrics.QMA12.horizontalMargin, marginTop: Metrics.section },
});
