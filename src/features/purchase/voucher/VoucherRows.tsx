import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Colors, Images } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { CartRecap } from '@/graphql/cart/cartRecap';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { PriceRow } from '../recap/PriceRow';
import { layout } from '../shell/layout';
import type { PurchaseCart } from '../shell/usePurchaseCart';

export const discountText = ({ originalPrice, price }: CartRecap) =>
  `-${crowns(originalPrice - price)}`;

export const RowLink = (props: { title: string; onPress: () => void; testID?: string }) => (
  <Touchable role="button" slop={12} onPress={props.onPress} testID={props.testID}>
    <KRGText i18nKey={props.title} regular lineHeight={24} color={Colors.critical} />
  </Touchable>
);

/** What the code in a cart saves, and the way to enter one. */
export function VoucherRows({ cart: { id: cartId, recap } }: { cart: PurchaseCart }) {
  const { openModal } = useModalOpener();
  const takesCodes = useFeatureFlag(FeatureFlagEnum.EPC_8531_PURCHASE_RECAP_VOUCHER_CODE);
  const open = () => openModal(ModalEnum.DISCOUNT_VOUCHER_CODE, { cartId });
  if (!recap.promotionId && !takesCodes) return null;

  return (
    <>
      {!!recap.promotionId && (
        <PriceRow
          label={Translator.translate('discount_voucher_discount_title')}
          value={discountText(recap)}
          color={Colors.positive}
          testID="Order_Voucher_Price"
        >
          <RowLink title="discount_voucher_discount_update" onPress={open} />
        </PriceRow>
      )}
      {takesCodes && (
        <Touchable
          role="button"
          slop={10}
          onPress={open}
          style={layout.row}
          testID="discountVoucherArea"
        >
          <KRGText
            i18nKey="discount_voucher_title"
            regular
            color={Colors.critical}
            style={layout.fill}
          />
          <Icon name={Images.icChevronRightRed} size={24} />
        </Touchable>
      )}
      <DividerLine />
    </>
  );
}
