/*
 * Lists the ways of delivery as a radio group, with room below for an address editor and a button
 * to go on. The choice itself lives with the caller: a press reports the name, and the card is
 * marked once `selectedMethod` comes back with it. Whether the customer may go on is decided by
 * `isDeliveryCompleted` from the method and the validity of the address.
 */
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { eSimSupport } from '@/core/device/eSimSupport';
import { useAppSelector } from '@/core/store/hooks';
import { geteSIMSupported } from '@/core/store/selectors/tariffPurchase';
import type { DeliveryWay } from '@/core/store/slices/tariffPurchase';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { Translator } from '@/packages/foundation/services/translator';
import { layout } from '../shell/layout';
import { DeliveryMethodCard } from './DeliveryMethodCard';

const { TAKEAWAY, POST, MESSENGER } = DeliveryMethodName;

/**
 * Takeaway needs no address; post and messenger need a valid one. No method, or an unknown name,
 * is never complete.
 */
export const isDeliveryCompleted = (method: string | undefined, isAddressValid: boolean) =>
  method === TAKEAWAY || ((method === POST || method === MESSENGER) && isAddressValid);

interface DeliveryMethodsSelectorProps {
  deliveryOptions: readonly DeliveryWay[];
  selectedMethod?: string;
  /**
   * Gets an empty text for an option without a name, which does not count as a completed choice.
   */
  setSelectedMethod: (name: string) => void;
  /** The button shows only with its action. */
  buttonOnPress?: () => void;
  /**
   * Without a validity from the caller the address counts as valid, so a picked post or messenger
   * is enough to go on.
   */
  buttonTitle?: string;
  /** Of the address. */
  isValid?: boolean;
  /**
   * Called during render and placed between the options and the button.
   */
  addressEditorCard?: () => ReactNode;
}

/** The ways in which a SIM can come; the eSIM only to a phone that takes one. */
export function DeliveryMethodsSelector({
  deliveryOptions,
  selectedMethod,
  setSelectedMethod,
  buttonOnPress,
  buttonTitle,
  isValid = true,
  addressEditorCard,
}: DeliveryMethodsSelectorProps) {
  const takesESim = useAppSelector(geteSIMSupported);
  // Started once on mount and its result ignored here; what is shown depends on the store. `void`
  // keeps the effect from returning something that React would take for a clean-up.
  useEffect(() => void eSimSupport(), []);

  // Options are hidden inside `map`, not filtered before it, so keys and test IDs keep their place
  // in `deliveryOptions`. If the first is hidden, the next is still `deliveryMethod-1`.
  return (
    <View style={layout.block}>
      <View
        role="radiogroup"
        aria-label={Translator.translate('delivery_method_title')}
        style={layout.block}
      >
        {deliveryOptions.map(
          (way, position) =>
            (takesESim || way.name !== TAKEAWAY) && (
              <DeliveryMethodCard
                key={position}
                data={way}
                selected={way.name === selectedMethod}
                onPress={() => setSelectedMethod(way.name ?? '')}
                testID={`deliveryMethod-${position}`}
              />
            ),
        )}
      </View>
      {addressEditorCard?.()}
      {buttonOnPress && (
        <ModalPrimaryButton
          title={buttonTitle}
          onPress={buttonOnPress}
          disabled={!isDeliveryCompleted(selectedMethod, isValid)}
          testKey="purchaseDeliveryMethodContinueButton"
        />
      )}
    </View>
  );
}
