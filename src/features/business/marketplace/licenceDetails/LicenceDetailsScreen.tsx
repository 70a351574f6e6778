/*
 * Shows one marketplace offering, chosen by the id in the route. useLicenceDetailsProps looks it
 * up and prepares both the header texts and the two button handlers; OfferingView takes the same
 * lookup result, with a placeholder to show while loading, and passes the offering to the render
 * function that draws the card and the foldable information. Buying happens in a web view, while
 * the longer product information is a screen of its own.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { Heading } from '../../shared/Heading';
import { useWaysOut } from '../../shared/useWaysOut';
import { MARKETPLACE_URL } from '../availability';
import { formatOfferingPrice, mapProductOfferingToLicenceDetails } from '../offerings';
import { OfferingView, useOffering } from '../OfferingView';
import { ProductDetailsCard } from './detailsCards';
import { LICENCE_DETAILS_SHIMMERING_TYPES, LicenceDetailsLoading } from './LicenceDetailsLoading';
import { ProductDetailsMoreInfo } from './ProductDetailsMoreInfo';

/**
 * The id becomes a single path segment, so it is encoded: an id of "a/b" gives "/apps/a%2Fb" and
 * not two segments.
 */
const buildMarketplaceWeblink = (id: string) => `${MARKETPLACE_URL}/apps/${encodeURIComponent(id)}`;

/**
 * Calls useOffering once for the whole screen, so the header and the body work from the same
 * result. productDetails stays empty until there is an offering to map.
 */
function useLicenceDetailsProps(id: string) {
  const found = useOffering(id);
  return {
    found,
    productDetails: found.offering && mapProductOfferingToLicenceDetails(found.offering),
    // Uses the id from the route and not from the offering, so the handler does not depend on the
    // lookup having finished.
    onPrimaryButtonPress: () =>
      navigationAdapter.navigate('WebViewScreen', {
        url: buildMarketplaceWeblink(id),
        showTrayOnClose: false,
      }),
    // The id travels inside a data object here, whereas this screen reads its own id directly from
    // the route parameters.
    onMoreInfoButtonPress: () => navigationAdapter.navigate('ProductInfoScreen', { data: { id } }),
  };
}

/** One application of the marketplace, and the way to buy it on the web. */
export default function LicenceDetailsScreen() {
  // A link without an id falls back to an empty string, which keeps the lookup, the web address
  // and the header placeholder working with a string.
  const { id = '' } = useRouteParams('LicencesDetailsScreen');
  const { goToDashboard } = useWaysOut();
  const { found, productDetails, onPrimaryButtonPress, onMoreInfoButtonPress } =
    useLicenceDetailsProps(id);
  // Undefined in two cases: no offering yet, or an offering whose price is withheld.
  // formatOfferingPrice writes both as a price on request, but in the first case withSubHeader is
  // false as well.
  const price = productDetails?.price;

  return (
    <KRScreen
      title="soho_marketplace_licence_details_title"
      showBack
      onBack={() => navigationAdapter.goBack()}
      onClose={goToDashboard}
      withSubHeader={Boolean(productDetails)}
      subHeaderTitle={productDetails?.name ?? ''}
      subHeaderSubTitle={formatOfferingPrice(price)}
      subHeaderAfterSubTitle={price?.unitOfMeasure}
      subHeaderDescription="soho_marketplace_licence_details_licence_card_product_id"
      subHeaderDescriptionPlaceholders={[id]}
    >
      <ScrollView contentContainerStyle={styles.page} testID="licenceDetails">
        <OfferingView
          {...found}
          loading={
            <LicenceDetailsLoading type={LICENCE_DETAILS_SHIMMERING_TYPES.LICENCE_DETAILS} />
          }
        >
          {(offering) => (
            <>
              <Heading title="soho_marketplace_licence_details_title" style={styles.heading} />
              <ProductDetailsCard
                {...mapProductOfferingToLicenceDetails(offering)}
                onPrimaryButtonPress={onPrimaryButtonPress}
              />
              <Heading
                title="soho_marketplace_licence_details_more_information"
                style={styles.heading}
              />
              <ProductDetailsMoreInfo
                offering={offering}
                onMoreInfoButtonPress={onMoreInfoButtonPress}
              />
            </>
          )}
        </OfferingView>
      </ScrollView>
    </KRScreen>
  );
}

/**
 * flexGrow lets the content fill the height of the scroll view when it is short, while longer
 * content can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 48 },
  heading: { marginTop: 24, marginBottom: 16 },
});
