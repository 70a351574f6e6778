/*
 * Builds the privacy settings screen: an optional product chooser above the sections that
 * getPrivacySections selects. The product from useChosenProduct goes down to the consent rows
 * through ProductContext and also decides whether the sections get their product items. The refs
 * and handlers of useScrollTarget tie together the scroll view, its content and the section named
 * by the route. A failure to load the products is shown above the sections and does not replace
 * them.
 */
import { useEffect, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { selectCurrentEntityType, selectIsCustomer } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { FailureView } from '@/core/ui/QueryView';
import { ProductsDropdown } from '@/core/ui/ProductsDropdown/ProductsDropdown';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { scrollViewContentContainer, SettingsSectionView } from '../section/SettingsSectionView';
import { settingsTestIds } from '../testIds';
import { ProductContext } from './consentRows';
import { getPrivacySections } from './privacySettingsConfig';
import { useChosenProduct } from './useChosenProduct';
import { useScrollTarget } from './useScrollTarget';

/**
 * Only the heading is drawn from this, hence the empty items; the dropdown follows as a separate
 * element.
 */
const productChoice = {
  title: 'qma_privacy_settings_dropdown_title',
  description: 'qma_privacy_settings_dropdown_description',
  items: [],
};

interface ContentProps {
  items: ReturnType<typeof getPrivacySections>;
  /** Gets the section that the route asks for. */
  targetRef: Ref<View>;
}

/**
 * Each section gets a View of its own, because the ref for scrolling needs an element to hold on
 * to.
 */
function QMA12PrivacySettingsContent({ items, targetRef }: ContentProps) {
  // A scrollTo given directly wins, and the one in link counts only when the first is undefined.
  // The default reads link, so link must stand before it in the pattern.
  const { link, scrollTo = link?.scrollTo } = useRouteParams('QMA12PrivacySettings');
  return items.map((section) => (
    <View key={section.id} ref={section.id === scrollTo ? targetRef : undefined}>
      <SettingsSectionView setting={section} />
    </View>
  ));
}

/**
 * showTarget is called whenever the size of the content changes, as it can when consents replace
 * their placeholders, while letGo is called on a touch, pointer press or focus inside the content.
 */
export default function QMA12PrivacySettings() {
  const entityType = useAppSelector(selectCurrentEntityType);
  const isCustomer = useAppSelector(selectIsCustomer);
  // The product has three states: undefined means there is none, the empty text means its number
  // is still to come, and anything else is the number. Only undefined removes the product items,
  // so the sections already have them while the number is awaited.
  const { query, items, hasChoice, product, choose } = useChosenProduct();
  const { scrollRef, contentRef, targetRef, showTarget, letGo } = useScrollTarget();

  const isAllowed = useFeatureFlag(UnleashFF.ZEPT_1600_PRIVACY_SETTINGS_2_0);
  // Runs after mounting and again only when the flag changes, which keeps the log free of a line
  // per render.
  useEffect(() => {
    LoggerManager.log('ZEPT_1600_PRIVACY_SETTINGS_2_0 allowed:', isAllowed);
  }, [isAllowed]);

  // The failure view needs both a loading error and an empty list, so products that are already
  // there are not joined by an error. The chooser appears only for a customer who has a choice.
  // The provider encloses all sections, since the rows read the product from it.
  return (
    <AppScreenContainer
      title="qma_privacy_settings_title"
      onClose={useLeaveScreen()}
      closeButtonTestID={settingsTestIds.AppSettingsCloseBtn}
      testID={settingsTestIds.appSettingsKRScreen}
    >
      <ScrollView
        ref={scrollRef}
        onContentSizeChange={showTarget}
        showsVerticalScrollIndicator={false}
        testID={settingsTestIds.AppSettingsScroll}
      >
        <View
          ref={contentRef}
          style={scrollViewContentContainer}
          onTouchStart={letGo}
          onPointerDown={letGo}
          onFocus={letGo}
        >
          <ProductContext.Provider value={product}>
            {query.isLoadingError && items.length === 0 && (
              <FailureView
                title="dashboard_product_selector_error_message"
                onRetry={query.refetch}
              />
            )}
            {isCustomer && hasChoice && (
              <View style={styles.choice} testID="privacy-settings-dropdown-section">
                <SettingsSectionView setting={productChoice} />
                <ProductsDropdown
                  items={items}
                  selectedProduct={product}
                  setSelectedProduct={choose}
                />
              </View>
            )}
            <QMA12PrivacySettingsContent
              items={getPrivacySections(entityType, product !== undefined)}
              targetRef={targetRef}
            />
          </ProductContext.Provider>
        </View>
      </ScrollView>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({ choice: { marginBottom: Metrics.smallMargin } });
