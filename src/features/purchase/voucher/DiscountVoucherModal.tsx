import { useState } from 'react';
import { View } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Colors } from '@/core/theme';
import { ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { maxLength, required } from '@/core/ui/forms/checks';
import { FormInput } from '@/core/ui/forms/FormInput';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingView } from '@/core/ui/QueryView';
import { useCartQuery } from '@/graphql/cart/cart';
import { selectCartErrorCode } from '@/graphql/cart/cartError';
import { selectCartRecap } from '@/graphql/cart/cartRecap';
import { useAddPromoCart, useRemovePromoCart } from '@/graphql/cart/promotion';
import { useDraftForm } from '../contact/useDraftForm';
import { PriceRow } from '../recap/PriceRow';
import { layout } from '../shell/layout';
import { useAttempt } from '../shell/useAttempt';
import { discountText, RowLink } from './VoucherRows';

const voucherDataSchema = {
  promoCode: [required('discount_voucher_error_invalid'), maxLength(50, 'form_error_general')],
};

const EXPIRED = 'E122';

/** Puts a promotion code into a cart, or takes it out. */
export default function DiscountVoucherModal({
  openModalParams: { cartId: cartID },
  closeModal,
}: ModalBodyProps<ModalEnum.DISCOUNT_VOUCHER_CODE>) {
  const recap = selectCartRecap(useCartQuery(cartID).data?.cart);
  const { promotionId, promotionItemId = '', percentage } = recap;
  const addition = useAddPromoCart();
  const removal = useRemovePromoCart();
  const attempt = useAttempt();
  const [refusal, setRefusal] = useState<string>();
  const form = useDraftForm(voucherDataSchema, { promoCode: '' }, () => setRefusal(undefined));

  const apply = form.handleSubmit(({ promoCode }) =>
    attempt.run(async () => {
      setRefusal(undefined);
      const answer = await addition.mutateAsync({ cartID, promotionID: promoCode.trim() });
      const { errorCode } = selectCartErrorCode(answer.addToCart);
      if (!errorCode) closeModal();
      else if (errorCode === EXPIRED) setRefusal('discount_voucher_error_expired');
      else setRefusal('discount_voucher_error_invalid');
    }),
  );
  const remove = () => attempt.run(() => removal.mutateAsync({ cartID, itemId: promotionItemId }));
  const problem = attempt.isError ? 'general_error_message' : refusal;

  if (attempt.isLoading) return <LoadingView />;
  return (
    <View style={layout.block} testID="Discount_Voucher_Modal">
      {promotionId ? (
        <>
          <KRGText i18nKey="discount_voucher_is_valid" regular color={Colors.turquoise} />
          <PriceRow
            label={promotionId}
            value={`${percentage ? `${percentage}% ` : ''}${discountText(recap)}`}
            color={Colors.okGreen}
          >
            <RowLink
              title="discount_voucher_discount_remove"
              onPress={remove}
              testID="Discount_Voucher_Modal_Remove_Button"
            />
          </PriceRow>
        </>
      ) : (
        <FormInput
          control={form.control}
          name="promoCode"
          label="discount_voucher_input"
          autoCapitalize="characters"
          autoCorrect={false}
          onSubmitEditing={() => void apply()}
          testID="discountVoucherInput"
        />
      )}
      {!!problem && <KRGText i18nKey={problem} role="alert" regular color={Colors.critical} />}
      {!promotionId && (
        <ModalSecondaryButton
          title="discount_voucher_applay_button"
          onPress={() => void apply()}
          style={layout.button}
          testKey="Discount_Voucher_Modal_Apply_Button"
        />
      )}
    </View>
  );
}
