import { useEffect, useState, type ComponentType } from 'react';

import { QueryView } from '@/core/ui/QueryView';
import { ModalLoader } from '@/features/payments';
import {
  toBeOrdered,
  usePurchaseCart,
  type PurchaseCart,
  type PurchaseKind,
} from '../shell/usePurchaseCart';

/**
 * A checkout with the cart as it was when it opened, since the order empties the purchase. After the
 * lock the cart has to be read first.
 */
export function forCart<Props extends { closeModal: () => void }>(
  kind: PurchaseKind,
  Checkout: ComponentType<Props & { cart: PurchaseCart }>,
) {
  return function CheckoutOfCart(modal: Props) {
    const { closeModal } = modal;
    const present = toBeOrdered(usePurchaseCart(kind));
    const [cart, setCart] = useState<PurchaseCart>();
    if (!cart && present.content && !present.isError) setCart(present);

    // It has been ordered while another modal covered this one.
    const isGone = !cart && !present.id;
    useEffect(() => {
      if (isGone) closeModal();
    }, [isGone, closeModal]);
    if (isGone) return null;

    const query = { ...present, data: cart, isError: !cart && present.isError };
    return (
      <QueryView query={query} loading={<ModalLoader />}>
        {(data) => <Checkout {...modal} cart={data} />}
      </QueryView>
    );
  };
}
