/*
 * Lets the customer enter a promotion code for a cart, or remove the one already there. The cart
 * recap decides which of the two is offered: without a promotion there is an input with an apply
 * button, with one the input is locked and a discount card with a remove link appears. Both
 * changes run through the same attempt, which supplies the loading and error state. A code the
 * backend turns down is tracked apart from a failed request, as that answer arrives as a normal
 * response.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useDraft } from '@/core/session/draft';
import { Colors } from '@/core/theme';
import { ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { maxLength, required } from '@/core/ui/forms/checks';
import { FormInput } from '@/core/ui/forms/FormInput';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingView } from '@/core/ui/QueryView';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { useCartQuery } from '@/graphql/cart/cart';
import { selectCartErrorCode } from '@/graphql/cart/cartError';
import { useSelectCardRecapData } from '@/graphql/cart/cartRecap';
import { useAddPromoCart, useRemovePromoCart } from '@/graphql/cart/promotion';
import { useDraftForm } from '../contact/useDraftForm';
import { SummaryPriceCard } from '../recap/SummaryPriceCard';
import { layout } from '../shell/layout';
import { useAttempt } from '../shell/useAttempt';
import { discountOf, discountText, RowLink } from './VoucherRows';

const voucherDataSchema = {
  promoCode: [required('discount_voucher_error_invalid'), maxLength(50, 'form_error_general')],
};

/**
 * The one error code that gets a text of its own; other refusals are shown as an invalid code.
 */
const EXPIRED = 'E122';

/** Puts a promotion code into a cart, or takes it out. */
export default function DiscountVoucherModal({
  openModalParams: { cartId: cartID },
  closeModal,
}: ModalBodyProps<ModalEnum.DISCOUNT_VOUCHER_CODE>) {
  const recap = useSelectCardRecapData(useCartQuery(cartID).data);
  const { promotionId, promotionRemoveId, promotionErrorCode } = recap;
  const percentage = recap.promotionAlternation?.percentage;
  const addition = useAddPromoCart();
  const removal = useRemovePromoCart();
  const attempt = useAttempt();
  const [isRejected, setIsRejected] = useState(false);
  // The typed code is held as a draft as well as in the form, and the form starts from it.
  const [typed, setTyped] = useDraft('typed', { promoCode: '' });
  // A change to the field clears the earlier refusal, so the message does not stay beside a code
  // that has not been tried yet.
  const form = useDraftForm(voucherDataSchema, typed, (values) => {
    setTyped(values);
    setIsRejected(false);
  });

  const apply = form.handleSubmit(({ promoCode }) =>
    attempt.run(async () => {
      setIsRejected(false);
      // Spaces around the code are cut off here, so " SAVE10 " is sent as "SAVE10".
      const answer = await addition.mutateAsync({ cartID, promotionID: promoCode.trim() });
      // The request can succeed while the code is refused. The modal then stays open with a
      // message; it closes only when the answer has no promotion code error.
      if (selectCartErrorCode(answer.addToCart).isPromoCodeError) setIsRejected(true);
      else closeModal();
    }),
  );
  function remove() {
    // Removal needs the id of the promotion's item in the cart, not the code itself. Without that
    // id nothing is sent. The modal stays open afterwards.
    if (promotionRemoveId)
      attempt.run(() => removal.mutateAsync({ cartID, itemId: promotionRemoveId }));
  }

  // The reason comes from the cart recap and not from the answer to the mutation, which only sets
  // isRejected.
  const refusal =
    promotionErrorCode === EXPIRED
      ? 'discount_voucher_error_expired'
      : 'discount_voucher_error_invalid';
  // A failed request wins over a refused code, so at most one message is shown.
  const problem = attempt.isError ? 'general_error_message' : isRejected ? refusal : undefined;
  useSpokenMessage([problem], undefined, { isLive: false });

  // This early return has to stay below the hooks, since React needs the same hooks to run in
  // every render.
  if (attempt.isLoading) return <LoadingView />;
  return (
    <View style={layout.block} testID="Discount_Voucher_Modal">
      <FormInput
        control={form.control}
        name="promoCode"
        label="discount_voucher_input"
        {...(promotionId && { value: promotionId, disabled: true })}
        autoCapitalize="characters"
        autoCorrect={false}
        onSubmitEditing={() => void apply()}
        testID="discountVoucherInput"
      />
      {!!promotionId && (
        <>
          <KRGText i18nKey="discount_voucher_is_valid" regular color={Colors.turquoise} />
          <SummaryPriceCard
            title={promotionId}
            sub_title={`${percentage ? `${percentage}% ` : ''}${discountText(discountOf(recap))}`}
            color={Colors.okGreen}
            testKeys={['promotionId', 'monthelyPaymentAmount']}
          >
            <RowLink
              title="discount_voucher_discount_remove"
              onPress={remove}
              testID="Discount_Voucher_Modal_Remove_Button"
            />
          </SummaryPriceCard>
        </>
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
