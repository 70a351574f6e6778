import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { Heading } from '../../shared/Heading';
import { useWaysOut } from '../../shared/useWaysOut';
import { MARKETPLACE_URL } from '../availability';
import { formatOfferingPrice, mapProductOfferingToLicence } from '../offerings';
import { OfferingView, useOffering } from '../OfferingView';
import { ProductDetailsCard } from './detailsCards';
import { LICENCE_DETAILS_SHIMMERING_TYPES, LicenceDetailsLoading } from './LicenceDetailsLoading';
import { ProductDetailsMoreInfo } from './ProductDetailsMoreInfo';

const buildMarketplaceWeblink = (id: string) => `${MARKETPLACE_URL}/apps/${encodeURIComponent(id)}`;

/** One application of the marketplace, and the way to buy it on the web. */
export default function LicenceDetailsScreen() {
  const { id = '' } = useRouteParams('LicencesDetailsScreen');
  const { goToDashboard } = useWaysOut();
  const found = useOffering(id).offering;
  const price = found && mapProductOfferingToLicence(found).price;

  const purchase = () =>
    navigationAdapter.navigate('WebViewScreen', {
      url: buildMarketplaceWeblink(id),
      showTrayOnClose: false,
    });
  const showFeatures = () => navigationAdapter.navigate('ProductInfoScreen', { data: { id } });

  return (
    <KRScreen
      title="soho_marketplace_licence_details_title"
      showBack
      onBack={() => navigationAdapter.goBack()}
      onClose={goToDashboard}
      withSubHeader={Boolean(found)}
      subHeaderTitle={found?.name ?? ''}
      subHeaderSubTitle={formatOfferingPrice(price)}
      subHeaderAfterSubTitle={price?.unitOfMeasure}
      subHeaderDescription="soho_marketplace_licence_details_licence_card_product_id"
      subHeaderDescriptionPlaceholders={[id]}
    >
      <ScrollView contentContainerStyle={styles.page} testID="licenceDetails">
        <OfferingView
          id={id}
          loading={
            <LicenceDetailsLoading type={LICENCE_DETAILS_SHIMMERING_TYPES.LICENCE_DETAILS} />
          }
        >
          {(offering) => (
            <>
              <Heading title="soho_marketplace_licence_details_title" style={styles.heading} />
              <ProductDetailsCard
                {...mapProductOfferingToLicence(offering)}
                onPrimaryButtonPress={purchase}
              />
              <Heading
                title="soho_marketplace_licence_details_more_information"
                style={styles.heading}
              />
              <ProductDetailsMoreInfo offering={offering} onMoreInfoButtonPress={showFeatures} />
            </>
          )}
        </OfferingView>
      </ScrollView>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 48 },
  heading: { marginTop: 24, marginBottom: 16 },
});
