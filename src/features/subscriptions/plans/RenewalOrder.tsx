/*
 * Sends the renewal of a line through the payment view and shows how it ended. The mutation
 * answers with a reply that readOrderReply interprets for the view, which may then involve a
 * payment page. Success without such a page switches to a plain result here; otherwise the payment
 * view stays and shows its own.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { PaymentGatewayView, readOrderReply, type Request } from '@/features/payments';
import { useRenewSubscription } from '@/graphql/orders/renewSubscription';
import { invalidateOrderedLine } from '@/graphql/orders/useSubscriptionOrder';
import { useOutageGuard } from '../orders/useLineOrder';

/**
 * All four variables are required strings, so a renewal can only be built once the ids are known.
 */
export interface Renewal {
  planName: string;
  amount?: number;
  isAsShown: Request['isAsShown'];
  variables: Record<
    'baNumber' | 'serviceNumber' | 'level1ProductInstanceID' | 'addProductOfferingId',
    string
  >;
}

/**
 * Title and text are shared by both endings, so the customer reads the same message with or
 * without a payment page.
 */
const title = 'subscription_renew_modal_renewed';
const text = 'subscription_renew_modal_renewed_success_msg_body';
const failure = {
  title: 'subscription_renew_modal_error_title',
  text: 'subscription_renew_modal_error_body',
  primaryBtnTitle: 'button_try_again',
};

/** Places the order when it is shown. The operator takes it as it is, or wants a card first. */
export function RenewalOrder({
  planName,
  amount,
  isAsShown,
  variables,
  onReview,
  onClose,
}: Renewal & { onReview: () => void; onClose: () => void }) {
  const renew = useRenewSubscription();
  // Mounting this component anew starts from false, so a second attempt after a review does not
  // begin with an old result.
  const [isTaken, setIsTaken] = useState(false);
  const { baNumber, serviceNumber, addProductOfferingId: offeringId } = variables;
  // The intent describes the renewal by line, offering and amount, while the mutation gets the
  // whole set of variables, including the product instance that the intent leaves out.
  const request: Request = {
    intent: { kind: 'renewal', baNumber, serviceNumber, offeringId, amount },
    isAsShown,
    // A rejected mutation is not caught here, so the payment view receives the rejection instead
    // of a reply.
    send: async () => readOrderReply(await renew.mutateAsync(variables)),
    refresh: () => invalidateOrderedLine(variables),
  };
  const guard = useOutageGuard(onClose);

  const descriptionTranslateOption = { planName };
  // The live region encloses both branches and stays mounted when they swap, so that a screen
  // reader can announce the change.
  return (
    <View aria-live="polite">
      {isTaken ? (
        <ModalResultView
          title={title}
          description={text}
          descriptionTranslateOption={descriptionTranslateOption}
        />
      ) : (
        <PaymentGatewayView
          config={{ success: { title, text, descriptionTranslateOption }, failure }}
          request={request}
          guard={guard}
          onSuccess={(wasOnPage) => setIsTaken(!wasOnPage)}
          onReview={onReview}
          onClose={onClose}
        />
      )}
    </View>
  );
}
