import { useRef, useState, type ReactNode, type Ref } from 'react';
import { Animated, Platform, useWindowDimensions } from 'react-native';

import { PlatformUtils } from '@/packages/foundation/services/platformUtils';
import type { ShowModal } from '../types';

interface AssistantWindowHandle {
  showModal: (withAvatar?: boolean) => void;
  /** `after` is called only `withAvatar`, once the avatar has gone. */
  hideModal: (withAvatar?: boolean, after?: () => void) => void;
}

export interface AssistantWindowProps {
  ref?: Ref<AssistantWindowHandle>;
  onHideModal?: (withAvatar: boolean) => void;
  trayIcon?: ReactNode;
  children?: ReactNode;
}

/** How far below the top of the window the caller's avatar comes to stand. */
const AVATAR_TOP =
  Platform.OS !== 'ios' ? 205 : PlatformUtils.isIPhoneDeviceWithNotch() ? 187 : 180;

const move = (position: Animated.ValueXY, y: number, duration: number) =>
  Animated.timing(position, { toValue: { x: 0, y }, duration, useNativeDriver: false });

/** Shows and hides the chat, and tells whoever opened it when it has gone. */
export function useAssistantWindow() {
  const { height } = useWindowDimensions();
  const windowRef = useRef<AssistantWindowHandle>(null);
  const opener = useRef<{ position?: Animated.ValueXY; onHide?: () => void }>({});
  const [isOpen, setIsOpen] = useState(false);

  const showModal: ShowModal = (withAvatar = true, position, onHide) => {
    opener.current = { position, onHide };
    if (!withAvatar && position) move(position, AVATAR_TOP - height, 440).start();
    windowRef.current?.showModal(withAvatar);
    setIsOpen(true);
  };

  function hideModal(withAvatar = false) {
    const { position = new Animated.ValueXY(), onHide } = opener.current;
    opener.current = {};
    if (!withAvatar) move(position, 0, 500).start(() => onHide?.());
    windowRef.current?.hideModal(withAvatar, onHide);
    setIsOpen(false);
  }

  return { windowRef, isOpen, showModal, hideModal };
}
