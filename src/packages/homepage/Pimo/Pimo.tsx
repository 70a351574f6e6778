import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/packages/foundation/themes';
import { BORDER_RADIUS, PimoContent, type PimoContentProps } from './PimoContent';

interface PimoContainerProps {
  /** How much of the bottom of its parent the bubble floats in, expanded and not. */
  maxHeight: number;
  minHeight: number;
  isExpanded?: boolean;
  children: ReactNode;
}

type PimoProps = Omit<PimoContainerProps, 'children'> & Omit<PimoContentProps, 'isActive'>;

const PimoContainer = ({ maxHeight, minHeight, isExpanded, children }: PimoContainerProps) => (
  <View style={[styles.corner, { height: isExpanded ? maxHeight : minHeight }]}>
    <View style={styles.bubble}>{children}</View>
  </View>
);

/** The bubble that starts the chat. It floats in the bottom right corner of its parent. */
export const Pimo = ({ maxHeight, minHeight, isExpanded, ...content }: PimoProps) => (
  <PimoContainer maxHeight={maxHeight} minHeight={minHeight} isExpanded={isExpanded}>
    <PimoContent {...content} />
  </PimoContainer>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: 12,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bubble: {
    borderRadius: BORDER_RADIUS,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
});
