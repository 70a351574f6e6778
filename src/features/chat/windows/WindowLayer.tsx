import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { BackHandler, StatusBar, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

export interface WindowLayerProps {
  /** False while the window slides away. */
  isOpen: boolean;
  onRequestClose: () => void;
  children: ReactNode;
}

/** Lies inside its host, so that a link in the chat can open a sheet while the window still leaves. */
export function WindowLayer({ isOpen, onRequestClose, children }: WindowLayerProps) {
  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);

  return (
    <View
      onAccessibilityEscape={onRequestClose}
      style={[styles.layer, { pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      {isOpen && <StatusBar translucent backgroundColor={Colors.transparent} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', inset: 0, zIndex: 1000 } });
