import { Modal } from 'react-native';

import type { ModalViewProps } from './contract';

/** A browser lays each modal over those before it. */
export const ModalView = (props: ModalViewProps) => <Modal {...props} />;
