import { useState, type ComponentType } from 'react';

import { linkedNumber } from '@/core/links/linkedNumber';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { selectHasMoreProducts, selectUserAssetById } from '@/core/session/assetSelectors';
import { IEntityType, UserAssetType } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { NothingToOrder, type Reason } from './NothingToOrder';
import { WhenReady } from './OrderSteps';

/** All dialogs about a line take the same parameters as this one. */
type DialogProps = ModalBodyProps<ModalEnum.SUSPEND_SUBSCRIPTION>;

interface Fit {
  takesTv?: boolean;
  /** What it orders cannot be taken back, so it never picks one of several services itself. */
  isFinal?: boolean;
  /** What it says to a customer without a mobile subscription. */
  missing?: Reason;
}

/** The number that a dialog acts on, or why it has none. Neither, while that is not known. */
function useSubject(wanted: string | undefined, fit: Fit) {
  const ids = useDAVivadTariffIds(wanted);
  const asset = useAppSelector(selectUserAssetById(wanted));
  const hasSeveral = useAppSelector(selectHasMoreProducts);
  const isFitTv = fit.takesTv && ids.baNumber && asset?.assetType === UserAssetType.Krtv;
  const serviceNumber = isFitTv ? asset.id : ids.serviceNumber;

  function findObstacle(): Reason | undefined {
    if (serviceNumber) return !wanted && fit.isFinal && hasSeveral ? 'unnamed' : undefined;
    if (!ids.isSuccess) return undefined;
    if (!wanted) return fit.missing ?? 'missing';
    return asset?.entityType === IEntityType.PRODUCT ? 'unfit' : 'notOwn';
  }
  return { serviceNumber, obstacle: findObstacle(), isError: ids.isError };
}

/** Shows a dialog only for a subscription of the customer's, names it, and keeps to it while open. */
export function forOneLine(Dialog: ComponentType<DialogProps>, fit: Fit = {}) {
  function DialogForOneLine({ wanted, ...modal }: DialogProps & { wanted?: string }) {
    const { serviceNumber, obstacle, isError } = useSubject(wanted, fit);
    const [line, setLine] = useState<{ serviceNumber: string }>();
    if (line) {
      return (
        <>
          <LineLabel {...line} textAlign="center" />
          <Dialog {...modal} openModalParams={line} />
        </>
      );
    }
    if (obstacle) return <NothingToOrder reason={obstacle} onClose={modal.closeModal} />;
    if (serviceNumber) setLine({ serviceNumber });
    return <WhenReady data={{ isLoading: !isError, isError }}>{null}</WhenReady>;
  }

  // A modal that is opened again keeps its body, and a link may name another number by then.
  return function DialogForNamedLine(modal: DialogProps) {
    const wanted = modal.openModalParams.serviceNumber || linkedNumber(modal.openModalParams);
    return <DialogForOneLine key={wanted} {...modal} wanted={wanted} />;
  };
}
