/*
 * Draws a card whose header folds its content in and out. Pressing the header flips a local flag,
 * which drives the chevron, the expanded state told to assistive technology and the Fold alike.
 * Inside are two lists taken from the offering, its description and its benefits, and a link whose
 * action the caller decides.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useCardStyles } from '../../shared/cardStyles';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { BENEFITS_TITLE, FeatureList } from '../FeatureList';
import { mapProdSpecCharValuesToExtraInfoFrom, type Offering } from '../offerings';

interface ProductDetailsMoreInfoProps {
  /**
   * The raw offering and not the mapped details, because the description and the benefits are
   * absent from MarketplaceLicenceDetails.
   */
  offering: Offering;
  /**
   * Called by the link at the end of the fold, not by the header, which only opens and closes it.
   */
  onMoreInfoButtonPress: () => void;
}

/**
 * FeatureList takes a list, so the single description is wrapped in an array; a missing or empty
 * one gives an empty list and no blank point. A missing name likewise becomes an empty title.
 */
export function ProductDetailsMoreInfo({
  offering,
  onMoreInfoButtonPress,
}: ProductDetailsMoreInfoProps) {
  const images = useThemeImages();
  const { card, divider } = useCardStyles();
  // Closed at first, and closed again after a remount, since the flag lives only in this
  // component.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={card}>
      <Touchable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Icon name={images.icInfoCircle} size={25} />
        <KRGText
          i18nKey="soho_marketplace_licence_details_product_information"
          QMA12ModalDescription
          style={styles.title}
        />
        <Icon
          name={isOpen ? images.icChevronUpRed : images.icChevronDownRed}
          size={25}
          testID="product_details_more_info_chevron_icon"
        />
      </Touchable>
      <Fold isOpen={isOpen}>
        <View style={divider} />
        <View style={styles.content}>
          <FeatureList
            title={offering.name ?? ''}
            features={offering.description ? [offering.description] : []}
          />
          <FeatureList
            title={BENEFITS_TITLE}
            features={mapProdSpecCharValuesToExtraInfoFrom(offering)}
          />
          <LinkButton
            title="soho_marketplace_licence_details_product_information_show_features"
            icon={images.icChevronRightRed}
            onPress={onMoreInfoButtonPress}
            style={styles.link}
          />
        </View>
      </Fold>
    </View>
  );
}

/**
 * The title takes the width left between the two icons, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
  content: { paddingHorizontal: 16 },
  link: { marginVertical: 12 },
});
