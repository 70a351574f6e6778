/*
 * Tells the customer that there is no subscription yet and, if the feature flag allows it, offers
 * to buy one. The kind of product decides which purchase screen the button opens.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { EmptyView } from '@/core/ui/QueryView/stateViews';

const TEST_ID = 'Subscription_Not_Purchased_Yet';

export function SubscriptionNotPurchasedBox({ isTv }: { isTv: boolean }) {
  // The flag switches text and button together, so the description for buying never appears
  // without its button.
  const canBuy = useFeatureFlag(FeatureFlagEnum.BPU_0_RENEW_SUBSCRIPTION);
  // Only the mobile purchase gets a screen name to return to on closing; the TV purchase opens
  // without parameters.
  return (
    <EmptyView
      image={useThemeImages().icBraceletOff}
      title="subscription_not_purchased_title"
      description={
        canBuy
          ? 'subscription_not_purchased_description'
          : 'subscription_not_purchased_description_PROD'
      }
      testID={TEST_ID}
    >
      {canBuy && (
        <ModalPrimaryButton
          title="subscription_not_purchased_btn_label"
          onPress={() =>
            isTv
              ? navigationAdapter.navigate('KRTVPurchase3Screen')
              : navigationAdapter.navigate('TariffPurchaseScreen', {
                  onCloseRedirectScreen: 'Subscription',
                })
          }
          testKey={`${TEST_ID}_Button`}
        />
      )}
    </EmptyView>
  );
}
