import { useState, type ComponentType } from 'react';

import { linkedNumber } from '@/core/links/linkedNumber';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { selectProductAssets, selectUserAssetById } from '@/core/session/assetSelectors';
import { selectLine, type LineIds } from '@/core/session/line';
import { EntityTypes, UserAssetType } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { useMobileLine } from '@/graphql/products/mobileLine';
import { NothingToOrder, type Reason } from './NothingToOrder';
import { WhenReady } from './OrderSteps';

/** All dialogs about a line take the same parameters as this one. */
type DialogProps = ModalBodyProps<ModalEnum.SUSPEND_SUBSCRIPTION>;

/** What the dialog itself gets. */
export type LineDialogProps = Omit<DialogProps, 'openModalParams'> & { openModalParams: LineIds };

interface Fit {
  /** What it takes beside a mobile line of the digital subscription. */
  takes?: 'anyMobile' | 'tv';
  /** What it orders cannot be taken back, so it never picks one of several services itself. */
  isFinal?: boolean;
}

/** What a dialog acts on, or why there is nothing. Neither, while that is not known. */
function useSubject(wanted: string | undefined, { takes, isFinal }: Fit) {
  const subscription = useDAVivadTariffIds(wanted);
  const mobile = useMobileLine({ serviceNumber: wanted });
  const services = useAppSelector(selectProductAssets);
  const only = services.length === 1 ? services[0]?.id : undefined;
  const asset = useAppSelector(selectUserAssetById(wanted ?? only));
  const service = useAppSelector((state) => selectLine(state, asset?.id));
  const { isError, isSuccess } = subscription;

  function findSubject(): { line?: LineIds; isMissing: boolean; isError: boolean } {
    if (takes === 'anyMobile') return mobile;
    const isTv = subscription.baNumber && asset?.assetType === UserAssetType.Krtv;
    if (takes === 'tv' && isTv) return { line: service, isMissing: false, isError };
    const { serviceNumber, baNumber, caNumber } = subscription;
    const line = serviceNumber ? { serviceNumber, baNumber, caNumber } : undefined;
    return { line, isMissing: isSuccess && !line, isError };
  }
  const subject = findSubject();

  function findObstacle(): Reason | undefined {
    const isUnnamed = !wanted && isFinal && services.length > 1 && subscription.baNumber;
    if (isUnnamed && (subject.line || subject.isMissing)) return 'unnamed';
    if (!subject.isMissing) return undefined;
    if (wanted && asset?.entityType !== EntityTypes.PRODUCT) return 'notOwn';
    if (takes === 'anyMobile') return 'missingSim';
    return wanted ? 'unfit' : 'missing';
  }
  return { ...subject, obstacle: findObstacle() };
}

/** Shows a dialog only for a line of the customer's, names it, and keeps to it while open. */
export function forOneLine(Dialog: ComponentType<LineDialogProps>, fit: Fit = {}) {
  function DialogForOneLine({ wanted, ...modal }: DialogProps & { wanted?: string }) {
    const { line: found, obstacle, isError } = useSubject(wanted, fit);
    const [line, setLine] = useState<LineIds>();
    if (line) {
      return (
        <>
          <LineLabel serviceNumber={line.serviceNumber} textAlign="center" />
          <Dialog {...modal} openModalParams={line} />
        </>
      );
    }
    if (obstacle) return <NothingToOrder reason={obstacle} onClose={modal.closeModal} />;
    if (found) setLine(found);
    return <WhenReady data={{ isLoading: !isError, isError }}>{null}</WhenReady>;
  }

  // A modal that is opened again keeps its body, and a link may name another number by then.
  return function DialogForNamedLine(modal: DialogProps) {
    const wanted = modal.openModalParams.serviceNumber || linkedNumber(modal.openModalParams);
    return <DialogForOneLine key={wanted} {...modal} wanted={wanted} />;
  };
}
