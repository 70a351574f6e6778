/*
 * Sample screens that show SnappingDashboard in its various states, with invented content. Host
 * does the work for them: it starts with the checks in progress, lets them settle on found after a
 * moment, and feeds the result through EIOConfig and dashboardConfig. The banner hands its type
 * back through onChange, and Host passes it on to the background. The samples differ in the props
 * they give Host, which spreads cards and the remaining props last so that they win over its
 * defaults.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { KRBackground } from '@/packages/foundation/components/KRBackground/KRBackground';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { COMPONENT_NAMES } from '../cards/componentNames';
import type { MainCardRecord } from '../cards/dashboardData';
import type { DiscoverChildProps } from '../discover/DiscoverCard';
import type { DiscoverItem } from '../discover/discoverItem';
import type { EIOItem, EIOType } from '../everythingIsOk/status';
import {
  SnappingDashboard,
  type DashboardConfig,
  type DashboardFeatureProps,
} from './DashboardFeature';

/**
 * The checks and the discover items name these keys as their icon, so a renamed key has to change
 * there too.
 */
const lightImages = {
  store: require('@/assets/images/Dashboard/icStore.png'),
  settings: require('@/assets/images/Dashboard/icSettings.png'),
  network: require('@/assets/images/Dashboard/icNetworkSignal.png'),
  abroad: require('@/assets/images/Dashboard/icInternetGlobeCountry.png'),
  tv: require('@/assets/images/Tray/ic_tray_tv.png'),
  rescue: require('@/assets/images/Dashboard/icEmergencyApp.png'),
};
/**
 * The spread comes first, so that tv and rescue keep the light pictures while the other four are
 * replaced.
 */
const darkImages = {
  ...lightImages,
  store: require('@/assets/images/Dashboard/icStoreWhite.png'),
  settings: require('@/assets/images/Dashboard/icSettingsWhite.png'),
  network: require('@/assets/images/Dashboard/icNetworkSignalWhite.png'),
  abroad: require('@/assets/images/Dashboard/icInternetGlobeCountryWhite.png'),
};
const offerPicture = require('@/assets/images/KRTV/KRTV_benefits_1.png');

/**
 * Only the payment check takes the given status. With 1, getItemStatus lifts the settings item
 * from its own 0 to 1, and getStatus makes that the status of the whole; with 2 the same path
 * gives in progress.
 */
const checks = (status: number): EIOItem[] => [
  {
    icon: 'store',
    title: 'everything_is_ok_billing_title',
    status: 0,
    subItems: [{ title: 'everything_is_ok_last_bill_paid_title', status: 0 }],
  },
  {
    icon: 'settings',
    title: 'everything_is_ok_account_title',
    status: 0,
    subItems: [
      { title: 'everything_is_ok_address_up_to_date_title', status: 0 },
      {
        title: 'everything_is_ok_payment_details_title',
        description: 'everything_is_ok_payment_details_description',
        actionTitle: 'everything_is_ok_payment_details_action_title',
        actionClass: 'paymentDetails',
        status,
      },
    ],
  },
  {
    icon: 'network',
    title: 'everything_is_ok_my_phone_title',
    status: 0,
    subItems: [{ title: 'everything_is_ok_data_remaining_title', status: 0 }],
  },
];

const dashboardItems: MainCardRecord[] = [
  { name: COMPONENT_NAMES.MAIN, extraInfo: { title: 'Data', value: '4,2 GB z 10 GB' } },
  { name: COMPONENT_NAMES.SECONDARY, extraInfo: { title: 'Vyúčtování', value: '649 Kč' } },
  { name: COMPONENT_NAMES.THIRD, extraInfo: { title: 'Zprávy' } },
  { name: COMPONENT_NAMES.FORTH, extraInfo: { title: 'Odměny' } },
];

const link = (title: string, icon: string) => ({
  name: icon,
  componentId: 'Link',
  extraInfo: { title, icon },
});
const app = (title: string, icon: string) => ({
  extraInfo: { title, icon, appSchema: `${icon}://`, appId: '1', packageInfo: `cz.korimo.${icon}` },
});

const discoveryItems: DiscoverItem[] = [
  { type: 'discover_fixed_component', name: 'tv', componentId: 'Offer' },
  {
    type: 'group',
    name: 'Základy',
    moreText: 'quick_links_show_more',
    lessText: 'quick_links_show_less',
    subItems: [
      link('Prodejny', 'store'),
      link('Nastavení', 'settings'),
      link('Pokrytí', 'network'),
      link('Cesty', 'abroad'),
    ],
  },
  {
    type: 'apps',
    name: 'Další aplikace',
    subItems: [app('Korimo TV', 'tv'), app('Záchranka', 'rescue')],
  },
  { type: 'generic', name: 'more', componentId: 'Offer' },
];

const Figure = ({ extraInfo }: { extraInfo: { title: string; value?: string } }) => (
  <View style={styles.figure}>
    <KRText style={styles.title}>{extraInfo.title}</KRText>
    {!!extraInfo.value && <KRText style={styles.value}>{extraInfo.value}</KRText>}
  </View>
);

