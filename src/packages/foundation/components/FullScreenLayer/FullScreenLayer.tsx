import { useEffect, useEffectEvent } from 'react';
import type { ModalProps } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { addSheet } from '@/platform/browserBack';
import { ModalView } from '@/platform/ModalView';

export interface FullScreenLayerProps extends Omit<ModalProps, 'visible' | 'onRequestClose'> {
  isVisible?: boolean;
  /** The device's back action and Escape; without it they do nothing while the layer shows. */
  onRequestClose?: () => void;
}

/** A clear layer over the whole screen, which holds the focus while it shows. */
export function FullScreenLayer({
  isVisible = false,
  onRequestClose,
  ...rest
}: FullScreenLayerProps) {
  const isReduced = useReducedMotion();
  const goBack = () => onRequestClose?.();
  const goBackInBrowser = useEffectEvent(goBack);
  useEffect(() => (isVisible ? addSheet(() => goBackInBrowser()) : undefined), [isVisible]);

  return (
    <ModalView
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isReduced ? 'none' : 'fade'}
      onRequestClose={goBack}
      {...rest}
    />
  );
}
