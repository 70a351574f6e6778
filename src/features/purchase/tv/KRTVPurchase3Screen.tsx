/*
 * Sets up the TV subscription purchase as three steps, plan, residence and recap, inside the
 * shared stepped screen.
 */
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { SteppedPurchaseScreen } from '../shell/SteppedPurchaseScreen';
import { KRTVListingStep } from './KRTVListingStep';
import { KRTVOrderRecapStep } from './KRTVOrderRecapStep';
import { KRTVResidenceStep } from './KRTVResidenceStep';

/** The purchase of the TV as a subscription. */
export default function KRTVPurchase3Screen() {
  // The order of the components has to agree with the numbers the steps dispatch through
  // setKRTVStep: 0 for the listing, 1 for the residence, 2 for the recap. Each name in stepNames
  // belongs to the component at the same position, so both lists must change together.
  return (
    <SteppedPurchaseScreen
      type={PurchaseTypeEnum.PURCHASE_3_0}
      ContentComponentsMap={[KRTVListingStep, KRTVResidenceStep, KRTVOrderRecapStep]}
      KRScreenTitle="krtv_purchase_header"
      laterTitle="krtv_purchase_header_for_next_steps"
      KRScreenHeader="krtv_purchase_header_title"
      KRScreenSubHeader="krtv_purchase_header_subtitle"
      stepNames={[
        'krtv_purchase_horizontal_stepper_one',
        'krtv_purchase_horizontal_stepper_three',
        'krtv_purchase_horizontal_stepper_four',
      ]}
      backButtonTestID="KRTVScreenBackButton"
    />
  );
}
