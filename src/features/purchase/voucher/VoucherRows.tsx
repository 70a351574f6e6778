/*
 * Provides the voucher rows of an order recap and the logic behind them. useVoucher derives the
 * saving from the cart recap, reads the feature flag and gives one function that opens the voucher
 * modal. VoucherRows puts the rows together for the TV recap, while the first generation recap
 * calls useVoucher itself and places the two rows apart. The discount helpers and RowLink are
 * shared with the modal, so amounts look the same in both places.
 */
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
import { monthlyTestKeys, SummaryPriceCard } from '../recap/SummaryPriceCard';
import { layout } from '../shell/layout';
import type { PurchaseCart } from '../shell/usePurchaseCart';

/**
 * The saving is the original price less the current one: 500 and 400 give 100. It is positive when
 * the price went down.
 */
export const discountOf = (recap: CartRecap) =>
  recap.chosenProductOriginalPrice - recap.chosenProductPrice;

/**
 * Adds the minus sign itself, so it expects a positive amount; a negative one would end up with a
 * second sign.
 */
export const discountText = (amount: number) => `-${crowns(amount)}`;

export const RowLink = (props: { title: string; onPress: () => void; testID?: string }) => (
  <Touchable role="button" slop={12} onPress={props.onPress} testID={props.testID}>
    <KRGText i18nKey={props.title} regular lineHeight={24} color={Colors.critical} />
  </Touchable>
);

/**
 * What both rows need. OrderVoucher puts onPress on its update link, while DiscountVoucher makes
 * the whole row pressable.
 */
interface RowProps {
  onPress: () => void;
  /**
   * DiscountVoucher also builds the ids of its title and icon from this, by adding "-title" and
   * "-downIcon".
   */
  testID: string;
}

/** What the code in a cart saves, in crowns a month. */
export const OrderVoucher = ({ voucher, onPress, testID }: RowProps & { voucher: number }) => (
  <SummaryPriceCard
    title={Translator.translate('discount_voucher_discount_title')}
    sub_title={discountText(voucher)}
    color={Colors.positive}
    testKeys={monthlyTestKeys}
    testID={testID}
  >
    <RowLink title="discount_voucher_discount_update" onPress={onPress} />
  </SummaryPriceCard>
);

/** The way to enter a code. */
export const DiscountVoucher = ({ onPress, testID }: RowProps) => (
  <>
    <Touchable role="button" slop={10} onPress={onPress} style={layout.row} testID={testID}>
      <KRGText
        i18nKey="discount_voucher_title"
        regular
        color={Colors.critical}
        style={layout.fill}
        testID={`${testID}-title`}
      />
      <Icon name={Images.icChevronRightRed} size={24} testID={`${testID}-downIcon`} />
    </Touchable>
    <DividerLine />
  </>
);

/** Which of the two rows a cart gets, and where they lead. */
export function useVoucher({ id: cartId, recap }: PurchaseCart) {
  // The voucher amount depends on the promotion id, not on the price difference. A promotion that
  // saves nothing gives 0, whereas a cart without a promotion gives undefined.
  const { openModal } = useModalOpener();
  return {
    voucher: recap.promotionId ? discountOf(recap) : undefined,
    takesCodes: useFeatureFlag(FeatureFlagEnum.EPC_8531_PURCHASE_RECAP_VOUCHER_CODE),
    open: () => openModal(ModalEnum.DISCOUNT_VOUCHER_CODE, { cartId }),
  };
}

export function VoucherRows({ cart }: { cart: PurchaseCart }) {
  const { voucher, takesCodes, open } = useVoucher(cart);
  // The comparison with undefined matters, because a plain truth test would hide the row for a
  // saving of 0. The two conditions are independent: with a promotion in the cart and the flag on,
  // both rows appear and open the same modal.
  return (
    <>
      {voucher !== undefined && (
        <OrderVoucher voucher={voucher} onPress={open} testID="Order_Voucher_Price" />
      )}
      {takesCodes && <DiscountVoucher onPress={open} testID="discountVoucherArea" />}
    </>
  );
}
