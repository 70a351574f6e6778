/*
 * Draws the add-ons tab: an optional recommendation, the buy button, a heading with an optional
 * link, and the lists. One piece of state, the display type, chooses between the customer's own
 * add-ons and the requests, and with it the heading, link, loading flag, error and list component.
 * The host supplies all data and gets presses, retries and display changes through callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { ADDONS_MY_PROFILE_DISPLAY_TYPES } from '../constants';
import { getThemeImages } from '../images';
import { TabError, type HostError, type LoadState } from '../shared/TabError';
import { TitleWithRightLabeledIcon } from '../shared/TitleWithRightLabeledIcon';
import { sharedStyles, spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import type { AddOn, AddOnsDisplayType } from './addOnRecords';
import { AddOnsCard } from './AddOnsCard';
import { AddOnsList } from './AddOnsList';
import { AddOnsLoading } from './AddOnsLoading';

/** The texts are catalogue keys. `isLoading` and `error` tell of the customer's own add-ons. */
export interface AddOnsProps extends Omit<LoadState, 'onTryAgainPress'> {
  /** With null each display type has a heading of its own. */
  title?: string | null;
  titlePlaceHolders?: string[];
  recommendation?: AddOn | null;
  activeAddOns?: AddOn[];
  expiredAddOns?: AddOn[];
  requestedAddOns?: AddOn[];
  isRequestedAddOnsLoading?: boolean;
  requestedAddOnsError?: HostError | null;
  /**
   * Gets the display type on screen at the press, so the host knows which of the two loads to
   * repeat.
   */
  onTryAgainPress?: (displayType: AddOnsDisplayType) => void;
  primaryButtonTitle?: string;
  onBuyAddOnsPress?: () => void;
  onRecommendedAddOnsPress?: (addOn: AddOn) => void;
  onActiveAddOnsPress?: (addOn: AddOn) => void;
  onExpiredAddOnsPress?: (addOn: AddOn) => void;
  onRequestedAddOnsPress?: (addOn: AddOn) => void;
  /** Offers the link between the add-ons and the requests. */
  withDisplayChange?: boolean;
  /**
   * Called on a press of the link only, with the type switched to; the first display is not
   * reported.
   */
  onDisplayTypeChange?: (displayType: AddOnsDisplayType) => void;
  emptyAddOnsTitle?: string;
  emptyAddOnsTitlePlaceHolders?: string[];
  emptyActiveAddOnsTitle?: string;
  emptyActiveAddOnsTitlePlaceHolders?: string[];
  emptyRequestedAddOnsPlaceHolders?: string[];
  withUsers?: boolean;
  images?: object;
  withTray?: boolean;
  isCurrencyFirst?: boolean;
}

const { MY_ADDONS, REQUESTS } = ADDONS_MY_PROFILE_DISPLAY_TYPES;

/**
 * Each entry has the heading of its own list, but its link text leads to the other one. With
 * MY_ADDONS shown the link offers the requests, and other names the type a press switches to.
 */
const displays = {
  [MY_ADDONS]: {
    heading: 'soho_addons_table_title',
    link: 'soho_my_profile_addons_view_requests_label',
    icon: 'ic_folder_red',
    other: REQUESTS,
  },
  [REQUESTS]: {
    heading: 'soho_my_profile_addons_requested_addons_title',
    link: 'soho_my_profile_addons_my_addons_label',
    icon: 'ic_bullet_list',
    other: MY_ADDONS,
  },
} as const;

/**
 * The look handed to the recommendation and to the lists. The default of withUsers is set here, so
 * code that reads the prop directly would miss it; the loading view takes it from here as well.
 */
const cardLook = ({ images, withUsers = true, isCurrencyFirst }: AddOnsProps) => ({
  images,
  withUsers,
  isCurrencyFirst,
});

const EmptyText = (props: Omit<KRTextProps, 'style'>) => (
  <KRText {...props} style={[sharedStyles(useTheme()).text, styles.empty]} />
);

/**
 * Missing and empty lists count the same. With neither list filled, one text stands for both; with
 * 0 active and 2 expired add-ons, the text about active ones stands above the expired list; with 2
 * active and 0 expired, only the active list shows.
 */
