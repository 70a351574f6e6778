/*
 * Turns the recap of a cart into the rows for tariff, number and delivery that OrderDetail can
 * draw. What the rows say comes from the cart, while the tariff's picture comes from the card
 * selected in the store. Each row carries its own way back: tariff and delivery set the wizard's
 * step, the number opens a modal. The rows are returned by name, so a caller can choose among them
 * and set their order.
 */
import { View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffCard } from '@/core/store/selectors/tariffPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { CartRecap } from '@/graphql/cart/cartRecap';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { Translator } from '@/packages/foundation/services/translator';
import { layout } from '../shell/layout';
import type { OrderRow } from './OrderDetail';

/**
 * Partial, so that the type admits a method without a title and the reader of the map has to deal
 * with undefined.
 */
const deliveryWayTitles: Partial<Record<string, string>> = {
  [DeliveryMethodName.POST]: 'intro_screen_order_recap_delivery_way_post',
  [DeliveryMethodName.MESSENGER]: 'intro_screen_order_recap_delivery_way_messenger',
  [DeliveryMethodName.TAKEAWAY]: 'intro_screen_order_recap_delivery_way_esim',
};

/**
 * The default covers a cart with no method chosen yet. Like a method that is not in the map, it
 * finds no title.
 */
const getDeliveryWayTitle = (method = '') => deliveryWayTitles[method];

interface MonthlyPriceProps {
  price: number;
  /** A catalogue key. */
  period: string;
  /**
   * Becomes the stem of two test IDs: "tariff" gives tariff-price and tariff-unit.
   */
  testKey: string;
}

export const MonthlyPrice = ({ price, period, testKey }: MonthlyPriceProps) => (
  <View style={layout.price}>
    <KRGText regular bold testID={`${testKey}-price`}>
      {crowns(price)}
    </KRGText>
    <KRGText i18nKey={period} regular testID={`${testKey}-unit`} />
  </View>
);

/** The rows of a tariff's recap, as the cart has them. */
export function useOrderRows(recap: CartRecap, deliveryStep: number) {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { isDark } = useTheme();
  const images = useThemeImages();
  // May be absent. Then, as in dark mode, the theme's own picture stands in for it.
  const { icon } = useAppSelector(getSelectedTariffCard);
  // Kept apart from its translation because it can be undefined, in which case the row gets an
  // empty title and no key is looked up.
  const way = getDeliveryWayTitle(recap.chosenDeliveryMethod);
  // With satisfies each row is checked against OrderRow while the three names stay known to the
  // compiler, so asking for another one fails to compile.
  return {
    tariff: {
      title: recap.chosenProductName,
      subTitle: (
        <MonthlyPrice
          price={recap.chosenProductPrice}
          period="header_title_monthly_label"
          testKey="tariff"
        />
      ),
      // The catalogue's picture is drawn for a light ground.
      icon: icon && !isDark ? { uri: icon } : images.icAccelerationMid,
      // Step 0 has to remain the choice of the tariff in any wizard that uses this row.
      onPress: () => dispatch(setStep({ step: 0 })),
    },
    number: {
      title: Translator.translate(
        recap.numberTransferDate
          ? 'intro_screen_order_recap_existing_phone_number'
          : 'intro_screen_order_recap_new_phone_number',
      ),
      icon: images.icSimPartiallyRed,
      onPress: () => openModal(ModalEnum.NEW_SIM),
    },
    delivery: {
      title: way ? Translator.translate(way) : '',
      subTitle: recap.address && <KRGText regular>{recap.address}</KRGText>,
      icon: images.icPackage,
      // The caller says which step this is, so the hook need not know the order of the wizard's
      // steps.
      onPress: () => dispatch(setStep({ step: deliveryStep })),
    },
  } satisfies Record<string, OrderRow>;
}
