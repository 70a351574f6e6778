/*
 * Shows the confirmation sheet with a price block; the opener's callback supplies its visibility
 * and the function that cancelling calls.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { ConfirmationQuickAction } from './ConfirmationQuickAction';

/**
 * The currency brings its own leading space, as amount and currency are joined without one:
 * "199.00 Kč".
 */
export const WithPrice: Sample = ({ report }) => (
  <Opener>
    {(isVisible, close) => (
      <ConfirmationQuickAction
        isVisible={isVisible}
        title="Video pass"
        description="Add the pass to your plan?"
        hint="You can cancel it at any time."
        withPriceInfo
        priceInfo={{ price: 199, currency: ' Kč' }}
        confirmButtonTitle="Add"
        cancelButtonTitle="Cancel"
        onConfirmPress={report('onConfirmPress')}
        onCancelPress={close}
      />
    )}
  </Opener>
);
