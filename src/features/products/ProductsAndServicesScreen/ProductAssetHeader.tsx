/*
 * Shows the name, price and service number of a product above its tabs, with a button that reads
 * the data anew. The product comes from the consumption data and may be undefined, whereas the
 * service number and the reload come with the surrounding info. The config supplies the texts
 * around price and number, and the button only calls onReloadData, leaving the loading view to the
 * parents.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { krPhoneNumberFormatterProductsAndServices } from '@/core/format/phoneNumber';
import { Metrics, useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { ProductTabProps } from '../data/productAssetInfo';
import type { ProductHeaderConfig } from './headerConfigs';

const TEST_ID = 'Products_and_services_header';
const SMALL_DEVICE_WIDTH = 320;

/**
 * Halves the size on windows narrower than 320: at 319 a size of 20 becomes 10, at 320 it stays
 * 20.
 */
const getAdaptedSize = (size: number, windowWidth: number) =>
  windowWidth < SMALL_DEVICE_WIDTH ? size / 2 : size;

export function ProductAssetHeader({
  productAssetInfo: { serviceNumber, productConsumptionData: product, onReloadData },
  config,
}: ProductTabProps & { config: ProductHeaderConfig }) {
  const { cardBackgroundColor, textInput } = useThemeColors();
  const { icRefresh } = useThemeImages();
  const { width } = useWindowDimensions();
  // Shared by the service number, the refresh label and its icon, so a change here alters the
  // three together.
  const color = textInput.default.baseColor;
  return (
    <View style={[styles.header, { backgroundColor: cardBackgroundColor }]}>
      <KRGText
        i18nKey={product?.productDetails.name}
        biggerTextLt
        bold
        testID={`${TEST_ID}_tariff_name`}
      />
      <View style={styles.price}>
        <KRGText biggerTextLt bold testID={`${TEST_ID}_tariff_price`}>
          {`${crowns(product?.productPrice)} `}
        </KRGText>
        <KRGText i18nKey={config.servicePaymentText} h6 testID={`${TEST_ID}_tariff_price_after`} />
      </View>
      <View style={styles.row}>
        <KRGText
          i18nKey={config.serviceNumberText}
          translateOption={{
            serviceNumber: krPhoneNumberFormatterProductsAndServices(serviceNumber),
          }}
          regular
          lineHeight={20}
          color={color}
          style={styles.number}
          testID={`${TEST_ID}_service_number`}
        />
        <Touchable
          onPress={onReloadData}
          accessibilityRole="button"
          slop={12}
          style={styles.row}
          testID={`${TEST_ID}_refresh_button`}
        >
          <KRGText i18nKey="product_and_services_refresh" regular lineHeight={20} color={color} />
          <Icon
            name={icRefresh}
            size={getAdaptedSize(Metrics.icons.small, width)}
            tintColor={color}
            testID={`${TEST_ID}_refresh_icon`}
          />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The row style serves twice, for the whole line and for the button inside it. As number takes the
 * free width, the button sits at the far edge, and a long text wraps instead of pushing it out.
 */
const styles = StyleSheet.create({
  header: { padding: Metrics.mainContentPadding, gap: Metrics.smallMargin },
  price: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  number: { flex: 1 },
});
