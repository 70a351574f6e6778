/*
 * Sets up the three migration steps and keeps hold of the line they work on. The tariff and
 * delivery steps read the offers and the line from one shared hook, so they take no props. The
 * screen gives that line to its children as route parameters and, once past the first step,
 * records it in the store.
 */
import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { goHome } from '@/core/navigation/goHome';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOnboardingStep } from '@/core/store/selectors/tariffPurchase';
import { beginMigration, giveUpMigration } from '@/core/store/slices/tariffPurchase';
import { SteppedPurchaseScreen } from '../../shell/SteppedPurchaseScreen';
import { DeliveryMethods } from '../../steps/DeliveryMethods';
import { PickTariff } from '../../steps/PickTariff';
import { ExistingProductCard } from './ExistingProductCard';
import { OrderRecap } from './OrderRecap';
import { useGetProductOfferingForMigration, useMigratedLine } from './useMigration';

/**
 * The card of the present product appears only when its name is known; an empty name counts as
 * none.
 */
function Tariff() {
  const { offers, productName, remaining } = useGetProductOfferingForMigration();
  return (
    <PickTariff offers={offers}>
      {!!productName && <ExistingProductCard productName={productName} remaining={remaining} />}
    </PickTariff>
  );
}

function Delivery() {
  const shop = useGetProductOfferingForMigration();
  return <DeliveryMethods shop={shop} goesOnWithESim hasOwnNumber={Boolean(shop.serviceNumber)} />;
}

/**
 * Moves a prepaid or postpaid line to the digital subscription. It may stand in place of the home,
 * whose route keeps no parameters: the line stays in the store from the choice of a tariff until the
 * order, or until the offers are closed.
 */
export default function TariffPurchaseForMigration2Screen() {
  const dispatch = useAppDispatch();
  const route = useRoute();
  const line = useMigratedLine();
  // Step 0 is the choice of a tariff, so any later step means the migration is under way.
  const hasBegun = useAppSelector(getOnboardingStep) > 0;

  // An effect event sees the latest line without making it a dependency, so the line is recorded
  // when the migration begins and not again whenever it changes.
  const keepLine = useEffectEvent(() => dispatch(beginMigration(line)));
  useEffect(() => {
    if (hasBegun) keepLine();
  }, [hasBegun]);

  // The migration is given up before going home, so the home no longer finds it in the store.
  function leave() {
    dispatch(giveUpMigration());
    goHome();
  }

  // Components below that call useRoute get this route with the line as its parameters, whatever
  // the real route carries.
  return (
    <NavigationRouteContext.Provider value={{ ...route, params: line }}>
      <SteppedPurchaseScreen
        type={PurchaseTypeEnum.PURCHASE_2_0_LEGACY}
        ContentComponentsMap={[Tariff, Delivery, OrderRecap]}
        KRScreenTitle="migration_header_existing_user"
        KRScreenHeader="migration_header_main_title_existing_user"
        KRScreenSubHeader="migration_header_main_sub_title_existing_user"
        onLeave={leave}
      />
    </NavigationRouteContext.Provider>
  );
}
