import type { ModalProps } from 'react-native';

export interface ModalViewProps extends ModalProps {
  /** Waits for no user: on iOS a modal that shows leaves for it, and comes back afterwards. */
  isUrgent?: boolean;
}