/** Says whether the dashboard counts it as seen. */
function Offer({ ref }: DiscoverChildProps) {
  const [isSeen, setSeen] = useState(false);
  // The handle is made anew on each render, which changes nothing for its caller: both methods
  // only call a state setter, and that stays the same.
  useImperativeHandle(ref, () => ({ init: () => setSeen(true), dispose: () => setSeen(false) }));
  return (
    <>
      <Image source={offerPicture} style={styles.picture} />
      <KRText style={[styles.title, styles.caption]}>
        {isSeen ? 'Korimo TV: init' : 'Korimo TV'}
      </KRText>
    </>
  );
}

/**
 * Every card name leads to Figure, so the cards differ only in their extraInfo; the key of Offer
 * matches the componentId in discoveryItems.
 */
const componentList = {
  ...Object.fromEntries(Object.values(COMPONENT_NAMES).map((name) => [name, Figure])),
  Offer,
};

interface HostProps extends SampleProps, Partial<Omit<DashboardFeatureProps, 'ref'>> {
  /** What the checks find after a moment. */
  found?: number;
  /**
   * Replaces whole keys of Host's dashboardConfig; a dashboardData given here is not merged with
   * the default one.
   */
  cards?: DashboardConfig;
}

function Host({ report, found = 0, cards, ...feature }: HostProps) {
  // In progress at first, which getType pairs with the secondary look set below.
  const [status, setStatus] = useState(2);
  const [type, setType] = useState<EIOType>('secondary');
  useEffect(() => {
    const timer = setTimeout(() => setStatus(found), 1500);
    return () => clearTimeout(timer);
  }, [found]);

  // onRefresh has to resolve to something truthy, as DashboardFeature moves the time of the last
  // update only then. KRBackground and the banner share one type from state, so both change their
  // look together.
  return (
    <KRBackground type={type}>
      <SnappingDashboard
        images={useTheme().isDark ? darkImages : lightImages}
        onRefresh={() => new Promise((resolve) => setTimeout(() => resolve(true), 800))}
        onDashboardFailedTryAgainPress={report('onDashboardFailedTryAgainPress')}
        EIOConfig={{
          type,
          userName: 'Jana',
          EIOData: checks(status),
          onChange: setType,
          // Plays a solved problem: the status of 0 goes through checks and turns the payment
          // check fine, whatever found was.
          onEIOActionPress(actionClass) {
            report('onEIOActionPress')(actionClass);
            setStatus(0);
          },
        }}
        dashboardConfig={{
          componentList,
          dashboardData: [
            { dashboardItems },
            {
              componentName: 'DashboardDiscovery',
              title: 'dashboard_discovery_label',
              discoveryItems,
            },
          ],
          isCurrentScreen: true,
          handleOnPressCard: (name) => report('handleOnPressCard')(name),
          handleOnPressDiscoverItem: report('handleOnPressDiscoverItem'),
          ...cards,
        }}
        {...feature}
      />
    </KRBackground>
  );
}

/**
 * Marks the function itself and returns it, so the sample stays an ordinary component with one
 * extra property.
 */
const screen = (sample: Sample): Sample => Object.assign(sample, { fillsScreen: true });

export const WithAnIssue = screen((props) => <Host {...props} found={1} />);

export const AllFine = screen((props) => <Host {...props} />);

/**
 * With 2 the timer sets the status it already has, so the banner stays in progress while the cards
 * load.
 */
export const Loading = screen((props) => <Host {...props} found={2} cards={{ isLoading: true }} />);

export const CardsFailed = screen(({ report }) => {
  const error = {
    errorText: 'dashboard_item_error_small_message',
    errorHandler: report('errorHandler'),
  };
  // Each card is copied with the error added, so the shared dashboardItems stay unchanged for the
  // other samples.
  const failed = dashboardItems.map((card) => ({ ...card, error }));
  const discovery = {
    componentName: 'DashboardDiscovery',
    title: 'dashboard_discovery_label',
    discoveryItems,
  };
  // discovery is repeated because this dashboardData takes the place of Host's, and without it the
  // section would be gone.
  return (
    <Host
      report={report}
      cards={{
        dashboardData: [{ dashboardItems: failed }, discovery],
        discoverLoadingError: error,
      }}
    />
  );
});

export const DiscoverFailed = screen(({ report }) => (
  <Host report={report} cards={{ discoverFullErrorProps: { onPress: report('onPress') } }} />
));

/**
 * A press on retry is only reported; nothing here clears the flag, so the failure stays on show.
 */
export const DashboardFailed = screen((props) => <Host {...props} isDashboardFailed />);

export const ConnectionLost = screen((props) => <Host {...props} isFullError />);

const styles = StyleSheet.create({
  figure: { flex: 1, padding: 16, justifyContent: 'space-between' },
  title: { ...Fonts.type.bold, fontSize: 18 },
  value: { fontSize: 28 },
  picture: { width: '100%', minHeight: 160, flexGrow: 1, height: 160 },
  caption: { margin: 16 },
});
