/*
 * Shows a heading over a picture banner; pressing it calls the navigation hook's function for the
 * product's service number. The banner is sized from the window's width, so it follows a rotation
 * or resize.
 */
import { useWindowDimensions, type ViewStyle } from 'react-native';

import { useLocale } from '@/core/language/useLocale';
import { Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useNavigateToJubil } from '@/features/web';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductTabProps } from '../data/productAssetInfo';

/**
 * Serves the heading as a key and, translated, names the banner for a screen reader.
 */
const TITLE = 'korimo_jubil_offers_section_header';

const banner: ViewStyle = { marginTop: Metrics.baseMargin, alignSelf: 'center' };
/**
 * A banner 280 wide comes out 180 high.
 */
const HEIGHT_BY_WIDTH = 9 / 14;

/** The banner of the loyalty programme. */
export function OffersTabContent({ productAssetInfo }: ProductTabProps) {
  const navigateToJubil = useNavigateToJubil(productAssetInfo.serviceNumber);
  // Every language other than English gets the Czech picture.
  const picture =
    useLocale() === 'en' ? Images.jubil_offer_banner_en : Images.jubil_offer_banner_cs;
  const width = useWindowDimensions().width - Metrics.QMA12.horizontalMargin;
  return (
    <>
      <KRGText i18nKey={TITLE} h3 bold testKey="Korimo_Jubil_Offers_Section_Header" />
      <Touchable
        onPress={navigateToJubil}
        accessibilityRole="button"
        accessibilityLabel={Translator.translate(TITLE)}
        style={banner}
      >
        <Icon name={picture} size={width} style={{ height: width * HEIGHT_BY_WIDTH }} />
      </Touchable>
    </>
  );
}