function OwnAddOns({ activeAddOns, expiredAddOns, ...props }: AddOnsProps) {
  if (!activeAddOns?.length && !expiredAddOns?.length)
    return (
      <EmptyText
        i18nKey={props.emptyAddOnsTitle}
        placeHolders={props.emptyAddOnsTitlePlaceHolders}
      />
    );
  return (
    <>
      {activeAddOns?.length ? (
        <AddOnsList
          {...cardLook(props)}
          title="soho_addons_table_active_addons"
          data={activeAddOns}
          onAddOnPress={props.onActiveAddOnsPress}
        />
      ) : (
        <EmptyText
          i18nKey={props.emptyActiveAddOnsTitle}
          placeHolders={props.emptyActiveAddOnsTitlePlaceHolders}
          testID={SohoTestKeys.AddOnsActiveAddonsEmptyText}
        />
      )}
      {!!expiredAddOns?.length && (
        <AddOnsList
          {...cardLook(props)}
          title="soho_addons_table_expired_addons"
          data={expiredAddOns}
          isExpired
          onAddOnPress={props.onExpiredAddOnsPress}
          containerStyle={styles.expired}
        />
      )}
    </>
  );
}

const RequestedAddOns = ({ requestedAddOns, ...props }: AddOnsProps) =>
  requestedAddOns?.length ? (
    <AddOnsList
      {...cardLook(props)}
      title="soho_addons_table_pending_addons"
      data={requestedAddOns}
      onAddOnPress={props.onRequestedAddOnsPress}
    />
  ) : (
    <EmptyText
      i18nKey="soho_my_profile_requested_addon_empty_text"
      placeHolders={props.emptyRequestedAddOnsPlaceHolders}
      testID={SohoTestKeys.MyProfileRequestedAddOnsEmptyText}
    />
  );

/** The customer's add-ons, or the requests for them, under a recommendation and the way to the shop. */
export function AddOns({
  title = 'soho_addons_table_title',
  primaryButtonTitle = 'soho_addons_buy_addons_button_title',
  withDisplayChange = false,
  recommendation,
  ...props
}: AddOnsProps) {
  const pictures = getThemeImages(useTheme().name);
  // Kept here and not in the host, so each mount begins with the customer's own add-ons.
  const [displayType, setDisplayType] = useState<AddOnsDisplayType>(MY_ADDONS);
  const { heading, link, icon, other } = displays[displayType];
  // Picks the loading flag, the error and the list component as one set, so a failed load of the
  // requests does not hide the own add-ons. Lists needs its capital letter, because JSX reads
  // lower-case tags as built-in elements.
  const [isLoading, error, Lists] =
    displayType === MY_ADDONS
      ? ([props.isLoading, props.error, OwnAddOns] as const)
      : ([props.isRequestedAddOnsLoading, props.requestedAddOnsError, RequestedAddOns] as const);
  const column = [styles.column, { paddingBottom: spaceBelow(props.withTray) }];

  // Loading comes before the error and replaces the whole tab, including the recommendation, the
  // buy button and the display link. The display type survives, as AddOns itself stays mounted.
  if (isLoading) {
    return (
      <AddOnsLoading
        displayType={displayType}
        withUsers={cardLook(props).withUsers}
        withDisplayChange={withDisplayChange}
        style={column}
        testID={SohoTestKeys.AddOnsLoading}
      />
    );
  }
  // An empty recommendation object counts as none. A null title skips the default, which covers
  // only undefined, and falls back to heading. An error takes the place of the lists alone, so the
  // buy button and the display link stay in reach.
  return (
    <View style={column} testID={SohoTestKeys.AddOnsDataView}>
      {recommendation && Object.keys(recommendation).length > 0 && (
        <AddOnsCard
          {...cardLook(props)}
          item={recommendation}
          isRecommended
          leftIconSize={42}
          onPress={() => props.onRecommendedAddOnsPress?.(recommendation)}
        />
      )}
      <KRButton title={primaryButtonTitle} onPress={() => props.onBuyAddOnsPress?.()} />
      <TitleWithRightLabeledIcon
        title={title ?? heading}
        titlePlaceHolders={props.titlePlaceHolders}
        withRightButton={withDisplayChange}
        buttonText={link}
        icon={pictures[icon]}
        onButtonPress={() => {
          setDisplayType(other);
          props.onDisplayTypeChange?.(other);
        }}
        buttonTestID={SohoTestKeys.AddOnsDisplayChangeBtn}
      />
      {error ? (
        <TabError
          error={error}
          onPress={() => props.onTryAgainPress?.(displayType)}
          testID={SohoTestKeys.AddOnsError}
        />
      ) : (
        <Lists {...props} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingTop: 20, paddingHorizontal: 16 },
  empty: { marginVertical: 32, textAlign: 'center' },
  expired: { marginTop: 8 },
});
