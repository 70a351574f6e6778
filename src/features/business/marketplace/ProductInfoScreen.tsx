/*
 * Shows an application's name, description, benefits and the features of its editions. The id goes
 * from the route to `useOffering` and the result on to `OfferingView`, which calls the child
 * function only with an offering that was found, so its fields are read there without a check. The
 * benefits come from that offering alone, while the editions are worked out from the whole list.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { BENEFITS_TITLE, FeatureList } from './FeatureList';
import { mapProdSpecCharValuesToExtraInfoFrom, mapEditionsToFeatures } from './offerings';
import { OfferingView, useOffering } from './OfferingView';

/** All that one application can do, edition by edition. */
export default function ProductInfoScreen() {
  // The route may come without `data`; the id is then undefined and is passed on as such instead
  // of throwing.
  const { data } = useRouteParams('ProductInfoScreen');
  const found = useOffering(data?.id);
  // The frame lies outside `OfferingView`, so the title and the way back stay usable while loading
  // and after a failure.
  return (
    <KRScreen
      title="pdp_full_features"
      showBack
      showClose={false}
      onBack={() => navigationAdapter.goBack()}
      clearStatusBarEntries={false}
    >
      <OfferingView {...found}>
        {(offering, offerings) => (
          <ScrollView contentContainerStyle={styles.page} tabIndex={0} testID="productInfo">
            <KRGText QMA12OrderedListTitle style={styles.name}>
              {offering.name}
            </KRGText>
            <KRGText QMA12CardSectionTitle>{offering.description}</KRGText>
            <FeatureList
              title={BENEFITS_TITLE}
              features={mapProdSpecCharValuesToExtraInfoFrom(offering)}
            />
            {mapEditionsToFeatures(offerings, offering).map((edition, index) => (
              <FeatureList key={index} {...edition} />
            ))}
          </ScrollView>
        )}
      </OfferingView>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: Metrics.mainContentPadding, paddingBottom: Metrics.mediumMargin },
  name: { marginVertical: 8 },
});
