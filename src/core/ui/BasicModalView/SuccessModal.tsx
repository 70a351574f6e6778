import type { ModalBodyProps } from '@/core/modals/useModal';
import { BasicModalView, type BasicModalViewProps } from './BasicModalView';

export type SuccessModalParams = Partial<BasicModalViewProps>;

/** Reports that something succeeded. */
export const SuccessModal = ({ openModalParams }: ModalBodyProps<SuccessModalParams>) => (
  <BasicModalView id="genericSuccessModal" iconName="icTickGreenHi" {...openModalParams} />
);
