/*
 * Puts an optional banner above a tab and tells the tab whether it shows. Dismissal is state of
 * this component, so it lasts as long as the component stays mounted, even if withPageBanner goes
 * off and on again.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { KRBanner, type KRBannerProps } from '@/packages/foundation/components/KRBanner/KRBanner';

interface BusinessOverviewTabProps<Props> {
  TabComponent: ComponentType<Props>;
  withPageBanner?: boolean;
  pageBannerProps?: KRBannerProps;
}

/** A tab under its page banner. All further properties are the tab's. */
export function BusinessOverviewTab<Props extends object>({
  TabComponent,
  withPageBanner,
  pageBannerProps,
  ...tabProps
}: BusinessOverviewTabProps<Props> & NoInfer<Props>) {
  const [isDismissed, setDismissed] = useState(false);
  const banner = withPageBanner && !isDismissed ? pageBannerProps : undefined;
  // tabProps come last, so an isPageBannerVisible given by the owner replaces the computed one.
  const props = { isPageBannerVisible: !!banner, ...tabProps } as Props;
  return (
    <>
      {banner && (
        <KRBanner
          containerViewStyle={styles.banner}
          {...banner}
          setIsPageBannerVisible={(isVisible) => {
            // Hides the banner here first, then tells its owner.
            setDismissed(!isVisible);
            banner.setIsPageBannerVisible?.(isVisible);
          }}
        />
      )}
      <TabComponent {...props} />
    </>
  );
}

const styles = StyleSheet.create({ banner: { marginTop: 16, marginHorizontal: 16 } });
