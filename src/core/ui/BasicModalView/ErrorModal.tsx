import { useEffect } from 'react';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { BasicModalView, type BasicModalViewProps } from './BasicModalView';

export interface ErrorModalParams extends Partial<BasicModalViewProps> {
  /** false leaves the user only the ways on that the modal itself offers. */
  withCloseButton?: boolean;
}

/** Reports that something failed. */
export function ErrorModal({
  openModalParams: { withCloseButton, ...view },
  setConfig,
}: ModalBodyProps<ModalEnum.ERROR_MODAL>) {
  useEffect(() => {
    if (withCloseButton !== undefined) setConfig({ withCloseButton });
  }, [withCloseButton, setConfig]);

  return (
    <BasicModalView
      id="genericErrorModal"
      iconName="icWarningHi"
      description="error_general_message"
      {...view}
    />
  );
}
