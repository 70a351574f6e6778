/*
 * Shows one product by its service number, choosing between a loading view, an error view, an
 * empty view and the product with its tabs. The query info passes through useProduct, which marks
 * the reloads started here; its wrapped reload serves the refresh button, the retry and a change
 * of language. The mark goes down to the tabs apart from the info, so that they can tell such a
 * reload from a background read.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoredLanguage } from '@/core/store/selectors/appLanguage';
import { Fonts } from '@/core/theme';
import { EmptyView } from '@/core/ui/QueryView/stateViews';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { useProductAndServices } from '../data/useProductAndServices';
import { ProductAssetMainView } from './ProductAssetMainView';
import { ProductErrorView, ProductLoadingView } from './productStateViews';

interface ProductDetailProps {
  serviceNumber?: string;
  activeTab?: number | string;
  screenTitle?: string;
  /** Opened from the users of a business account: going back leads there, closing leads home. */
  fromUsersAndGroups?: boolean;
}

function useOnLanguageChange(action: () => void) {
  const language = useAppSelector(selectStoredLanguage);
  // Starts with the current language, so mounting causes no reload; only a later, different value
  // does.
  const seen = useRef(language);
  // Lets the effect call the newest action without listing it as a dependency, which would run the
  // effect whenever the function is created anew.
  const act = useEffectEvent(action);
  useEffect(() => {
    if (seen.current === language) return;
    seen.current = language;
    act();
  }, [language]);
}

/** Only a reload that the user has caused is shown; what the app reads by itself comes unnoticed. */
function useProduct(serviceNumber: string) {
  const info = useProductAndServices(serviceNumber);
  const [isReloading, setIsReloading] = useState(false);
  // Set during rendering, so the loading view ends as soon as the fetch is seen to be over,
  // without waiting for an effect.
  if (isReloading && !info.isFetching) setIsReloading(false);

  function onReloadData() {
    info.onReloadData();
    // Relies on isFetching being true by the next render; otherwise the mark would be cleared at
    // once.
    setIsReloading(true);
  }
  return { ...info, onReloadData, isReloading };
}

export function ProductDetail({
  serviceNumber = '',
  activeTab,
  screenTitle = 'my_service',
  fromUsersAndGroups = false,
}: ProductDetailProps) {
  const { isReloading, ...info } = useProduct(serviceNumber);
  const { setTrayVisable } = useScreenProps();
  useOnLanguageChange(info.onReloadData);

  function close() {
    if (fromUsersAndGroups) navigationAdapter.navigate('Dashboard');
    else navigationAdapter.pop();
    setTrayVisable?.(true);
  }

  function content() {
    // A retry after an error has both flags set, so it shows loading instead of the old error.
    if (info.isLoading || (info.isError && info.isFetching)) return <ProductLoadingView />;
    if (info.isError) return <ProductErrorView onReloadData={info.onReloadData} />;
    // Without data but still fetching, the tabs component is rendered and shows its own loading
    // view.
    if (!info.productConsumptionData && !info.isFetching) {
      return <EmptyView title="product_detail_no_product" />;
    }
    return (
      <ProductAssetMainView
        // The open screen can be asked for again with another product.
        key={serviceNumber}
        productAssetInfo={info}
        firstTab={activeTab ? parseInt(String(activeTab), 10) : 0}
        isReloading={isReloading}
      />
    );
  }

  return (
    <AppScreenContainer
      title={screenTitle}
      titleStyle={styles.title}
      showClose
      onClose={close}
      showBack={fromUsersAndGroups}
      onBack={() => navigationAdapter.goBack()}
      clearStatusBarEntries={false}
      withBottomBar
      closeButtonTestID="Products_And_Services_Screen_Close_Button"
      backButtonTestID="Products_And_Services_Screen_Back_Button"
      titleTextHeaderAccessibilityLabel="Products_And_Services_Screen_Header"
    >
      {content()}
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: Fonts.size.biggerText },
});
