/*
 * Shows BasicModalView with a default id and picture for success. The parameters are spread last,
 * so whatever the caller passes wins, even a key set to undefined.
 */
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { BasicModalView, type BasicModalViewProps } from './BasicModalView';

export type SuccessModalParams = Partial<BasicModalViewProps>;

/** Reports that something succeeded. */
export const SuccessModal = ({ openModalParams }: ModalBodyProps<ModalEnum.SUCCESS_MODAL>) => (
  <BasicModalView id="genericSuccessModal" iconName="icTickGreenHi" {...openModalParams} />
);
