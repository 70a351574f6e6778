/*
 * Shows two lists of offers behind tabs, tariffs and television, beginning with television. The
 * table of tabs drives everything: a position in it is the index a pressed tab hands back, and
 * that index picks the list to mount. Only the chosen list is rendered, so the other runs no query
 * hook until its tab is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Metrics, useTheme } from '@/core/theme';
import { TabItem } from '@/packages/foundation/components/TabItem/TabItem';
import { cardShadow, SIDE } from '@/packages/homepage/layout';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { KRTVOffersList, TariffOffersList } from './offerLists';

/**
 * The values serve only as React keys; what the user reads comes from each tab's label.
 */
enum TabsName {
  MOBILE_TARIFF = 'Mobile tariff',
  KRTV_TARVO = 'Korimo TV',
}

const tabs = [
  { name: TabsName.MOBILE_TARIFF, label: 'services_label_name_tariff', Offers: TariffOffersList },
  { name: TabsName.KRTV_TARVO, label: 'services_label_name_KRTV', Offers: KRTVOffersList },
];
/**
 * A position in the table above, so reordering the tabs means changing this as well.
 */
const TV_TAB = 1;

/** What can be bought, for someone who has nothing yet. */
export default function NoSubscriptionTabs() {
  const { cardBackgroundColor, textColor } = useTheme().colors;
  const [activeTab, setActiveTab] = useState(TV_TAB);
  // Each tab has its own component type, so switching unmounts the previous list. An index outside
  // the table gives undefined, and then nothing is drawn below the tabs.
  const Offers = tabs[activeTab]?.Offers;
  return (
    <View>
      <SectionTitle i18nKey="no_Service_Subscription_Title" />
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ name, label }, index) => (
          <TabItem
            key={name}
            tab={{ index, tab_key: label, testID: label }}
            activeTab={activeTab}
            handleOnPress={setActiveTab}
            tabStyle={[
              styles.pill,
              { backgroundColor: index === activeTab ? Colors.turquoise : cardBackgroundColor },
            ]}
            activeTextStyle={styles.activeText}
            inActiveTextStyle={{ color: textColor }}
            allowFontScaling
          />
        ))}
      </View>
      {Offers && <Offers />}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Metrics.QMA12.separator,
    marginHorizontal: SIDE,
    marginBottom: 12,
  },
  pill: {
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    justifyContent: 'center',
    ...cardShadow,
  },
  activeText: { ...Fonts.type.bold, color: Colors.white },
});
