/*
 * Shows the licences tab in one of its forms: a placeholder while the products load, a reason with
 * a button to the offer, or the list of licences. The products query drives loading and failure
 * through `QueryView`, and the availability hook supplies the reason and the way to the
 * marketplace. The list itself is sample data.
 */
import { StyleSheet, View } from 'react-native';

import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Metrics } from '@/core/theme';
import { BasicModalView } from '@/core/ui/BasicModalView/BasicModalView';
import { QueryView } from '@/core/ui/QueryView';
import { Licences } from '@/packages/business/licences/Licences';
import {
  useMarketplaceAvailabilityConfig,
  type MarketplaceAvailabilityCase,
} from '../marketplace/availability';
import { useBusinessServices } from '../shared/useBusinessServices';
import { licencesDataPropsMock } from './sampleLicences';

interface LicencesEmptyStateProps {
  translationKey: MarketplaceAvailabilityCase;
  iconName: string;
  onButtonPress: () => void;
}

/**
 * The key selects both texts: `inactive_for_ca` gives
 * `marketplace_availability.inactive_for_ca.header` and its `.description`. The icon and the press
 * handler pass through unchanged.
 */
const LicencesEmptyState = ({ translationKey, ...view }: LicencesEmptyStateProps) => (
  <View style={styles.empty}>
    <BasicModalView
      id="business_overview_licences_empty_state"
      header={`marketplace_availability.${translationKey}.header`}
      description={`marketplace_availability.${translationKey}.description`}
      buttonTitle="marketplace_availability.show_offer"
      {...view}
    />
  </View>
);

/** The licences of a company that has the marketplace; anybody else is told why there are none. */
export function BusinessOverviewLicencesScreen() {
  const { setTrayVisable } = useScreenProps();
  const { availabilityConfig: reason, navigateToMarketplace } =
    useMarketplaceAvailabilityConfig(setTrayVisable);
  // Whether the company has the marketplace is known only from its products.
  const services = useBusinessServices();

  // The reason is undefined for those who may enter, but also for a customer account whose
  // products are not known yet. It is therefore read only inside `QueryView`; outside, such an
  // account would see licences too early.
  return (
    <QueryView query={services} loading={<Licences isLoading />}>
      {() =>
        reason ? (
          <LicencesEmptyState {...reason} onButtonPress={navigateToMarketplace} />
        ) : (
          <Licences applications={licencesDataPropsMock} />
        )
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({ empty: { paddingHorizontal: Metrics.doubleBaseMargin } });
